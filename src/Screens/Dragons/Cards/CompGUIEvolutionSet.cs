/*
 * Fills the card of one dragon line from a DataEvolutionSet. SetAll is the full pass: it remembers
 * the line, writes texts and icons, then calls the smaller setters for power, level state, stages,
 * costs and bindings. The public ones among these take the line as an argument and can renew their
 * part alone, without changing the remembered line. The arrays of widgets need not be as long as
 * the data: surplus places are hidden or left as they are, and surplus data is skipped.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The card of a dragon line: who it is, how far it has come, what the next lesson costs and whom it accompanies.</summary>
public sealed class CompGUIEvolutionSet : Component
{
    public Text? nameText, levelText, rarityText, enhanceText, powerText, holdEffectText;
    public Image? attributeIconImage;

    /// <summary>"Max", "Limit" or "Normal" for the level, and the name of the rarity.</summary>
    public CompGUIStateGroup? rarityStateGroup, levelStateGroup;

    /// <summary>One for each stage. Those that a shorter line does not need are hidden.</summary>
    public CompGUICharacter[] charIconArray = [];
    public CompGUIStateGroup[] slotStateGroupArray = [];
    public CompGUIAssetItem[] costAssetItemArray = [];

    /// <summary>"HasMaster", "HasServant" or "None".</summary>
    public CompGUIStateGroup? bindStateGroup;
    public CompGUICharacter? masterCharIcon;
    public CompGUICharacter[] servantCharIconArray = [];
    public CompGUIStateGroup[] servantSlotStateGroupArray = [];
    public CompGUILevelUpDirector? levelUpDirector;

    /// <summary>The line shown.</summary>
    public DataEvolutionSet? DataEvolutionSet { get; private set; }

    public void SetAll(DataEvolutionSet p_Line)
    {
        DataEvolutionSet = p_Line;
        // Name, rarity and attribute come from the major character, while master and servants are
        // shown by their best one.
        SubTableItem_Character row = p_Line.majorDataCharacter.CharSubTableItem;
        nameText?.text = row.CharacterName;
        levelText?.text = p_Line.level.ToString(CultureInfo.InvariantCulture);
        levelUpDirector?.Set(p_Line.level, p_Line.expStep);
        rarityText?.text = row.RaritySubTableItem?.StrName ?? "";
        enhanceText?.text = p_Line.Get_TotalSkillLevel().ToString(CultureInfo.InvariantCulture);
        holdEffectText?.text = Get_HoldEffect(p_Line);
        attributeIconImage?.sprite = ResourceManager.GetSprite_AttributeIcon(row.mainAttributeId);
        rarityStateGroup?.Apply($"{row.rarityId}");
        SetPower(p_Line);
        SetLevelState(p_Line);
        SetStages(p_Line.DataCharacter_List);
        SetCostAssets(p_Line);
        SetBindGroup(p_Line);
    }

    public void SetPower(DataEvolutionSet p_Line) => powerText?.text = $"{p_Line.Get_BestPowerAmount():n0}";

    /// <summary>
    /// Max is asked first, so it wins for a line to which both conditions apply.
    /// </summary>
    public void SetLevelState(DataEvolutionSet p_Line) =>
        levelStateGroup?.Apply(p_Line.IsMaxLevel ? "Max" : p_Line.IsLimitLevel ? "Limit" : "Normal");

    public void SetCostAssets(DataEvolutionSet p_Line)
    {
        List<Asset> costs = p_Line.Get_ExpUpCost();
        for (int i = 0; i < costAssetItemArray.Length; i++)
        {
            // With three items and two costs, the third item is hidden. A cost beyond the last
            // item is not shown.
            costAssetItemArray[i].Node.SetActive(i < costs.Count);
            if (i < costs.Count) costAssetItemArray[i].Set(costs[i]);
        }
    }

    /// <summary>An empty place keeps its last icon; its state hides it.</summary>
    public void SetBindGroup(DataEvolutionSet p_Line)
    {
        // A master wins over servants if the line has both.
        bindStateGroup?.Apply(p_Line.HasMaster ? "HasMaster" : p_Line.HasServant ? "HasServant" : "None");
        SetBest(masterCharIcon, p_Line.Master);
        DataServantSlot[] slots = p_Line.dataServantSlot_Array;
        for (int i = 0; i < slots.Length; i++)
        {
            // The card may have fewer places than the line has slots. ElementAtOrDefault then
            // gives null, and neither the icon nor the state is touched.
            SetBest(servantCharIconArray.ElementAtOrDefault(i), slots[i].DataEvolSet);
            servantSlotStateGroupArray.ElementAtOrDefault(i)?.Apply(GetServantSlotStateName(slots[i]));
        }
    }

    /// <summary>
    /// A stage never owned is Lock whatever its count. One that was owned is Have with a count of 2
    /// and Had with a count of 0.
    /// </summary>
    public static string GetCharSlotStateName(DataCharacter p_Stage) => !p_Stage.everHave ? "Lock" : p_Stage.count > 0 ? "Have" : "Had";

    /// <summary>
    /// An equipped slot is Equip whatever isOpen says; isOpen only parts Slot from Lock.
    /// </summary>
    public static string GetServantSlotStateName(DataServantSlot p_Slot) => p_Slot.IsEquiped ? "Equip" : p_Slot.isOpen ? "Slot" : "Lock";

    private void SetStages(List<DataCharacter> p_Stages)
    {
        for (int i = 0; i < charIconArray.Length; i++)
        {
            charIconArray[i].Node.SetActive(i < p_Stages.Count);
            if (i < p_Stages.Count) Set(charIconArray[i], p_Stages[i]);
        }
        // Stops at the shorter of the two: with five state groups and three stages, the last two
        // groups keep their state.
        for (int i = 0; i < Math.Min(slotStateGroupArray.Length, p_Stages.Count); i++)
            slotStateGroupArray[i].Apply(GetCharSlotStateName(p_Stages[i]));
    }

    private static void SetBest(CompGUICharacter? p_Icon, DataEvolutionSet? p_Line)
    {
        // Without a line or a best character the icon keeps what it showed before.
        if (p_Icon != null && p_Line?.Get_BestDataCharacter() is { } best) Set(p_Icon, best);
    }

    private static void Set(CompGUICharacter p_Icon, DataCharacter p_Stage)
    {
        p_Icon.Set(p_Stage);
        p_Icon.Node.Name = p_Stage.characterId;
    }

    /// <summary>While the line has no copy left, the text tells what its first one would give.</summary>
    private static string Get_HoldEffect(DataEvolutionSet p_Line) =>
        (p_Line.Get_CurrentEnabledDataHoldEffect() ?? p_Line.Get_FirstDataHoldEffect()) is { } holdEffect
            ? JTableManager.Get_StringFormat(Str_UI_DragonHoldingEffect_TitleFormat, holdEffect.Get_StrDesc())
            : "";
}
