/*
 * Plays a clip, a list of faces with durations, by finding in which face the time since its start
 * falls. Play_Clip sets clip, index and start time together, EachFrame calls Step_Clip while a
 * clip is set, and a clip that runs out either starts anew or gives way to the normal face.
 */
namespace ROzuredura;

public sealed partial class CompFaceTextureChanger
{
    private FaceSequenceClipInfo? _currentFaceSequenceClip;
    private double _faceSequenceClipStartedTime;
    private int _currentFaceSequenceIndex = -1;

    /// <summary>Faces one after the other, each for some seconds.</summary>
    public sealed record FaceSequenceClipInfo(string faceSequenceClipId, bool isDefault, bool loop, List<FaceSequenceInfo> faceSequenceInfo_List);

    public sealed record FaceSequenceInfo(FaceType faceType, float duration);

    private void Play_Clip(FaceSequenceClipInfo? p_Clip) =>
        (_currentFaceSequenceClip, _currentFaceSequenceIndex, _faceSequenceClipStartedTime) = (p_Clip, -1, CurrentTime);

    private void Stop_Clip() => (_currentFaceSequenceClip, _currentFaceSequenceIndex) = (null, -1);

    private void Step_Clip(FaceSequenceClipInfo p_Clip, double p_Now)
    {
        float end = 0;
        for (int i = 0; i < p_Clip.faceSequenceInfo_List.Count; i++)
        {
            // Durations of 1 and 2 seconds end at 1 and 3, so 1.5 seconds after the start index 1
            // is shown.
            end += p_Clip.faceSequenceInfo_List[i].duration;
            if (end <= p_Now - _faceSequenceClipStartedTime) continue;
            // The clip keeps the time itself, so the face gets no duration of its own.
            if (i != _currentFaceSequenceIndex) Set_Face(p_Clip.faceSequenceInfo_List[i].faceType, 0);
            _currentFaceSequenceIndex = i;
            return;
        }
        if (p_Clip.loop)
        {
            Play_Clip(p_Clip);
            return;
        }
        Stop_Clip();
        Set_Face(FaceType.Normal, 0);
    }
}
