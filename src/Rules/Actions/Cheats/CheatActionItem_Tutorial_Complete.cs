/*
 * Moves the tutorial index past its groups and raises the reward and completion events for the
 * tutorial that was current.
 */
namespace ROzuredura;

/// <summary>Ends the tutorial.</summary>
public sealed class CheatActionItem_Tutorial_Complete : CheatActionItem
{
    public static CheatActionItem_Tutorial_Complete Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new CheatActionItem_Tutorial_Complete(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var quests = Get<SubPlayerData_Quest>();
        // Fetched before the index moves, since the events below need it. Without a current
        // tutorial nothing changes.
        if (quests.Get_CurrentTutorialInfo() is not { } tutorial) return Fail();
        quests.currentTutorialGroupIndex = quests.DataTutorial_Dic.Count;
        tutorial.InvokeRewardTaked();
        quests.InvokeTutorialRewardTaked(tutorial);
        quests.InvokeTutorialAllComplete();
        return Success();
    }
}
