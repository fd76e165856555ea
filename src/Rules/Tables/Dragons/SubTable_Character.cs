/*
 * Describes the characters, from dragons to bosses, and links each to its attribute, rarity,
 * evolution, stat and skill rows. Parsing stores plain ids; Contract then resolves them, so the
 * tables it looks in must be filled first. The resolved properties are null, zero or empty until
 * then. Row order carries meaning here, as both the dragon index and the evolution lines are read
 * from it.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_Character : SubTable<string, SubTableItem_Character>
{
    /// <summary>
    /// Makes a new list on each call, in table order.
    /// </summary>
    public List<SubTableItem_Character> Get_ItemList(CharacterType p_CharacterType) =>
        [.. tableItem_Dic.Values.Where(x => x.characterType == p_CharacterType)];

    /// <summary>The stages of a species line stand together; what comes after another row no longer counts.</summary>
    public List<SubTableItem_Character> Get_ItemList(string p_SetId) => string.IsNullOrEmpty(p_SetId)
        ? []
        : [.. tableItem_Dic.Values.SkipWhile(x => x.evolutionSetId != p_SetId).TakeWhile(x => x.evolutionSetId == p_SetId)];

    /// <summary>
    /// Counts Common characters only, from 0, and gives -1 for an id that is not among them.
    /// Putting a Common row in front of others shifts their indexes.
    /// </summary>
    public int Get_DragonIndex(string p_CharacterId) => Get_ItemList(CharacterType.Common).FindIndex(x => x.id == p_CharacterId);
}

public sealed class SubTableItem_Character : SubTableItem
{
    public string id = "";
    public CharacterType characterType;
    public string strId_Name = "";
    public string strId_Desc = "";
    public string strId_OneLineSpeech = "";
    public int starCount;
    public int maxLevel;
    [IdOf<SubTableItem_Attribute>] public string mainAttributeId = "";
    [IdOf<SubTableItem_Attribute>] public List<string> subAttributeId_List = [];
    public RarityId rarityId;
    [IdOf<SubTableItem_Evolution>] public string evolutionId = "";
    [IdOf<SubTableItem_EvolutionSet>] public string evolutionSetId = "";
    /// <summary>
    /// Stays an id: Contract does not resolve it, nor the sub attributes or the hold effect.
    /// </summary>
    [IdOf<AssetSubTableItem>] public string extractionAssetId = "";
    public int extractionAssetAmount;
    [IdOf<SubTableItem_Stat>] public string statId = "";
    public int addStatLevel;
    public float addStatLevelRatio;
    public int addCostLevel;
    [IdOf<SubTableItem_HoldEffect>] public string holdEffectId = "";
    [IdOf<SubTableItem_Skill>] public List<string> skillId_List = [];
    public string highModelResourceName = "";
    public string modelResourceName = "";
    public string iconName = "";
    public string descTextureName = "";

    [XmlIgnore] public SubTableItem_Attribute? MainAttributeSubTableItem { get; private set; }
    [XmlIgnore] public SubTableItem_Rarity? RaritySubTableItem { get; private set; }
    [XmlIgnore] public SubTableItem_Evolution? EvolutionSubTableItem { get; private set; }
    [XmlIgnore] public SubTableItem_EvolutionSet? EvolutionSetSubTableItem { get; private set; }
    /// <summary>
    /// Also 0 for a character without an evolution set, so 0 alone does not prove a first stage.
    /// </summary>
    [XmlIgnore] public int IndexInEvolutionSet { get; private set; }
    [XmlIgnore] public SubTableItem_Stat? StatSubTableItem { get; private set; }
    [XmlIgnore] public List<SubTableItem_Skill> SkillSubTableItem_List { get; private set; } = [];

    public string CharacterName => table.Get_String(strId_Name);
    /// <summary>
    /// Null means the character has no description, which spares a lookup of an empty id.
    /// </summary>
    public string? StrDesc => string.IsNullOrEmpty(strId_Desc) ? null : table.Get_String(strId_Desc);
    public string? StrOneLineSpeech => string.IsNullOrEmpty(strId_OneLineSpeech) ? null : table.Get_String(strId_OneLineSpeech);
    /// <summary>
    /// Folder and prefab share the model's name: Foo gives Character/Foo/Foo_Prefab.
    /// </summary>
    public string ModelResourcePath => $"Character/{modelResourceName}/{modelResourceName}_Prefab";
    public string HighModelResourcePath => $"Character/{highModelResourceName}/{highModelResourceName}_Prefab";
    /// <summary>
    /// Sprite numbers start at 0, so one star ends in _0 and three stars in _2.
    /// </summary>
    public string StarSpriteName => $"UI_Common_Icon_Star_{rarityId}_{starCount - 1}";
    public string BigStarSpriteName => $"UI_Common_Icon_StarBig_{rarityId}_{starCount - 1}";
    /// <summary>
    /// Taken from the evolution row, so it is empty before Contract and for characters without one.
    /// </summary>
    public string BgSpriteName => EvolutionSubTableItem?.bgSpriteName ?? "";
    public string DescTexturePath => $"GUI/DragonInforAttackScreenShot/{descTextureName}";
    public string NewCharacterNotiId => $"Character_New_{id}";
    public string EnableUpgradeNotiId => $"Character_EnableUpgrade_{id}";
    public string EnoughCharForEvolNotiId => $"Character_EnoughCharForEvol_{id}";
    /// <summary>
    /// False without a set, so such a character never counts as the last stage.
    /// </summary>
    public bool IsLastIndexInEvolutionSet => EvolutionSetSubTableItem != null && IndexInEvolutionSet == EvolutionSetSubTableItem.LastEvolutionIndex;

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        // An empty id means the link is not used; it is skipped and the property stays null.
        // Evolution, set and stat follow the same rule.
        if (!string.IsNullOrEmpty(mainAttributeId)) MainAttributeSubTableItem = table.Get_SubTable<SubTable_Attribute>().Get_Item(mainAttributeId);
        // Looked up without a test, as an enum value cannot be empty.
        RaritySubTableItem = table.Get_SubTable<SubTable_Rarity>().Get_Item(rarityId);
        if (!string.IsNullOrEmpty(evolutionId)) EvolutionSubTableItem = table.Get_SubTable<SubTable_Evolution>().Get_Item(evolutionId);
        if (!string.IsNullOrEmpty(evolutionSetId))
        {
            EvolutionSetSubTableItem = table.Get_SubTable<SubTable_EvolutionSet>().Get_Item(evolutionSetId);
            // The set receives this character and hands back its index. If the set is not found or
            // returns false, the index keeps its value.
            if (EvolutionSetSubTableItem?.Add_CharSubTableItem(this, out int index) == true) IndexInEvolutionSet = index;
        }
        if (!string.IsNullOrEmpty(statId)) StatSubTableItem = table.Get_SubTable<SubTable_Stat>().Get_Item(statId);
        // Get_Items takes the whole list, so no test for empty ids is needed: Strings has already
        // left them out.
        SkillSubTableItem_List = table.Get_SubTable<SubTable_Skill>().Get_Items(skillId_List);
    }
}

public sealed class SubTableParser_Character : SubTableParser<string, SubTableItem_Character>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    /// <summary>
    /// The skill format has its number in the middle, so the columns are Skill0Id to Skill2Id.
    /// Empty skill and sub attribute cells close up, and an empty number cell reads as 0. A
    /// characterType or rarityId cell that matches no name is logged and takes the enum's zero
    /// value.
    /// </summary>
    protected override SubTableItem_Character Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        characterType = p_Row.Enum<CharacterType>("CharacterType"),
        strId_Name = p_Row.String("StrId_Name"),
        strId_Desc = p_Row.String("StrId_Desc"),
        strId_OneLineSpeech = p_Row.String("StrId_OneLineSpeech"),
        starCount = p_Row.Int("StarCount"),
        maxLevel = p_Row.Int("MaxLevel"),
        mainAttributeId = p_Row.String("MainAttributeId"),
        subAttributeId_List = p_Row.Strings("SubAttributeId_{0}", 3),
        rarityId = p_Row.Enum<RarityId>("RarityId"),
        evolutionId = p_Row.String("EvolutionId"),
        evolutionSetId = p_Row.String("EvolutionSetId"),
        extractionAssetId = p_Row.String("ExtractionAssetId"),
        extractionAssetAmount = p_Row.Int("ExtractionAssetAmount"),
        statId = p_Row.String("StatId"),
        addStatLevel = p_Row.Int("AddStatLevel"),
        addStatLevelRatio = p_Row.Float("AddStatLevelRatio"),
        addCostLevel = p_Row.Int("AddCostLevel"),
        holdEffectId = p_Row.String("HoldEffectId"),
        skillId_List = p_Row.Strings("Skill{0}Id", 3),
        highModelResourceName = p_Row.String("HighModelResourceName"),
        modelResourceName = p_Row.String("ModelResourceName"),
        iconName = p_Row.String("IconName"),
        descTextureName = p_Row.String("DescTextureName"),
    };
}

/// <summary>
/// Names must equal the CharacterType cells, case included. Common is the zero value, so a misspelt
/// or empty cell is logged and read as Common, and then counts in Get_DragonIndex.
/// </summary>
public enum CharacterType { Common, Uncommon, Monster, Boss }
