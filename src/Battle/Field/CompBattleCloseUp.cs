using System.Numerics;

namespace ROzuredura;

/// <summary>
/// The fewer dragons, the nearer they are seen, as far as the window is broad enough for those who come from the sides. Only the angle of
/// view changes, which moves nothing before the camera: who is hit stays the same.
/// </summary>
public sealed class CompBattleCloseUp : Component, IBattleControllerEvent_OnStagePlayBeforeFadeIn, IBattleControllerEvent_OnCompActorSpawned
{
    private const float Nearest = 32.5f, Few = 6, FullField = 30, Slowness = 0.8f, Settled = 0.03f;

    /// <summary>Half of what must be seen from side to side, at distance 1.</summary>
    private const float LeastBreadth = 0.2f;

    private CompBattleController _compBattleController = null!;
    private float _angle = BattleView.FieldOfView;
    private bool _hasBoss;

    public int OrderOfIBattleController => -5;

    protected override void WhenCreated() => _compBattleController = Node.Get<CompBattleController>()!;

    /// <summary>In the dark nobody sees the camera jump.</summary>
    void IBattleControllerEvent_OnStagePlayBeforeFadeIn.Run()
    {
        _hasBoss = false;
        if (JPop.IsFadeOut) Set_Angle(Choose_Angle());
    }

    /// <summary>A boss is as tall as the picture.</summary>
    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor) =>
        _hasBoss |= p_CompActor.PartyMember?.subTableItem.characterType == CharacterType.Boss;

    protected override void EachFrame()
    {
        if (!_compBattleController.IsPlayingOrStopPlaying) return;
        float goal = Choose_Angle(), way = goal - _angle;
        if (way == 0) return;
        Set_Angle(MathF.Abs(way) < Settled ? goal : _angle + way * (1 - MathF.Exp(-Node.Stage.Time.Delta / Slowness)));
    }

    private float Choose_Angle()
    {
        if (_hasBoss) return BattleView.FieldOfView;
        int count = 0;
        foreach (Party party in _compBattleController.Get_Ally(AllyFlagsType.Good)!.party_List) count += party.partyMember_List.Count;
        float crowd = Math.Clamp((count - Few) / (FullField - Few), 0, 1);
        Vector2 screen = Node.Stage.Display.Size;
        float broadEnough = 2 * MathF.Atan(LeastBreadth * screen.Y / screen.X) * 180 / MathF.PI;
        return Math.Min(Math.Max(float.Lerp(Nearest, BattleView.FieldOfView, crowd), broadEnough), BattleView.FieldOfView);
    }

    private void Set_Angle(float p_Angle)
    {
        if (Node.Get<CompBattleGameCamera_SkyAndGround>()?.compSkyFieldCamera is not { } sky) return;
        _angle = sky.cameraShaker.baseFov = p_Angle;
        if (!sky.cameraShaker.IsPlaying) sky.mainCamera.FieldOfView = p_Angle;
        sky.Sync_AllCamerasFov();
        _compBattleController.Invoke_OnScreenResized();
    }
}
