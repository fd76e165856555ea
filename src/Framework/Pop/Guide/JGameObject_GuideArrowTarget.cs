using System.Globalization;

namespace ROzuredura;

/// <summary>Something that the guide arrow can point at.</summary>
public sealed class JGameObject_GuideArrowTarget : JGameObject_Label
{
    /// <summary>Pointed at in place of the object's own position.</summary>
    public Node? guideArrowTargetCenter;
    public bool useGuideArrowTargetCenter;
    public bool showMessage;
    public string strId = "";
    public bool useFormat;
    public string format = "{0}";
    public bool showOutOfScreen = true;

    /// <summary>Until it says so, the arrow looks for others.</summary>
    public Func<bool>? isWanted;

    public string Message { get; set; } = "";

    public Button? button { get; private set; }

    public bool isButton => button != null;

    public Node PointedNode => useGuideArrowTargetCenter && guideArrowTargetCenter.Exists() ? guideArrowTargetCenter : Node;

    /// <summary>A button is no help under a window or a panel, nor when it is off, as that of an open tab is.</summary>
    public bool IsReachable => isWanted?.Invoke() != false
        && (button == null || (button.interactable && !Node.Stage.Canvases.IsCovered(ListThatHidesIt ?? button.Node)));

    /// <summary>Whoever scrolls it finds the target.</summary>
    public Node? ListThatHidesIt
    {
        get
        {
            if (Node.Rect == null) return null;
            Vector2 middle = Node.CenterOnScreen();
            for (Node? above = Node.Parent; above != null; above = above.Parent)
                if (above.Get<UiClip>() != null && !above.Encloses(above.FromScreen(middle))) return above;
            return null;
        }
    }

    protected override void WhenAuthored() => button = Node.GetInParents<Button>();

    protected override void WhenFirstFrame()
    {
        if (showMessage) ApplyString();
    }

    public void ApplyString()
    {
        string text = JTableManager.Get_String(strId);
        if (text.Length == 0) RulesLog.Error($"해당 키가 존재하지 않습니다. strId : {strId}");
        Message = useFormat ? string.Format(CultureInfo.CurrentCulture, format, text) : text;
    }
}
