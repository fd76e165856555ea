/*
 * Lays out a sheet with one panel for each value of Expression, first all of them on the child and
 * then all on the grown dragon. Everything is built once in WhenCreated, and a value added to the
 * enum appears by itself.
 */
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>Every expression, on a child and on a grown dragon.</summary>
internal sealed class FacePage : Component
{
    private const int Columns = 4;

    private static readonly DragonLook _child = DragonLook.FromName("dragon_common_02"), _grown = DragonLook.FromName("dragon_fire_rare_cinder_3");

    protected override void WhenCreated()
    {
        var canvas = new Node("Canvas", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0x3F3273) } };
        Expression[] expressions = Enum.GetValues<Expression>();
        for (int i = 0; i < expressions.Length * 2; i++)
        {
            Expression expression = expressions[i % expressions.Length];
            // The second half moves on by one place, leaving a gap between the two dragons; with
            // seven expressions the grown one would start at place 8, a new row.
            int place = i < expressions.Length ? i : i + 1;
            // Place 5 is column 1 of row 1, so x is 180 and y is -210, downwards from the top
            // left.
            canvas.Add(new Node($"{expression}", RectShape.At(0, 1, place % Columns * 180, place / Columns * -210, 180, 210))
            {
                new Image { spriteName = "Panel_Cream" },
                new ModelView { look = (i < expressions.Length ? _child : _grown) with { Wings = DragonWings.None }, expression = expression, fill = 0.9f, turn = 18 },
            });
        }
        Node.Add(canvas);
    }
}
