namespace ROzuredura;

/// <summary>The battle's camera, and one camera for each layer of the interface.</summary>
public sealed partial class JCamera : JCoreSingleton<JCamera>
{
    private readonly Dictionary<int, Camera> _uiCameras = [];
    private Camera? _cachedMainCamera;
    private Action<Camera>? _onSetCachedMainCamera;

    /// <summary>The values are the layers that the cameras draw; higher ones lie over lower ones.</summary>
    public enum JUICameraType
    {
        UI = 5,
        UI_3D = 20,
        UI_3DOver = 21,
        UIOver = 22,
        UIOver_3D = 23,
        UIOver_3DOver = 24,
        UIPopup = 25,
        UITalkingScene = 26,
        UITalkingScene_3D = 27,
        UITalkingScene_3DOver = 28,
        UITop = 29,
    }

    public static event Action<Camera> OnSetCachedMainCamera { add => Instance._onSetCachedMainCamera += value; remove => Instance._onSetCachedMainCamera -= value; }

    [Template("JCamera_Prefab")]
    private static Node Template()
    {
        var cameras = new JCamera();
        var root = new Node("JCamera") { cameras };
        foreach (JUICameraType type in Enum.GetValues<JUICameraType>())
        {
            var camera = new Camera { Order = (int)type * 10, LayerMask = 1u << (int)type };
            cameras._uiCameras.Add((int)type, camera);
            root.Add(new Node($"{type}", position: new(0, 0, -10)) { camera });
        }
        return root;
    }

    protected override void OnCreated() { }

    /// <summary>None while no battle is shown. Only a camera that is marked as the main one is taken.</summary>
    public static Camera? CachedMainCamera
    {
        get => Instance._cachedMainCamera.Exists() ? Instance._cachedMainCamera : null;
        set
        {
            Instance._cachedMainCamera = value is { IsMain: true } ? value : null;
            if (Instance._cachedMainCamera is { } camera) Instance._onSetCachedMainCamera?.Invoke(camera);
            else RulesLog.Error("CachedMainCamera에 Null을 할당하였습니다.");
        }
    }

    public static Camera? Get_UICamera_ByLayer(int p_LayerType)
    {
        if (Instance._uiCameras.TryGetValue(p_LayerType, out Camera? camera)) return camera;
        RulesLog.Error("지원하지 않는 레이어 입니다.");
        return null;
    }
}
