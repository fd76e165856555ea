/*
 * Turns copies of dragons into assets, for a whole list at once. The override Run groups the list
 * by id and lets Check_Extractable judge each group before anything changes, so one bad entry
 * refuses the whole request. It then works out the yield, lowers the counts, pays the yield out
 * and makes the teams give up members through Apply_Leave_Teams. What left which preset is
 * gathered in a dictionary for the listeners of OnSuccess.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes copies of dragons apart.</summary>
public sealed class ActionItem_Character_Extraction : ClientActionItem
{
    /// <summary>One entry for each copy.</summary>
    public List<string> extractionCharId_List = [];
    /// <summary>
    /// A result of the run, but without XmlIgnore, so XmlSerializer writes it along with the input
    /// list.
    /// </summary>
    public List<Asset> extractionAsset_List = [];
    [XmlIgnore] public FailType failType;
    /// <summary>By team preset: the stages that had to leave it, once for each copy.</summary>
    [XmlIgnore] public Dictionary<string, List<string>> worldIdAndRemovedCharId_Dic = [];

    private static readonly HostStatic<Action<ActionItem_Character_Extraction>?> _onSuccess = new(static () => null);

    public static event Action<ActionItem_Character_Extraction> OnSuccess { add => _onSuccess.Value += value; remove => _onSuccess.Value -= value; }

    public enum FailType;

    /// <summary>
    /// The list is copied, so later changes to the caller's list do not reach the action.
    /// </summary>
    public static ActionItem_Character_Extraction Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, List<string> p_ExtractionCharId_List) =>
        Start(
            new ActionItem_Character_Extraction { extractionCharId_List = [.. p_ExtractionCharId_List] },
            p_PlayerData, p_ActionDateTime, _onSuccess);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // The list a, a, b becomes a: 2 and b: 1. Checking the sum for each id matters, because
        // two single copies could each pass while both together exceed the count.
        Dictionary<string, int> count_Dic = extractionCharId_List.CountBy(static id => id).ToDictionary();
        foreach ((string id, int count) in count_Dic)
            if (!Check_Extractable(id, count)) return Error();

        extractionAsset_List = Characters.Get_ExtractionAsset_List(extractionCharId_List);
        foreach ((string id, int count) in count_Dic)
        {
            DataCharacter stage = Characters.Get_DataCharacter(id)!;
            stage.Apply_Remove_Count(count);
            stage.extractionCount += count;
            stage.latestExtractionTime = actionDateTime;
        }
        Apply_Add(extractionAsset_List);
        // Comes after all counts were lowered, since the surplus of a team depends on how many
        // copies are left.
        foreach (string id in count_Dic.Keys) Apply_Leave_Teams(Characters.Get_DataCharacter(id)!);
        actionLog = new Log { extractionCharIdList = extractionCharId_List };
        return Success();
    }

    private bool Check_Extractable(string p_CharId, int p_Count)
    {
        if (Characters.Get_DataCharacter(p_CharId) is not { } stage) return false;
        if (stage.isExtractable && stage.count >= p_Count) return true;
        // The lock is named first: a locked stage that is also short of copies logs only the lock
        // message. An unknown id returned false above without a log line.
        RulesLog.Error(stage.isExtractable
            ? $"추출하려는 개수({p_Count})가 가지고 있는 개수({stage.count})보다 많습니다. characterId : {p_CharId}"
            : $"추출이 잠긴 드래곤입니다. characterId : {p_CharId}");
        return false;
    }

    private void Apply_Leave_Teams(DataCharacter p_Stage)
    {
        foreach ((string presetId, int count) in Characters.Apply_Remove_SurplusTeamMember(p_Stage))
        {
            // On a miss the new list is assigned and added in one expression, so the local and the
            // dictionary share it and AddRange fills both. A count of 2 puts the id in twice.
            if (!worldIdAndRemovedCharId_Dic.TryGetValue(presetId, out List<string>? removed))
                worldIdAndRemovedCharId_Dic.Add(presetId, removed = []);
            removed.AddRange(Enumerable.Repeat(p_Stage.characterId, count));
        }
    }

    public sealed class Log : ActionLog
    {
        public List<string> extractionCharIdList = [];
    }
}
