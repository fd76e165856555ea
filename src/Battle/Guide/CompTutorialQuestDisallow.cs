namespace ROzuredura;

/// <summary>Keeps the tutorial's bar and arrow away from its object while that is shown.</summary>
public sealed class CompTutorialQuestDisallow : Component
{
    public bool disallowQuestBar = true, disallowGuideArrow = true;

    protected override void WhenEnabled()
    {
        if (disallowQuestBar) CompGUITutorialQuest.Add_QuestBarDisallow(Node);
        if (disallowGuideArrow) CompGUITutorialQuest.Add_GuideArrowDisallow(Node);
    }

    protected override void WhenDisabled()
    {
        if (disallowQuestBar) CompGUITutorialQuest.Remove_QuestBarDisallow(Node);
        if (disallowGuideArrow) CompGUITutorialQuest.Remove_GuideArrowDisallow(Node);
    }
}
