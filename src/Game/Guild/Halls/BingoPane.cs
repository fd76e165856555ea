/*
 * Builds the nodes of one hall in the bingo window and of the lamp at the end of a line. Build
 * picks glass and tint from the state, adds what that state shows, and puts the badges for
 * multiplier and special halls on last, over the rest. Nothing is kept between calls, so a changed
 * state needs a new pane.
 */
namespace ROzuredura;

/// <summary>
/// The order counts: Build treats everything from Done on as lit, so a new unlit state must come
/// before Done.
/// </summary>
internal enum BingoPaneState { Dark, Free, Fighting, Done, Bingo }

/// <summary>One hall as a pane of the great window: dark until somebody wins it, then it lets the light in.</summary>
internal static class BingoPane
{
    public const float Size = 100;

    private static readonly Color _dark = Color.Of(0x5A5288), _dusk = Color.Of(0x8A80B8);

    private static readonly TextStyle _score = Kit.TitleStyle with { Size = 33 }, _small = Kit.LabelStyle with { Size = 19, Wraps = false };

    /// <summary>
    /// p_Phases shows only on a won pane and p_Fighter only on a contested one; the other states
    /// ignore them.
    /// </summary>
    public static Node Build(string p_Attribute, int p_Cut, BingoPaneState p_State, int p_Phases, int p_Multiply, bool p_IsSpecial, string p_Fighter)
    {
        bool isLit = p_State >= BingoPaneState.Done;
        // The cut becomes a letter, 0 giving A. Attribute "X" with cut 2 makes "Glass_X_C", and a
        // pane in a full line "Glass_Gold_C" whatever its attribute.
        var glass = new Image
        {
            spriteName = $"Glass_{(p_State == BingoPaneState.Bingo ? "Gold" : p_Attribute)}_{(char)('A' + p_Cut)}",
            color = isLit ? Color.White : p_State == BingoPaneState.Dark ? _dark : _dusk,
        };
        var pane = new Node("Pane", RectShape.Of(Size, Size)) { glass, new Button() };
        switch (p_State)
        {
            case BingoPaneState.Done or BingoPaneState.Bingo:
                pane.With(Kit.Glimmer("Light", RectShape.Fill(-26), p_State == BingoPaneState.Bingo ? 0xFFD060u : 0xC8B0FFu, 0.42f, 3),
                    Kit.Label("Phases", RectShape.Fill(0, 0, 0, 4), $"{p_Phases}", _score));
                break;
            case BingoPaneState.Fighting:
                pane.With(
                    new Node("Fighter", RectShape.Of(66, 66)).With(LeagueRow.Face(p_Fighter, 62)),
                    Kit.Icon("Swords", RectShape.At(1, 0, 4, -4, 42, 42), "icon/crossed-swords/Ember").With(Kit.Sway(10, 0.7f)));
                break;
            case BingoPaneState.Free:
                pane.With(
                    new Node("Call", RectShape.Fill(-3)) { new Image { spriteName = "Select", catchesTouches = false } },
                    Kit.Icon("Sign", RectShape.Of(54, 54), p_Attribute));
                break;
            // Dark ends up here, and so would any state added without a case.
            default:
                pane.Add(Kit.Icon("Sign", RectShape.Of(46, 46), p_Attribute));
                // Reaches for the icon added just above, so nothing may be added between the two
                // lines.
                pane.Children[^1].Get<Image>()!.color = Color.White.WithAlpha(0.35f);
                break;
        }
        // A multiplier of 1 changes nothing and gets no badge.
        if (p_Multiply > 1)
            pane.Add(new Node("Multiply", RectShape.At(1, 1, 5, 5, 42, 30))
            {
                new Image { spriteName = "Button_Red", catchesTouches = false },
                Kit.Label("Times", RectShape.Fill(0, 0, 0, 4), $"×{p_Multiply}", _small),
            });
        if (p_IsSpecial) pane.Add(Kit.Icon("Special", RectShape.At(0, 1, -5, 5, 36, 36), "icon/round-star/Gold"));
        return pane;
    }

    /// <summary>What a full line adds, as a lamp at its end.</summary>
    public static Node Bonus(RectShape p_Rect, int p_Score, bool p_IsFull)
    {
        var lamp = new Node("Bonus", p_Rect);
        // Added before the round so that the glow lies behind it.
        if (p_IsFull) lamp.Add(Kit.Glimmer("Light", RectShape.Fill(-26), 0xFFC84C, 0.9f, 1.8f));
        return lamp.With(
            new Node("Round", RectShape.Fill()) { new Image { spriteName = p_IsFull ? "Round_Gold" : "Round_Dark", keepsShape = true,
                catchesTouches = false } },
            Kit.Label("Score", RectShape.Fill(0, 0, 0, 1), $"+{p_Score}",
                _small with { Size = 17, Color = p_IsFull ? Color.White : Color.Of(0xA89AE0) }));
    }
}
