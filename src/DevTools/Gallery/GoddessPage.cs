/*
 * Fills one canvas with views of the goddess models, placed by the local function Show from the
 * upper left corner. Rows hold two views of 360 units, three of 240 or six of 120, so each row is
 * 720 wide.
 */
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>The goddess from all sides, with the faces she makes, and in each of her clothes.</summary>
internal sealed class GoddessPage : Component
{
    private static readonly Expression[] _expressions = [Expression.Normal, Expression.Smile, Expression.Happy, Expression.LookLeft, Expression.Disappoint, Expression.Angry];

    protected override void WhenCreated()
    {
        var canvas = new Node("Canvas", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0x6E86B4) } };
        // The four turns are 12, 68, 124 and 180.
        for (int i = 0; i < 4; i++) Show(i % 2 * 360, i / 2 * 360, 360, "goddess_00", Expression.Normal, 12 + i * 56);
        for (int i = 0; i < 6; i++) Show(i % 3 * 240, 720 + i / 3 * 240, 240, "goddess_00", _expressions[i], 18);
        for (int i = 0; i < 6; i++) Show(i * 120, 1200, 120, $"goddess_0{i}", Expression.Normal, 18);
        Node.Add(canvas);

        // Callers count y downwards, so it is negated for the anchor at the top.
        void Show(float x, float y, float size, string name, Expression expression, float turn) =>
            canvas.Add(new Node(name, RectShape.At(0, 1, x, -y, size, size))
            {
                new ModelView { modelName = name, expression = expression, fill = size > 300 ? 0.72f : 0.86f, turn = turn },
            });
    }
}
