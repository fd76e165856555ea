/*
 * Switches between the full talk and the few lines, and fills both lists with what arrives.
 * ToggleSetActiveChatGo records the wish in isActive_fullView and shows at most one view;
 * AllOffChatGo hides both but leaves the wish, so that the end of the screen saver or a changed
 * setting can bring the view back. Set_FullView switches the panel together with the back button's
 * handler and _wayBack. Messages go into both lists, also while these are hidden.
 */
namespace ROzuredura;

public sealed partial class CompGUIChat
{
    /// <summary>Marks what stands at the foot of the field.</summary>
    public const string FootLabel = "FieldFoot";

    private const int _fullChatMaxCount = 100, _miniChatMaxCount = 3;
    private const float MiniLineHeight = 30, MiniLineWidth = 420;

    public required Node fullChatGo, fullChatListTf, miniChatGo, miniChatListTf;
    public required ScrollView fullChatScroll;
    public required Func<CompGUIChatItem> fullChatTempItem, miniChatTempItem;
    public required CompGUIStateGroup isActiveMiniViewState;

    private Action? _wayBack;

    /// <summary>Who speaks, and the words.</summary>
    public event Action<string, string>? OnSaid;

    /// <summary>The few lines are open, not only their button.</summary>
    public bool isActive_miniView { get; private set; } = true;

    /// <summary>What was last asked for, also while both views are hidden.</summary>
    public bool isActive_fullView { get; private set; }

    public void ToggleSetActiveChatGo(bool p_IsFull)
    {
        if (IsStopped || !Guild.IsJoinGuild)
        {
            AllOffChatGo();
            return;
        }
        isActive_fullView = p_IsFull;
        Set_FullView(p_IsFull);
        miniChatGo.SetActive(!p_IsFull && UserSettings.useGuildMiniChat.Value);
        ChatCheckGuild();
    }

    /// <param name="p_WayBack">Takes whoever closes the talk to where he opened it.</param>
    public void Open_From(Action p_WayBack)
    {
        ToggleSetActiveChatGo(true);
        // Stored after the opening, since Set_FullView clears it whenever the panel changes.
        _wayBack = p_WayBack;
    }

    public void ToggleSetDeactiveChatGo()
    {
        // Read first, because closing clears the field.
        Action? wayBack = _wayBack;
        ToggleSetActiveChatGo(false);
        if (!CompGUIWindowManager.IsScreenOpen) wayBack?.Invoke();
    }

    public void AllOffChatGo()
    {
        Set_FullView(false);
        miniChatGo.SetActive(false);
    }

    void IChatClientListener.OnGetMessages(string channelName, IReadOnlyList<string> senders, IReadOnlyList<object> messages)
    {
        // Zip ends with the shorter list, so a message without a sender is left out.
        foreach ((string sender, object message) in senders.Zip(messages))
        {
            Add_Line(fullChatListTf, _fullChatMaxCount, fullChatTempItem, sender, message);
            Add_Line(miniChatListTf, _miniChatMaxCount, miniChatTempItem, sender, message);
            OnSaid?.Invoke(sender, $"{message}");
        }
        Show_NewestLine();
    }

    private void Set_FullView(bool p_IsShow)
    {
        // Without a change nothing is done, which keeps the back button's handler to one for each
        // opening.
        if (fullChatGo.ActiveSelf == p_IsShow) return;
        fullChatGo.SetActive(p_IsShow);
        _wayBack = null;
        if (p_IsShow) JTouchInput.Add_OnBackButtonClickedEvent(ToggleSetDeactiveChatGo);
        else JTouchInput.Remove_OnBackButtonClickedEvent(ToggleSetDeactiveChatGo);
        Show_NewestLine();
    }

    /// <summary>A full list uses its oldest line again.</summary>
    private static void Add_Line(Node p_List, int p_MaxCount, Func<CompGUIChatItem> p_TempItem, string p_Sender, object p_Message)
    {
        // In a full list of A, B, C the line A moves to the end and takes the fourth message,
        // leaving B, C, A. The last child is thus the one to fill in both cases.
        if (p_List.Children.Count < p_MaxCount) p_List.Add(p_TempItem().Node);
        else p_List.Children[0].SiblingIndex = p_MaxCount - 1;
        Node line = p_List.Children[^1];
        line.Get<CompGUIChatItem>()!.Init(p_Sender, p_Message);
        // A reused line may have been switched off by Hide_Lines.
        line.SetActive(true);
    }

    /// <summary>What was said in another room is not read here.</summary>
    private void Hide_Lines()
    {
        foreach (Node line in fullChatListTf.Children.Concat(miniChatListTf.Children)) line.SetActive(false);
    }

    /// <summary>Beside what stands at the foot of the field already, or where that is broad above it, between the chest and the egg.</summary>
    private void Place_MiniView()
    {
        const float left = 12, beside = 200, chest = 168, egg = 540, margins = 86;
        (Vector2 min, Vector2 max) = (new(left, 150), new(624, 150 + _miniChatMaxCount * MiniLineHeight));
        if (JGameObject_Label.Find(FootLabel)?.Node.Rect is { } taken)
        {
            // Something that ends at x 100 puts the lines beside it, from 108 to 624. If it ends
            // at 200 or more they go above it instead, from 168 to 540.
            Vector2 end = taken.OffsetMax;
            if (end.X < beside) min.X = end.X + 8;
            else (min, max) = (new(chest, end.Y + 2), new(egg, end.Y + 2 + _miniChatMaxCount * MiniLineHeight));
        }
        miniChatGo.Rect!.Position = min;
        miniChatGo.Rect.SizeDelta = max - min;
        // Above something broad a line gets 540 - 168 - 86 = 286; in the default place 612 - 86 =
        // 526 is cut to 420.
        foreach (Node line in miniChatListTf.Children) line.Get<CompGUIChatItem>()!.lineWidth = Math.Min(MiniLineWidth, max.X - min.X - margins);
    }

    private void Show_NewestLine()
    {
        // Does nothing for a hidden panel or an empty list, so callers need not check.
        if (fullChatGo.IsActive && fullChatListTf.Children is [.., var newest]) fullChatScroll.ScrollTo(newest, 0);
    }

    private void FromGUI_MiniViewButton_OnClick() => Open_MiniView(!isActive_miniView);

    private void OnUseGuildMiniChatChanged()
    {
        // Unfolds the lines first, then asks for the same view again, so that useGuildMiniChat is
        // read anew.
        Open_MiniView(true);
        ToggleSetActiveChatGo(isActive_fullView);
    }

    private void Open_MiniView(bool p_IsOpen)
    {
        isActive_miniView = p_IsOpen;
        isActiveMiniViewState.Apply(p_IsOpen ? "On" : "Off");
    }

    private void OnScreenSaverShow(bool p_IsShow)
    {
        if (p_IsShow) AllOffChatGo();
        else ToggleSetActiveChatGo(isActive_fullView);
    }
}
