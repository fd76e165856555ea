/*
 * Builds two name plates, one at each side, with crossed swords between them. Each plate carries
 * an animator whose state "Lose" fades, tilts and lowers it; Create starts neither, so a plate
 * stays upright until that state is played on its animator.
 */
namespace ROzuredura;

/// <summary>Two names after their fight. "Lose" lets the loser's sink.</summary>
public sealed class CompGUIPVPResult : Component
{
    public required Animator goodPlayerNameAnimator, evilPlayerNameAnimator;
    public required Text goodPlayerNameText, evilPlayerNameText;

    public static Node Create(RectShape p_Rect)
    {
        Node good = Plate("Good", 0, "Panel_Navy", out Animator goodAnimator, out Text goodName),
            evil = Plate("Evil", 1, "Panel_Header", out Animator evilAnimator, out Text evilName);
        return new("Names", p_Rect)
        {
            new CompGUIPVPResult
            {
                goodPlayerNameAnimator = goodAnimator, evilPlayerNameAnimator = evilAnimator, goodPlayerNameText = goodName, evilPlayerNameText = evilName,
            },
            good, evil, Kit.Icon("Against", RectShape.Of(74, 74), "icon/crossed-swords/Silver"),
        };
    }

    private static Node Plate(string p_Name, int p_Side, string p_Panel, out Animator p_Animator, out Text p_Text)
    {
        var group = new UiGroup();
        var plate = new Node(p_Name, RectShape.At(p_Side, 0.5f, 0, 0, 300, 74))
        {
            new Image { spriteName = p_Panel, catchesTouches = false }, group,
            Kit.Label("Name", RectShape.Fill(20, 4, 20, 12), out p_Text, Kit.TitleStyle with { Size = 28, SmallestSize = 14 }),
        };
        Animator animator = p_Animator = new() { UsesRealTime = true };
        // Each value is worked out from part and not added to the last one, so the state can be
        // played again from the start. The fade is even, while tilt and fall are squared and begin
        // gently: at part 0.5 alpha is 0.75, the tilt 2.25 degrees and the fall 4, at the end 0.5,
        // 9 and 16. The sign of the tilt mirrors the two sides.
        plate.Add(animator.AddState("Lose", 0.7f, part =>
        {
            group.alpha = 1 - 0.5f * part;
            plate.LocalRotation = Turn.FromDegrees(new(0, 0, (p_Side == 0 ? 9 : -9) * part * part));
            plate.Rect!.Position = new(0, -16 * part * part);
        }));
        return plate;
    }
}
