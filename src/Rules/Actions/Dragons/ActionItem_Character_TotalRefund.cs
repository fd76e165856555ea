/*
 * Resets a line and pays back what went into it, for a fee. The override Run first lets Gather
 * compute each refund from the line as it stands, then checks master, servant, rarity, fee and
 * whether there is anything to return. After that it takes the fee, returns the copies, resets the
 * growth, replaces team members and adds the assets. The refund fields stay readable on the
 * action, split by origin and as one total.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes a line back to its first stage and level, and returns all that was spent on it.</summary>
public sealed class ActionItem_Character_TotalRefund : ClientActionItem
{
    public string evolSetId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;
    [XmlIgnore] public List<Asset> refundEvolutionAssets = [];
    [XmlIgnore] public List<Asset> refundLevelAssets = [];
    [XmlIgnore] public List<Asset> refundExpStepAssets = [];
    [XmlIgnore] public Asset? refundEnhanceAsset;
    [XmlIgnore] public List<Asset> refundServantAssets = [];
    [XmlIgnore] public List<Asset> refundAwakeningLevelAssets = [];
    [XmlIgnore] public List<Asset> totalRefundableAssets = [];
    [XmlIgnore] public int refundCharUnitCount;
    [XmlIgnore] public int refundCharUnitCountByAwakening;

    public enum FailType { NotMatchRarity, NotEnoughCost, HasMaster, HasServant, NotExistRefundableAsset }

    public static ActionItem_Character_TotalRefund Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_EvolSetId) =>
        Start(new ActionItem_Character_TotalRefund { evolSetId = p_EvolSetId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataEvolutionSet(evolSetId) is not { } line) return Error();
        if (line.majorDataCharacter.Get_TotalRefundCostAsset() is not { } cost) return Error();
        // Runs before the checks, so the refund fields are filled even when one of them fails. It
        // must also run before the reset, as the amounts depend on the level and step that the
        // reset takes away.
        Gather(line);
        if (line.HasMaster) return Fail(out failType, FailType.HasMaster);
        if (line.HasServant) return Fail(out failType, FailType.HasServant);
        if (line.RarityId is not (RarityId.Rare or RarityId.Epic)) return Fail(out failType, FailType.NotMatchRarity);
        // The fee has to be covered by what the player owns now; the refund is added later and
        // cannot pay for it.
        if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);
        // A merged total with no countable asset above zero is refused, so a line without anything
        // to return does not cost the fee.
        if (!totalRefundableAssets.Exists(static asset => asset is AssetCountable { Count: > 0 }))
            return Fail(out failType, FailType.NotExistRefundableAsset);

        Assets.Apply_Consume_Asset(cost, out _);
        Apply_Return_Copies(line);
        line.Apply_Reset_Growth();
        Apply_Replace_Members(line);
        Apply_Add(totalRefundableAssets);
        // Raised last, when copies, teams and assets are already in their new state.
        line.Invoke_Reset();
        actionLog = new Log { evolSetId = evolSetId };
        return Success();
    }

    private void Gather(DataEvolutionSet p_Line)
    {
        refundEvolutionAssets = p_Line.Get_RefundableEvolutionAssets();
        refundLevelAssets = p_Line.Get_TotalLevelUpCost(1, p_Line.level);
        refundExpStepAssets = p_Line.Get_ExpUpCost();
        // The list holds the price of one step and is multiplied in place: expStep 2 doubles each
        // amount, expStep 0 leaves nothing to return.
        refundExpStepAssets.Multiply(p_Line.expStep);
        refundEnhanceAsset = p_Line.Get_RefundableEnhanceAsset();
        refundServantAssets = p_Line.Get_RefundableServantLevelUpCost();
        refundAwakeningLevelAssets = p_Line.Get_RefundableAwakeningLevelUpCost();
        refundCharUnitCount = p_Line.Get_RefundableUnitCharCount();
        refundCharUnitCountByAwakening = p_Line.Get_RefundableUnitCharCountByAwakening();
        Asset[] total =
        [
            .. refundEvolutionAssets,
            .. refundLevelAssets,
            .. refundExpStepAssets,
            refundEnhanceAsset,
            .. refundServantAssets,
            .. refundAwakeningLevelAssets,
        ];
        totalRefundableAssets = [.. total.Merge(false)];
    }

    private void Apply_Return_Copies(DataEvolutionSet p_Line)
    {
        // Uses the counts taken by Gather. The first stage receives them, and the loop below
        // empties the other stages of the line.
        p_Line.majorDataCharacter.Apply_Add_Count(refundCharUnitCount, false);
        p_Line.majorDataCharacter.Apply_Add_Count(refundCharUnitCountByAwakening, false);
        foreach (DataCharacter stage in p_Line.DataCharacter_List)
            if (stage != p_Line.majorDataCharacter) stage.Apply_Remove_Count(stage.count);
    }

    private void Apply_Replace_Members(DataEvolutionSet p_Line)
    {
        string firstId = p_Line.majorDataCharacter.characterId;
        foreach (DataTeamPreset preset in Characters.dataTeamPreset_Dic.Values)
        {
            // Finds the first member that belongs to the line. A preset without one, or whose
            // match is already the first stage, is left alone; otherwise the member is exchanged
            // for the first stage.
            if (preset.CharacterId_List.Find(id => p_Line.DataCharacter_List.Exists(stage => stage.characterId == id)) is not { } memberId
                || memberId == firstId)
                continue;
            preset.Apply_Remove(memberId);
            preset.Apply_Add(firstId);
        }
    }

    public sealed class Log : ActionLog
    {
        public string evolSetId = "";
    }
}
