/*
 * Builds the rush banner: a strip that counts the stages, three bonus calls of different loudness
 * and a panel of totals, each inactive at first. Bonus and Panel return their texts, icons and
 * flash animations, and Template hands them to the component. Entrance gets the body alone,
 * because the component switches the parts inside it by its own clock.
 */
namespace ROzuredura;

public sealed partial class CompGUIStageRush
{
    [Template("GUI/Prefab/GUIStageRush/GUIStageRush_Prefab")]
    private static Node Template()
    {
        Node message = Kit.Label("Message", RectShape.At(0.5f, 0.5f, 0, 0, 660, 90), out Text messageText, Kit.GloryStyle with { Size = 56 });
        var passed = new Node("Passed", RectShape.At(0.5f, 0.76f, 0, 0, 720, 130), active: false)
        {
            Strip(130, 0x2B1252), message, Kit.Twinkles(RectShape.Of(10, 10), new(620, 110))
        };
        // The order matters: Show takes the first entry whose start value lies below the won
        // ratio, so the values must fall. With 5 of 10 bonus stages the ratio is 0.5, which fails
        // Best at 0.66 and matches Good at 0.33. Were Normal first, any ratio above zero would
        // stop there.
        OverBonusMessageInfo[] bonuses =
        [
            Bonus(OverBonusMessageType.Best, 96, 0.66f), Bonus(OverBonusMessageType.Good, 78, 0.33f), Bonus(OverBonusMessageType.Normal, 62, 0)
        ];

        Node panel = Panel(
            out Text stage, out Text goldText, out Text bonusText, out Image bonusIcon, out Node special, out Text specialText, out Image specialIcon,
            out List<JUI_ColorAnimation> colors);
        var body = new Node("Body", RectShape.Fill(), active: false) { new UiGroup { touches = false }, passed, panel };
        foreach (OverBonusMessageInfo bonus in bonuses) body.Add(bonus.go);
        return Create("GUIStageRush", new CompGUIStageRush
        {
            anim = Entrance(body), overBaseMessage_Go = passed, overBaseMessage_Text = messageText, overBonusMessageInfo_Array = bonuses,
            basePanel_Go = panel, basePanel_Title_Text = stage, basePanel_Gold_Text = goldText, basePanel_DragonStone_Text = bonusText,
            bonusIcon = bonusIcon, basePanel_SpecialReward_Go = special, basePanel_SpecialReward_Text = specialText, specialIcon = specialIcon,
            basePanelColor_List = colors,
        }, body);
    }

    /// <summary>The more of the possible bonus was won, the louder.</summary>
    private static OverBonusMessageInfo Bonus(OverBonusMessageType p_Type, float p_Size, float p_RatioStartValue)
    {
        Node number = Kit.Label(
            "Number", RectShape.At(0.5f, 0.5f, 0, 0, 400, 130), out Text text,
            Kit.GloryStyle with { Size = p_Size, BottomColor = Color.Of(0xFF6F9E) });
        // Rays and words follow the size of the number: for Best, 96 gives rays of 576 and puts
        // the words at 96 / 2 + 28 = 76 from the centre, clear of the larger digits.
        var go = new Node($"{p_Type}", RectShape.At(0.5f, 0.6f, 0, 0, 400, 150), active: false)
        {
            Kit.Rays(RectShape.Of(p_Size * 6, p_Size * 6)), number,
            Kit.Localized("Words", RectShape.At(0.5f, 0.5f, 0, p_Size / 2 + 28, 400, 44), Str_BattlePopup_BonusClear, Kit.TitleStyle),
            new JAudio_ClipHolder { jAudioClip_List = [new() { name = "Reward", playOnEnable = true }] },
        };
        if (p_Type != OverBonusMessageType.Normal) go.Add(Kit.Confetti(RectShape.Of(100, 20), p_Type == OverBonusMessageType.Best ? 90 : 40));
        // The number pops from 0.3 of its size to 1.2 at 60% of the time, about 0.21 seconds in,
        // and settles at 1. Only the number carries the scale, so rays and words keep theirs.
        number.Add(
            new JTrans_Scale
            {
                playOnEnable = true, duration = 0.35f, scaleCurve = new(new CurveKey(0, 0.3f), new CurveKey(0.6f, 1.2f), new CurveKey(1, 1))
            });
        return new(p_Type, go, text, p_RatioStartValue);
    }

    /// <summary>Numbers flash whenever they grow.</summary>
    private static Node Panel(
        out Text o_Stage, out Text o_Gold, out Text o_Bonus, out Image o_BonusIcon, out Node o_Special, out Text o_SpecialText, out Image o_SpecialIcon,
        out List<JUI_ColorAnimation> o_Colors)
    {
        // A local function may not capture an out parameter, so Line adds to this second name for
        // the same list.
        List<JUI_ColorAnimation> colors = o_Colors = [];
        Node gold = Line("Gold", out o_Gold, out Image goldIcon), bonus = Line("Bonus", out o_Bonus, out o_BonusIcon);
        // Gold has a fixed icon. The other two go out to the component, whose Show picks them from
        // the rewards of the rush.
        goldIcon.spriteName = AssetId.Asset_Gold;
        o_Special = Line("Special", out o_SpecialText, out o_SpecialIcon);
        Node header = Kit.StagePlate(RectShape.At(0.5f, 1, 0, 34, 280, 70).Free(), out o_Stage);
        return new("Panel", RectShape.At(0.5f, 0.2f, 0, 0, 420, 100), active: false)
        {
            new Image { spriteName = "Panel_Navy" }, new VerticalList { padding = new(28, 62, 28, 26), spacing = 8, fitsContent = true }, header,
            gold, bonus, o_Special,
        };

        // Makes one row and enters its flash in the list that Update_BasePanel plays. A row made
        // any other way would not light up with the rest.
        Node Line(string p_Name, out Text o_Count, out Image o_Icon)
        {
            var flash = new JUI_ColorAnimation { start = Color.Of(0xFFE58A), end = Color.White, duration = 0.35f };
            colors.Add(flash);
            Node count = Kit.Label(
                "Count", RectShape.Fill(70, 0, 14, 0), out o_Count, Kit.LabelStyle with { Size = 34, AlignX = 1, Wraps = false, SmallestSize = 20 });
            count.Add(flash);
            return new(p_Name, RectShape.Of(364, 54))
            {
                new Image { spriteName = "Pill_Soft" }, Kit.Picture("Icon", RectShape.At(0, 0.5f, 10, 0, 46, 46), out o_Icon), count
            };
        }
    }
}
