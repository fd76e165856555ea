/*
 * Holds what is saved of one dragon stage and wires it to the live objects of a player. A record
 * becomes usable in three passes: Contract_PlayerData stores the player and drops cached lookups,
 * Contract_Data resolves the other records and builds the lists, and Contract_Event subscribes to
 * what those lists hold. Level and steps are read through DataEvolSet, so the stages of a line
 * share them, while counts, skills and hold effect belong to the stage. Apply_Table exchanges
 * skills and hold effect when the table differs from the saved record.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One evolution stage of one dragon: how many copies are held, and the stage's own skills and hold effect.</summary>
public sealed partial class DataCharacter
{
    /// <summary>
    /// The short element names are the saved format. Renaming one makes XmlSerializer skip that
    /// value in existing saves, whereas the field itself can be renamed freely.
    /// </summary>
    [XmlElement("id")] public string characterId = "";
    [XmlElement("a")] public int count;
    [XmlElement("b")] public bool everHave;
    [XmlElement("c")] public List<DataSkill> dataSkill_List = [];
    [XmlElement("d")] public DataHoldEffect? dataHoldEffect;
    [XmlElement("e")] public DateTime latestAddedTime;
    [XmlElement("f")] public long totalAddedCount;
    [XmlElement("g")] public bool isExtractable;
    [XmlElement("h")] public long extractionCount;
    [XmlElement("i")] public DateTime latestExtractionTime;

    /// <summary>
    /// Both lookups are filled on first use and stay until Contract_PlayerData clears them, so
    /// another player's table or line is never served from here.
    /// </summary>
    private SubTableItem_Character? _charSubTableItem;
    private DataEvolutionSet? _dataEvolSet;

    public event Action? OnApplied_CountChanged;
    public event Action<long>? OnApplied_CountAdded;
    public event Action<long>? OnApplied_CountRemoved;
    public event Action<long>? OnApplied_LevelChanged;
    public event Action<long>? OnApplied_ExpStepUp;
    public event Action? OnApplied_SkillLevelUp;
    public event Action? OnApplied_EnabledSkillLevelChanged;
    public event Action? OnApplied_MaxLevel;
    public event Action? OnApplied_EvolUpCostAssetInPlayerCountChanged;
    public event Action? OnApplied_SkillLevelUpEnabled;
    public event Action? OnApplied_SkillLevelUpDisabled;
    public event Action? OnApplied_ExtractableChanged;
    public event Action? OnTotalStatChangedEvent;
    public event Action<string>? OnApplied_FirstGet;

    /// <summary>
    /// XmlSerializer needs a constructor without parameters.
    /// </summary>
    public DataCharacter()
    {
    }

    /// <summary>
    /// Builds a fresh record from its table row, which must exist. The player is still missing
    /// afterwards, so properties that go through PlayerData work only after Contract_PlayerData.
    /// </summary>
    public DataCharacter(string p_CharacterId, Table p_Table)
    {
        SubTableItem_Character row = p_Table.Get_SubTable<SubTable_Character>().Get_Item(p_CharacterId)!;
        characterId = p_CharacterId;
        dataSkill_List = DataSkill.Create_List(row, p_Table);
        dataHoldEffect = Create_HoldEffect(row, p_Table);
        isExtractable = true;
    }

    /// <summary>None until the record is wired to its player.</summary>
    [XmlIgnore] public PlayerData PlayerData { get; private set; } = null!;

    [XmlIgnore] public SubPlayerData_Character SubPlayerData_Character { get; private set; } = null!;

    [XmlIgnore] public SubPlayerData_Ability SubPlayerData_Ability { get; private set; } = null!;

    public SubTableItem_Character CharSubTableItem =>
        _charSubTableItem ??= PlayerData.table.Get_SubTable<SubTable_Character>().Get_Item(characterId)!;

    /// <summary>The species line, which holds the level and everything else that the stages share.</summary>
    public DataEvolutionSet DataEvolSet =>
        _dataEvolSet ??= PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataEvolutionSet(CharSubTableItem.evolutionSetId)!;

    /// <summary>
    /// Empty until Contract_Data fills it. Contract_Event walks this same list to subscribe to the
    /// player's assets.
    /// </summary>
    [XmlIgnore] public List<Asset> CachedEvolUpCostAsset_List { get; private set; } = [];

    /// <summary>
    /// A snapshot that Contract_Data takes of this stage's and the earlier stages' skills. It holds
    /// the same skill objects as those stages, not copies.
    /// </summary>
    [XmlIgnore] public List<DataSkill> EnabledDataSkill_List { get; private set; } = [];

    /// <summary>What it costs to get back the skill points spent on the line.</summary>
    [XmlIgnore] public AssetCountable? EnhanceStoneRefundCostAsset { get; private set; }

    public int Level => DataEvolSet.level;

    public int ExpStep => DataEvolSet.expStep;

    public int MaxLevel => DataEvolSet.MaxLevel;

    public int LimitLevel => DataEvolSet.LimitLevel;

    public bool IsMaxLevel => DataEvolSet.IsMaxLevel;

    public bool IsLimitLevel => DataEvolSet.IsLimitLevel;

    /// <summary>
    /// A row without an evolution entry counts as index 0, the same as a first stage.
    /// </summary>
    public int EvolutionIndex => CharSubTableItem.EvolutionSubTableItem?.index ?? 0;

    public LongFloat EnhanceStoneRefundRatio => CharSubTableItem.RaritySubTableItem!.enhanceStoneRefundRatio;

    private bool IsUncommon => CharSubTableItem.characterType == CharacterType.Uncommon;

    /// <summary>
    /// Must come first: the table row, the line and both later passes are reached through the
    /// player set here.
    /// </summary>
    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        PlayerData = p_PlayerData;
        _charSubTableItem = null;
        _dataEvolSet = null;
        foreach (DataSkill skill in dataSkill_List) skill.Contract_PlayerData(p_PlayerData);
        dataHoldEffect?.Contract_PlayerData(p_PlayerData);
    }

    /// <summary>
    /// Needs Contract_PlayerData on this record and reads the skill lists of the line's earlier
    /// stages. A skill exchanged later by Apply_Table does not reach EnabledDataSkill_List until
    /// this runs again.
    /// </summary>
    public void Contract_Data()
    {
        SubPlayerData_Character = PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        SubPlayerData_Ability = PlayerData.Get_SubPlayerData<SubPlayerData_Ability>();
        CachedEvolUpCostAsset_List = Get_EvolutionUpCostAsset_List();
        EnabledDataSkill_List = Get_EnabledDataSkill_List();
        // A rarity without a refund asset id leaves the refund cost null.
        if (CharSubTableItem.RaritySubTableItem is { } rarity && !string.IsNullOrEmpty(rarity.enhanceStoneRefundCostAssetId))
            EnhanceStoneRefundCostAsset = AssetCountable.Create_Asset(
                rarity.enhanceStoneRefundCostAssetId, rarity.enhanceStoneRefundCostAssetCount, PlayerData);
        // Only the stage's own skills get it as owner, while each enabled skill, also one from an
        // earlier stage, is told that this stage uses it. Both links are set before the own skills
        // run their Contract_Data.
        foreach (DataSkill skill in dataSkill_List) skill.Contract_Owner(this);
        foreach (DataSkill skill in EnabledDataSkill_List) skill.Contract_OverEvolDataChar(this);
        foreach (DataSkill skill in dataSkill_List) skill.Contract_Data();
        dataHoldEffect?.Contract_Owner(this);
        dataHoldEffect?.Contract_Data();
    }

    /// <summary>
    /// Runs after Contract_Data, whose lists it walks. Handlers are added without removing earlier
    /// ones, so a second call would make one change count twice.
    /// </summary>
    public void Contract_Event()
    {
        // Sums the buffs once at the start, so that skillPairStat is filled before the first stat
        // is asked for.
        Refresh_SkillPairStat();
        // A cost asset that the player's records do not know is skipped.
        foreach (Asset cost in CachedEvolUpCostAsset_List)
            PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(cost.assetId)?.OnApplied_CountChanged += OnEvolUpCostAssetInPlayerCountChanged;
        foreach (DataSkill skill in dataSkill_List)
        {
            skill.Contract_Event();
            skill.OnApplied_LevelUp += OnSkillLevelUp;
        }
        // These handlers go on earlier stages' skills too, because a level gained there also
        // changes this stage. The level-up handler above goes on own skills only.
        foreach (DataSkill skill in EnabledDataSkill_List)
        {
            skill.OnApplied_LevelChanged += OnEnabledSkillLevelChanged;
            skill.OnApplied_EnableLevelUp += OnSkillLevelUpEnabled;
            skill.OnApplied_DisableLevelUp += OnSkillLevelUpDisabled;
        }
        // Stages of other character types raise no first-get notice and add nothing to the
        // uncommon total.
        if (!IsUncommon) return;
        OnApplied_FirstGet += _ => PlayerData.SubPlayerData_Noti.Apply_AddKey(CharSubTableItem.NewCharacterNotiId, ["FirstGet"]);
        OnApplied_CountAdded += SubPlayerData_Character.Apply_TotalUncommonGetCount;
    }

    /// <summary>Brings skills and hold effect to a newer table. A skill that took another's place keeps its level.</summary>
    public void Apply_Table(SubTableItem_Character p_Row, Table p_Table)
    {
        // Old and new skills are matched by position, not by id. With A at level 3 saved and B, C
        // in the row, the result is B at level 3 and C as newly created. Where the id is
        // unchanged, the saved object stays with all its progress.
        List<DataSkill> skills = DataSkill.Create_List(p_Row, p_Table);
        for (int i = 0; i < skills.Count; i++)
        {
            if (i >= dataSkill_List.Count)
            {
                dataSkill_List.Add(skills[i]);
            }
            else if (dataSkill_List[i].skillId != skills[i].skillId)
            {
                // Level and level-up count move to the new skill before it takes the slot, since
                // the old object is dropped.
                skills[i].dataAbility.level = dataSkill_List[i].dataAbility.level;
                skills[i].dataAbility.totalLevelUpCount = dataSkill_List[i].dataAbility.totalLevelUpCount;
                dataSkill_List[i] = skills[i];
            }
        }
        // A learnt skill stays although the row names it no more, but none can do without a row of its own.
        dataSkill_List.RemoveAll(skill => !p_Table.Get_SubTable<SubTable_Skill>().ContainsKey(skill.skillId));
        DataHoldEffect? holdEffect = Create_HoldEffect(p_Row, p_Table);
        // Ids are compared, so an unchanged effect keeps its saved object. When the row names
        // none, the saved one is dropped.
        if (holdEffect?.holdEffectId != dataHoldEffect?.holdEffectId) dataHoldEffect = holdEffect;
    }

    /// <summary>The stage's position in its line; none for a stage without a line.</summary>
    public int? Get_EvolIndex() => string.IsNullOrEmpty(CharSubTableItem.evolutionSetId) ? null : CharSubTableItem.IndexInEvolutionSet;

    /// <summary>
    /// Gives null both for a row without an effect id and for an id that the table lacks.
    /// </summary>
    private static DataHoldEffect? Create_HoldEffect(SubTableItem_Character p_Row, Table p_Table) =>
        !string.IsNullOrEmpty(p_Row.holdEffectId) && p_Table.Get_SubTable<SubTable_HoldEffect>().Get_Item(p_Row.holdEffectId) is { } row
            ? DataHoldEffect.Create(row)
            : null;
}
