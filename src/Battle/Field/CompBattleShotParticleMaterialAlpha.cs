/*
 * Sets ParticleAlphaMultiply on the Good side's common dragons by the number of uncommon party
 * members: 1 up to two, 0.4 at three, 0.33 at four, 0.25 from five on. It is worked out for the
 * whole field before a stage's fade-in, when a dragon joins and when a common one is let go.
 * Holding a common dragon sets it back to 1 until the next of these events.
 */
namespace ROzuredura;

/// <summary>The more uncommon dragons fight, the fainter are the shots of the common ones, except of those that the player holds.</summary>
public sealed class CompBattleShotParticleMaterialAlpha : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn, IBattleControllerEvent_OnCompActorHold,
    IBattleControllerEvent_OnCompActorUnHold, IBattleControllerEvent_OnGetNewDragonInBattle
{
    private CompBattleController _compBattleController = null!;

    public int OrderOfIBattleController => 100;

    void IBattleControllerEvent_OnAwake.Run() => _compBattleController = Node.Get<CompBattleController>()!;

    void IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn.Run() => Set_ShotParticleMaterialAlpha();

    void IBattleControllerEvent_OnGetNewDragonInBattle.Run(long p_ActorUid) => Set_ShotParticleMaterialAlpha();

    void IBattleControllerEvent_OnCompActorUnHold.Run(long p_ActorUid)
    {
        // Holding any other dragon changed no alpha, so letting it go needs no new calculation.
        if (Find_Common(p_ActorUid) != null) Set_ShotParticleMaterialAlpha();
    }

    void IBattleControllerEvent_OnCompActorHold.Run(long p_ActorUid)
    {
        if (Find_Common(p_ActorUid) is { } held) Revert_ShotParticleMaterialAlpha(held);
    }

    public void Set_ShotParticleMaterialAlpha()
    {
        Ally? good = _compBattleController.Get_Ally(AllyFlagsType.Good);
        // Without a Good ally the count is null, which matches no number and falls through to 1.
        float alpha = good?.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon) switch { 3 => 0.4f, 4 => 0.33f, >= 5 => 0.25f, _ => 1 };
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor.partyMember is { myAlly: AllyFlagsType.Good, subTableItem.characterType: CharacterType.Common })
                actor.ParticleAlphaMultiply = alpha;
    }

    public void Revert_ShotParticleMaterialAlpha(CompActor p_CompActor)
    {
        // The actor must have a party member. Find_Common returns only such actors, which is what
        // the hold event relies on.
        string characterId = p_CompActor.partyMember!.characterId;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            // Goes by character id, so every actor of the held dragon's kind on the Good side gets
            // full alpha, not just the held one.
            if (actor.partyMember is not { myAlly: AllyFlagsType.Good } member || member.characterId != characterId) continue;
            actor.ParticleAlphaMultiply = 1;
            RulesLog.Info($"{characterId} 드래곤의 샷 컬러 : 1");
        }
    }

    private static CompActor? Find_Common(long p_ActorUid) =>
        CompActor.Get_CompActor(p_ActorUid) is { partyMember.subTableItem.characterType: CharacterType.Common } actor ? actor : null;
}
