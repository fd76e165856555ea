/*
 * Builds the ranking part of the window. Podium, Worlds and Own return a node to lay out and pass
 * the components or texts in it back through out parameters, which the window's Template stores.
 * No ranking is known while this runs, so the podium places start switched off, and the tabs are
 * made later from the World factory.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GoddessLevel
{
    /// <summary>The three who are farthest, in what they wear.</summary>
    private static Node Podium(Action<CompGUIUserRankItem> p_OnClick, Action p_OnRewards, out CompGUIUserRankItem[] o_Travellers)
    {
        var podium = new Node("Podium", RectShape.At(0.5f, 1, 0, -352, 700, 440))
        {
            Kit.Glow("Light", RectShape.At(0.5f, 0, 0, 90, 520, 520), 0xFFE9A0, 0.4f),
            Kit.Panel("Steps", RectShape.At(0.5f, 0, 0, 0, 680, 222), "Podium_Broad"),
            Kit.Localized("Title", RectShape.Band(1, 8, 40), Str_UI_PlayerInfor_Ranking, Kit.GloryStyle with { Size = 30, Outline = 4, Drop = 3 }),
            Kit.SignButton("Rewards", RectShape.At(1, 1, -4, -4, 72, 66), "icon/trophy/Gold", p_OnRewards, ButtonLook.Violet, 40),
        };
        o_Travellers = [new(), new(), new()];
        // The figures overlap, so the order of adding matters: the winner's reaches from -140 to
        // 140, the left one's from -348 to -92. Being last, the winner (index 0) comes after both
        // neighbours among the children.
        foreach ((int place, float x, float y, float size) in (
            ReadOnlySpan<(int, float, float, float)>)[(1, -220, 144, 256), (2, 220, 122, 242), (0, 0, 190, 280)])
            podium.Add(OnPodium(o_Travellers[place], p_OnClick, x, y, size));
        return podium;
    }

    /// <summary>
    /// Stays inactive until Refresh_RankingInfo finds a ranker for the place. The clear image gives
    /// the whole area something to touch, while the pill is set not to catch touches. The figure's
    /// last argument mirrors with the side: -220 gives 17.6 and 220 gives -17.6.
    /// </summary>
    private static Node OnPodium(CompGUIUserRankItem p_Traveller, Action<CompGUIUserRankItem> p_OnClick, float p_X, float p_Y, float p_Size) =>
        new("Traveller", RectShape.At(0.5f, 0, p_X, p_Y, 216, p_Size), active: false)
    {
        p_Traveller, new Button { onClick = { () => p_OnClick(p_Traveller) } }, new Image { color = Color.Clear },
        Kit.Figure("Figure", RectShape.At(0.5f, 0, 0, -p_Size * 0.1f, p_Size, p_Size), out p_Traveller.goddessShow3DPrefab, 0.6f, -p_X * 0.08f),
        new Node("Plate", RectShape.At(0.5f, 0, 0, -40, 204, 48))
        {
            new Image { spriteName = "Pill", catchesTouches = false },
            Kit.Label("Name", RectShape.Fill(12, 1, 12, 22), out p_Traveller.levelAndNameText, _name with { Size = 18, AlignX = 0.5f }),
            Kit.Label("Stage", RectShape.Fill(12, 21, 12, 4), out p_Traveller.bestStageText,
                _name with { Size = 16, AlignX = 0.5f, Color = Color.Of(0xFFE08A), Outline = 2 }),
        },
    };

    /// <summary>Worlds to compare in.</summary>
    private static CompGUITabGroup Worlds(out Node o_Worlds)
    {
        // World is passed as a method, not called: the group makes a tab from it when
        // Create_RankingTabs asks for one per world.
        var buttons = new CompElementGroup { template = World };
        var group = new CompGUITabGroup { compTabButtonGroup = buttons };
        // Counted from the top, the podium ends at 352 + 440 = 792, this row runs from 798 to 856,
        // and the list starts at 860.
        o_Worlds = new Node("Worlds", RectShape.At(0.5f, 1, 0, -798, 700, 58))
        {
            new HorizontalList { spacing = 6, sharesLength = true, fillsAcross = true }, buttons, group,
        };
        return group;
    }

    private static Node World()
    {
        // A new image per tab, because both states below change this one; a shared face would
        // recolour the tabs together.
        var face = new Image { spriteName = "Button_Violet" };
        var tab = new CompGUITabButton { button = new Button { disabledColor = Color.White } };
        (tab.enableState, tab.disableState) = (Kit.Looks(face, "Button_Gold"), Kit.Looks(face, "Button_Violet"));
        return new("World", RectShape.Of(0, 0))
        {
            face, tab, tab.button, Kit.Picture("Sign", RectShape.At(0, 0.5f, 10, 4, 32, 32), out tab.iconImage),
            Kit.Label("Name", RectShape.Fill(44, 2, 10, 12), out tab.nameText, _name with { Size = 19, SmallestSize = 12 }),
        };
    }

    /// <summary>The player's own place stays in sight.</summary>
    private static Node Own(out Text o_Rank, out Text o_Ratio, out Text o_Stage) => new("Own", RectShape.At(0.5f, 0, 0, 12, 704, 74))
    {
        new Image { spriteName = "Button_Gold" },
        Kit.Label("Rank", RectShape.Fill(20, 0, 560, 8), out o_Rank, Kit.TitleStyle with { Size = 32, AlignX = 0, SmallestSize = 15 }),
        Kit.Localized("Who", RectShape.Fill(160, 6, 250, 34), Str_UI_PlayerInfor_You, _name),
        Kit.Label("Ratio", RectShape.Fill(160, 36, 250, 14), out o_Ratio, _name with { Size = 18 }),
        Kit.Icon("Flag", RectShape.At(1, 0.5f, -150, 4, 36, 36), "icon/flying-flag/Rose"),
        Kit.Label("Stage", RectShape.Fill(540, 0, 24, 8), out o_Stage, Kit.TitleStyle with { Size = 32, AlignX = 1, SmallestSize = 15 }),
    };
}
