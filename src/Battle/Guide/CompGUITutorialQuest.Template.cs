/*
 * Builds the quest bar and hands its parts to the component, which fills them in Refresh. The bar
 * holds a plate, a scroll, the lines with the claim button, and a clear fold button over the
 * scroll. Two states swap the percentage for the claim button and the dot. Two animator blends do
 * the moving: one slides and fades the whole bar in, the other folds it to its tab.
 */
namespace ROzuredura;

public sealed partial class CompGUITutorialQuest
{
    /// <summary>
    /// The lines start at 84 and end at 84 + 352 = 436, just short of the claim button, which
    /// begins at 600 - 12 - 150 = 438. A change to one of these widths has to keep that gap.
    /// </summary>
    private const float Width = 600, Height = 80, TabWidth = 84, LineWidth = 352;

    /// <summary>The arrow that points to the menu's button reaches no word of it.</summary>
    private const float Foot = 170;

    /// <summary>Between the menu's buttons and the field. At rest only a tab with the scroll is left.</summary>
    [Template("GUI/Prefab/GUITutorialQuest_Prefab")]
    private static Node Template()
    {
        Button active = new(), complete;
        Image plate = new() { spriteName = "Panel_Navy" };
        Node claim = Kit.Button("Claim", RectShape.At(1, 0.5f, -12, 3, 150, 60), out complete, out Text claimText, ButtonLook.Gold);
        claimText.Node.Add(new JGuiLocalization { strId = Str_Word_Take });
        claim.Add(Kit.GuideTarget("QuestReward"));
        claim.Add(Kit.Twinkles(RectShape.Fill(), new(150, 60), 6));
        // Whoever taps what is done wants the reward, too.
        claim.Add(new Node("Words", RectShape.Fill(-LineWidth, -8, 0, -8)) { new Image { color = Color.Clear } });

        // Shares its place with the claim button, so the two states must never switch both on.
        Node percent = Kit.Label(
            "Percent", RectShape.At(1, 0.5f, -12, 2, 130, 60), out Text percentText,
            Kit.LabelStyle with { Size = 34, Color = Color.Of(0xFFE08A) });
        Node progress = Kit.Gauge("Progress", RectShape.Of(LineWidth, 16), "Gold", out Image fill);
        Node goal = Kit.Label(
            "Goal", RectShape.Of(LineWidth, 27), out Text goalText,
            Kit.LabelStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 14 });
        Node tip = Kit.Label(
            "Tip", RectShape.Of(LineWidth, 25), out Text tipText,
            Kit.LabelStyle with { Size = 22, Outline = 2, Color = Color.Of(0xD8C8FF), AlignX = 0, Wraps = false, SmallestSize = 11 });
        var lines = new Node("Lines", RectShape.Fill())
        {
            new UiGroup(),
            new Node("Words", RectShape.Fill(84, 4, 0, 6)) { new VerticalList { align = Align.Left, spacing = 1 }, goal, tip, progress },
            percent, claim,
        };

        // The dot hangs on the scroll and not among the lines, so a waiting reward is still seen
        // when the bar is folded.
        Node waiting = Kit.Dot(RectShape.At(1, 1, 8, 8, 36, 36)),
            scroll = Kit.Icon("Scroll", RectShape.At(0, 0.5f, 12, 2, 60, 60), "icon/scroll-unfurled/Amber").With(waiting);
        // It comes where a talk was, and whoever taps that away taps too often: only the scroll folds it.
        var fold = new Node("Fold", RectShape.At(0, 0.5f, 0, 0, TabWidth, Height)) { new Image { color = Color.Clear }, active };
        // Starts inactive and is switched on by the blend below. The animator sits on the canvas
        // above it, so it goes on running while the bar is off.
        var bar = new Node("Bar", RectShape.At(0, 0, 12, Foot, Width, Height), active: false)
        {
            new UiGroup(), new JGameObject_Label { label = CompGUIChat.FootLabel }, plate, scroll, lines, fold,
        };
        Animator animator = new Animator { UsesRealTime = true }
            .AddBlend(IsShowId, 0.45f, part =>
            {
                bar.SetActive(part > 0);
                // Eases out from the left: x is -48 at part 0, -3 at 0.5 and 12 at 1.
                bar.Rect!.Position = new(12 - 60 * (1 - part) * (1 - part), Foot);
                bar.Get<UiGroup>()!.alpha = part * part;
            })
            .AddBlend(IsAlphaId, 0.3f, part =>
            {
                // The curve is slow at both ends. Halfway it gives 0.5, so the width is 342
                // between 600 and 84.
                bar.Rect!.SizeDelta = new(float.Lerp(Width, TabWidth, part * part * (3 - 2 * part)), Height);
                // The words are gone at half the way, before the bar is too narrow for them.
                lines.Get<UiGroup>()!.alpha = 1 - Math.Min(1, part * 2);
                // Fully folded, the lines are switched off altogether, and the claim button with
                // them: alpha alone would only hide it.
                lines.SetActive(part < 1);
                plate.color = Color.White.WithAlpha(1 - part * 0.45f);
            });
        return new("GUITutorialQuest")
        {
            new CompGUITutorialQuest
            {
                activeButton = active, completeButton = complete, animator = animator,
                currentProgressText = percentText, mainText = goalText, tipText = tipText, progressBarImage = fill,
                normalState = new() { { claim, false }, { percent, true }, { waiting, false } },
                completeState = new() { { claim, true }, { percent, false }, { waiting, true } },
            },
            new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { new Canvas { order = 2 }, animator, bar },
        };
    }
}
