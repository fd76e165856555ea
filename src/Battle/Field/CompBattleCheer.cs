/*
 * Answers the end of a stage with a gesture: both handlers walk through the living actors of the
 * Good side and let each body cheer or sleep.
 */
namespace ROzuredura;

/// <summary>Who still stands after a victory is glad of it, and after a defeat he is tired.</summary>
public sealed class CompBattleCheer : Component, IBattleControllerEvent_OnStageSuccess, IBattleControllerEvent_OnStageFail
{
    public int OrderOfIBattleController => 0;

    void IBattleControllerEvent_OnStageSuccess.Run(int p_StageIndex)
    {
        foreach (CompActorBody body in Get_Standing()) body.Cheer();
    }

    void IBattleControllerEvent_OnStageFail.Run(int p_StageIndex)
    {
        foreach (CompActorBody body in Get_Standing()) body.Sleep();
    }

    /// <summary>
    /// Yields lazily, so Cheer and Sleep run in the middle of the walk through enabledCompActor_Dic
    /// and must not add actors to it. Actors without a body are skipped.
    /// </summary>
    private static IEnumerable<CompActorBody> Get_Standing()
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (actor is { AliveStatus: AliveStatus.Alive, PartyMember.myAlly: AllyFlagsType.Good } && actor.Node.Get<CompActorBody>() is { } body)
                yield return body;
        }
    }
}
