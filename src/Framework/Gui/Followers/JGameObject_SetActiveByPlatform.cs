namespace ROzuredura;

/// <summary>Objects that only one kind of phone showed. Here those of the first kind are shown.</summary>
public sealed class JGameObject_SetActiveByPlatform : Component
{
    public List<GameObjectInfo> gameObjectInfo_List = [];

    public enum PlatformType { Android, IPhone }

    public sealed record GameObjectInfo(Node gameObject, PlatformType platformType);

    protected override void WhenEnabled()
    {
        foreach (GameObjectInfo info in gameObjectInfo_List) info.gameObject.SetActive(info.platformType == PlatformType.Android);
    }
}
