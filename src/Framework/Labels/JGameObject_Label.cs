namespace ROzuredura;

/// <summary>Makes an object findable by a text while it is enabled. Objects are grouped by their exact component type.</summary>
public class JGameObject_Label : Component
{
    private static readonly HostStatic<Dictionary<Type, OrderedDictionary<long, JGameObject_Label>>> _enabled_JGameObject_Label_Dic = new(static () => []);
    private static readonly HostStatic<long> _uidCounter = new(static () => 0);

    public string label = "";
    public bool useArrorDirectionOverrride;
    public JPopGuideArrow.ArrowBalloonType arrowBalloonType;

    /// <summary>New with every enabling, so that a reference kept from before can be told from the present one.</summary>
    public long uid = -1;

    protected override void WhenEnabled()
    {
        uid = _uidCounter.Value++;
        Dictionary<Type, OrderedDictionary<long, JGameObject_Label>> groups = _enabled_JGameObject_Label_Dic.Value;
        if (!groups.TryGetValue(GetType(), out OrderedDictionary<long, JGameObject_Label>? group)) groups[GetType()] = group = [];
        group.Add(uid, this);
    }

    protected override void WhenDisabled()
    {
        if (!_enabled_JGameObject_Label_Dic.Value.TryGetValue(GetType(), out OrderedDictionary<long, JGameObject_Label>? group)) return;
        group.Remove(uid);
        uid = -1;
    }

    public void Set_Label(string p_NewLabel) => label = p_NewLabel;

    public static T? Find<T>(string p_Label)
        where T : JGameObject_Label
    {
        if (!_enabled_JGameObject_Label_Dic.Value.TryGetValue(typeof(T), out OrderedDictionary<long, JGameObject_Label>? group)) return null;
        foreach (JGameObject_Label labelled in group.Values)
            if (labelled.label == p_Label) return (T)labelled;
        return null;
    }

    /// <summary>None, never an empty list, when no enabled object carries the label.</summary>
    public static List<T>? Find_List<T>(string p_Label)
        where T : JGameObject_Label
    {
        if (!_enabled_JGameObject_Label_Dic.Value.TryGetValue(typeof(T), out OrderedDictionary<long, JGameObject_Label>? group)) return null;
        List<T>? found = null;
        foreach (JGameObject_Label labelled in group.Values)
            if (labelled.label == p_Label) (found ??= []).Add((T)labelled);
        return found;
    }

    public static JGameObject_Label? Find(string p_Label) => Find<JGameObject_Label>(p_Label);

    public static List<JGameObject_Label>? Find_List(string p_Label) => Find_List<JGameObject_Label>(p_Label);
}
