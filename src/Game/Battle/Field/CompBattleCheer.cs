namespace ROzuredura;

/// <summary>Who still stands after a victory is glad of it.</summary>
public sealed class CompBattleCheer : Component, IBattleControllerEvent_OnStageSuccess
{
    public int OrderOfIBattleController => 0;

    void IBattleControllerEvent_OnStageSuccess.Run(int p_StageIndex)
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor is { AliveStatus: AliveStatus.Alive, PartyMember.myAlly: AllyFlagsType.Good }) actor.Node.Get<CompActorBody>()?.Cheer();
    }
}
