/*
 * Spends the evolution cost of one stage, creates the next stage of its line and carries the
 * change into the team presets. The static Run hands a new action and the success event to Start;
 * the override Run first checks the stage, its successor, its count and both kinds of cost, and
 * only then consumes anything. The fields marked XmlIgnore carry the outcome back to the caller,
 * while the log keeps ids and the cost count.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Turns copies of a stage into one of the next stage.</summary>
public sealed class ActionItem_Character_EvolutionUp : ClientActionItem
{
    public string charId = "";
    [XmlIgnore] public DataCharacter? createdDataCharacter;
    [XmlIgnore] public bool isNewChar;
    [XmlIgnore] public FailType failType;

    private static readonly HostStatic<Action<ActionItem_Character_EvolutionUp>?> _onSuccess = new(static () => null);

    public static event Action<ActionItem_Character_EvolutionUp> OnSuccess { add => _onSuccess.Value += value; remove => _onSuccess.Value -= value; }

    public enum FailType { EndEvoltion, IsNotEnoughCount, IsNotEnoughCostAsset, IsNotEnoughCostChar }

    public static ActionItem_Character_EvolutionUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharId) =>
        Start(new ActionItem_Character_EvolutionUp { charId = p_CharId }, p_PlayerData, p_ActionDateTime, _onSuccess);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(charId) is not { } stage) return Error();
        if (stage.Get_NextEvolution() is not { } next) return Fail(out failType, FailType.EndEvoltion);
        if (stage.count <= 0) return Fail(out failType, FailType.IsNotEnoughCount);
        if (!stage.IsEnoughEvolutionCostAsset()) return Fail(out failType, FailType.IsNotEnoughCostAsset);
        if (!stage.IsEnoughEvolutionCostChar()) return Fail(out failType, FailType.IsNotEnoughCostChar);
        // Both lookups rely on the cost checks above having passed, which is why their results are
        // taken as not null.
        int costCount = stage.Get_EvolutionCostSubTableItem()!.costCharacterCount;
        DataCharacter costStage = stage.Get_CostDataCharacter()!;

        // Has to be read before the evolution call below, so that it tells whether the player had
        // the next stage before this run.
        isNewChar = !next.everHave;
        Assets.Apply_Consume_Asset(stage.CachedEvolUpCostAsset_List, out _);
        costStage.Apply_Remove_Count(costCount);
        createdDataCharacter = Characters.Apply_EvolutionUp_Character(charId);
        // Each preset trades the copies it held for a single copy of the next stage. With a cost
        // of 3, a preset holding 2 loses both and gains one; a preset holding 5 loses 3, keeps 2
        // and gains one; a preset holding none is skipped.
        foreach (DataTeamPreset preset in Characters.dataTeamPreset_Dic.Values)
        {
            int copies = Math.Min(preset.GetCount(charId), costCount);
            if (copies == 0) continue;
            preset.Apply_Remove(charId, copies);
            preset.Apply_Add(next.characterId);
        }
        Characters.Apply_Remove_SurplusTeamMember(costStage);
        if (next.CharSubTableItem.characterType == CharacterType.Uncommon)
            playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstDragonEvolution);
        actionLog = new Log { charId = charId, createdCharId = next.characterId, costCharId = costStage.characterId, costCharCount = costCount };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string charId = "";
        public string createdCharId = "";
        public string costCharId = "";
        public int costCharCount;
    }
}
