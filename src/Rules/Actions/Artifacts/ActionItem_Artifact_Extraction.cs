/*
 * Turns the whole spare count of an artifact at its highest level into one reward. The checks, and
 * the making of the reward, come before the first change, so a refusal leaves the artifact as it
 * was. On success the caller finds the reward in extractionAsset.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the spare copies of a fully grown artifact apart.</summary>
public sealed class ActionItem_Artifact_Extraction : ClientActionItem
{
    public string artifactId = "";
    /// <summary>
    /// Means something only when the result is Fail; otherwise it holds its default, the first
    /// value.
    /// </summary>
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public AssetMoney? extractionAsset;

    public enum FailType { NotMaxLevel, NotEnoughCount }

    public static ActionItem_Artifact_Extraction Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ArtifactId) =>
        Start(new ActionItem_Artifact_Extraction { artifactId = p_ArtifactId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_Artifact>().Get_DataArtifact(artifactId) is not { } artifact) return Error();
        if (!artifact.IsMaxLevel) return Fail(out failType, FailType.NotMaxLevel);
        if (artifact.count <= 0) return Fail(out failType, FailType.NotEnoughCount);
        if (artifact.Get_TotalExtractionAsset() is not { } reward) return Error();

        // Read before the removal, so that the log holds the number taken apart.
        long count = artifact.count;
        artifact.Apply_Remove(count);
        Apply_Add(reward);
        extractionAsset = reward;
        actionLog = new Log { artifactId = artifactId, extractionCount = count };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string artifactId = "";
        public long extractionCount;
    }
}
