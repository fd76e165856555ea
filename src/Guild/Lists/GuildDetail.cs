/*
 * Builds the pop that shows one guild in full: banner, name, member count, way of joining and
 * introduction. Create hands back the node and, through the out parameter, the component whose
 * Init fills it. What goes below the introduction, such as the join buttons, is the caller's to
 * give.
 */
namespace ROzuredura;

/// <summary>A guild's letter to strangers: its banner, who may come, and a few words.</summary>
internal static class GuildDetail
{
    /// <summary>
    /// p_Below is put after the introduction in the order given, and may be empty.
    /// joinButtonStateGroup stays null here, so a caller with buttons has to set it and add it to
    /// the node.
    /// </summary>
    public static Node Create(out CompGUIGuildDataDetail o_Detail, params ReadOnlySpan<Node> p_Below)
    {
        Node banner = GuildBanner.Create(RectShape.At(0, 1, 4, 0, 216, 270), out CompGUIGuildEmblemViewGroup emblem),
            name = Kit.Label("Name", RectShape.Fill(232, 10, 0, 196), out Text nameText,
                Kit.BodyStyle with { Size = 40, AlignX = 0, HasTags = false, Wraps = false, SmallestSize = 20 }),
            members = Kit.Label("Members", RectShape.Fill(290, 84, 0, 140), out Text memberText, Kit.BodyStyle with { AlignX = 0 });
        // Three lines in the same place, one for each way of joining. The state group picks among
        // them, so they must not be shown together.
        Node door = Door("icon/door-ring-handle/Silver", Str_UI_Guild_JoinOpen), letter = Door("icon/envelope/Rose", Str_UI_Guild_JoinWait),
            padlock = Door("icon/padlock/Silver", Str_UI_Guild_JoinLock);
        Node[] doors = [door, letter, padlock];
        // The keys have to equal the names in GuildJoinType, since Init applies the type as text.
        o_Detail = new()
        {
            emblemComp = emblem, nameText = nameText, memberText = memberText,
            introductionText = new() { style = Kit.BodyStyle with { Size = 25, Italic = true, HasTags = false, SmallestSize = 16 } },
            joinTypeState = new()
            {
                items =
                {
                    [GuildUtil.StrOpen] = Kit.Only(doors, door), [GuildUtil.StrWait] = Kit.Only(doors, letter), [GuildUtil.StrLock] = Kit.Only(doors, padlock),
                },
            },
        };
        Node words = new("Introduction", RectShape.Of(580, 130)) { new Image { spriteName = "Panel_Inset" } };
        words.Add(new Node("Words", RectShape.Fill(20, 10, 20, 12)) { o_Detail.introductionText });
        Node head = new Node("Head", RectShape.Of(580, 274))
        {
            banner, name, Kit.Icon("People", RectShape.At(0, 1, 236, -84, 46, 46), "icon/three-friends/Sky"), members,
        }.With(doors);
        // The detail and its state group are put on the pop's node here. The group for the buttons
        // is not among them; whoever sets it adds it.
        return Kit.Pop("GuildDetail", Str_UI_MainMenu_Guild, [head, words, .. p_Below]).With(o_Detail, o_Detail.joinTypeState);
    }

    /// <summary>
    /// The box is the same for the three, so they lie over one another; sprite and text id are what
    /// differ.
    /// </summary>
    private static Node Door(string p_Sprite, string p_StrId) => new("Door", RectShape.Fill(232, 140, 0, 70))
    {
        Kit.Icon("Sign", RectShape.At(0, 0.5f, 4, 0, 46, 46), p_Sprite),
        Kit.Localized("Words", RectShape.Fill(58, 0, 0, 0), p_StrId, Kit.BodyStyle with { Size = 23, AlignX = 0, SmallestSize = 14, LineHeight = 1.1f }),
    };
}
