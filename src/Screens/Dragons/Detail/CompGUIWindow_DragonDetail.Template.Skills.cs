/*
 * Builds the list of skills and the list of hold effects, both for uncommon dragons. The book uses
 * the plain page as its skill row; the ordinary screen takes the same page and lays level, terms,
 * training button and cost over it. In both lists an element group holds the row template, and a
 * view on the same panel works with that group. Texts and pictures are made before the states that
 * recolour them.
 */
namespace ROzuredura;

/// <summary>What the dragon knows, and what it gives all others.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    private Node Skills()
    {
        // Chosen once while building, since _isBook never changes for a window. SkillRow starts
        // from SkillPage, so a change to the page shows in both.
        var rows = new CompElementGroup { template = _isBook ? SkillPage : SkillRow };
        Node skills = new("Skills", RectShape.Of(0, 0))
        {
            new VerticalList { spacing = 8, fillsAcross = true, fitsContent = true },
            rows,
            new CompGUIViewCharSkillGroup { skillGroup = new CompGUISkillGroup { skillElementGroup = rows } },
        };
        // The wallet view goes on the Skills node and not on the Lore row, as Skills is one of the
        // panels to which Collect hands the dragon. The book has no Lore, and so no Unlearn
        // button.
        return Only(IsUncommon, _isBook ? skills : skills.With(Lore(out CompGUIViewCharWallet wallet)).With(wallet));
    }

    /// <summary>What skills are learnt with, and the way to take it back.</summary>
    private Node Lore(out CompGUIViewCharWallet o_Wallet)
    {
        var purses = new CompElementGroup { template = static () => Kit.Wealth("", RectShape.Of(150, 44), out _) };
        o_Wallet = new CompGUIViewCharWallet { assetGroup = new CompGUIAssetGroup { assetIconGroup = purses } };
        return new("Lore", RectShape.Of(0, 50))
        {
            new Node("Purses", RectShape.Fill(8, 2, 200, 2)) { new HorizontalList { spacing = 20 }, purses },
            Kit.WordButton(
                "Unlearn", RectShape.At(1, 0.5f, 0, 2, 180, 50), Str_UI_DragonDetail_StoneRefund,
                () => popEnhanceStoneRefund!.SetActive(true), ButtonLook.Blue, 20),
        };
    }

    private Node SkillRow()
    {
        var level = new CompGUIViewAbilityLevel { format = "Lv.{0}" };
        // Belongs to one row: the lambda below captures it, so training reaches the skill of the
        // row that was touched.
        var deliver = new CompGUIDeliver();
        var cost = new CompGUIViewSkillLevelUpCostGroup();
        var terms = new CompGUIViewSkillUnLockTermsMsg();
        Node train = Kit.CostButton(
            "Train", RectShape.At(1, 0.5f, -12, 0, 160, 78), new JRepeatButton { onClick = { () => OnSkillLevelUpButtonClicked(deliver) } },
            Str_UI_DragonDetail_Train, out cost.assetGroup);
        Node master = Kit.Localized("Mastered", RectShape.At(1, 0.5f, -12, 2, 160, 78), Str_UI_DragonDetail_SkillMax, _note with { AlignX = 0.5f });
        Node pointed = Kit.GuideTarget("LearnSkill");
        // Both states repaint the picture of the training button and also set the guide target, on
        // for green and off for grey. Each has to name it, or the target would keep what the other
        // state left behind.
        GUIState isReady = Kit.Looks(train.Get<Image>()!, "Button_Green"), isPoor = Kit.Looks(train.Get<Image>()!, "Button_Grey");
        train.Add(pointed);
        isReady.Add(pointed, true);
        isPoor.Add(pointed, false);
        Node[] parts = [train, master];
        // Locked, normal and limited skills all keep the training button; the mastered note
        // replaces it at the maximum alone. The two cover almost the same 160 by 78 area, so they
        // must not be seen together.
        GUIState isLearning = Kit.Only(parts, train);
        return SkillPage()
            .With(
                level, deliver, cost, terms,
                new CompGUIViewSkillEnableLevelUpState { enableLevelUpState = isReady, disableLevelUpState = isPoor },
                new CompGUIViewSkillLevelState
                {
                    lockState = isLearning, normalState = isLearning, limitState = isLearning,
                    maxState = Kit.Only(parts, master),
                })
            .With(
                Kit.Label("Level", RectShape.At(0, 0, 88, 16, 66, 30), out level.levelText, _note),
                Kit.Label("Terms", RectShape.At(0, 0, 290, 16, 154, 30), out terms.unlockTermsMsgText, _note with { AlignX = 1, Color = _warning }),
                train, master);
    }

    /// <summary>What a skill is and does, without the lessons.</summary>
    private Node SkillPage()
    {
        var icon = new CompGUIViewAbilityIcon();
        var name = new CompGUIViewSkillName();
        var star = new CompGUIViewSkillStar();
        var growth = new CompGUIViewAbilityGrowInfo { isBook = _isBook };
        Node sign = Kit.Picture("Icon", RectShape.At(0, 0.5f, 14, 3, 62, 62), out icon.iconImage);
        // The growth line starts at 88 in the book but at 156 otherwise, because SkillRow puts the
        // level label from 88 to 154.
        return new("Skill", RectShape.Of(0, 98))
        {
            new Image { spriteName = "Panel_Row" }, icon, name, star, growth,
            new CompGUIViewSkillAppliedState
            {
                enableState = new() { { icon.iconImage, Color.White } },
                disableState = new() { { icon.iconImage, Color.White.WithAlpha(0.4f) } },
            },
            sign,
            Kit.Label("Name", RectShape.At(0, 1, 88, -14, 240, 34), out name.nameText, _name),
            Kit.Picture("Star", RectShape.At(0, 1, 334, -22, 110, 20), out star.starImage),
            new Node("Growth", RectShape.At(0, 0, _isBook ? 88 : 156, 16, 290, 30))
            {
                new HorizontalList { spacing = 7 },
                Word("Now", out growth.currentValue1Text),
                Word("NowToo", out growth.currentValue2Text),
                Word("Arrow", out growth.symbolText),
                Word("Next", out growth.nextValue1Text),
                Word("NextToo", out growth.nextValue2Text),
            },
        };
    }

    /// <summary>
    /// Starts with no width and lets fitsWidth take that of the text, so the list can set the words
    /// side by side, 7 apart, whatever their length.
    /// </summary>
    private static Node Word(string p_Name, out Text o_Text) => new(p_Name, RectShape.Of(0, 30))
    {
        (o_Text = new Text { style = _note with { Color = _gain }, fitsWidth = true }),
    };

    private Node HoldEffects()
    {
        var rows = new CompElementGroup { template = HoldEffectRow };
        return Only(IsUncommon, new("HoldEffects", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new VerticalList { padding = new(20, 14, 20, 16), spacing = 2, fillsAcross = true, fitsContent = true },
            rows,
            new CompGUIViewEvolSetHoldEffectGroup { elementGroup = rows },
            Kit.Localized("Title", RectShape.Of(0, 32), Str_UI_DragonDetail_HoldEffect, _name with { Size = 22 }),
        });
    }

    private static Node HoldEffectRow()
    {
        var star = new CompGUIViewHoldEffectStar();
        var desc = new CompGUIViewHoldEffectDesc();
        // Built ahead of the node because the two states below colour desc.descText, which is
        // filled here; made earlier, they would hold no text.
        Node words = Kit.Label("Words", RectShape.Fill(124, 0, 0, 0), out desc.descText, _note);
        return new("HoldEffect", RectShape.Of(0, 30))
        {
            star, desc,
            new CompGUIViewHoldEffectState
            {
                enableState = new() { { desc.descText, _gain } },
                disableState = new() { { desc.descText, Kit.Ink.WithAlpha(0.55f) } },
            },
            Kit.Picture("Star", RectShape.At(0, 0.5f, 0, 0, 110, 20), out star.starImage),
            words,
        };
    }
}
