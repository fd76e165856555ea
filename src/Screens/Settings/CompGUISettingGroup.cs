/*
 * Builds the settings screen as a tree of rows and puts one setting component on each option.
 * Template lists the rows; helpers such as OnOff, Volume and Sliding make the controls and pass
 * them to the component, which reads and stores the value itself. Choices and ChoiceList both
 * build their buttons with Plate, and a shared ToggleGroup joins those that exclude each other.
 * The names given to rows also form the ids of their strings.
 */
namespace ROzuredura;

/// <summary>The settings screen: one component for each option that this client has.</summary>
internal static class CompGUISettingGroup
{
    /// <summary>
    /// Rows are 8 lower than RowHeight, which gives the 52 that the choices need. ListHeight is the
    /// visible part; the options scroll inside it.
    /// </summary>
    private const float RowHeight = 60, ListHeight = 860;

    private static readonly TextStyle _nameStyle = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 14 };

    [Template("GUI/Prefab/GUISetting_Prefab")]
    private static Node Template()
    {
        // The row with the toggles is returned and the one with the slider comes out beside it, so
        // that both can be placed in the list as separate rows.
        Node music = Volume(
            "Music", out Node musicAmount,
            static (on, off, amount) =>
                new CompGUISettingMusicVolume
                {
                    onToggle = on, offToggle = off, slider = amount.Slider, addButton = amount.Add, minusButton = amount.Minus,
                    amountText = amount.Words, onState = amount.On, offState = amount.Off,
                });
        Node effects = Volume(
            "Effects", out Node effectAmount,
            static (on, off, amount) =>
                new CompGUISettingEffectVolume
                {
                    onToggle = on, offToggle = off, slider = amount.Slider, addButton = amount.Add, minusButton = amount.Minus,
                    amountText = amount.Words, onState = amount.On, offState = amount.Off,
                });
        // The order of the arguments is the order on the screen. C# evaluates them from left to
        // right, so ScreenSaver has assigned minutes by the time it is passed as the next row.
        Node options = Kit.Stack(
            "Options", 2, new(0, 0, 12, 0), music, musicAmount, effects, effectAmount, CameraShake(), Language(),
            Row("Background", Choices(out Toggle deep, out Toggle flat, "3D", "2D"))
                .With(new CompGUISettingBackground { threeDimensionToggle = deep, twoDimensionToggle = flat }),
            OnOff("Shadow", static (on, off) => new CompGUISettingShadow { onToggle = on, offToggle = off }),
            OnOff("CommonDragonAttack", static (on, off) => new CompGUISettingCommonDragonAttack { onToggle = on, offToggle = off }),
            OnOff("ServantModel", static (on, off) => new CompGUISettingServantModel { onToggle = on, offToggle = off }),
            OnOff("Vibration", static (on, off) => new CompGUISettingVibration { onToggle = on, offToggle = off }),
            OnOff("GuildMiniChat", static (on, off) => new CompGUISettingGuildMiniChat { onToggle = on, offToggle = off }),
            Row("FrameRate", Choices(out Toggle slow, out Toggle smooth, "30", "60"))
                .With(new CompGUISettingFrameRate { frame30Toggle = slow, frame60Toggle = smooth }),
            PushAlarm(), ScreenSaver(out Node minutes), minutes);
        // The lower part is a sibling of the scrolling list and stays in view while the options
        // move.
        return Kit.PopPanel(
            "GUISetting", Str_UI_MainMenu_Setting, new Node("List", RectShape.Of(592, ListHeight)) { Kit.Scroll(RectShape.Fill(), options, out _) },
            CompGUISettingEtc.Create());
    }

    /// <summary>
    /// Carries the controls of one slider row from Sliding to whoever creates the component. On and
    /// Off hold opposite values for the same three controls; the amount's text is in neither.
    /// </summary>
    private sealed record Amount(Slider Slider, Button Add, Button Minus, Text Words, GUIState On, GUIState Off);

    /// <summary>
    /// The name completes the string id: "Shadow" looks up Str_UI_Setting_Shadow.
    /// </summary>
    private static Node Row(string p_Name, Node p_Control) => new(p_Name, RectShape.Of(592, RowHeight - 8))
    {
        Kit.Localized("Name", RectShape.Fill(10, 0, 300, 0), $"Str_UI_Setting_{p_Name}", _nameStyle), p_Control,
    };

    /// <summary>
    /// The component is added to the row itself, so one that hides its own node, as the vibration
    /// setting does, takes the label and toggles with it.
    /// </summary>
    private static Node OnOff(string p_Name, Func<Toggle, Toggle, Component> p_Create)
    {
        Node row = Row(p_Name, Choices(out Toggle on, out Toggle off, Str_UI_Setting_On, Str_UI_Setting_Off));
        row.Add(p_Create(on, off));
        return row;
    }

    private static Node PushAlarm()
    {
        // Free keeps the cover out of the stack's layout, so it can lie over both rows. It starts
        // hidden, and the push setting receives it as dimGo.
        Node cover = new("Cover", RectShape.Fill().Free(), active: false)
        {
            new Image { spriteName = "Panel_Navy" },
            Kit.Localized("Words", RectShape.Fill(20, 8, 20, 8), Str_UI_Setting_PushUnknown, Kit.LabelStyle with { Size = 24, SmallestSize = 14 }),
        };
        // OnOff calls its delegate at once, so night is set when the next row's delegate reads it.
        // Building the rows in the other order would hand over null; the order on screen is chosen
        // separately in the stack.
        CompGUISettingPushAlarmNight night = null!;
        Node byNight = OnOff("PushAlarmNight", (on, off) => night = new() { onToggle = on, offToggle = off });
        Node always = OnOff(
            "PushAlarm", (on, off) => new CompGUISettingPushAlarm { onToggle = on, offToggle = off, pushAlarmNight = night, dimGo = cover });
        return Kit.Stack("Push", 2, default, always, byNight).With(cover);
    }

    private static Node Volume(string p_Name, out Node o_Amount, Func<Toggle, Toggle, Amount, Component> p_Create)
    {
        Node row = Row(p_Name, Choices(out Toggle on, out Toggle off, Str_UI_Setting_On, Str_UI_Setting_Off));
        // The slider runs to 100 here, while the camera's shake runs to 2, shown as 200%.
        o_Amount = Sliding(100, out Amount amount);
        row.Add(p_Create(on, off, amount));
        return row;
    }

    private static Node CameraShake()
    {
        Node row = Sliding(2, out Amount amount, "CameraShake");
        row.Add(new CompGUISettingCameraShake { slider = amount.Slider, addButton = amount.Add, minusButton = amount.Minus, amountText = amount.Words });
        return row;
    }

    /// <summary>Minus, the slider, plus, and the amount in words. It fades while it has nothing to say.</summary>
    private static Node Sliding(float p_Most, out Amount o_Amount, string p_Name = "")
    {
        // A row without a name starts at 10; a named one leaves 250 for its label. The slider ends
        // at 470 either way (66 + 404 or 306 + 164), just before the plus at 474.
        float left = p_Name == "" ? 10 : 250;
        Button minus = new(), plus = new();
        Node slide = Kit.Slider("Slider", RectShape.At(0, 0.5f, left + 56, 0, 414 - left, 44), out Slider slider);
        Node words = Kit.Label("Amount", RectShape.At(1, 0.5f, 0, 0, 62, 44), out Text amount, _nameStyle with { Size = 22, AlignX = 1 });
        slider.maxValue = p_Most;
        o_Amount = new(
            slider, plus, minus, amount, new() { { slider, true }, { plus, true }, { minus, true } },
            new() { { slider, false }, { plus, false }, { minus, false } });
        var row = new Node($"{p_Name}Amount", RectShape.Of(592, 50)) { Step("Minus", left, "-", minus), slide, Step("Plus", 474, "+", plus), words };
        // The inset of 342 ends the label at 592 - 342 = 250, where the minus begins.
        if (p_Name != "") row.Add(Kit.Localized("Name", RectShape.Fill(10, 0, 342, 0), $"Str_UI_Setting_{p_Name}", _nameStyle));
        return row;
    }

    private static Node Step(string p_Name, float p_X, string p_Sign, Button p_Button) => new(p_Name, RectShape.At(0, 0.5f, p_X, 0, 44, 44))
    {
        new Image { spriteName = "Button_Blue" }, p_Button, new JAudio_ButtonSoundPlayer(),
        Kit.Label("Sign", RectShape.Fill(0, 0, 0, 8), p_Sign, Kit.LabelStyle with { Size = 30 }),
    };

    private static Node ScreenSaver(out Node o_Minutes)
    {
        Node row = Row("ScreenSaver", Choices(out Toggle on, out Toggle off, Str_UI_Setting_On, Str_UI_Setting_Off));
        // The minutes are a row of their own, and the two states show or hide it whole. The list
        // is empty here and is handed to the setting as toggleGroup. Five choices of 115 would
        // take 589 of the 592.
        o_Minutes = ChoiceList("Minutes", 115, out CompElementGroup choices);
        row.Add(new CompGUISettingScreenSaver
        {
            onToggle = on, offToggle = off, toggleGroup = choices,
            onState = new() { { o_Minutes, true } }, offState = new() { { o_Minutes, false } },
        });
        return row;
    }

    private static Node Language()
    {
        // ChoiceList makes a row of full width. The next line moves it to the right edge at 284 by
        // 52, the place and size that Choices has in other rows.
        Node list = ChoiceList("Languages", 138, out CompElementGroup choices);
        (list.Rect!.AnchorMin, list.Rect.AnchorMax, list.Rect.Pivot, list.Rect.SizeDelta) = (new(1, 0.5f), new(1, 0.5f), new(1, 0.5f), new(284, 52));
        return Row("Language", list).With(new CompGUISettingLanguage { toggleGroup = choices });
    }

    /// <summary>Two words on one track; the chosen one is lit.</summary>
    private static Node Choices(out Toggle o_First, out Toggle o_Second, string p_First, string p_Second)
    {
        // Both toggles join one group, so choosing one releases the other. The width adds up: 3 +
        // 138 + 2 + 138 + 3 = 284.
        var group = new ToggleGroup();
        Node first = Plate(138, group, out o_First, out Text firstWords), second = Plate(138, group, out o_Second, out Text secondWords);
        Name(firstWords, p_First);
        Name(secondWords, p_Second);
        return new("Choices", RectShape.At(1, 0.5f, 0, 0, 284, 52))
        {
            new Image { spriteName = "Panel_Navy" }, group, new HorizontalList { padding = new(3, 0, 3, 0), spacing = 2 }, first, second,
        };

        static void Name(Text label, string words)
        {
            // Words that begin with a digit, such as "3D" or "60", are shown as they are; others
            // are string ids and get localized. The words must not be empty, as the first
            // character is read.
            if (char.IsAsciiDigit(words[0])) label.text = words;
            else label.Node.Add(new JGuiLocalization { strId = words });
        }
    }

    private static Node ChoiceList(string p_Name, float p_Width, out CompElementGroup o_Choices)
    {
        // The template below captures this group, so all plates made for the list exclude each
        // other.
        var group = new ToggleGroup();
        o_Choices = new CompElementGroup
        {
            template = () =>
            {
                Node plate = Plate(p_Width, group, out Toggle toggle, out Text words);
                plate.Add(new CompGUIToggleItem { toggle = toggle, nameText = words });
                return plate;
            },
        };
        return new(p_Name, RectShape.Of(592, 52))
        {
            new Image { spriteName = "Panel_Navy" }, group,
            new HorizontalList { padding = new(3, 0, 3, 0), spacing = 2, align = Align.Center }, o_Choices,
        };
    }

    private static Node Plate(float p_Width, ToggleGroup p_Group, out Toggle o_Toggle, out Text o_Words)
    {
        // The light is the toggle's mark, shown while it is on. It lets touches through and is
        // added before the words, so that they stay readable on top.
        var lit = new Node("Lit", RectShape.Fill(2, 3, 2, 1)) { new Image { spriteName = "Button_Green", catchesTouches = false } };
        o_Toggle = new Toggle { mark = lit, group = p_Group };
        // The image is fully transparent but still catches touches, which makes the whole plate a
        // target and not just the words.
        return new("Choice", RectShape.Of(p_Width, 52))
        {
            new Image { color = Color.White.WithAlpha(0) }, o_Toggle, new JAudio_ButtonSoundPlayer(), lit,
            Kit.Label("Words", RectShape.Fill(6, 0, 6, 8), out o_Words, Kit.LabelStyle with { Size = 23, Wraps = false, SmallestSize = 13 }),
        };
    }
}
