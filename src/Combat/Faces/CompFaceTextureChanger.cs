/*
 * Keeps one current face and swaps it for the sleeping expression while the figure blinks. Every
 * change of face goes through Set_Face and every change of the model through Show. EachFrame
 * either steps the running clip or lets a timed face run out, and then looks whether a blink is
 * due. WhenCreated must have filled the dictionary before Set_Face can find a face.
 */
namespace ROzuredura;

/// <summary>Lets a figure make faces, one at a time or in rows, and blink.</summary>
public sealed partial class CompFaceTextureChanger : JPlayableMono
{
    private const float BLINK_DURATION = 0.07f, ShortestLook = 1, LongestLook = 4;

    public List<FaceInfo> faceInfo_List = [.. Enum.GetValues<FaceType>().Select(static type => new FaceInfo(type, type != FaceType.Sleep))];
    public List<FaceSequenceClipInfo> faceSequenceClipInfo_List = [];
    public Model? faceRenderer;

    private readonly Dictionary<FaceType, FaceInfo> _faceInfo_Dic = [];
    private FaceInfo? _currentFaceInfo;
    /// <summary>
    /// Equal start and end times mark a face that stays until another one is set.
    /// </summary>
    private double _currentFace_StartedTime, _currentFace_ToBeEndTime, _blinkChangedTime;
    private bool _canBlink = true, _isBlink;
    private float _blinkTimeInterval = 0.5f;

    public enum FaceType { Normal, Angry, Smile, Sleep, Disappoint, Happy, Fury, LookLeft, LookRight }

    public sealed record FaceInfo(FaceType faceType, bool canBlink);

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        faceRenderer ??= Node.GetInChildren<Model>(inactive: true);
    }

    protected override void WhenCreated()
    {
        // When a face type is listed twice, the first entry counts.
        foreach (FaceInfo info in faceInfo_List) _faceInfo_Dic.TryAdd(info.faceType, info);
        if (!_faceInfo_Dic.ContainsKey(FaceType.Normal)) RulesLog.Error("반드시 Normal Face가 있어야합니다.");
    }

    protected override void WhenEnabled()
    {
        Stop_Clip();
        Set_Face(FaceType.Normal, 0);
        base.WhenEnabled();
    }

    protected override void EachFrame()
    {
        if (!IsPlaying) return;
        double now = CurrentTime;
        // While a clip runs, the end time of a single face is not looked at.
        if (_currentFaceSequenceClip != null) Step_Clip(_currentFaceSequenceClip, now);
        else if (_currentFace_StartedTime != _currentFace_ToBeEndTime && now > _currentFace_ToBeEndTime) Set_Face(FaceType.Normal, 0);
        if (_canBlink && _currentFaceInfo is { canBlink: true } && now >= _blinkChangedTime + _blinkTimeInterval) Blink(now);
    }

    /// <summary>A face that the figure doesn't know is the normal one. Without a duration it stays.</summary>
    public void Set_Face(FaceType p_FaceType, float p_Duration)
    {
        if (!_faceInfo_Dic.TryGetValue(p_FaceType, out FaceInfo? info)) info = _faceInfo_Dic.GetValueOrDefault(FaceType.Normal);
        // Asking for the face already shown changes nothing, so it doesn't prolong a duration that
        // is running.
        if (info == null || info == _currentFaceInfo) return;
        (_currentFaceInfo, _blinkChangedTime) = (info, 0);
        // A new face starts with open eyes, even in the middle of a blink.
        Show(isBlinking: false);
        _currentFace_StartedTime = CurrentTime;
        _currentFace_ToBeEndTime = _currentFace_StartedTime + p_Duration;
    }

    public override void Play()
    {
        base.Play();
        _blinkChangedTime = CurrentTime;
        _blinkTimeInterval = Draw_Look();
        _canBlink = true;
        Play_Clip(faceSequenceClipInfo_List.Find(static clip => clip.isDefault));
        // One step at once, so that the first face of the default clip need not wait for the next
        // frame.
        EachFrame();
    }

    public override void Stop()
    {
        base.Stop();
        Stop_Clip();
        Set_Face(FaceType.Normal, 0);
    }

    public void Play_Blink() => _canBlink = true;

    public void Stop_Blink() => _canBlink = false;

    private void Blink(double p_Now)
    {
        _blinkChangedTime = p_Now;
        // _isBlink still holds the old state here: closed eyes open now and stay open for 1 to 4
        // seconds, open eyes close for 0.07. Show flips the state, so it has to come afterwards.
        _blinkTimeInterval = _isBlink ? Draw_Look() : BLINK_DURATION;
        Show(!_isBlink);
    }

    private void Show(bool isBlinking)
    {
        _isBlink = isBlinking;
        // The cast goes by number, so FaceType and Expression must keep matching values. Callers
        // make sure that a current face is set.
        faceRenderer?.Expression = isBlinking ? Expression.Sleep : (Expression)_currentFaceInfo!.faceType;
    }

    private float Draw_Look() => float.Lerp(ShortestLook, LongestLook, Node.Stage.Random.NextSingle());
}
