namespace ROzuredura;

/// <summary>A screen over the battle. It is made once, then entered and left again and again.</summary>
public abstract class CompGUIWindow : Component
{
    public CompGUIHUD.OptionData hudOptionData = new();
    public TabData[] tabDatas = [];
    public int selectedTabIndex;

    /// <summary>The string id may be a plain text. The content is shown while its tab is selected.</summary>
    public sealed record TabData(
        Sprite? iconSprite, string stringId, Node? content = null, string guideArrowTargetLabel = "",
        string notiInfoId = "", params string[] additionalNotiInfoIds);

    /// <summary>Its own wishes for the head-up display count; otherwise its tabs bring theirs.</summary>
    public virtual bool ShowBaseHudOption => true;

    /// <summary>The player chose a tab. The one that a window opens with is not told.</summary>
    public virtual void OnHudTabSelected(int p_Index) { }

    public abstract void Enter();

    public abstract void Exit();

    /// <summary>Asked to open while it is open.</summary>
    public virtual void ReEnter() { }

    public virtual void BackWindow() => CompGUIWindowManager.Instance!.Back_Window();

    /// <summary>All panels that lie over this screen.</summary>
    internal void Close_Pops()
    {
        List<CompGUIPop> pops = [];
        Node.GetAllInChildren(pops, inactive: true);
        foreach (CompGUIPop pop in pops) pop.Node.SetActive(false);
    }

    public void Assign_HudData()
    {
        CompGUIHUD hud = CompGUIHUD.Instance;
        if (tabDatas.Length > 0)
        {
            List<CompGUITabButton> buttons = hud.TabGroup.Get_TabButton_List(tabDatas.Length);
            for (int i = 0; i < buttons.Count; i++) SetTabButton(buttons[i], tabDatas[i]);
            hud.TabGroup.Select_Tab(selectedTabIndex, true);
        }
        if (ShowBaseHudOption) hud.Set_Option(hudOptionData);
    }

    public static void SetTabButton(CompGUITabButton p_Button, TabData p_Data)
    {
        bool isStringId = JTableManager.RootTable?.SubTable_String?.ContainsKey(p_Data.stringId) == true;
        p_Button.Set(new(p_Data.iconSprite, isStringId, p_Data.stringId, p_Data.content));
        p_Button.Node.Get<JGameObject_GuideArrowTarget>()?.Set_Label(p_Data.guideArrowTargetLabel);
        if (p_Button.Node.GetInChildren<JNoti>(true) is not { } noti) return;
        noti.Enabled = false; // and so it lets go of what it followed
        (noti.notiInfoId, noti.additinalNotiInfoIdList) = (p_Data.notiInfoId, [.. p_Data.additionalNotiInfoIds]);
        noti.Enabled = true;
    }
}
