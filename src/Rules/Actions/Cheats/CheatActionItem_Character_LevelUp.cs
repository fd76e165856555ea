/*
 * Raises the evolution set behind a dragon by a bounded number of levels, without touching the
 * wallet.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Raises a dragon without cost.</summary>
public sealed class CheatActionItem_Character_LevelUp : CheatActionItem
{
    public string charId = "";
    public int addLevel;
    /// <summary>
    /// Has meaning only after a failed run, since its default is already MaxLevel.
    /// </summary>
    [XmlIgnore] public FailType failType;

    public enum FailType { MaxLevel, NotEnoughCost }

    public static CheatActionItem_Character_LevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharId, int p_AddLevel) =>
        Start(new CheatActionItem_Character_LevelUp { charId = p_CharId, addLevel = p_AddLevel }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(charId) is not { } stage) return Error();
        if (stage.IsMaxLevel) return Fail(out failType, FailType.MaxLevel);
        // Bounds the levels to add: with a MaxLevel of 100, -5 becomes 0 and 250 becomes 100.
        stage.DataEvolSet.Apply_LevelUp(Math.Clamp(addLevel, 0, stage.MaxLevel));
        return Success();
    }
}
