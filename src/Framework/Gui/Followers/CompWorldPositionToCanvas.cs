namespace ROzuredura;

/// <summary>A sign that stands in the world itself, at one object or where two of them cross, with words and an icon.</summary>
public sealed class CompWorldPositionToCanvas : Component
{
    public Node? i_TargetTransform;

    /// <summary>Two objects may share the work: one gives the place on the ground, the other the height.</summary>
    public Node? i_TargetTransformXZ, i_TargetTransformY;
    public Text[] i_Title_Text = [], i_Value_Text = [], i_ExtraValue_Text = [];
    public Image? i_Icon_Image;
    public Vector3 i_Offset;

    protected override void EachLateFrame()
    {
        if (i_TargetTransform.Exists()) Node.Position = i_TargetTransform.Position + i_Offset;
        else if (i_TargetTransformXZ.Exists() && i_TargetTransformY.Exists())
            Node.Position = i_TargetTransformXZ.Position with { Y = i_TargetTransformY.Position.Y } + i_Offset;
    }

    public void Init(Node p_TargetTransform, Vector3 p_Offset)
    {
        (i_TargetTransform, i_TargetTransformXZ, i_TargetTransformY) = (p_TargetTransform, null, null);
        Set_Offset(p_Offset);
    }

    public void Init(Node p_TransformXZ, Node p_TransformY, Vector3 p_Offset)
    {
        (i_TargetTransform, i_TargetTransformXZ, i_TargetTransformY) = (null, p_TransformXZ, p_TransformY);
        Set_Offset(p_Offset);
    }

    public void Set_TitleText(string p_Text) => Write(i_Title_Text, p_Text);

    public void Set_ValueText(string p_Text) => Write(i_Value_Text, p_Text);

    public void Set_ExtraValueText(string p_Text) => Write(i_ExtraValue_Text, p_Text);

    public void Set_TitleColor(Color p_Color) => Paint(i_Title_Text, p_Color);

    public void Set_ValueColor(Color p_Color) => Paint(i_Value_Text, p_Color);

    public void Set_ImageIcon(Sprite p_Sprite) => i_Icon_Image?.sprite = p_Sprite;

    /// <summary>No offset keeps the one that the template gave.</summary>
    private void Set_Offset(Vector3 p_Offset)
    {
        if (p_Offset != Vector3.Zero) i_Offset = p_Offset;
    }

    private static void Write(Text[] p_Texts, string p_Text)
    {
        foreach (Text text in p_Texts) text.text = p_Text;
    }

    /// <summary>Only the coloured layer of a label is painted; its shadow keeps its colour.</summary>
    private static void Paint(Text[] p_Texts, Color p_Color)
    {
        foreach (Text text in p_Texts)
            if (text.Node.Name.Contains("add", StringComparison.OrdinalIgnoreCase)) text.color = p_Color;
    }
}
