/*
 * Builds the screen that tells a player how his league season ended. Create makes the parts of all
 * outcomes at once, gives the texts and images to CompGUILeagueResult components that fill them,
 * and registers one look per outcome in a CompGUIStateGroup. Picking a state by its name then
 * shows the parts of that outcome and hides the others. The tree starts inactive, and nothing here
 * switches it on.
 */
namespace ROzuredura;

/// <summary>Midnight in the league: the old crest stays behind, and the new one comes with light. On the way down it only rains a little.</summary>
internal static class LeagueRise
{
    /// <summary>
    /// State is the key under which the look is registered. The order counts: entry i belongs to
    /// row i of the table of seen parts in Create, so a new outcome needs a row at the same place
    /// in both.
    /// </summary>
    private static readonly (string State, string StrId)[] _messages =
    [
        ("New", Str_UI_League_ResultNew), ("Stay", Str_UI_League_ResultStay), ("Promotion", Str_UI_League_ResultPromotion),
        ("Demotion", Str_UI_League_ResultDemotion),
    ];

    public static Node Create(Action p_OnConfirm)
    {
        CompGUILeagueResult result = new();
        CompGUIStateGroup states = new();
        Node joy = new("Joy", RectShape.Fill())
        {
            Kit.Rays(RectShape.At(0.5f, 0.5f, 0, 130, 1100, 1100)), Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -200, 10, 10), 90, 1300),
        };
        Node sorrow = Kit.Glimmer("Sorrow", RectShape.At(0.5f, 0.5f, 0, 130, 620, 620), 0x6A8AE0, 0.8f),
            laurels = Kit.Icon("Laurels", RectShape.At(0.5f, 0.5f, 0, 110, 560, 520), "icon/laurels/Leaf"),
            rank = Kit.Label("Rank", RectShape.At(0.5f, 0.5f, 0, 420, 600, 90), out result.prevRankNumText, Kit.GloryStyle with { Size = 78 }),
            up = Kit.Icon("Up", RectShape.Of(46, 46), "icon/plain-arrow/Leaf", 90), down = Kit.Icon("Down", RectShape.Of(46, 46), "icon/plain-arrow/Rose", 90);
        TextStyle name = Kit.LabelStyle with { Size = 22, Wraps = false, SmallestSize = 13 };
        Node way = new("Way", RectShape.At(0.5f, 0.5f, 0, -208, 680, 80))
        {
            new HorizontalList { spacing = 22, align = Align.Center },
            Kit.Label("OldName", RectShape.Of(190, 40), out result.prevLeagueNameText, name with { AlignX = 1 }),
            Kit.Picture("Old", RectShape.Of(70, 70), out result.prevLeagueImage), up, down, Kit.Picture("Next", RectShape.Of(70, 70), out Image next),
            Kit.Label("NextName", RectShape.Of(190, 40), out Text nextName, name with { AlignX = 0 }),
        };
        // Only what differs between outcomes is listed. Cover, new crest, ribbon and button are
        // left out and so stay in each of them. The arrows up and down lie inside way, but are
        // listed on their own so that just one shows with it.
        Node[] parts = [joy, sorrow, laurels, rank, up, down, way];
        Node rise = new Node("Rise", RectShape.Fill(), active: false)
        {
            result, states, Kit.Cover(out _, 0.9f), joy, sorrow, rank, laurels,
            Kit.Picture("New", RectShape.At(0.5f, 0.5f, 0, 136, 300, 300), out result.nextLeagueImage).With(Kit.Flicker(3)),
            new Node("Ribbon", RectShape.At(0.5f, 0.5f, 0, -96, 560, 110)) { new Image { spriteName = "Panel_Header", catchesTouches = false },
                Kit.Label("League", RectShape.Fill(20, 8, 20, 18), out result.nextLeagueNameText, Kit.GloryStyle with { Size = 56 }) }, way,
        };
        // A result component has one target for the new league's crest and one for its name. The
        // first fills the large crest and the ribbon, so the small pair beside the arrow needs a
        // second component.
        CompGUILeagueResult sign = new() { nextLeagueImage = next, nextLeagueNameText = nextName };
        way.Add(sign);
        // Nobody wants to hear with which rank he went down, and after missed days it was a good one.
        Node[][] seen = [[joy, laurels], [laurels, rank], [joy, laurels, rank, way, up], [sorrow, way, down]];
        List<Node> messages = [];
        foreach ((string _, string strId) in _messages)
        {
            Node message = Kit.Label("Message", RectShape.At(0.5f, 0.5f, 0, -300, 600, 80), out Text words, Kit.LabelStyle with { Size = 25 });
            // Each message gets a component of its own, because the string id differs while the
            // text target is a single field.
            message.Add(new CompGUILeagueResult { startLeagueMessageText = words, startLeagueMessageFormatter = new() { strFormatId = strId } });
            messages.Add(message);
            rise.Add(message);
        }
        // For i = 2, Promotion, this shows joy, laurels, rank, way, up and the third message;
        // sorrow, down and the other three messages are hidden.
        for (int i = 0; i < _messages.Length; i++) states.items[_messages[i].State] = Kit.Only([.. parts, .. messages], [.. seen[i], messages[i]]);
        return rise.With(Kit.WordButton("Confirm", RectShape.At(0.5f, 0.5f, 0, -410, 300, 96), Str_Word_Confirm, p_OnConfirm, ButtonLook.Green, 36));
    }
}
