/*
 * Walks the player's artifact dictionary and adds the same count to each entry, without asking
 * whether it is already owned, so that one run raises the whole collection evenly.
 */
namespace ROzuredura;

/// <summary>Adds copies of every artifact.</summary>
public sealed class CheatActionItem_Artifact_GetAll : CheatActionItem
{
    public int count;

    public static CheatActionItem_Artifact_GetAll Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_Count) =>
        Start(new CheatActionItem_Artifact_GetAll { count = p_Count }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        foreach (DataArtifact artifact in Get<SubPlayerData_Artifact>().dataArtifact_Dic.Values) artifact.Apply_Add(count);
        return Success();
    }
}
