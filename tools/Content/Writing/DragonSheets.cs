/*
 * Writes the sheets Character, EvolutionSet, AssetCharacter and AssetBox. Write goes through the
 * common grades, then the lines, then the monsters, and the Add methods append rows to the sheets
 * held as fields. Nothing clears those fields, so one object serves for one call of Write; a
 * second call would repeat the rows.
 */
namespace ROzuredura.Authoring;

/// <summary>Every dragon and monster, the lines that share levels, and the dragons as rewards.</summary>
internal sealed class DragonSheets
{
    private const int MaxLevel = 15000;

    private readonly Sheet _characters = new("Character"), _lines = new("EvolutionSet"), _rewards = new("AssetCharacter"), _dreams = new("AssetBox");

    /// <summary>
    /// Amounts of souls that already have their box, because different stages and rarities may come
    /// to the same amount.
    /// </summary>
    private readonly HashSet<int> _writtenDreams = [];

    public Sheet[] Write()
    {
        for (int grade = 0; grade < Dragons.CommonGradeCount; grade++) AddCommon(grade);
        foreach (DragonLine line in Dragons.Lines) AddLine(line);
        foreach (TableRow row in ContentFolder.Design("monsters")) AddMonster(row);
        return [_characters, _lines, _rewards, _dreams];
    }

    /// <summary>
    /// A common dragon is a line of its own with a single stage, so one id serves as character,
    /// line and model. Grade 3 is padded to Common03 in the texts but stays Common_3 in the stat
    /// id.
    /// </summary>
    private void AddCommon(int grade)
    {
        string id = Dragons.CommonId(grade), text = $"Common{grade:00}";
        AddCharacter(id, "Common", text, text, star: 1, "Neutral", "None", stage: 0, id, dreams: "", $"Common_{grade}", holdEffect: "", skill: "");
        AddEvolutionSet(id, "Common", awakening: 0, id, id);
        AddReward(id, text);
    }

    private void AddLine(DragonLine line)
    {
        foreach (int stage in line.Stages)
        {
            string id = line.StageId(stage), name = $"{line.Id}_{stage}";
            // Stars rise by one with each stage, and all stages share the description of the line.
            // The souls follow the copies that went into a stage: with 10 souls per copy and 3
            // copies to evolve, stage 2 leaves 10 * 3 * 3 = 90.
            AddCharacter(id, "Uncommon", name, line.Id, line.Rarity.FirstStar + stage, line.Attribute, line.Rarity.Id, stage, line.Id,
                AddDreams(line.Rarity.SoulsPerCopy * (int)Math.Pow(line.Rarity.CopiesToEvolve, stage)),
                line.StatId(stage), $"Hold_{name}", $"Skill_{name}");
            AddReward(id, name);
        }
        bool awakens = line.Rarity.Id is "Epic" or "Legendary";
        // Each line names its stage 7 as the awakened model and its stage 0 as the servant, but
        // only Epic and Legendary lines get awakening levels.
        AddEvolutionSet(line.Id, line.Rarity.Id, awakens ? 5 : 0, line.StageId(7), line.StageId(0));
    }

    /// <summary>What a dragon leaves when it goes back to the wild: a box, because a single asset counts as one.</summary>
    private string AddDreams(int souls)
    {
        string id = $"Dreams_{souls}";
        // Add returns false for an amount seen before, so each amount gets one row, while the id
        // is returned in either case.
        if (_writtenDreams.Add(souls))
        {
            _dreams.Add(
                ("Id", id), ("IconName", "UI_Asset_DragonSoul"), ("StrId_Name", "Str_Box_Soul"),
                ("AssetId_0", "Asset_DragonSoul"), ("AssetCount_0", souls));
        }
        return id;
    }

    /// <summary>
    /// Monsters may reach ten times the level of dragons, 150000. They get neither a line nor a
    /// reward, only a character.
    /// </summary>
    private void AddMonster(TableRow row)
    {
        string attribute = row.String("Attribute"), name = row.String("Monster"), kind = row.String("Kind");
        string id = MonsterId(attribute, name, kind);
        _characters.Add(
            ("Id", id), ("CharacterType", kind == "Boss" ? "Boss" : "Monster"), ("StrId_Name", $"Str_Monster_{name}"), ("StarCount", 1),
            ("MaxLevel", MaxLevel * 10), ("MainAttributeId", attribute), ("RarityId", "None"), ("StatId", $"Monster{kind}"),
            ("HighModelResourceName", id), ("ModelResourceName", id), ("IconName", id), ("DescTextureName", id));
    }

    /// <summary>
    /// A boss golem of Fire becomes boss_fire_golem. All other kinds share the prefix monster_, so
    /// among them attribute and name together have to be unique.
    /// </summary>
    public static string MonsterId(string attribute, string name, string kind) =>
        $"{(kind == "Boss" ? "boss" : "monster")}_{attribute.ToLowerInvariant()}_{name}";

    /// <summary>
    /// The extraction amount counts boxes, not souls: one box when there are dreams, else 0. The
    /// souls are inside the box that AddDreams wrote.
    /// </summary>
    private void AddCharacter(string id, string type, string name, string text, int star, string attribute, string rarity, int stage, string line,
        string dreams, string stat, string holdEffect, string skill) => _characters.Add(
        ("Id", id), ("CharacterType", type), ("StrId_Name", $"Str_Dragon_{name}"), ("StrId_Desc", $"Str_DragonDesc_{text}"),
        ("StrId_OneLineSpeech", $"Str_DragonSpeech_{text}"),
        ("StarCount", star), ("MaxLevel", MaxLevel), ("MainAttributeId", attribute), ("RarityId", rarity), ("EvolutionId", $"Evolution_{stage}"),
        ("EvolutionSetId", line),
        ("ExtractionAssetId", dreams), ("ExtractionAssetAmount", dreams == "" ? 0 : 1),
        ("StatId", stat), ("HoldEffectId", holdEffect), ("Skill0Id", skill),
        ("HighModelResourceName", id), ("ModelResourceName", id), ("IconName", id), ("DescTextureName", id));

    private void AddEvolutionSet(string id, string tag, int awakening, string awakenedModel, string servantModel) => _lines.Add(
        ("EvolutionSetId", id), ("MaxLevel", MaxLevel), ("Tag", tag), ("AwakeningMaxLevel", awakening), ("AwakeningModelName", awakenedModel),
        ("AwakeningHighModelName", awakenedModel),
        ("AwakeningSkillBundleId", awakening > 0 ? "Awakening" : ""), ("PowerConversionRevisionPairStatId", "PowerConversion"),
        ("AsServantRevisionPairStatId", "AsServant"),
        ("ServantResourceName", servantModel));

    private void AddReward(string id, string name) =>
        _rewards.Add(("AssetId", $"Asset_{id}"), ("IconName", id), ("StrId_Name", $"Str_Dragon_{name}"), ("CharacterId", id));
}
