/*
 * Writes an ability's present and next values into seven texts and hides the ones that have
 * nothing to say. Get_Values supplies the four numbers, either for this ability alone or as totals
 * over its kind. Show for the ability then decides which parts are visible, and the static Show
 * switches and fills one text. Level events of skills, shop items and artifacts start the same
 * path again through Refresh.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>What an ability does now and what it will do with one more level: "5% + 10 → 6% + 12".</summary>
public sealed class CompGUIViewAbilityGrowInfo : CompGUIViewAbility,
    IDataEventSkill_LevelChanged, IDataEventGoddessShopItem_LevelUp, IDataEventArtifact_LevelUp
{
    /// <summary>Counts all abilities of the kind together. Boosts of strength each speak for themselves: their kind is every stat of every dragon.</summary>
    public bool includeTotalValue;

    /// <summary>Shows the first level, whatever the player has learnt.</summary>
    public bool isBook;
    /// <summary>
    /// In reading order: first value, operator, second value, symbol, then the same three for the
    /// next level.
    /// </summary>
    public Text? currentValue1Text, currentOperText, currentValue2Text, symbolText, nextValue1Text, nextOperText, nextValue2Text;

    public void OnSkillLevelChanged(DataSkill p_DataSkill) => Refresh();

    public void OnGoddessShopItemLevelUp(DataGoddessShopItem p_Item) => Refresh();

    public void OnArtifactLevelUp(DataArtifact p_DataArtifact) => Refresh();

    protected override void Show(DataAbility p_Data)
    {
        (float current1, float current2, float next1, float next2) = Get_Values(p_Data);
        // A book entry counts as unlocked and able to grow, whatever the player's own level is.
        bool isLock = isBook || p_Data.IsLock, isGrowing = isBook || !p_Data.IsMaxLevel;
        // && binds before ||, so the last part also holds for a locked ability. In total mode with
        // both totals at 0, has2 is false and has1 true: the first value is shown as 0 instead of
        // a blank.
        bool has2 = !isLock && current2 != 0, has1 = !isLock && current1 != 0 || includeTotalValue && !has2;
        bool hasNext1 = isGrowing && next1 != 0, hasNext2 = isGrowing && next2 != 0;
        SubTableItem_Ability row = p_Data.subTableItem;

        Show(currentValue1Text, has1, row.StrValue1UnitFormat, current1);
        currentOperText?.Node.SetActive(has1 && has2);
        Show(currentValue2Text, has2, row.StrValue2UnitFormat, current2);
        // The symbol needs something on both sides. A locked ability outside total mode shows its
        // next values without it.
        Show(symbolText, (hasNext1 || hasNext2) && (has1 || has2), row.StrSymbol, 0);
        Show(nextValue1Text, hasNext1, row.StrValue1UnitFormat, next1);
        nextOperText?.Node.SetActive(hasNext1 && hasNext2);
        Show(nextValue2Text, hasNext2, row.StrValue2UnitFormat, next2);
    }

    private (float Current1, float Current2, float Next1, float Next2) Get_Values(DataAbility p_Ability)
    {
        // Totals are looked up by the ability's type and category, and the next value is the total
        // plus this ability's own step: 30 with a step of 2 gives 32. This branch comes first, so
        // isBook does not change the numbers here.
        if (includeTotalValue && p_Ability is not DataAbility_BuffStat)
        {
            SubPlayerData_Ability all = p_Ability.SubPlayerData_Ability;
            float total1 = all.Get_Value1(p_Ability.GetType(), p_Ability.Category), total2 = all.Get_Value2(p_Ability.GetType(), p_Ability.Category);
            return (total1, total2, total1 + p_Ability.Get_IncreaseValue1(), total2 + p_Ability.Get_IncreaseValue2());
        }
        // A book compares level 0 with level 1. If level 0 is worth nothing, the first level
        // stands alone.
        int level = isBook ? 0 : p_Ability.level;
        return (p_Ability.Get_Value1(level), p_Ability.Get_Value2(level), p_Ability.Get_Value1(level + 1), p_Ability.Get_Value2(level + 1));
    }

    private static void Show(Text? p_Text, bool p_IsShown, string p_Format, float p_Value)
    {
        if (p_Text == null) return;
        p_Text.Node.SetActive(p_IsShown);
        float minutes = p_Value / 60;
        // The format may take {0}, the value itself, or {1}, a sixtieth of it: 90 offers 90 and
        // 1.5.
        p_Text.text = string.Format(CultureInfo.CurrentCulture, p_Format, p_Value, minutes);
    }
}
