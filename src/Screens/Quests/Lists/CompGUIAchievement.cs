namespace ROzuredura;

/// <summary>They grow with every step.</summary>
public sealed partial class CompGUIAchievement : CompGUIQuestList
{
    protected override string SuccessTitleId => Str_AchievementMessege_SuccessGetReward;
}
