/*
 * Hatching costs one ticket and one unit of egg energy and adds one common dragon. Run makes its
 * checks and looks up the dragon before it consumes anything, so a Fail or Error leaves the stock
 * as it was. Find_Ticket picks the ticket and Get_JumpChance feeds the seeded roll that decides
 * between the two grade steps. The ignored public fields carry the outcome to the caller.
 */
using System.Collections.Immutable;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Hatches a common dragon from the egg. It runs with every tap, so it leaves no lines.</summary>
public sealed class ActionItem_Character_AddCommon : ClientActionItem
{
    /// <summary>
    /// The order is the order of spending: Find_Ticket takes the first id in stock, so debuff
    /// tickets go last.
    /// </summary>
    private static readonly ImmutableArray<string> Tickets =
        [AssetId.Asset_EggOpenTicket, AssetId.Asset_EggOpenTicketExtra, AssetId.Asset_EggOpenTicketDebuff1, AssetId.Asset_EggOpenTicketDebuff2];

    [XmlIgnore] public DataCharacter? addedDataCharacter;
    [XmlIgnore] public bool isJump;
    [XmlIgnore] public bool isNewChar;
    [XmlIgnore] public Dictionary<string, (int prevPoint, int addPoint)> stackPointChangeInfoDic = [];

    public override bool ShowLog => false;

    public static ActionItem_Character_AddCommon Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Character_AddCommon(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Find_Ticket() is not { } ticketId) return Fail();
        if (Assets.Get_Asset<AssetEnergy>(AssetId.Asset_Egg) is not { } egg) return Error();
        if (egg.Count <= 0) return Fail();

        // The roll depends on the seed and on the spawn count as it stands before this hatch.
        // Raising the count earlier would shift the results.
        isJump = RandomUtil.Is(playerData.Get_Seed(SubTable_SeedOffset.CombineJump), Get_JumpChance(egg), Characters.CommonSpawnCount);
        // A jump reads row 1 of the step table, otherwise row 0.
        if (Table.Get_SubTable<SubTable_CharacterGradeCommonStep>().Get_Item(isJump ? 1 : 0) is not { } step) return Error();
        if (Characters.Get_DataCharacter(step.characterId) is not { } dragon) return Error();

        Assets.Apply_Consume_Asset(ticketId, 1, out _);
        Assets.Apply_Consume_Asset(AssetId.Asset_Egg, 1, out _);
        // Read before the dragon is added, so it tells whether this hatch is the player's first of
        // its kind.
        isNewChar = !dragon.everHave;
        addedDataCharacter = dragon;
        Characters.Apply_CommonSpawnCountAdd(1);
        dragon.Apply_Add_Count(1, true);
        Get<SubPlayerData_StackBonus>().Apply_TryAddByTerms(StackBonusTermsType.SpawnEgg, 1, out stackPointChangeInfoDic);
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstDragon1);
        return Success();
    }

    /// <summary>
    /// Returns null when none of the tickets has a positive count, which Run turns into Fail.
    /// </summary>
    private string? Find_Ticket()
    {
        foreach (string id in Tickets)
            if (Assets.Get_Asset<AssetCountable>(id) is { Count: > 0 }) return id;
        return null;
    }

    /// <summary>
    /// The egg carries a single boosting tag, so at most one bonus is added to the ability's
    /// chance. A base of 3 with an ad bonus of 10 gives 13; with any other tag it stays 3.
    /// </summary>
    private LongFloat Get_JumpChance(AssetEnergy p_Egg)
    {
        LongFloat chance = Get<SubPlayerData_Ability>().Get_Value1<DataAbility_OpenEggJumpChance>();
        return p_Egg.BoostingTag switch
        {
            ActionItem_Asset_EggBoostAd.BoostingAdTag => chance + Table.Get_ConfigInt(ConfigId.EggBoostAdGradeJumpChance),
            ActionItem_Asset_EggBoostGem.BoostingGemTag => chance + Table.Get_ConfigInt(ConfigId.EggBoostGemGradeJumpChance),
            _ => chance,
        };
    }
}
