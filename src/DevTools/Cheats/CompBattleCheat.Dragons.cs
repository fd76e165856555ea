/*
 * Makes a console button for each row of the character table that is neither a monster nor a boss,
 * and adds that dragon to the battle when it is pressed. Get_DragonCheats builds the buttons, and
 * Cheat_Add_Char runs the action and then lets the newcomer walk in.
 */
namespace ROzuredura;

/// <summary>A button for each dragon that the player could have.</summary>
public partial class CompBattleCheat
{
    private static readonly Key[] _keys =
    [
        Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5, Key.Digit6, Key.Digit7, Key.Digit8, Key.Digit9, Key.Digit0, Key.F1,
    ];

    private IEnumerable<Cheat> Get_DragonCheats()
    {
        // Counts the rows that get a button, commons and others together, and serves as both
        // priority and place in _keys. A common dragon at 0 gets Digit1, at 9 Digit0 and at 10 F1;
        // past the end it gets the default key.
        int index = 0;
        foreach (SubTableItem_Character row in Player.table.Get_SubTable<SubTable_Character>().tableItem_Dic.Values)
        {
            if (row.characterType is CharacterType.Monster or CharacterType.Boss) continue;
            bool isCommon = row.characterType == CharacterType.Common;
            string category = isCommon ? "일반 드래곤 추가" : row.starCount > 4 ? "고급 드래곤 5,6,7성 추가" : "고급 드래곤 4성 추가";
            yield return new(
                category, row.id, () => Cheat_Add_Char(row.id), isCommon ? Color.White : Get_Color(row.evolutionId), index, row.iconName,
                isCommon ? _keys.ElementAtOrDefault(index) : Key.None);
            index++;
        }
    }

    /// <summary>The further a dragon has come, the redder its button.</summary>
    private static Color Get_Color(string p_EvolutionId) => Color.Of(p_EvolutionId.LastOrDefault() switch
    {
        '2' => 0xFFB200u,
        '3' => 0xFF6600u,
        '4' => 0xFF0000u,
        _ => 0xFFFF00u,
    });

    /// <summary>It walks in from the back as soon as the campaign can take it.</summary>
    private void Cheat_Add_Char(string p_CharacterId)
    {
        // Adds nothing while an answer from the game server is still awaited.
        if (JWWW.IsWaitingGameServerResponse)
        {
            JCheater.Log("추가되지 않았습니다.");
            return;
        }
        CheatActionItem_Character_Add action = CheatActionItem_Character_Add.Run(Player, UtcNow, _compBattleController.worldId, p_CharacterId);
        if (action.actionResultType != ActionResultType.Success) return;
        // The newcomer is handed over first and applied after; both steps need the info of a
        // successful action.
        CompBattleGoodPartySpawn.Instance?.Add_EnterBattleCharacterInfo_For_ShowFromBack([action.enterBattleInfo]);
        CompBattleGoodPartySpawn.Instance?.Apply_EnterBattleCharacterInfo_For_ShowFromBack();
    }
}
