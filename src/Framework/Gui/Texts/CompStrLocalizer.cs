namespace ROzuredura;

/// <summary>Writes several texts of the string table into one label, once there are tables.</summary>
public sealed class CompStrLocalizer : Component
{
    public string[] strIds = [];
    public LocalizedFormatter formatter = new();

    private Text? _text;

    protected override void WhenCreated() => _text = Node.Get<Text>();

    protected override void WhenFirstFrame() => Apply();

    public void Apply()
    {
        if (!JTableManager.IsNull) _text?.text = formatter.LocalizedFormat([.. strIds.Select(JTableManager.Get_String)]);
    }
}
