namespace ROzuredura;

/// <summary>The moment of a boss: the field grows dark, only he stays in the light, his name is told and his music begins.</summary>
public sealed class CompBattleUIBossEntrance : BattlePanel<CompGUIBossEntrance>,
    IBattleControllerEvent_OnCompActorSpawned, IBattleControllerEvent_OnStageStop, IBattleControllerEvent_OnBeforeStageDespawnAll,
    IBattleControllerEvent_OnWindowShowStateChanged
{
    private const float ComeSeconds = 0.9f, NameSeconds = 1.5f, DarkSeconds = 0.35f, ThudKick = 0.45f;

    /// <summary>Silent when what plays already is his.</summary>
    public string? musicName = "Boss";

    private bool _isMusicPlaying;

    protected override string PanelPath => CompGUIBossEntrance.Path;

    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor)
    {
        if (p_CompActor.PartyMember?.subTableItem is not { characterType: CharacterType.Boss } row) return;
        if (!_isMusicPlaying && musicName != null) JAudio.Play(new JAudio.JAudioClip { name = musicName, audioType = JAudio.AudioType.BGM, loop = true });
        _isMusicPlaying = musicName != null;
        StopSequences();
        if (_compBattleController.CompBattleGameCamera is not { IsOnAllCameras: true } camera) return;
        Leave(camera);
        StartSequence(CR_Enter(p_CompActor, p_CompActor.compActorUid, row.CharacterName, camera));
    }

    void IBattleControllerEvent_OnStageStop.Run() => _panel?.Hide();

    void IBattleControllerEvent_OnWindowShowStateChanged.Run(bool p_IsWindowShow)
    {
        if (p_IsWindowShow) _panel?.Hide();
    }

    /// <summary>The next stage begins the music of its place again.</summary>
    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run()
    {
        StopSequences();
        _panel?.Hide();
        if (_isMusicPlaying) JAudio.Stop_BGM();
        _isMusicPlaying = false;
    }

    private IEnumerator<Wait> CR_Enter(CompActor p_Boss, long p_Uid, string p_Name, CompBattleGameCamera p_Camera)
    {
        yield return Wait.GameSeconds(ComeSeconds);
        if (!_compBattleController.IsPlayingOrPreparing || !Is_Standing(p_Boss, p_Uid)) yield break;
        p_Boss.IsDefaultLayer = false;
        p_Camera.Show_InGameOverCover(DarkSeconds);
        CompBattleBlows.Instance?.Kick(ThudKick);
        CompBattleBlows.Instance?.Raise_Dust(p_Boss.shadow!.Position, 2.4f);
        _panel?.Show(p_Name);
        for (float left = NameSeconds; left > 0 && Is_Standing(p_Boss, p_Uid); left -= Node.Stage.Time.Delta) yield return Wait.NextFrame;
        Leave(p_Camera);
        yield return Wait.GameSeconds(DarkSeconds);
        if (Is_Same(p_Boss, p_Uid)) p_Boss.IsDefaultLayer = true;
    }

    /// <summary>Also when the next one comes before the last has been told.</summary>
    private void Leave(CompBattleGameCamera p_Camera)
    {
        _panel?.Hide();
        p_Camera.Hide_InGameOverCover(DarkSeconds);
    }

    /// <summary>Whoever falls needs no introduction any more.</summary>
    private static bool Is_Standing(CompActor p_Boss, long p_Uid) => Is_Same(p_Boss, p_Uid) && p_Boss.AliveStatus != AliveStatus.Disappearing;

    /// <summary>His figure may be somebody else by now.</summary>
    private static bool Is_Same(CompActor p_Boss, long p_Uid) => p_Boss.Exists() && p_Boss.compActorUid == p_Uid;
}
