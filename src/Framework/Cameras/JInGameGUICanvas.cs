/*
 * Holds two canvases, built inactive by the template in the order of their layers, 16 and then 17.
 * Assigning a camera to one of the static properties stores it and hands it to Set_Camera, which
 * switches the matching canvas on; null switches it off again. Callers that know a layer number
 * reach the same canvases through Get_Canvas_ByLayer, whose index depends on that build order.
 */
namespace ROzuredura;

/// <summary>The layers of what follows objects of the battle.</summary>
public enum InGameGUILayerType { InGameGUI = 16, InGameGUI2 = 17 }

/// <summary>The two canvases of labels, bars and numbers over the battle. Each is seen while the battle gives it a camera.</summary>
public sealed partial class JInGameGUICanvas : JCoreSingleton<JInGameGUICanvas>
{
    public List<Canvas> inGameGuiCanvas_List = [];

    private float _planeDistance = 10;
    private Camera? _cachedInGameGUICamera, _cachedInGameGUI2Camera;

    [Template("JInGameGUICanvas_Prefab")]
    private static Node Template()
    {
        var canvases = new JInGameGUICanvas();
        var root = new Node("JInGameGUICanvas") { canvases };
        foreach (InGameGUILayerType layer in Enum.GetValues<InGameGUILayerType>())
        {
            var canvas = new Canvas { planeDistance = canvases._planeDistance };
            canvases.inGameGuiCanvas_List.Add(canvas);
            root.Add(new Node($"{layer}", RectShape.Fill(), active: false, layer: (int)layer) { canvas });
        }
        return root;
    }

    protected override void OnCreated() { }

    public static Camera? CachedInGameGUICamera
    {
        get => Instance._cachedInGameGUICamera;
        set => Instance.Set_Camera(0, Instance._cachedInGameGUICamera = value);
    }

    public static Camera? CachedInGameGUI2Camera
    {
        get => Instance._cachedInGameGUI2Camera;
        set => Instance.Set_Camera(1, Instance._cachedInGameGUI2Camera = value);
    }

    public static Canvas? Get_Canvas_ByLayer(int p_LayerType)
    {
        // Layer 16 gives 0 and 17 gives 1, their places in the list; 15 would give -1 and is
        // refused with a logged error and null.
        int index = p_LayerType - (int)InGameGUILayerType.InGameGUI;
        if (index is 0 or 1) return Instance.inGameGuiCanvas_List[index];
        RulesLog.Error("지원하지 않는 레이어 입니다.");
        return null;
    }

    public static void Set_PlaneDistance(int p_LayerType, float p_PlaneDistance)
    {
        Instance._planeDistance = p_PlaneDistance;
        Get_Canvas_ByLayer(p_LayerType)?.planeDistance = p_PlaneDistance;
    }

    private void Set_Camera(int p_Index, Camera? p_Camera)
    {
        // Null is logged as an error but still carried out: the canvas loses its camera and is
        // hidden.
        if (p_Camera == null) RulesLog.Error("CachedInGameGUICamera에 Null을 할당하였습니다.");
        inGameGuiCanvas_List[p_Index].camera = p_Camera;
        inGameGuiCanvas_List[p_Index].Node.SetActive(p_Camera != null);
    }
}
