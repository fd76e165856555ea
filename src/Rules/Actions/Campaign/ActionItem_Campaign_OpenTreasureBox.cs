/*
 * Opens one box from the player's stock and pays either free gems or the gold reward of a stage.
 * Get_TreasureBox foretells the kind from the campaign counters without changing them, so it can
 * be asked before opening. Run takes the reward first, and only then moves the box counter and
 * consumes the box.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public enum TreasureBoxType { Gold, Gem }

/// <summary>Opens a treasure box of the field. Every so many boxes there are gems in it.</summary>
public sealed class ActionItem_Campaign_OpenTreasureBox : ClientActionItem
{
    [XmlIgnore] public TreasureBoxType treasureBoxType;
    [XmlIgnore] public AssetMoney? assetMoney;

    public static ActionItem_Campaign_OpenTreasureBox Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Campaign_OpenTreasureBox(), p_PlayerData, p_ActionDateTime);

    /// <summary>What the next box will be.</summary>
    public static TreasureBoxType Get_TreasureBox(PlayerData p_PlayerData)
    {
        var campaign = p_PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        if (campaign.TodayTreasureBoxCountGem > p_PlayerData.table.Get_ConfigInt(ConfigId.TreasureBoxDailyGemOppenLimit)) return TreasureBoxType.Gold;
        int interval = p_PlayerData.table.Get_ConfigInt(ConfigId.TreasureBoxAppearGem);
        // The added 1 stands for the box about to be opened. With an interval of 5, a count of 4
        // gives gems and a count of 5 gives gold. An interval of 0 turns gems off and keeps the
        // modulo from dividing by zero.
        return interval != 0 && (campaign.TreasureBoxCount + 1) % interval == 0 ? TreasureBoxType.Gem : TreasureBoxType.Gold;
    }

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Assets.Get_Asset<AssetEnergy>(AssetId.Asset_TreasureBox) is not { } box) return Error();
        if (box.Count <= 0) return Fail();

        // Must be asked before the counter moves, or it would describe the box after this one.
        treasureBoxType = Get_TreasureBox(playerData);
        assetMoney = treasureBoxType == TreasureBoxType.Gem ? Apply_Take_Gem() : Apply_Take_Gold();
        // Leaves before the box is counted or consumed.
        if (assetMoney == null) return Error();
        Campaign.Apply_IncreaseTreasureBox();
        Assets.Apply_Consume_Asset(AssetId.Asset_TreasureBox, 1, out _);
        DebugInActionItem($"{AssetId.Asset_TreasureBox} : {box.Count}");
        return Success();
    }

    private AssetMoney? Apply_Take_Gem()
    {
        if (Value(AssetId.Asset_GemFree, Table.Get_ConfigInt(ConfigId.TreasureBoxGemAmount)) is not AssetMoney gem) return null;
        Apply_Add(gem);
        Campaign.Apply_IncreaseTreasureBoxGem();
        return gem;
    }

    /// <summary>
    /// Without a record, or with a farthest stage below 0, the reward is that of stage 0.
    /// </summary>
    private AssetMoney? Apply_Take_Gold() =>
        Campaign.Apply_Take_TreasureBox_Reward(Campaign.CurrentWorldId, Math.Max(Campaign.Get_DataWorldSuccess()?.farthestSuccessStageIndex ?? 0, 0));
}
