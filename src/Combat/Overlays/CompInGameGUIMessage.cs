/*
 * Shows a short text over a node, taken from a pool. Create makes sure that the pool exists,
 * spawns a message and hands it to Init, which fills in text, life time and colour and ties it to
 * its target. The caller gets the pooled object, or null if none was spawned.
 */
namespace ROzuredura;

/// <summary>A few words over something on the field.</summary>
public sealed partial class CompInGameGUIMessage : Component
{
    public required Text _text;
    public required Image _bgImage;

    /// <summary>One for each <see cref="ColorType"/>.</summary>
    public Color[] _bgColors = [];

    private JPoolObject _jPoolObject = null!;

    public enum ColorType { Normal, Success, Fail }

    protected override void WhenAuthored() => _jPoolObject = Node.Get<JPoolObject>()!;

    /// <summary>A life time of -1 leaves the end to the caller.</summary>
    public static JPoolObject? Create(
        string p_Message, Node p_Target, Vector3 p_Offset, InGameGUILayerType p_Layer, ColorType p_ColorType, float p_LifeTime)
    {
        string pool = ResourceManager.GetPoolName_GUIInGameMessage();
        if (!JPool.IsPoolExists(pool)) JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameMessage(), 1);
        // The place given here is only provisional; Init passes the target and the offset to
        // JUI_WorldToCanvasCoord.
        JPoolObject? spawned = JPool.Spawn(pool, Vector3.Zero, Quaternion.Identity, Vector3.One);
        spawned?.Node.Get<CompInGameGUIMessage>()!.Init(p_Message, p_Target, p_Offset, p_Layer, p_ColorType, p_LifeTime);
        return spawned;
    }

    public void Init(string p_Message, Node p_Target, Vector3 p_Offset, InGameGUILayerType p_Layer, ColorType p_ColorType, float p_LifeTime)
    {
        _text.text = p_Message;
        _jPoolObject.Set_LifeTime(p_LifeTime);
        // The enum's number is the index, so a new ColorType needs its own entry in _bgColors, or
        // this throws.
        _bgImage.color = _bgColors[(int)p_ColorType];
        Node.Get<JUI_WorldToCanvasCoord>()!.Init(p_Target, p_Offset, p_Layer);
    }
}
