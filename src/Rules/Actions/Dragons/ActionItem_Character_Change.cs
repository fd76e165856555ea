/*
 * Takes one copy of a stage and a cost, and gives the content of a reward box whose first asset
 * must be a dragon. Run makes its checks and the draw before it takes anything, so a failed trade
 * costs neither copy nor money.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Trades a spare copy of a stage for another dragon, once the line is fully evolved.</summary>
public sealed class ActionItem_Character_Change : ClientActionItem
{
    public string charId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAssets = [];
    [XmlIgnore] public DataCharacter? addedDataChar;

    public enum FailType { NotEnoughCount, NotExistLastChar, LastEvol, NotEnoughCost }

    public static ActionItem_Character_Change Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharId) =>
        Start(new ActionItem_Character_Change { charId = p_CharId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(charId) is not { } stage) return Error();
        if (stage.count <= 0) return Fail(out failType, FailType.NotEnoughCount);
        if (stage.IsLastEvolInHaveCount()) return Fail(out failType, FailType.LastEvol);
        // The best stage owned must be the last of the line's list, which is what fully evolved
        // means here.
        if (stage.DataEvolSet.Get_BestDataCharacter() != stage.DataEvolSet.DataCharacter_List[^1])
            return Fail(out failType, FailType.NotExistLastChar);
        if (stage.Get_ChangeCostAsset() is not { } cost) return Error();
        if (!Assets.IsEnough_Asset(cost)) return Fail(out failType, FailType.NotEnoughCost);
        if (stage.Get_ChangeRewardAsset() is not { } reward) return Error();
        // Accepted only if the first asset drawn is an AssetCharacter. The cast below relies on
        // this.
        if (Assets.Apply_Pick_If(reward, true, static picked => picked.FirstOrDefault() is AssetCharacter) is not { } rewards) return Error();

        stage.Apply_Remove_Count(1);
        // Runs once the copy is gone, so that the team doesn't keep more of this stage than is
        // left.
        Characters.Apply_Remove_SurplusTeamMember(stage);
        Assets.Apply_Consume_Asset(cost, out _);
        addedAssets = Apply_Add(rewards);
        addedDataChar = ((AssetCharacter)addedAssets[0]).DataCharacter;
        return Success();
    }
}
