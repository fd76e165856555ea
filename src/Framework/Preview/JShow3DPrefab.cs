/*
 * Builds a holder node on the stage, puts the main model and an optional extra one under it, then
 * moves the holder into place and may hang it on a parent node. Init does all of this and can be
 * repeated: each run makes a new holder and destroys the old one, while the main model is carried
 * over if its path is unchanged. The holder does not belong to this component's own node, so
 * Destroy_ParentGo has to remove it.
 */
namespace ROzuredura;

/// <summary>Shows a model, and perhaps a second one beside it, in the middle of an interface.</summary>
public sealed class JShow3DPrefab : Component
{
    public bool showOnEnable, destroyOnDisable;
    public string mainPrefabPath = "", animationName = "";
    public Vector3 position, rotation, localScale = Vector3.One;
    public LayerType layerType = LayerType.Default;

    public bool useExtraPrefab;
    public string extraPrefabPath = "";
    public bool sameWithMainPosition, sameWithMainRotation, sameWithMainLocalScale, sameWithMainLayerType;
    public Vector3 extraPosition, extraRotation, extraLocalScale = Vector3.One;
    public LayerType extraLayerType = LayerType.Default;

    public bool useYRotationByDrag;
    public JUI_DragRotateYAxis? jUI_DragRotateYAxis;

    /// <summary>Hangs the models on a part of the screen, at the end of the frame if its place is not known before.</summary>
    public bool useParentLink, setLocalPosition, waitEndOfFrame;
    public Node? parent;
    public Vector3 localPosition;

    /// <summary>
    /// The path that _mainGo was made from. Destroy_ParentGo empties it, so the next Init creates a
    /// fresh model instead of reusing a destroyed one.
    /// </summary>
    private string _loadedMainPrefabPath = "";
    private Node? _parentGo, _mainGo;

    /// <summary>Of the model that is shown.</summary>
    public Animator? MainGo_Animator { get; private set; }

    protected override void WhenCreated() => JCoreSingleton<JResources>.Create();

    protected override void WhenEnabled()
    {
        if (showOnEnable) Init();
    }

    protected override void WhenDisabled()
    {
        if (destroyOnDisable) Destroy_ParentGo();
    }

    /// <summary>
    /// Runs whatever destroyOnDisable says, since the holder is kept across scene loads and would
    /// otherwise outlive this component.
    /// </summary>
    protected override void WhenDestroyed() => Destroy_ParentGo();

    public void Init(string p_MainPrefabPath, string p_AnimationName, Vector3 p_Position, Vector3 p_Rotation, Vector3 p_LocalScale)
    {
        mainPrefabPath = p_MainPrefabPath;
        animationName = p_AnimationName;
        position = p_Position;
        rotation = p_Rotation;
        localScale = p_LocalScale;
        Init();
    }

    /// <summary>The same path keeps the model and only places it anew. Without a template everything stays as it was.</summary>
    public void Init()
    {
        if (string.IsNullOrEmpty(mainPrefabPath))
        {
            RulesLog.Error("mainPrefabPath가 값이 없습니다.");
            return;
        }
        // The model is taken before the old holder is destroyed. A reused model is thereby
        // detached first and survives, and when no template is found the old display is still
        // whole.
        if (Take_Model() is not { } model) return;
        Destroy_ParentGo();

        var holder = new Node("jShow3DCharacterParent");
        Stage.Current.Add(holder);
        JKernel.DontDestroyOnLoad(holder);
        _parentGo = holder;
        _mainGo = model;
        // Set only after Destroy_ParentGo, which empties it.
        _loadedMainPrefabPath = mainPrefabPath;
        model.SetParent(holder);
        model.LocalScale = localScale;
        model.Set_LayerRecursively(layerType);
        MainGo_Animator = model.GetInChildren<Animator>();
        if (animationName.Length > 0) Play_Animation(animationName);
        // Has to happen while the holder is still at the origin, because the extra model is placed
        // by its offset from the main one.
        if (useExtraPrefab) Add_ExtraModel(holder);

        holder.Position = position;
        // The holder is new after each Init, so the target is set again. Both models hang under it
        // and turn together.
        if (useYRotationByDrag) jUI_DragRotateYAxis?.target = holder;
        if (!useParentLink) return;
        if (waitEndOfFrame) StartSequence(CR_Link(holder));
        else Link(holder);
    }

    public void Play_Animation(string p_AnimationName) => MainGo_Animator?.Play(p_AnimationName);

    public void CrossFade_Animation(
        string p_AnimationName, float p_NormalizedTransitionDuration, int p_Layer = 0, float p_NormalizedTimeOffset = 0) =>
        MainGo_Animator?.CrossFade(p_AnimationName, p_NormalizedTransitionDuration, p_NormalizedTimeOffset);

    public void Destroy_ParentGo()
    {
        _loadedMainPrefabPath = "";
        if (_parentGo.Exists()) _parentGo.Destroy();
        _parentGo = null;
    }

    private Node? Take_Model()
    {
        Quaternion turn = Turn.FromDegrees(rotation);
        // A changed path, an emptied one or a model that no longer exists leads to a new copy.
        // Otherwise the present model is detached and put back to the origin with the current
        // rotation.
        if (_loadedMainPrefabPath != mainPrefabPath || !_mainGo.Exists())
            return JResources.Load(mainPrefabPath)?.Create(position: Vector3.Zero, rotation: turn);
        _mainGo.SetParent(null);
        _mainGo.Position = Vector3.Zero;
        _mainGo.Rotation = turn;
        return _mainGo;
    }

    private void Add_ExtraModel(Node p_Holder)
    {
        Quaternion turn = Turn.FromDegrees(sameWithMainRotation ? rotation : extraRotation);
        // The offset is undone when the holder moves to position: with position x = 1 and
        // extraPosition x = 3 the extra model is created at x = 2 and ends at x = 3.
        if (JResources.Load(extraPrefabPath)?.Create(p_Holder, sameWithMainPosition ? Vector3.Zero : extraPosition - position, turn) is not { } extra)
            return;
        extra.LocalScale = sameWithMainLocalScale ? localScale : extraLocalScale;
        extra.Set_LayerRecursively(sameWithMainLayerType ? layerType : extraLayerType);
    }

    private IEnumerator<Wait> CR_Link(Node p_Holder)
    {
        yield return Wait.EndOfFrame;
        // Another Init or a disable may have destroyed this holder before the frame ended.
        if (p_Holder.Exists()) Link(p_Holder);
    }

    private void Link(Node p_Holder)
    {
        // Keeps the place in the world that Init gave it, unless setLocalPosition then replaces it
        // with a place relative to the parent.
        p_Holder.SetParent(parent, worldPositionStays: true);
        if (setLocalPosition) p_Holder.LocalPosition = localPosition;
    }
}
