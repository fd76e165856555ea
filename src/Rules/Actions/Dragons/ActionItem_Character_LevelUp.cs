/*
 * Buys one level for the line that a stage belongs to. The override Run fetches the price, refuses
 * at the maximum level, then at the limit level, then for missing assets, and pays before it
 * raises the line.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Raises a dragon by a whole level.</summary>
public sealed class ActionItem_Character_LevelUp : ClientActionItem
{
    public string charId = "";
    [XmlIgnore] public FailType failType;

    public enum FailType { MaxLevel, LimitLevel, NotEnoughCost }

    public static ActionItem_Character_LevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharId) =>
        Start(new ActionItem_Character_LevelUp { charId = p_CharId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(charId) is not { } stage) return Error();
        List<Asset> costs = stage.Get_LevelUpCostAsset_List();
        if (stage.IsMaxLevel) return Fail(out failType, FailType.MaxLevel);
        if (stage.IsLimitLevel) return Fail(out failType, FailType.LimitLevel);
        if (!Assets.IsEnough_Asset(costs)) return Fail(out failType, FailType.NotEnoughCost);
        Assets.Apply_Consume_Asset(costs, out _);
        // The level sits on the line, so the raise counts for the line as a whole and not for this
        // stage alone.
        stage.DataEvolSet.Apply_LevelUp(1);
        return Success();
    }
}
