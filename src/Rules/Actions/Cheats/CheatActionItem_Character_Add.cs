/*
 * Gives one copy of a dragon and tries to put it into the battle of the given world, keeping what
 * happened in enterBattleInfo.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Adds a dragon and brings it to the battle.</summary>
public sealed class CheatActionItem_Character_Add : CheatActionItem
{
    public string worldId = "";
    public string characterId = "";
    [XmlIgnore] public EnterBattleCharacterInfo enterBattleInfo = new();

    public static CheatActionItem_Character_Add Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId, string p_CharacterId) =>
        Start(new CheatActionItem_Character_Add { worldId = p_WorldId, characterId = p_CharacterId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(characterId) is not { } dragon) return Error();
        // Set before the copy is added, so it is handed the dragon as it was until now.
        enterBattleInfo.Set(dragon, actionDateTime);
        dragon.Apply_Add_Count(1, true);
        // Tried after the add, so the new copy already counts.
        enterBattleInfo.toBeEnteredIntoBattle = Characters.Apply_TryEnterBattle(worldId, dragon);
        return Success();
    }
}
