/*
 * Switches nodes by list entry, either by a name that several entries may share or all together.
 * Entries marked inheritActive are also rewritten when the holder is created, enabled or disabled,
 * so a state set on them by name lasts only until the next such change.
 */
namespace ROzuredura;

/// <summary>Named lists of objects that are switched together. Some follow the holder's own activity, or its opposite.</summary>
public sealed class JGameObject_Holder : Component
{
    public List<GameObjectInfo> gameObjectInfo_List = [];

    public sealed record GameObjectInfo(string name, Node go, bool inheritActive = false, bool antiActive = false);

    protected override void WhenCreated() => Init();

    protected override void WhenEnabled() => Follow(true);

    protected override void WhenDisabled() => Follow(false);

    public void Init() => Follow(Node.ActiveSelf);

    public List<Node> Get_GameObjects(string p_Name) => [.. gameObjectInfo_List.Where(info => info.name == p_Name).Select(static info => info.go)];

    public void SetActive_GameObjects(string p_Name, bool p_Bool)
    {
        foreach (GameObjectInfo info in gameObjectInfo_List)
            if (info.name == p_Name) info.go.SetActive(p_Bool);
    }

    public void SetActive_GameObjects(bool p_Bool)
    {
        foreach (GameObjectInfo info in gameObjectInfo_List) info.go.SetActive(p_Bool);
    }

    private void Follow(bool p_IsActive)
    {
        // Comparing with antiActive flips the state for opposite entries: an enabled holder gives
        // true != true, so the node goes off.
        foreach (GameObjectInfo info in gameObjectInfo_List)
            if (info.inheritActive) info.go.SetActive(p_IsActive != info.antiActive);
    }
}
