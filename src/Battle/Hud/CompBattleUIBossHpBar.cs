/*
 * Follows one boss at a time. His spawning hooks his hit and death events and shows the bar;
 * death, the stage's end or a despawn leads to Close, which unhooks them and hides it.
 */
namespace ROzuredura;

/// <summary>The hit points of the boss that came last.</summary>
public sealed partial class CompBattleUIBossHpBar : BattleWidget,
    IBattleControllerEvent_OnCompActorSpawned, IBattleControllerEvent_OnStageSuccess, IBattleControllerEvent_OnStageFail,
    IBattleControllerEvent_OnBeforeStageDespawnAll, IBattleControllerEvent_OnWindowShowStateChanged, IBattleControllerEvent_OnSetActiveUI
{
    private const string IsShow = "IsShow";

    public required Image hpBarImage;
    public Animator? animator;

    /// <summary>
    /// Null while no boss is followed. It is set together with the two handlers and cleared in
    /// Release, so the two belong together.
    /// </summary>
    private CompActor? _bossCompActor;

    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor)
    {
        // An actor without a party member gives null here, which is not equal to Boss, so it is
        // passed over too.
        if (p_CompActor.partyMember?.subTableItem.characterType != CharacterType.Boss) return;
        // Release and not Close: the old boss is unhooked, but the bar stays shown while it
        // changes hands.
        Release();
        _bossCompActor = p_CompActor;
        p_CompActor.OnBeHit += OnBeHit;
        p_CompActor.OnDeath += OnDeath;
        // Called by hand to fill the gauge at once; otherwise it would keep the last boss's value
        // until the first hit.
        OnBeHit(p_CompActor.compActorUid);
        animator?.SetBool(IsShow, true);
    }

    void IBattleControllerEvent_OnStageSuccess.Run(int p_StageIndex) => Close();

    void IBattleControllerEvent_OnStageFail.Run(int p_StageIndex) => Close();

    /// <summary>A stage that begins again takes him away without a result.</summary>
    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => Close();

    void IBattleControllerEvent_OnWindowShowStateChanged.Run(bool p_IsWindowShow) => Show_Again(!p_IsWindowShow);

    void IBattleControllerEvent_OnSetActiveUI.Run(bool p_IsShow) => Show_Again(p_IsShow);

    private void OnBeHit(long p_CompActorUid)
    {
        if (_bossCompActor?.partyMember is { } boss) hpBarImage.fillAmount = boss.Hp_ByNormalized;
    }

    /// <summary>The next boss may come before everybody has heard of this one's end.</summary>
    private void OnDeath(long p_CompActorUid)
    {
        if (_bossCompActor?.compActorUid == p_CompActorUid) Close();
    }

    private void Close()
    {
        Release();
        animator?.SetBool(IsShow, false);
    }

    private void Release()
    {
        // A boss who no longer exists is not touched, and the reference to him is just dropped.
        if (_bossCompActor.Exists())
        {
            _bossCompActor.OnBeHit -= OnBeHit;
            _bossCompActor.OnDeath -= OnDeath;
        }
        _bossCompActor = null;
    }

    private void Show_Again(bool p_IsShow)
    {
        // This can show the bar but not hide it: false does nothing. So when a window closes, the
        // bar is switched on again if a boss is still followed.
        if (p_IsShow && _bossCompActor.Exists()) animator?.SetBool(IsShow, true);
    }
}
