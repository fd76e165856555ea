/*
 * Builds one guild in a list as a hanging banner with its name, level, member count and a button
 * in the corner. Create makes the nodes first, then a CompGUIGuildDataViewItem that holds their
 * texts and state groups, and at last ties the buttons to that item. Later the item's Init applies
 * the states: member count colour, sign for the way of joining, and which of knock, letter or
 * padlock is shown. Clicks hand the item or its current guild to the three callbacks.
 */
namespace ROzuredura;

/// <summary>A guild that one may join, as its banner on a line. A full one is rolled up; one that has been asked shows the letter.</summary>
internal static class GuildFlag
{
    /// <summary>
    /// Also the cell size of the lists' grid and the size of the frame around a found guild, so a
    /// change here carries over to both.
    /// </summary>
    public const float Width = 224, Height = 306;

    /// <summary>
    /// HasTags is off because a guild's name is typed by players and should appear as written.
    /// SmallestSize lets a long name shrink to fit.
    /// </summary>
    private static readonly TextStyle _name = Kit.TitleStyle with { Size = 25, SmallestSize = 13, HasTags = false };
    private static readonly TextStyle _count = Kit.LabelStyle with { Size = 20, Wraps = false, SmallestSize = 12, AlignX = 0 };

    /// <summary>
    /// The callbacks are kept for the flag's whole life, while the guild in it changes with every
    /// page. That is why they are handed the guild at the click.
    /// </summary>
    public static Node Create(Action<CompGUIGuildDataViewItem> p_Look, Action<NetDataGuild> p_Join, Action<NetDataGuild> p_Cancel)
    {
        Node banner = GuildBanner.Create(RectShape.At(0.5f, 1, 0, -4, 168, 210), out CompGUIGuildEmblemViewGroup emblem);
        var cloth = new Node("Hanging", RectShape.Fill()) { new UiGroup(), banner };
        // Letter, knock and padlock take turns in the same corner. The two buttons start with
        // empty handlers because the real ones need the item, which does not exist yet.
        Node letter = Kit.SignButton("Asked", RectShape.At(1, 0, -10, 84, 72, 66), "icon/envelope/Rose", () => { }, ButtonLook.Violet, 44),
            knock = Kit.SignButton("Knock", RectShape.At(1, 0, -10, 84, 72, 66), "icon/door-ring-handle/Silver", () => { }, size: 40),
            padlock = Kit.Icon("Shut", RectShape.At(1, 0, -20, 92, 48, 48), "icon/padlock/Silver"),
            name = Kit.Label("Name", RectShape.Band(1, -7, 36, 10), out Text nameText, _name),
            members = Kit.Label("Members", RectShape.At(0, 0, 50, 13, 86, 32), out Text memberText, _count),
            level = Kit.Label("Level", RectShape.At(1, 0, -14, 13, 34, 32), out Text levelText, _count with { AlignX = 1 }),
            asks = Kit.Icon("Asks", RectShape.At(0, 1, 20, -16, 40, 40), "icon/envelope/Silver");
        // Depends on the sign button having a child named "Sign" with an image. The join type
        // state changes its sprite between the door ring and the quill.
        Image sign = knock.Find("Sign")!.Get<Image>()!;
        // The item applies enum names as text, so the keys for join type and join button must
        // equal the names in GuildJoinType and JoinStateType. Lock sets no sprite for the knock
        // sign, since a locked guild shows the padlock, or the letter if it was asked before.
        var item = new CompGUIGuildDataViewItem
        {
            emblemView = emblem, nameText = nameText, levelText = levelText, memberCountText = memberText,
            memberCountState = new()
            {
                items =
                {
                    [GuildUtil.StrNotFull] = new() { { memberText, Color.Of(0xFFF0C8) } }, [GuildUtil.StrFull] = new() { { memberText, Color.Of(0xFF9A8A) } },
                },
            },
            joinTypeState = new()
            {
                items =
                {
                    [GuildUtil.StrOpen] = new() { { asks, false }, { sign, "icon/door-ring-handle/Silver" } },
                    [GuildUtil.StrWait] = new() { { asks, true }, { sign, "icon/quill-ink/Silver" } }, [GuildUtil.StrLock] = new() { { asks, false } },
                },
            },
            joinButtonState = new()
            {
                items =
                {
                    [GuildUtil.StrJoin] = Kit.Only([knock, letter, padlock], knock), [GuildUtil.StrCancel] = Kit.Only([knock, letter, padlock], letter),
                    [GuildUtil.StrDisable] = Kit.Only([knock, letter, padlock], padlock),
                },
            },
        };
        // netDataGuild is read at the click. Captured now, it would be the empty guild the item
        // starts with.
        knock.Get<Button>()!.onClick.Add(() => p_Join(item.netDataGuild));
        letter.Get<Button>()!.onClick.Add(() => p_Cancel(item.netDataGuild));
        knock.Add(Kit.GuideTarget("JoinGuild"));
        letter.Add(Kit.Sway(6, 1.4f));
        // The state groups are added to the node along with the item that applies them. The root's
        // own button opens the detail, and the plate's image does not catch touches, so it leaves
        // a tap on it to the flag.
        return new("Guild", RectShape.Of(Width, Height))
        {
            item, item.memberCountState, item.joinTypeState, item.joinButtonState, new Image { color = Color.Clear },
            new Button { onClick = { () => p_Look(item) } }, cloth, asks,
            new Node("Plate", RectShape.At(0.5f, 0, 0, 4, 210, 88))
            {
                new Image { spriteName = "Panel_RowDark", catchesTouches = false }, name,
                Kit.Icon("People", RectShape.At(0, 0, 14, 12, 32, 32), "icon/three-friends/Sky"), members,
                Kit.Icon("Rank", RectShape.At(1, 0, -50, 14, 28, 28), "icon/round-star/Gold"), level,
            },
            knock, letter, padlock,
        };
    }
}
