namespace ROzuredura;

/// <summary>
/// The team is what the player looks at, also on the first evening, when it is small and few: the fewer they are, the larger they are seen.
/// Many keep their wings to themselves.
/// </summary>
public sealed class CompBattleStature : Component, IBattleControllerEvent_OnCompActorSpawned, IBattleControllerEvent_OnStagePlayBeforeFadeIn
{
    private const int CrowdCount = 12;

    /// <summary>How large one of a few is seen. The strong are large anyway.</summary>
    private const float FewStature = 3.85f, MostStature = 2.2f, StrongGrowth = 0.5f, MonsterGrowth = 0.45f;

    private CompBattleController _compBattleController = null!;
    private int _ownCount;
    private float _stature = 1;

    public int OrderOfIBattleController => 0;

    protected override void WhenCreated() => _compBattleController = Node.Get<CompBattleController>()!;

    /// <summary>Whoever meets a few large ones is no speck either.</summary>
    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor)
    {
        if (p_CompActor.PartyMember is { myAlly: AllyFlagsType.Evil, subTableItem.characterType: CharacterType.Monster })
            p_CompActor.Node.Get<CompActorBody>()?.stature = 1 + (_stature - 1) * MonsterGrowth;
        else if (Is_Own(p_CompActor))
            Fit(p_CompActor);
    }

    /// <summary>Nobody is seen growing when the field is uncovered.</summary>
    void IBattleControllerEvent_OnStagePlayBeforeFadeIn.Run()
    {
        Fill_Picture(Count_Own());
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (Is_Own(actor)) actor.Node.Get<CompActorBody>()?.Settle();
    }

    protected override void EachFrame()
    {
        if (_compBattleController.IsPlayingOrStopPlaying && Count_Own() is var count && count != _ownCount) Fill_Picture(count);
    }

    private static int Count_Own()
    {
        int count = 0;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (Is_Own(actor)) count++;
        return count;
    }

    private void Fill_Picture(int p_Count)
    {
        _ownCount = p_Count;
        _stature = Math.Clamp(FewStature / MathF.Sqrt(Math.Max(1, p_Count)), 1, MostStature);
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (Is_Own(actor)) Fit(actor);
    }

    private void Fit(CompActor p_CompActor)
    {
        if (p_CompActor.Node.Get<CompActorBody>() is not { } body) return;
        bool isStrong = p_CompActor.PartyMember!.subTableItem.characterType != CharacterType.Common;
        body.stature = isStrong ? 1 + (_stature - 1) * StrongGrowth : _stature;
        body.movement = _ownCount < CrowdCount ? "fly" : "flock";
    }

    private static bool Is_Own(CompActor p_CompActor) =>
        p_CompActor is { PartyMember.myAlly: AllyFlagsType.Good, disappearedReasonType: CompActor.DisappearedReasonType.Hit };
}
