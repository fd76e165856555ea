namespace ROzuredura;

/// <summary>A mode in which wave follows wave until the last is beaten or the team is.</summary>
public abstract class CompBattleController_Waves : CompBattleController_Mode,
    IBattleControllerEvent_OnCompActorAlive, IBattleControllerEvent_OnCompActorDeath
{
    void IBattleControllerEvent_OnCompActorAlive.Run(long p_CompActorUid)
    {
        if (CompActor.Get_CompActor(p_CompActorUid) is not { PartyMember: { } member } actor) return;
        if (member.subTableItem.characterType == CharacterType.Boss) OnBossAlive(actor);
        actor.Play_Weapon();
    }

    void IBattleControllerEvent_OnCompActorDeath.Run(long p_CompActorUid)
    {
        if (!IsPlayingOrPreparing || CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is not { } member) return;
        if (member.myAlly == AllyFlagsType.Evil)
        {
            if (IsNobodyLeft(AllyFlagsType.Evil)) OnWaveCleared(_compBattleEvilPartySpawn!);
        }
        else if (member.myAlly == AllyFlagsType.Good && Get_Ally(AllyFlagsType.Good)!.IsAllDeath)
        {
            StageFail(StageFailType.AllDead);
        }
    }

    /// <summary>Before its weapons start.</summary>
    protected virtual void OnBossAlive(CompActor p_Boss) { }

    /// <summary>Nobody of the enemy is left on the field.</summary>
    protected virtual void OnWaveCleared(CompBattleEvilPartySpawn p_Spawner)
    {
        if (p_Spawner.IsEndAllSpawn) StageSuccess();
        else if (!p_Spawner.IsSpawning) p_Spawner.Spawn();
    }
}
