/*
 * Builds the achievement window and its rows. Template makes the owner first, because the take
 * button in each row calls OnComplete on it, and gives QuestRow.List a factory for rows. Row adds
 * a medal to the common quest row.
 */
namespace ROzuredura;

public sealed partial class CompGUIAchievement
{
    private static readonly Color _light = Color.Of(0xFFF3DC);

    /// <summary>A velvet case full of laurels.</summary>
    [Template("GUI/Prefab/GUIAchievement_Prefab")]
    private static Node Template()
    {
        var owner = new CompGUIAchievement();
        return Kit.PopPanelOn(
            "Wood_CaseNight", "GUIAchievement", Str_UI_MainMenu_Achievement, Kit.Guest("dragon_common_06", "happy"),
            QuestRow.List(QuestType.Achievement, 800, _ => Row(owner))).With(owner);
    }

    private static Node Row(CompGUIAchievement p_Owner)
    {
        Node medal = Kit.Picture("Medal", RectShape.At(0, 0.5f, 10, 2, 100, 100), out Image picture);
        Node row = QuestRow.Create(p_Owner, "Panel_RowDark", _light, 250, out Node reward, medal).With(new CompGUIViewMedal { medalImage = picture });
        (reward.Rect!.AnchorMin, reward.Rect.AnchorMax, reward.Rect.Position) = (new(1, 0.5f), new(1, 0.5f), new(-206, -12));
        // QuestRow sets the reward at the left, where the medal stands here, so it is anchored to
        // the right instead and its 92 units shrink to about 66.
        reward.LocalScale = new(0.72f);
        return row;
    }
}
