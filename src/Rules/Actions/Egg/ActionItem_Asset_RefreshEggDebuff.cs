/*
 * Run sets the egg's debuff from the tickets in stock. An ordinary or extra ticket switches it
 * off; without those, a Debuff1 ticket asks for step 1 and its absence for step 2. The debuff
 * lasts until the player's next local midnight, and a run that would change nothing returns Fail.
 */
namespace ROzuredura;

/// <summary>Slows the egg down until midnight once the ordinary tickets are spent, in two steps. It fails when there is nothing to change.</summary>
public sealed class ActionItem_Asset_RefreshEggDebuff : ClientActionItem
{
    public const string DebuffStep1 = "DebuffStep1", DebuffStep2 = "DebuffStep2";

    public override bool ShowLog => false;

    public static ActionItem_Asset_RefreshEggDebuff Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Asset_RefreshEggDebuff(), p_PlayerData, p_ActionDateTime);

    public static bool Check_CanApplyDebuff(PlayerData p_PlayerData) =>
        p_PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.BoostingTag != ActionItem_Asset_EggBoostGem.BoostingGemTag;

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        AssetEnergy egg = Assets.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        if (Has(AssetId.Asset_EggOpenTicket) || Has(AssetId.Asset_EggOpenTicketExtra))
        {
            if (!egg.UseDebuff) return Fail();
            egg.Apply_DebuffOff();
            return Success();
        }
        bool isStep1 = Has(AssetId.Asset_EggOpenTicketDebuff1);
        // Step 1 starts from a clean egg alone, so any running debuff blocks it. Step 2 may
        // replace step 1 but not itself.
        if (isStep1 ? egg.UseDebuff : egg.UseDebuff && egg.DebuffTag == DebuffStep2) return Fail();

        // The day ends by the player's own clock, so the next local midnight is turned back into
        // UTC before it is compared with actionDateTime.
        DateTime midnight = TimeUtil.ToUtcTime(ActionLocalTime.Date.AddDaysForAction(1), playerData.CreatedServerUtcOffset);
        // Whole seconds, rounded down: two hours before midnight gives 7200, and 7199 is passed
        // on. With less than a second left the result is 0 and the run fails.
        long seconds = (midnight.Ticks - actionDateTime.Ticks) / TimeSpan.TicksPerSecond;
        if (seconds < 1) return Fail();
        LongFloat ratio = Table.Get_ConfigLongFloat(isStep1 ? ConfigId.EggOpenDebuffStep1_DebuffRatio : ConfigId.EggOpenDebuffStep2_DebuffRatio);
        egg.Apply_Debuff(ratio, actionDateTime, seconds - 1, isStep1 ? DebuffStep1 : DebuffStep2);
        return Success();
    }

    private bool Has(string p_AssetId) => Assets.Get_Asset<AssetCountable>(p_AssetId) is { Count: not 0 };
}
