/*
 * Runs the wheel on which the player chooses a world. When created it registers itself as the
 * instance, listens to the wheel, writes the signs and dresses the goddess. A click on an open
 * world only opens a question; the confirmation leads to Start_World, which raises
 * OnWorldSelected. A closed world is refused, and once a choice is confirmed further clicks are
 * ignored.
 */
namespace ROzuredura;

/// <summary>After a homecoming the player chooses the next world from a wheel. It lives until the campaign has heard the choice.</summary>
public sealed partial class CompGUIWorldSelector : Component
{
    private const float FadeInSeconds = 0.2f;

    private static readonly HostStatic<CompGUIWorldSelector?> _instance = new(static () => null);

    public required JUI_DragWheelButton jUI_DragWheelButton;
    public required JShow3DPrefab jShow3DPrefab;
    public required Canvas canvasForCharacterDrag;
    /// <summary>
    /// Set by the confirmation and not by the click, so whoever declines the question can choose
    /// again.
    /// </summary>
    public bool isButtonClicked;
    /// <summary>
    /// Fast at first, then slowing down: at half the time 1 - 0.5³ = 0.875 of the way is done.
    /// </summary>
    public Curve dragWheelStartAnimationCurve = Curve.FromFormula(static t => 1 - MathF.Pow(1 - t, 3));

    private Animator? _goddess_Animator;

    /// <summary>With the id of the confirmed world.</summary>
    public event Action<string>? OnWorldSelected;

    /// <summary>
    /// An instance that no longer exists reads as null, even if it is still stored.
    /// </summary>
    public static CompGUIWorldSelector? Instance => _instance.Value.Exists() ? _instance.Value : null;

    private static PlayerData PlayerData => JPlayerDataManager.MyPlayerData;

    protected override void WhenCreated()
    {
        _instance.Value = this;
        isButtonClicked = false;
        jUI_DragWheelButton.OnButtonClicked += OnButtonClicked;
        jUI_DragWheelButton.Rotate(120, 3, 1, dragWheelStartAnimationCurve);
        jUI_DragWheelButton.OnBeginDrag += OnBeginDrag;
        jUI_DragWheelButton.OnEndHoming += OnEndHoming;
        Refresh_Items();
        Show_Goddess();
        CompGUIChat.Instance?.AllOffChatGo();
        StartSequence(JPop.CR_PopFaderFadeIn(FadeInSeconds, 1, 0, 0));
    }

    protected override void WhenDestroyed()
    {
        // A newer selector may have registered already, and its entry has to stay.
        if (_instance.Value == this) _instance.Value = null;
        CompGUIChat.Instance?.ToggleSetActiveChatGo(false);
    }

    private static bool Is_Open(string p_WorldId) => PlayerData.Get_SubPlayerData<SubPlayerData_Basic>().Get_CampaignWorldOpen(p_WorldId);

    /// <summary>Only the first new world on the wheel is announced.</summary>
    private void Refresh_Items()
    {
        bool isAnnounced = false;
        foreach (JUI_DragWheelButton.ItemInfo item in jUI_DragWheelButton.itemInfo_List)
        {
            bool isOpen = Is_Open(item.id);
            item.itemGo_sub1?.SetActive(!isOpen);
            // The row for a closed world is taken for granted, so each id on the wheel needs one
            // in SubTable_WorldDesignBasic.
            item.itemText?.text = isOpen ? Get_Name(item.id) : JTableManager.Get_StringFormat(
                Str_UI_WorldSelect_Popup_StageUnLockTermsPlayerLevel, PlayerData.table.Get_SubTable<SubTable_WorldDesignBasic>().Get_Item(item.id)!.unlockLevel);
            // A world without any success record counts as new too, since null does not match the
            // pattern. The loop goes on after the announcement because the remaining signs still
            // have to be written.
            if (isAnnounced
                || !isOpen
                || PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_DataWorldSuccess(item.id) is { IsNeverCleared: false })
                continue;
            isAnnounced = true;
            Announce(item.id);
        }
    }

    private static void Announce(string p_WorldId)
    {
        string name = Get_Name(p_WorldId);
        JPop.PopMessage(
            JTableManager.Get_StringFormat(Str_UI_WorldSelect_Popup_OpenStageMsg, name),
            JTableManager.Get_StringFormat(Str_UI_WorldSelect_Popup_OpenStageTitle, name),
            JPopMessage.SizeType.TwoLine, JPopMessage.BgType.Success, ResourceManager.GetSprite_AttributeIcon(Get_Attribute(p_WorldId)), 5,
            p_Queue: true); // it leaves the question about a world in peace
    }

    /// <summary>
    /// "A_B_C" gives "B_C", as only the first underscore counts. Without one IndexOf returns -1 and
    /// the whole id comes back.
    /// </summary>
    private static string Get_Attribute(string p_WorldId) => p_WorldId[(p_WorldId.IndexOf('_') + 1)..];

    private static string Get_Name(string p_WorldId) => JTableManager.Get_String($"Str_CampaignWorldName_{Get_Attribute(p_WorldId)}");

    private void Show_Goddess()
    {
        // With no cloth on, nothing is shown and the animator stays null, so the handlers for
        // dragging do nothing.
        if (PlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>().DressedDataCloth is not { } cloth) return;
        jShow3DPrefab.mainPrefabPath = cloth.SubTableItem.prefabPath;
        jShow3DPrefab.animationName = "Idle02";
        (jShow3DPrefab.useExtraPrefab, jShow3DPrefab.extraPrefabPath) = (true, ResourceManager.GetPrefabPath_ShadowRound());
        // The fields above are set before Init, and the animator is fetched only after it.
        jShow3DPrefab.Init();
        _goddess_Animator = jShow3DPrefab.MainGo_Animator;
    }

    private void OnButtonClicked(int p_Index, string p_WorldId)
    {
        if (isButtonClicked) return;
        // Asked again at the click and not read from the padlock, which shows the state at the
        // time the signs were written.
        if (Is_Open(p_WorldId)) CompGUIJPopWindowItem_WorldSelectConfirm.Create(p_WorldId, null, () => Start_World(p_WorldId));
        else Refusal.Pop(Str_UI_WorldSelect_StageLockDesc);
    }

    private void Start_World(string p_WorldId)
    {
        // Set before the event, so that a click arriving while its listeners work is already
        // ignored.
        isButtonClicked = true;
        JAudio.Stop_All(p_IsExceptUI: true);
        OnWorldSelected?.Invoke(p_WorldId);
    }

    /// <summary>She looks after the wheel.</summary>
    private void OnBeginDrag(PointerEvent e) => _goddess_Animator?.SetBool("Left", true);

    /// <summary>
    /// She turns back when the wheel has come to rest, not when the finger lets go.
    /// </summary>
    private void OnEndHoming() => _goddess_Animator?.SetBool("Left", false);
}
