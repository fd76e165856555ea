/*
 * Moves a gauge from startPoint up by addPoint while a CompGainNote shows the panel. The caller
 * sets the public fields and then calls Play, which restarts the note and runs CR_Play: it writes
 * the texts, puts the bar at its start, waits until the note is seen and then fills the bar frame
 * by frame. Enabled instances can be found through enabledList.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Shows points being added to a gauge, and goes.</summary>
public sealed class CompGUIGetStackPointDirector : Component
{
    private const float SecondsShown = 3;

    private static readonly HostStatic<List<CompGUIGetStackPointDirector>> _enabledList = new(static () => []);

    public string stackBonusId = "StackBonus_EventDragon";
    public float startPoint, addPoint, duration = 0.5f;
    public required CompGUIStackBonus compGUIStackBonus;
    public required Text addPointText;

    private Sequence? _play;
    private CompGainNote _note = null!;

    public static List<CompGUIGetStackPointDirector> enabledList => _enabledList.Value;

    [Template("GUI/Prefab/GUIGetStackPoint_Prefab")]
    private static Node Template()
    {
        // The same image is drawn inside the panel and held by the gauge, so what Fill writes to
        // the gauge shows on screen.
        var bar = new Image { spriteName = "Bar_Violet", fillKind = FillKind.Horizontal, catchesTouches = false };
        var gauge = new CompGUIStackBonus { chargingProgressImage = bar };
        Node words = Kit.Label(
            "Points", RectShape.At(1, 0.5f, -24, 0, 120, 50), out Text points,
            Kit.LabelStyle with { Size = 28, AlignX = 1, Color = Color.Of(0xFFE08A) });
        Node panel = new("Panel", RectShape.At(0.5f, 1, 0, 0, 440, 84))
        {
            new Image { spriteName = "Panel_Toast", catchesTouches = false },
            Kit.Icon("Icon", RectShape.At(0, 0.5f, 24, 0, 58, 58), "icon/locked-chest/Amber"),
            words,
            Kit.Localized(
                "Name", RectShape.Fill(98, 10, 150, 44), $"Str_{CompGUIStackBonus.EventDragon}",
                Kit.LabelStyle with { Size = 20, AlignX = 0, Wraps = false, SmallestSize = 12 }),
            new Node("Bar", RectShape.Fill(96, 42, 150, 16))
            {
                new Image { spriteName = "Bar_Back", catchesTouches = false },
                new Node("Fill", RectShape.Fill(4)) { bar },
            },
        };
        var note = new CompGainNote { panel = panel, seconds = SecondsShown };
        return new("GUIGetStackPoint")
        {
            new CompGUIGetStackPointDirector { compGUIStackBonus = gauge, addPointText = points, _note = note }, gauge, note,
            new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 7 }, panel },
        };
    }

    protected override void WhenEnabled() => enabledList.Add(this);

    protected override void WhenDisabled() => enabledList.Remove(this);

    public void Play()
    {
        // Without this, an earlier run still under way would go on writing the same bar in turn
        // with the new one.
        _play?.Stop();
        _note.Begin_Again();
        _play = StartSequence(CR_Play());
    }

    private IEnumerator<Wait> CR_Play()
    {
        float end = startPoint + addPoint;
        addPointText.text = $"+{addPoint.ToString("n0", CultureInfo.CurrentCulture)}%";
        compGUIStackBonus.Set(stackBonusId);
        compGUIStackBonus.Refresh();
        // Comes after Refresh, so the bar stands at the old points while the note is on its way
        // in.
        Fill(startPoint);
        yield return Wait.Until(() => _note.IsSeen);
        // Taken only after the wait, so that the time until the note is seen is not lost from the
        // filling. It is real time, not game time.
        double startTime = Stage.Current.Time.Real;
        // From 20 points with 10 added, half the duration gives 25. A duration of 0 ends the loop
        // after one frame, since the division then gives infinity or NaN and neither is below 1.
        for (float part = 0; part < 1; part = (float)(Stage.Current.Time.Real - startTime) / duration)
        {
            Fill(float.Lerp(startPoint, end, part));
            yield return Wait.NextFrame;
        }
        // The loop leaves as soon as the part reaches 1, without drawing it, so the exact end is
        // set here.
        Fill(end);
    }

    private void Fill(float p_Points) => compGUIStackBonus.chargingProgressImage!.fillAmount = p_Points / compGUIStackBonus.pickStackPoint;
}
