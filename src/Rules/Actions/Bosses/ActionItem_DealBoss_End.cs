/*
 * Closes a deal boss battle. Run finds the record, the team and the reward, then spends the
 * ticket, and from there on it can no longer refuse. It adds the reward, replaces the best score
 * if it was beaten, and raises the events after the record has been updated.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Settles the damage race: the reward of the phase reached, and the best damage with its team.</summary>
public sealed class ActionItem_DealBoss_End : ContentActionItem
{
    public string worldId = "";
    /// <summary>-1 when none was reached.</summary>
    public int phase;
    public long totalDamage;
    [XmlIgnore] public List<Asset> addedAssets = [];
    [XmlIgnore] public long prevBestScore;

    public static ActionItem_DealBoss_End Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId, int p_Phase, long p_TotalDamage) =>
        Start(new ActionItem_DealBoss_End { worldId = p_WorldId, phase = p_Phase, totalDamage = p_TotalDamage }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var dealBoss = Get<SubPlayerData_DealBoss>();
        if (dealBoss.Get_DataRecord(worldId) is not { } record || Characters.Get_DataTeamPreset(worldId) is not { } team) return Error();
        // The reward is looked up before the ticket is spent, so a phase without a reward costs
        // nothing.
        if (Value(dealBoss.Get_RewardId(worldId, phase), 1) is not { } reward) return Error();
        if (!Assets.Apply_Consume_Asset(AssetId.Asset_DealBossTicket, 1, out _)) return Error();

        addedAssets = Apply_Add(reward);
        // Kept before the record is overwritten, so that the caller can compare the old best with
        // the new damage.
        prevBestScore = record.bestDealAmount;
        // Only a higher damage counts. With a best of 500, another 500 keeps the old score and the
        // old team.
        bool isBest = totalDamage > prevBestScore;
        if (isBest)
        {
            // Team and score change together, so the record names the characters that achieved its
            // damage.
            record.charId_List = team.CharacterId_List;
            record.bestDealAmount = totalDamage;
        }
        Apply_GuildReward("DealBossClear");
        Apply_StackBonus(StackBonusTermsType.DealBossClear);
        if (isBest) dealBoss.Invoke_OnApplied_BestDealAmountChanged();
        dealBoss.Invoke_OnApplied_StageEnd(totalDamage);
        actionLog = new Log { worldId = worldId, phase = phase, totalDamage = totalDamage };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int phase;
        public long totalDamage;
    }
}
