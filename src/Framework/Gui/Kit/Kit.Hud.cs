namespace ROzuredura;

/// <summary>What stands above and below every screen.</summary>
public static partial class Kit
{
    /// <summary>The room that the head-up display takes from a screen.</summary>
    public const float HudTop = 96, HudBottom = 112;

    public const string WayBackLabel = "WayBack";

    private static RectShape DotPlace => RectShape.At(1, 1, 10, 10, 36, 36).Free();

    /// <summary>The red dot on the upper right corner of whatever it lies in. Its ids may come later.</summary>
    public static Node Noti(params string[] notiInfoIds)
    {
        Node dot = Dot(RectShape.Fill());
        return new("Noti", DotPlace) { new JNoti { additinalNotiInfoIdList = [.. notiInfoIds], go_List = [dot] }, dot };
    }

    /// <summary>The same for what waits though no notice tells of it.</summary>
    public static Node Waiting(Func<bool> isWaiting)
    {
        Node dot = Dot(RectShape.Fill());
        return new("Waiting", DotPlace) { new CompWaitingMark { isWaiting = isWaiting, mark = dot }, dot };
    }

    /// <summary>A sign on the upper left corner for what can be done, but need not.</summary>
    public static Node Hint(string spriteName, params string[] notiInfoIds)
    {
        Node sign = Icon("Sign", RectShape.Fill(), spriteName);
        sign.SetActive(false);
        return new("Hint", RectShape.At(0, 1, -2, 2, 40, 40)) { new JNoti { additinalNotiInfoIdList = [.. notiInfoIds], go_List = [sign] }, sign };
    }

    public static Node Dot(RectShape rect) => new("Dot", rect, active: false)
    {
        new Image { spriteName = "Badge", catchesTouches = false },
        Label("Sign", RectShape.Fill(0, 0, 0, 3), "!", LabelStyle with { Size = 22, Outline = 0, Drop = 0 }),
    };

    /// <summary>The tutorial's arrow points at the middle of what this lies in, wherever that hangs.</summary>
    public static Node GuideTarget(string label) => new("GuideTarget", RectShape.Fill()) { new JGameObject_GuideArrowTarget { label = label } };

    /// <summary>What leaves a screen or a panel. The arrow points there once the player's task is done, because the reward waits outside.</summary>
    public static Node WayBack()
    {
        Node back = GuideTarget(WayBackLabel);
        back.Get<JGameObject_GuideArrowTarget>()!.isWanted = static () =>
            JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Quest>().Get_CurrentTutorialInfo()?.IsTermsComplete == true;
        return back;
    }

    /// <summary>How much of an asset the player has. With a handler there is a plus that leads to more.</summary>
    public static Node Wealth(string assetId, RectShape rect, out CompGUIAssetItem item, Action<CompGUIAssetItem>? onAdd = null)
    {
        CompGUIAssetItem counter = item = new CompGUIAssetItem { refreshOnCountChanged = true };
        var node = new Node(assetId, rect)
        {
            new Image { spriteName = "Pill" }, counter,
            new Node("Icon", RectShape.At(0, 0.5f, -6, 1, 48, 48)) { (counter.iconImage = new Image { keepsShape = true, catchesTouches = false }) },
            Label(
                "Count", RectShape.Fill(42, 2, onAdd == null ? 14 : 40, 4), out counter.countText,
                LabelStyle with { Size = 22, SmallestSize = 13, Wraps = false }),
        };
        if (onAdd == null) return node;
        var plus = new Button();
        plus.onClick.Add(() => onAdd(counter));
        node.Add(new Node("Plus", RectShape.At(1, 0.5f, 4, 1, 38, 38)) { new Image { spriteName = "Button_Plus" }, plus });
        return node;
    }
}
