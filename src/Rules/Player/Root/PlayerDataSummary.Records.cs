/*
 * Defines the flat records that the summary is made of. Where a record has an Of method, it copies
 * one live object into plain values and takes names from the linked table rows, so the state has
 * to be wired to its table first. The others are filled by the summary's constructor or, for slots
 * and skills, by EvolutionSet.Of.
 */
namespace ROzuredura;

public sealed partial class PlayerDataSummary
{
    public sealed record CampaignClearInfo(string attributeId, int bestStageNum);

    public sealed record Asset(string id, string nameStrId, long count, long totalAddedCount, long totalConsumedCount)
    {
        internal static Asset Of(AssetCountable p_Asset) =>
            new(p_Asset.assetId, p_Asset.SubTableItem.strId_Name, p_Asset.Count, p_Asset.TotalAddedCount, p_Asset.TotalConsumedCount);
    }

    /// <summary>
    /// Record equality compares array members by reference, so equal contents alone do not make two
    /// of these equal.
    /// </summary>
    public sealed record EvolutionSet(
        string id, string nameStrId, string attributeId, RarityId rarityId, int level, int expStep, int awakeningLevel, string[] characterIds,
        string? masterId, ServantSlot[] servantSlots, Skill[] skills)
    {
        /// <summary>
        /// The set goes by the name of its majorDataCharacter. Slots are all kept, equipped or not,
        /// so their positions match the live array.
        /// </summary>
        internal static EvolutionSet Of(DataEvolutionSet p_Line) => new(
            p_Line.evolSetId, p_Line.majorDataCharacter.CharSubTableItem.strId_Name, p_Line.AttributeId, p_Line.RarityId,
            p_Line.level, p_Line.expStep, p_Line.awakeningLevel,
            [.. p_Line.DataCharacter_List.Select(c => c.characterId)],
            p_Line.masterId,
            [.. p_Line.dataServantSlot_Array.Select(s => new ServantSlot(s.level, s.evolSetId))],
            [.. p_Line.Get_DataSkill_List().Select(s => new Skill(s.skillId, s.subTableItem.strId_Name, s.Level))]);
    }

    public sealed record ServantSlot(int level, string? evolSetId);

    public sealed record Skill(string id, string nameStrId, int level);

    public sealed record Character(string id, string nameStrId, int count, int star, bool everHave, long extractionCount)
    {
        internal static Character Of(DataCharacter p_Stage) => new(
            p_Stage.characterId, p_Stage.CharSubTableItem.strId_Name, p_Stage.count, p_Stage.CharSubTableItem.starCount, p_Stage.everHave, p_Stage.extractionCount);
    }

    public sealed record TeamPreset(string id, string[] characterIds, long battlePower);

    public sealed record GoddessCloth(string id, string nameStrId, int level);

    public sealed record Essence(string id, string nameStrId, int level, long count);

    public sealed record LabItem(string id, string nameStrId, int level);
}
