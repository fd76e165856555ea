/*
 * Scales the Good side's common dragons by how many uncommon party members that side has: 1.35
 * with none, 1.1 with one, 1 from two on. Before a stage's fade-in every enabled common dragon is
 * scaled; later, only a common newcomer leads to Set_Scale. The awake event has to come first, as
 * it fetches the controller that does the counting.
 */
namespace ROzuredura;

/// <summary>Common dragons are larger while hardly any uncommon one stands beside them, so that a young field reads well.</summary>
public sealed class CompBattleCommonDragonScaler : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn, IBattleControllerEvent_OnGetNewDragonInBattle
{
    private CompBattleController _compBattleController = null!;

    public int OrderOfIBattleController => 100;

    void IBattleControllerEvent_OnAwake.Run() => _compBattleController = Node.Get<CompBattleController>()!;

    void IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn.Run() => Set_Scale(null);

    void IBattleControllerEvent_OnGetNewDragonInBattle.Run(long p_CompActorUid)
    {
        if (CompActor.Get_CompActor(p_CompActorUid) is not { } actor) return;
        if (actor.PartyMember is not { myAlly: AllyFlagsType.Good } member) RulesLog.Error($"{p_CompActorUid}");
        else if (member.subTableItem.characterType == CharacterType.Common) Set_Scale(actor);
    }

    public void Set_Scale(CompActor? p_CompActor)
    {
        int uncommon = _compBattleController.Get_Ally(AllyFlagsType.Good)!.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon);
        float scale = uncommon switch { 0 => 1.35f, 1 => 1.1f, _ => 1 };
        // At 0 or 1 uncommon the newcomer alone is scaled. From two on the loop runs instead, so
        // that common dragons enlarged earlier go back to 1 too.
        if (p_CompActor != null && uncommon <= 1)
        {
            p_CompActor.Node.LocalScale = new(scale);
            return;
        }
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor.PartyMember is { myAlly: AllyFlagsType.Good, subTableItem.characterType: CharacterType.Common })
                actor.Node.LocalScale = new(scale);
    }
}
