namespace ROzuredura;

/// <summary>Who sews for all guilds sits wherever the bench leaves room, with a word of advice. In a low window there is none.</summary>
internal sealed class EmblemTailor(Node p_Seat) : Component
{
    private const float Height = 204, SmallestPart = 0.6f;

    public static Node Create(RectShape p_Place)
    {
        Node figure = Kit.Figure("Figure", RectShape.At(0.5f, 0, -220, -6, 210, 210), out ModelView model, 0.7f, -24),
            advice = Kit.Speech("Advice", RectShape.At(0.5f, 0, 80, 84, 340, 72), out Text words),
            seat = new("Seat", RectShape.At(0.5f, 0, 0, 0, 660, Height)) { figure, advice };
        model.modelName = "dragon_neutral_rare_thimble_1";
        words.Node.Add(new JGuiLocalization { strId = Str_UI_Guild_SewingAdvice });
        return new("Tailor", p_Place) { new EmblemTailor(seat), seat };
    }

    protected override void WhenEnabled() => Fit();

    protected override void EachLateFrame() => Fit();

    private void Fit()
    {
        float part = Node.Rect!.Size.Y / Height;
        p_Seat.SetActive(part >= SmallestPart);
        p_Seat.LocalScale = new(Math.Min(1, part));
    }
}
