namespace ROzuredura;

/// <summary>A dress of the goddess: on the rail, or with all that it does. Whoever owns the card fills its values and refreshes it.</summary>
public sealed class CompGUIGoddessCloth : Component
{
    public Image? iconImage;
    public Text? levelText, clothNameText;
    public CompGUIStateGroup? levelStateGroup, putOnStateGroup, costStateGroup;
    public Node? equipAbilityTitle;
    public CompElementGroup? equipAbilityGroup, holdAbilityGroup;
    public CompGUIAssetGroup? costAssetGroup;

    public string clothName = "Cloth";

    /// <summary>0 while the player does not have it.</summary>
    public int level;
    public int maxLevel = 10;
    public Sprite? iconSprite;
    public bool isPutOn;
    public List<Ability> equipAbilityList = [], holdAbilityList = [];
    public Asset[] costAssetArray = [];

    /// <summary>A share and an amount, and how they are written.</summary>
    public readonly record struct PairValue(float value1, float value2, string format1 = "{0}", string format2 = "{0}");

    public sealed record Ability(string name, PairValue currPairValue, PairValue nextPairValue);

    public bool IsMaxLevel => level >= maxLevel;

    public void Refresh()
    {
        iconImage?.sprite = iconSprite;
        levelText?.text = $"Lv.{level}";
        clothNameText?.text = clothName;
        levelStateGroup?.Apply(level == 0 ? "Lock" : level == maxLevel ? "Max" : "Normal");
        putOnStateGroup?.Apply(isPutOn ? "Enable" : "Disable");
        equipAbilityTitle?.SetActive(equipAbilityList.Count > 0);
        equipAbilityGroup?.Fill(equipAbilityList, Show);
        if (equipAbilityGroup != null) Fade(equipAbilityGroup.Node);
        holdAbilityGroup?.Fill(holdAbilityList, Show);
        costAssetGroup?.Set([.. costAssetArray]);
        costStateGroup?.Apply(costAssetArray.All(JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.IsEnough_Asset) ? "Enough" : "NotEnough");
    }

    private void Show(Node p_Element, Ability p_Ability)
    {
        CompGUIGrowPairValue line = p_Element.Get<CompGUIGrowPairValue>()!;
        (PairValue now, PairValue next) = (p_Ability.currPairValue, p_Ability.nextPairValue);
        line.valueName = p_Ability.name;
        (line.currentValue1, line.currentValue2) = level > 0 ? (now.value1, now.value2) : (0, 0);
        (line.nextValue1, line.nextValue2) = IsMaxLevel ? (0, 0) : (next.value1, next.value2);
        (line.value1Format, line.value2Format) = (now.format1, now.format2);
        line.Refresh();
    }

    /// <summary>What a dress gives while it is worn is faint as long as it is not.</summary>
    private void Fade(Node p_Lines)
    {
        List<Text> texts = [];
        p_Lines.GetAllInChildren(texts, inactive: true);
        foreach (Text text in texts) text.color = text.color.WithAlpha(isPutOn ? 1 : 0.5f);
    }
}

public static class AbilityExtension
{
    public static CompGUIGoddessCloth.PairValue ToPairValue(this Ability p_Ability) =>
        new(p_Ability.value1, p_Ability.value2, p_Ability.format1, p_Ability.format2);
}
