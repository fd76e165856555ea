/*
 * Holds the values of a dragon's icon and draws them on request. Both Set overloads only fill
 * fields; Refresh then looks up the row by charId and paints those images and texts that are
 * assigned.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A dragon's icon from the tables. Whoever sets it asks for the new picture.</summary>
public sealed class CompGUICharIcon : Component, ISet<DataCharacter>, ISet<SubTableItem_Character>
{
    public Image? iconImage, bgImage, starImage;
    public Text? countText, nameText;
    public string charId = "";
    public int level, awakeningLevel, starCount = 1;
    public bool isBigStar;
    public RarityId rarityId;
    public int count;
    public string countFormat = "x{0}";

    public void Set(DataCharacter p_T)
    {
        Set(p_T.CharSubTableItem);
        (level, awakeningLevel, count) = (p_T.Level, p_T.DataEvolSet.awakeningLevel, p_T.count);
    }

    /// <summary>
    /// Fills only what the table row knows: level, awakeningLevel and count keep their values.
    /// </summary>
    public void Set(SubTableItem_Character p_T) => (charId, rarityId, starCount) = (p_T.id, p_T.rarityId, p_T.starCount);

    public void Refresh()
    {
        Table table = JTableManager.RootTable!;
        // For an id without a row the whole picture stays as it was.
        if (table.Get_SubTable<SubTable_Character>().TryGet_Item(charId) is not { } row) return;
        // Both conditions are needed: a dragon at awakeningLevel 2 that is not the last stage of
        // its line keeps the background of its own row.
        bool isAwakened = row.IsLastIndexInEvolutionSet && awakeningLevel > 0;
        string bgName = isAwakened ? table.Get_SubTable<SubTable_AwakeningLevel>().Get_Item(awakeningLevel)?.bgSpriteName ?? "" : row.BgSpriteName;
        iconImage?.sprite = ResourceManager.Get_Sprite(row.iconName);
        bgImage?.sprite = ResourceManager.Get_Sprite(bgName);
        starImage?.sprite = ResourceManager.GetSprite_Star(starCount, rarityId, isBigStar);
        countText?.text = string.Format(CultureInfo.CurrentCulture, countFormat, count);
        nameText?.text = row.CharacterName;
    }
}
