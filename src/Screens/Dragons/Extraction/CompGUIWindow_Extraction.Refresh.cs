/*
 * Redraws the extraction window from the list of chosen ids, in steps that a RefreshOption
 * switches on or off. The lines are collected, then filtered and sorted, then drawn, and these
 * three hand their result on through _dataEvolSetList, so their order matters. A full refresh runs
 * every step. A touch on a dragon goes through Refresh_Selection instead, which redraws the deck,
 * the assets and a single stage.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Drawing the chosen ones, what they leave behind, and the lines.</summary>
public sealed partial class CompGUIWindow_Extraction
{
    /// <summary>
    /// Limits how many different stages stand on the hill; the deck below still lists all the
    /// chosen ones.
    /// </summary>
    private const int MostOnHill = 4;

    /// <summary>What to renew. An empty id stands for all.</summary>
    public sealed record RefreshOption(bool all = false)
    {
        public bool deckList = all, extractionAssets = all, collectEvolSets = all, sortingEvolSets = all, drawEvolSetList = all;
        public string drawOnlyEvolSetId = "", drawOnlyCharId = "";
    }

    public void Refresh(RefreshOption? p_Option = null)
    {
        p_Option ??= new(all: true);
        tipGo?.SetActive(_selectedCharIdList.Count == 0);
        // Counted once here, so that the deck and the lines show the same numbers.
        OrderedDictionary<string, int> count_Dic = ConvertCharCountDic();
        if (p_Option.deckList) Refresh_Deck(count_Dic);
        if (p_Option.extractionAssets) Refresh_Assets();
        if (p_Option.collectEvolSets)
        {
            // Starts from all the lines again, because the next step overwrites this field with
            // its filtered result. Filtering without collecting first could only narrow the list,
            // and a wider filter would not bring a line back.
            _dataEvolSetList = [.. Characters.dataEvolSet_Dic.Values
                .Where(static line => line.IsExistHadChar() && line.CharacterType == CharacterType.Uncommon)];
        }
        if (p_Option.sortingEvolSets)
            _dataEvolSetList = AlignUtil.ToAlign(AlignUtil.ToFilter(_dataEvolSetList, _filterType, _currentDataTeamPreset), _sortingType);
        if (p_Option.drawEvolSetList) Refresh_Lines(p_Option, count_Dic);
    }

    /// <summary>How many of each stage are chosen, in the order in which they were first touched.</summary>
    public OrderedDictionary<string, int> ConvertCharCountDic() => new(_selectedCharIdList.CountBy(static id => id));

    /// <summary>
    /// Collecting and sorting stay off, so the lines keep their places while the player touches
    /// them.
    /// </summary>
    private void Refresh_Selection(DataCharacter p_Dragon) => Refresh(new()
    {
        deckList = true, extractionAssets = true, drawEvolSetList = true,
        drawOnlyEvolSetId = p_Dragon.DataEvolSet.evolSetId, drawOnlyCharId = p_Dragon.characterId,
    });

    /// <summary>The newest comes first.</summary>
    private void Refresh_Deck(OrderedDictionary<string, int> p_Count_Dic)
    {
        // Touching A, B and A again counts to A 2, B 1, and reversed the deck shows B, A. A
        // further copy of A raises its number but does not move it.
        string[] ids = [.. p_Count_Dic.Keys.Reverse()];
        leavingGroup?.Set(ids.Take(MostOnHill));
        List<CompGUIExtractionDeckItem> items = deckItemGroup.Get_Element_List<CompGUIExtractionDeckItem>(ids.Length, true);
        for (int i = 0; i < items.Count; i++)
        {
            items[i].Node.Name = ids[i];
            items[i].charIcon.Set(Characters.Get_DataCharacter(ids[i])!);
            items[i].countText?.text = $"x{p_Count_Dic[ids[i]]}";
        }
    }

    private void Refresh_Assets()
    {
        List<Asset> assets = Characters.Get_ExtractionAsset_List(_selectedCharIdList);
        for (int i = 0; i < extractionAssetItemArray.Length; i++)
        {
            // A slot without an asset is hidden, so nothing of an earlier selection stays visible
            // in it.
            extractionAssetItemArray[i].Node.SetActive(i < assets.Count);
            if (i < assets.Count) extractionAssetItemArray[i].Set(assets[i]);
        }
    }

    private void Refresh_Lines(RefreshOption p_Option, OrderedDictionary<string, int> p_Count_Dic) =>
        evolSetItemGroup.Fill(_dataEvolSetList, (element, line) =>
        {
            // Skipped elements keep what they showed before. That is right only while the list has
            // the same order as at the last full drawing, which is why Refresh_Selection does not
            // sort.
            if (p_Option.drawOnlyEvolSetId != "" && p_Option.drawOnlyEvolSetId != line.evolSetId) return;
            CompGUIExtractionEvolSetItem item = element.Get<CompGUIExtractionEvolSetItem>()!;
            element.Name = line.evolSetId;
            item.compEvolSet.SetAll(line);
            // Pairs the stages by position and stops at the shorter side, so the items must lie in
            // the order of DataCharacter_List.
            foreach ((CompGUIExtractionCharItem stage, DataCharacter dragon) in item.charItemArray.Zip(line.DataCharacter_List))
                if (p_Option.drawOnlyCharId == "" || p_Option.drawOnlyCharId == dragon.characterId)
                    Show(stage, dragon, p_Count_Dic.GetValueOrDefault(dragon.characterId));
        });

    /// <summary>
    /// A stage that nobody has chosen arrives with 0, which hides the mark. With 2 chosen of 5 the
    /// texts read "2" and "/5".
    /// </summary>
    private static void Show(CompGUIExtractionCharItem p_Item, DataCharacter p_Dragon, int p_Selected)
    {
        p_Item.selectMark?.SetActive(p_Selected > 0);
        p_Item.extractionLockMark?.SetActive(!p_Dragon.isExtractable);
        p_Item.currSelectCountText?.text = p_Selected.ToString(CultureInfo.InvariantCulture);
        p_Item.maxSelectCountText?.text = $"/{p_Dragon.count}";
    }
}
