/*
 * Builds the panel that is shown before a round, together with the MatchUp component that fills
 * it. Both halves come from the same Side method, which gives back one group for faces and one for
 * element signs. Create passes these groups and the two texts to the component. The panel begins
 * inactive; MatchUp.Show activates it, and the animator then plays its "Show" state.
 */
namespace ROzuredura;

public sealed partial class MatchUp
{
    internal static Node Create(out MatchUp o_MatchUp)
    {
        // The sides come first because their groups, received through out parameters, are needed
        // by the component's initializer further down.
        Node good = Side(0, out CompElementGroup goodFaces, out CompElementGroup goodSigns),
            evil = Side(1, out CompElementGroup evilFaces, out CompElementGroup evilSigns);
        Animator motion = Kit.PopMotion();
        motion.StateOnEnable = "Show";
        return new("Round", RectShape.At(0.5f, 0.5f, 0, 40, 720, 300), active: false)
        {
            new UiGroup { touches = false }, motion,
            new Node("Strip", RectShape.Of(1300, 170)) { new Image { spriteName = "Beam", color = Color.Of(0x2A1450, 0.94f), fillsWindow = true } },
            Kit.Label("Name", RectShape.At(0.5f, 1, 0, 22, 500, 84), out Text name, Kit.GloryStyle with { Size = 62 }),
            new Node("Number", RectShape.Of(104, 104))
            {
                new Image { spriteName = "Round_Gold", catchesTouches = false },
                Kit.Label("Words", RectShape.Fill(0, 0, 0, 6), out Text number, Kit.TitleStyle with { Size = 52 }),
            },
            good, evil,
            (o_MatchUp = new()
            {
                roundNameText = name, roundNumText = number, goodFaces = goodFaces, evilFaces = evilFaces, goodAdvantages = goodSigns,
                evilAdvantages = evilSigns,
            }),
        };
    }

    /// <summary>
    /// Side 0 hangs 14 in from the left edge and side 1 as far in from the right. The groups get
    /// only a template here; their elements are filled later by MatchUp, which looks for the
    /// component CompGUICharIcon on a face and for the node names "Strong" and "Weak" in a sign.
    /// Whoever changes these in a template has to change the lookup too.
    /// </summary>
    private static Node Side(int p_Side, out CompElementGroup o_Faces, out CompElementGroup o_Signs) =>
        new("Side", RectShape.At(p_Side, 0.5f, p_Side == 0 ? 14 : -14, -10, 290, 230))
    {
        new Node("Faces", RectShape.Band(0.5f, 0, 96))
        {
            new HorizontalList { spacing = 6, align = Align.Center },
            (o_Faces = new() { template = static () => Kit.Portrait("Dragon", RectShape.Of(90, 90), new CompGUICharIcon()) }),
        },
        new Node("Signs", RectShape.Band(0, 0, 52)) { new HorizontalList { spacing = 10, align = Align.Center }, (o_Signs = new() { template = Sign }) },
    };

    /// <summary>A large element over a small one.</summary>
    private static Node Sign() => new("Advantage", RectShape.Of(92, 48))
    {
        new Image { spriteName = "Pill", catchesTouches = false }, Kit.Picture("Strong", RectShape.At(0, 0.5f, 6, 1, 40, 40), out _),
        Kit.Icon("Arrow", RectShape.At(0.5f, 0.5f, 8, 1, 18, 18), "icon/plain-arrow/Leaf", 90), Kit.Picture("Weak", RectShape.At(1, 0.5f, -8, 0, 26, 26), out _),
    };
}
