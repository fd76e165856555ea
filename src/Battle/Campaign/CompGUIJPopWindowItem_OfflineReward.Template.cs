/*
 * Builds the node tree for the offline reward window and connects it to the component that writes
 * the report. Template collects the Text and Node objects handed out by Stages, Assets and the Kit
 * helpers, stores them in the component and passes everything to Kit.PopItem in display order.
 * Rows that may be hidden are kept as nodes, so that Init can switch them. CharIcon is not called
 * here but given to the icon group, which uses it when Show_Dragons adds an entry.
 */
namespace ROzuredura;

public sealed partial class CompGUIJPopWindowItem_OfflineReward
{
    [Template("GUI/Prefab/GUIJPopWindowItem_OfflineReward/GUIJPopWindowItem_OfflineReward_Prefab")]
    private static Node Template()
    {
        var window = new JPopWindowItem();
        Node showcase = Kit.Showcase(out ModelView model, 528, 250, "Room_Terrace", 190);
        Node stages = Stages(out Text start, out Text end);
        // Built ahead of the list because the same node is needed twice: as a row in the report
        // and as lastStageRepeat_Go, which Init hides when no stage was repeated.
        Node repeat = Kit.Line("Repeat", Str_UI_OfflineAdvance_LastAgain, out Text repeatCount);
        Node lines = Kit.Lines(
            "Report",
            Kit.Line("Time", Str_UI_OfflineAdvance_ElapseTime, out Text time), stages, repeat,
            Kit.Line("Speed", Str_UI_OfflineAdvance_MarchSpeed, out Text speed),
            Kit.Line("Efficiency", Str_UI_OfflineAdvance_Efficiency, out Text efficiency));
        Node assets = Assets(out Text count, out Node special, out Text specialCount);
        // This title and the next are both placed in the window, and Init shows just one of them,
        // depending on useCombineAutoPlay.
        Node active = Kit.Localized("HandsOn", RectShape.Of(528, 34), Str_UI_OfflineAdvance_HandsOn, Tip);
        Node inactive = Kit.Localized("HandsOff", RectShape.Of(528, 34), Str_UI_OfflineAdvance_HandsOff, Tip);
        // The template is the method itself, not a finished node, so the group can build a fresh
        // icon for each dragon grade.
        var icons = new CompElementGroup { template = CharIcon };
        // The two tip texts are created inside this initializer and placed in their nodes further
        // down, so the component has to exist before the rows are put together.
        var item = new CompGUIJPopWindowItem_OfflineReward
        {
            jPopWindowItem = window, modelView = model, elapseTime_Text = time, percentOfflineMarchSpeed_Text = speed,
            percentOfflineEfficiency_Text = efficiency,
            clearedStageIndexStart_Text = start, clearedStageIndexEnd_Text = end, lastStageRepeat_Go = repeat,
            lastStageRepeatCount_Text = repeatCount,
            appliedAssetCount_Text = count, appliedSpecialAsset_Go = special, appliedSpecialAssetCount_Text = specialCount,
            offlineAutoPlayActiveTitleGo = active, offlineAutoPlayInactiveTitleGo = inactive, charIconGroup = icons,
            minimumTimeTip_Text = new Text { style = Tip }, offlineAutoPlayTipText = new Text { style = Tip },
        };
        // The dragon row starts with a height of 0 and leaves its size to the grid, which has
        // fitsContent set, since the number of icons is known only when Show_Dragons runs.
        return Kit.PopItem(
            item, window, Str_UI_OfflineAdvance_Title, showcase, assets, lines, active, inactive,
            new Node("Dragons", RectShape.Of(528, 0))
            {
                new GridList { cellSize = new(78, 92), spacing = new(8), align = Align.Upper, alignsLastRow = true, fitsContent = true },
                icons,
            },
            new Node("StageTip", RectShape.Of(528, 28)) { item.minimumTimeTip_Text },
            new Node("HandsTip", RectShape.Of(528, 28)) { item.offlineAutoPlayTipText });
    }

    /// <summary>
    /// Shared by the two titles and the two tips, so a change here alters all four. The text stays
    /// on one line and may shrink to 14.
    /// </summary>
    private static TextStyle Tip => Kit.BodyStyle with { Size = 21, Wraps = false, SmallestSize = 14 };

    /// <summary>From the first stage to the last one.</summary>
    private static Node Stages(out Text o_Start, out Text o_End)
    {
        TextStyle style = Kit.BodyStyle with { Size = 26, Wraps = false };
        // Splits the 480 width in half: the name has a right inset of 240 and the values a left
        // inset of 240. Both numbers start 10 wide and grow with their text, so the arrow stays
        // between them whatever their length.
        return new("Stages", RectShape.Of(480, 40))
        {
            Kit.Localized(
                "Name", RectShape.Fill(0, 0, 240, 0), Str_UI_OfflineAdvance_Stages,
                style with { Size = 24, AlignX = 0, SmallestSize = 15 }),
            new Node("Values", RectShape.Fill(240, 0, 0, 0))
            {
                new HorizontalList { spacing = 8, align = Align.Right },
                new Node("Start", RectShape.Of(10, 40)) { (o_Start = new Text { style = style, fitsWidth = true }) },
                Kit.Icon("Arrow", RectShape.Of(24, 24), "icon/plain-arrow/Amber", 90),
                new Node("End", RectShape.Of(10, 40)) { (o_End = new Text { style = style, fitsWidth = true }) },
            },
        };
    }

    /// <summary>
    /// The special pill is created first but added after gold, so gold leads the row. Its node is
    /// handed out so that Init can hide it when nothing special was earned. Two pills of 255 and a
    /// gap of 18 fill the 528 exactly.
    /// </summary>
    private static Node Assets(out Text o_Count, out Node o_Special, out Text o_SpecialCount)
    {
        Node special = o_Special = Asset("icon/gems/Violet", out o_SpecialCount);
        return new("Assets", RectShape.Of(528, 84))
        {
            new HorizontalList { spacing = 18, align = Align.Center },
            Asset(AssetId.Asset_Gold, out o_Count), special,
        };
    }

    /// <summary>
    /// The count begins 78 from the left to stay clear of the icon, which is 72 wide. It keeps to
    /// one line and may shrink from 38 to 14, which leaves room for long numbers.
    /// </summary>
    private static Node Asset(string p_SpriteName, out Text o_Count) => new("Asset", RectShape.Of(255, 80))
    {
        new Image { spriteName = "Pill" },
        new Node("Icon", RectShape.At(0, 0.5f, 4, 2, 72, 72)) { new Image { spriteName = p_SpriteName, keepsShape = true } },
        Kit.Label("Count", RectShape.Fill(78, 0, 16, 4), out o_Count, Kit.LabelStyle with { Size = 38, Wraps = false, SmallestSize = 14 }),
    };

    /// <summary>
    /// Builds one entry for the icon group. The out arguments write straight into the icon
    /// component, so these members must remain fields, as C# does not accept a property there.
    /// Show_Dragons then gets the component from the node and fills it.
    /// </summary>
    private static Node CharIcon()
    {
        var icon = new CompGUICharIcon();
        return new("Dragon", RectShape.Of(78, 92))
        {
            icon, Kit.Portrait("Portrait", RectShape.At(0.5f, 1, 0, 0, 74, 74), out icon.bgImage, out icon.iconImage, out icon.starImage),
            Kit.Label("Count", RectShape.Band(0, 0, 26), out icon.countText, Kit.LabelStyle with { Size = 20 }),
        };
    }
}
