/*
 * Builds the row of main figures, the foldout with one line per stat, and the description. A touch
 * on the row flips _showDetailStat, and Refresh_Panels then shows or hides the foldout. StatLines
 * and StatFormat decide which stats appear and how they are written, here and in the companion's
 * gift, so both lists keep the same order and format.
 */
namespace ROzuredura;

/// <summary>How strong the dragon is, and who it is.</summary>
public sealed partial class CompGUIWindow_DragonDetail
{
    /// <summary>
    /// Length marks the end of the stats, so a value added at or after it gets no line. GetValues
    /// returns the values in ascending order, which sets the order of the lines.
    /// </summary>
    private static IEnumerable<StatType> StatLines => Enum.GetValues<StatType>().Where(static type => type < StatType.Length);

    /// <summary>The first three are amounts, the others shares.</summary>
    private static (string Format, int Multiply) StatFormat(StatType p_Type) => p_Type > StatType.Hp ? ("{0:0.#}%", 100) : ("{0:n0}", 1);

    private Node Stats()
    {
        var dps = new CompGUIViewCharTotalDps { playEffect = true, isBook = _isBook };
        var degree = new CompGUIViewCharDefenseDegree { playEffect = true, isBook = _isBook };
        var skills = new CompGUIViewEvolSetTotalSkillLevel();
        Node row = new("Stats", RectShape.Of(0, 88))
        {
            new Image { spriteName = "Panel_Row" }, dps, degree,
            new Button { onClick = { Toggle_DetailStat } },
            new HorizontalList { sharesLength = true, fillsAcross = true, padding = new(14, 8, 14, 14) },
            Figure("Dps", "Damage", Str_UI_DragonDetail_Dps, out dps.valueText),
            Figure("Toughness", "Defense", Str_UI_DragonDetail_Toughness, out degree.degreeText),
            Kit.Label("More", RectShape.At(1, 0.5f, -12, 2, 22, 24).Free(), "▼", _note with { Size = 17 }),
        };
        // The book stops here, without the skill total. Otherwise that figure is registered by
        // itself, so a common dragon loses this one cell while the rest of the row stays.
        if (_isBook) return row;
        return row.With(skills).With(
            Only(IsUncommon, Figure("SkillLevel", "Skill", Str_UI_DragonDetail_SkillLevel, out skills.skillTotalLevelText)));
    }

    private static Node Figure(string p_Name, string p_Icon, string p_StrId, out Text o_Value) => new(p_Name, RectShape.Of(0, 0))
    {
        Kit.Icon("Icon", RectShape.At(0, 0.5f, 4, 0, 44, 44), p_Icon),
        Kit.Localized("Name", RectShape.Fill(54, 2, 4, 34), p_StrId, _note),
        Kit.Label("Value", RectShape.Fill(54, 28, 4, 0), out o_Value, _number),
    };

    private Node StatDetails()
    {
        Node details = new("StatDetails", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new GridList { cellSize = new(290, 36), columns = 2, padding = new(22, 14, 22, 14), spacing = new(16, 0), fitsContent = true },
        };
        foreach (StatType type in StatLines)
        {
            (string format, int multiply) = StatFormat(type);
            // The percent sign stands outside the braces and does not scale, so multiply has to: a
            // share of 0.125 times 100 reads 12.5%, while an amount of 1234 times 1 reads 1,234
            // where commas part the thousands.
            var view = new CompGUIViewCharStat { statType = type, multiply = multiply, format = format, isBookStat = _isBook };
            Node line = Kit.Line($"{type}", $"Str_Stat_{type}", out view.statValueText, 290).With(view);
            foreach (Text part in (ReadOnlySpan<Text>)[line.Find("Name")!.Get<Text>()!, view.statValueText]) part.style = part.style with { Size = 20 };
            details.Add(line);
            // Build copies _statLines into the array of nodes that get the dragon, so the lines
            // must be added before that, while Panels runs.
            _statLines.Add(line);
        }
        return Only(_ => _showDetailStat, details);
    }

    /// <summary>Open in the book, and for common dragons. Those have little else to tell, so an emblem fills their page.</summary>
    private Node Story()
    {
        var desc = new CompGUIViewCharDesc { descText = new Text { style = Kit.BodyStyle with { Size = 24 }, fitsHeight = true } };
        Node paper = new("Paper", RectShape.Of(0, 0))
        {
            new Image { spriteName = "Panel_Inset" },
            new VerticalList { padding = new(28, 20, 28, 22), fillsAcross = true, fitsContent = true },
            new Node("Words", RectShape.Of(0, 40)) { desc.descText },
        };
        // The states below switch the paper and not this outer node, which carries the views.
        return new("Story", RectShape.Of(0, 0))
        {
            new VerticalList { spacing = 34, fillsAcross = true, fitsContent = true }, desc,
            new CompGUIViewCharOptionalState
            {
                fallbackState = new() { { paper, _isBook } },
                optionalState_List = { new(new() { { paper, true } }, characterType: CharacterType.Common) },
            },
            paper,
        };
    }
}
