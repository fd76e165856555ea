/*
 * Fills one day's cell of the attendance calendar. Show puts in the day's number and its reward,
 * with a background and star if the reward is a character. SetState switches the look through
 * stateGroup, and PlayTakeEffect plays the particles if there are any.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>One day of the calendar.</summary>
public sealed class CompGUIAttendanceNewItem : Component
{
    public required Text dayText, rewardNameText, rewardCountText;
    public required Image rewardIconImage, bgImage, starImage;
    public required CompGUIStateGroup stateGroup;
    public string rewardCountFormat = "x {0:n0}";

    /// <summary>Celebrates the moment in which the day is taken.</summary>
    public ParticleSystem? takeEffect;

    /// <summary>
    /// SetState hands these names to stateGroup as keys, so a renamed value needs its state renamed
    /// too.
    /// </summary>
    public enum StateType { Normal, Checked, RewardTaked }

    public void Show(int p_DayIndex, AssetCountable p_Reward)
    {
        dayText.text = JTableManager.Get_StringFormat(Str_UI_Attendance_DayWord, p_DayIndex + 1);
        rewardIconImage.sprite = ResourceManager.Get_Sprite(p_Reward.IconSpriteName);
        rewardNameText.text = p_Reward.AssetName;
        rewardCountText.text = p_Reward.HasUnit
            ? p_Reward.StrCountAndUnit
            : string.Format(CultureInfo.CurrentCulture, rewardCountFormat, p_Reward.Count);
        Node.Set<Asset>(p_Reward);
        // For a reward that is no AssetCharacter this is null, and both images are then hidden
        // instead of keeping an earlier sprite.
        SubTableItem_Character? dragon = (p_Reward as AssetCharacter)?.DataCharacter.CharSubTableItem;
        Show(bgImage, dragon?.BgSpriteName);
        Show(starImage, dragon?.StarSpriteName);
    }

    public void SetState(StateType p_StateType) => stateGroup.Apply($"{p_StateType}");

    public void PlayTakeEffect() => takeEffect?.Play();

    private static void Show(Image p_Image, string? p_SpriteName)
    {
        p_Image.Node.SetActive(!string.IsNullOrEmpty(p_SpriteName));
        if (p_Image.Node.ActiveSelf) p_Image.sprite = ResourceManager.Get_Sprite(p_SpriteName!);
    }
}
