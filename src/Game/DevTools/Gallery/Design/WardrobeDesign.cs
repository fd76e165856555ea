/*
 * Shows the goddess's wardrobe with one cloth chosen. Open first writes sample levels into the
 * player's cloth data, then fills the mirror, the rail with every cloth, the details and the
 * totals from that same data. Fill compares a cloth's bonuses at its present level with those of
 * the next, and Add writes each of them as a line. Since the levels are written first, everything
 * read afterwards agrees with them.
 */
using System.Globalization;

namespace ROzuredura;

internal static class WardrobeDesign
{
    /// <summary>
    /// Cloths that are not listed, such as Cloth_Greenwood, keep the level the player's data has.
    /// </summary>
    private static readonly (string Id, int Level)[] _levels =
        [("Cloth_Morning", 14), ("Cloth_Harbour", 9), ("Cloth_Orchard", 3), ("Cloth_Midnight", 5)];

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["wardrobe"] = static () => Open("Cloth_Midnight"), ["wardrobe-morning"] = static () => Open("Cloth_Morning"),
        ["wardrobe-harbour"] = static () => Open("Cloth_Harbour"),
        ["wardrobe-orchard"] = static () => Open("Cloth_Orchard", true), ["wardrobe-greenwood"] = static () => Open("Cloth_Greenwood"),
        ["wardrobe-emberdance"] = static () => Open("Cloth_Emberdance"),
    };

    private static void Open(string p_Id, bool p_ShowsTotal = false)
    {
        var clothes = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>();
        // Writes into the shared player data, not into a copy made here, so the levels remain
        // after the page is built. Each id must exist in the data.
        foreach ((string id, int level) in _levels) clothes.Get_DataCloth(id)!.level = level;
        DataGoddessCloth chosen = clothes.Get_DataCloth(p_Id)!;
        Node mirror = WardrobeLook.Mirror(out ModelView goddess, out Text name, out Text levelText, out _);
        goddess.Show_Prefab(chosen.SubTableItem.prefabPath);
        name.text = chosen.SubTableItem.StrName;
        levelText.text = $"Lv.{chosen.level} / {chosen.SubTableItem.maxLevel}";
        Node rail = WardrobeLook.Rail(out Node normal, out Node special);
        foreach (DataGoddessCloth cloth in clothes.dataCloth_Dic.Values.OrderBy(static cloth => cloth.SubTableItem.iconSpriteName))
        {
            bool isSpecial = cloth.SubTableItem.clothType == GoddessClothType.Special;
            (isSpecial ? special : normal).Add(WardrobeLook.OnRail(isSpecial, out WardrobeLook.Hanger hanger));
            hanger.picture.spriteName = cloth.SubTableItem.iconSpriteName;
            hanger.level.text = $"Lv.{cloth.level}";
            (cloth.level > 0 ? hanger.haveState : hanger.lockState).Apply();
            (cloth == chosen ? hanger.selectState : hanger.deselectState).Apply();
            (cloth.id == clothes.dressedClothId ? hanger.wornState : hanger.notWornState).Apply();
        }
        Node details = WardrobeLook.Details(out Node worn, out Node held, out WardrobeLook.Actions actions, out CompGUIAssetGroup cost,
            out UiGroup faded);
        (p_Id == clothes.dressedClothId ? actions.wornState : chosen.level > 0 ? actions.wearState : actions.lockState).Apply();
        // Bonuses for wearing are dimmed unless the chosen cloth is the one being worn.
        faded.alpha = p_Id == clothes.dressedClothId ? 1 : 0.75f;
        cost.Set(chosen.Get_CostAsset_List(chosen.level));
        Fill(worn, chosen.level, chosen.Get_EquipRushPassStage, chosen.Get_EquipPairStat);
        Fill(held, chosen.level, chosen.Get_HoldRushPassStage, chosen.Get_HoldPairStat);
        Node total = WardrobeLook.Total(out Node totals, out _, out GUIState open, out GUIState closed);
        // Has to run before the totals are read below, so that they count the levels set above.
        clothes.Refresh_Abilities();
        totals.Add(Kit.Localized("Title", RectShape.Of(0, 32), Str_UI_GoddessCloth_Total,
            Kit.BodyStyle with { Size = 22, Wraps = false, Color = Color.Of(0xB0402C) }));
        Add(totals, JTableManager.Get_String(Str_Ability_Rush), "", $"{clothes.TotalRushPassStage}");
        foreach (Ability ability in Ability.Create(JTableManager.RootTable!, clothes.TotalPairStat))
            Add(totals, ability.abilityName, "", Say(ability));
        (p_ShowsTotal ? open : closed).Apply();
        DesignPages.Open(
            WindowId.GoddessCloth, new(false, AssetId.Asset_Gold, AssetId.Asset_Gem), 0, [],
            Kit.Room("Room_Wardrobe", 0x5A2C42, 0, mirror, total, rail, details));
    }

    /// <summary>
    /// Lists the gain from the present level to the next. The functions are passed in so that the
    /// worn and the held bonuses share this code.
    /// </summary>
    private static void Fill(Node p_Lines, int p_Level, Func<int, int> p_Rush, Func<int, PairStat> p_Stat)
    {
        // The rush line is left out if the next level gives none. At level 0 the present value is
        // blank, as nothing is gained yet.
        if (p_Rush(p_Level + 1) > 0) Add(p_Lines, JTableManager.Get_String(Str_Ability_Rush), p_Level > 0 ? $"{p_Rush(p_Level)}" : "",
            $"{p_Rush(p_Level + 1)}");
        Table table = JTableManager.RootTable!;
        List<Ability> now = Ability.Create(table, p_Stat(p_Level)), next = Ability.Create(table, p_Stat(p_Level + 1));
        foreach (Ability ability in next)
        {
            // There is room for two lines, and the rush line counts as one, so after it only one
            // ability fits.
            if (p_Lines.Children.Count == 2) break;
            // Matched by name, because an ability may be new at the next level; it then has no
            // present value.
            Ability? before = p_Level > 0 ? now.Find(other => other.abilityName == ability.abilityName) : null;
            Add(p_Lines, ability.abilityName, before == null ? "" : Say(before), Say(ability));
        }
    }

    /// <summary>
    /// The arrow appears only between two values, so a blank p_Now leaves just the new one. The
    /// totals use this too.
    /// </summary>
    private static void Add(Node p_Lines, string p_Name, string p_Now, string p_Next)
    {
        p_Lines.Add(WardrobeLook.Line(out WardrobeLook.Bonus bonus));
        (bonus.name.text, bonus.now.text, bonus.next.text) = (p_Name, p_Now, p_Next);
        bonus.symbol.text = p_Now.Length > 0 ? "→" : "";
    }

    /// <summary>
    /// An ability carries its number in one of two values, each with its own format; the second is
    /// used when the first is zero.
    /// </summary>
    private static string Say(Ability p_Ability) => p_Ability.value1 != 0
        ? string.Format(CultureInfo.CurrentCulture, p_Ability.format1, p_Ability.value1)
        : string.Format(CultureInfo.CurrentCulture, p_Ability.format2, p_Ability.value2);
}
