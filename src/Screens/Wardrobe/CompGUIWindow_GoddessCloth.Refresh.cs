/*
 * Carries the window's state over to its components: the goddess model, the sheet of total
 * abilities, the two groups of cards and the details of the selected cloth. RefreshAll runs all
 * four, and each can run alone after a smaller change. They go by _selectedClothId,
 * _openTotalAbility and _openClothDetail, which must be set beforehand. Cards and details share
 * the type CompGUIGoddessCloth: its fields are filled first, then its own Refresh shows them.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GoddessCloth
{
    public void RefreshAll()
    {
        Refresh_GoddessModel();
        Refresh_TotalAbility();
        Refresh_Cloths();
        Refresh_ClothDetail();
    }

    public void Refresh_GoddessModel()
    {
        // An unknown id leaves the model as it was.
        if (Clothes.Get_DataCloth(_selectedClothId) is { } cloth) goddess.Show_Prefab(cloth.SubTableItem.prefabPath);
    }

    public void Refresh_TotalAbility()
    {
        // Applied before the way out, so that closing still takes effect; the lines wait for the
        // next opening.
        totalAbilityState.Apply(_openTotalAbility ? "Open" : "Close");
        if (!_openTotalAbility) return;
        Table table = Player.table;
        List<Ability> lines = Ability.Create(table, Clothes.TotalPairStat);
        // Rush comes apart from TotalPairStat, so it gets a line of its own at the top, with the
        // share at 0 and the stage as the amount.
        if (Clothes.TotalRushPassStage > 0)
            lines.Insert(0, new(table.Get_String(Str_Ability_Rush), 0, Clothes.TotalRushPassStage) { format1 = "{0:f2}%", format2 = "{0:n0}" });
        totalAbilityGroup.Fill(lines, static (element, line) =>
        {
            CompGUIAbility view = element.Get<CompGUIAbility>()!;
            view.Set(line);
            view.Refresh();
        });
    }

    public void Refresh_Cloths()
    {
        Refresh_Cloths(normalClothGroup, GoddessClothType.Normal);
        Refresh_Cloths(specialClothGroup, GoddessClothType.Special);
    }

    public static void SetDataToComp(DataGoddessCloth p_Cloth, CompGUIGoddessCloth p_Card)
    {
        // The card has no field for the id, so its node's name carries it. The caller must call
        // the card's Refresh afterwards.
        p_Card.Node.Name = p_Cloth.id;
        p_Card.iconSprite = ResourceManager.Get_Sprite(p_Cloth.SubTableItem.iconSpriteName);
        p_Card.clothName = p_Cloth.SubTableItem.StrName;
        (p_Card.level, p_Card.maxLevel) = (p_Cloth.level, p_Cloth.SubTableItem.maxLevel);
        p_Card.isPutOn = p_Cloth == Clothes.DressedDataCloth;
    }

    public void Refresh_ClothDetail()
    {
        detailStateGroup.Apply(_openClothDetail ? "Open" : "Close");
        if (!_openClothDetail || Clothes.Get_DataCloth(_selectedClothId) is not { } cloth) return;
        detailCloth.clothName = cloth.SubTableItem.StrName;
        (detailCloth.level, detailCloth.maxLevel, detailCloth.isPutOn) = (cloth.level, cloth.SubTableItem.maxLevel, cloth == Clothes.DressedDataCloth);
        // The cost is asked for with the current level, the abilities with this level and the
        // next.
        detailCloth.costAssetArray = [.. cloth.Get_CostAsset_List(cloth.level)];
        detailCloth.equipAbilityList = Get_Abilities(cloth.level, cloth.Get_EquipRushPassStage, cloth.Get_EquipPairStat);
        detailCloth.holdAbilityList = Get_Abilities(cloth.level, cloth.Get_HoldRushPassStage, cloth.Get_HoldPairStat);
        detailCloth.Refresh();
    }

    private void Refresh_Cloths(CompElementGroup p_Group, GoddessClothType p_Type) =>
        p_Group.Fill([.. Clothes.dataCloth_Dic.Values.Where(cloth => cloth.SubTableItem.clothType == p_Type)], (element, cloth) =>
        {
            CompGUIGoddessCloth card = element.Get<CompGUIGoddessCloth>()!;
            SetDataToComp(cloth, card);
            card.Refresh();
            // There is one mark for both groups: it moves to the selected card and becomes the
            // first of its children.
            if (cloth.id != _selectedClothId) return;
            selectMarkGo.SetParent(element, false);
            (selectMarkGo.LocalPosition, selectMarkGo.SiblingIndex) = (Vector3.Zero, 0);
        });

    /// <summary>A stat that the dress raises neither now nor with its next level has no line.</summary>
    private static List<CompGUIGoddessCloth.Ability> Get_Abilities(int p_Level, Func<int, int> p_GetRush, Func<int, PairStat> p_GetStat)
    {
        Table table = Player.table;
        List<CompGUIGoddessCloth.Ability> abilities = [];
        (int rush, int nextRush) = (p_GetRush(p_Level), p_GetRush(p_Level + 1));
        // Rush 2 at this level and 3 at the next give a line that reads 2 → 3; the share is 0 and
        // therefore hidden.
        if (rush != 0 || nextRush != 0) abilities.Add(new(table.Get_String(Str_Ability_Rush), new(0, rush), new(0, nextRush)));
        (PairStat now, PairStat next) = (p_GetStat(p_Level), p_GetStat(p_Level + 1));
        // Walks the enum by value, so a stat must lie from Damage up to, but not including, Length
        // to get a line.
        for (var type = StatType.Damage; type < StatType.Length; type++)
        {
            CompGUIGoddessCloth.PairValue nowValue = Get_PairValue(now, type), nextValue = Get_PairValue(next, type);
            if (nowValue.value1 != 0 || nowValue.value2 != 0 || nextValue.value1 != 0 || nextValue.value2 != 0)
                abilities.Add(new(type.GetLocalizedName(table), nowValue, nextValue));
        }
        return abilities;
    }

    /// <summary>
    /// Turns the stat's multiplier and addition into a share and an amount, with the formats that
    /// Ability.Create gives for the type.
    /// </summary>
    private static CompGUIGoddessCloth.PairValue Get_PairValue(PairStat p_Stat, StatType p_Type) =>
        Ability.Create(Player.table, p_Type, p_Stat.multipleStat.Get_Value(p_Type), p_Stat.addStat.Get_Value(p_Type)).ToPairValue();
}
