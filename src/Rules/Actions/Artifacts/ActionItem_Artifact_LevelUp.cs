/*
 * Raises an artifact by one level after checking two separate costs: copies of the artifact itself
 * and an asset as the price. Both are checked before either is taken, so a refusal costs nothing.
 * The log sets level and count from before the change beside those after it.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Raises an artifact, for copies of it and a price.</summary>
public sealed class ActionItem_Artifact_LevelUp : ClientActionItem
{
    public string artifactId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { NotEnoughCostCount, NotEnoughCostAsset }

    public static ActionItem_Artifact_LevelUp Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ArtifactId) =>
        Start(new ActionItem_Artifact_LevelUp { artifactId = p_ArtifactId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Get<SubPlayerData_Artifact>().Get_DataArtifact(artifactId) is not { } artifact) return Error();
        if (!artifact.isEnoughLevelUpCostCount) return Fail(out failType, FailType.NotEnoughCostCount);
        if (artifact.Get_LevelUpCostAsset() is not { } cost) return Error();
        // When the price cannot be paid, notEnoughAsset goes out with the refusal, so the caller
        // can show what is missing.
        if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCostAsset);

        (int prevLevel, long prevCount) = (artifact.Level, artifact.count);
        Assets.Apply_Consume_Asset(cost, out _);
        // The number of copies is asked for while the artifact is still at its old level. Raising
        // the level first would ask for it at the new one.
        artifact.Apply_Remove(artifact.Get_LevelUpCostCount());
        artifact.Apply_Level_Up(1);
        actionLog = new Log
        {
            artifactId = artifactId,
            prevLevel = prevLevel,
            prevCount = prevCount,
            currLevel = artifact.Level,
            currCount = artifact.count,
        };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string artifactId = "";
        public int prevLevel;
        public long prevCount;
        public int currLevel;
        public long currCount;
    }
}
