/*
 * Takes the reward of the quest whose button was pressed and tells the player how it went; a
 * subclass supplies only the title of the success message.
 */
namespace ROzuredura;

/// <summary>A list of quests whose rewards are taken one by one.</summary>
public abstract class CompGUIQuestList : Component
{
    protected abstract string SuccessTitleId { get; }

    /// <summary>
    /// The quest comes from the row's deliver, which the list fills through Set&lt;object&gt;. A
    /// deliver that holds no quest makes the press do nothing.
    /// </summary>
    public void OnComplete(CompGUIDeliver p_Deliver)
    {
        if (p_Deliver.Get_Object<QuestInfo>() is not { } quest) return;
        ActionItem_Quest_TakeReward action = ActionItem_Quest_TakeReward.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), quest.QuestId);
        if (action.actionResultType == ActionResultType.Fail)
            Refusal.Pop_Text(Get_FailMessage(action.failType));
        // Announces the first reward alone, and only if it is countable. An empty list or another
        // kind of asset ends here without a message, though the action has succeeded.
        if (action.actionResultType != ActionResultType.Success || action.rewardAsset_List.FirstOrDefault() is not AssetCountable reward) return;
        JPop.PopMessageRise(
            $"{reward.Count}", JTableManager.Get_String(SuccessTitleId),
            JPopMessage.SizeType.TwoLine, JPopMessage.BgType.Success, ResourceManager.Get_Sprite(reward.IconSpriteName));
    }

    /// <summary>
    /// Failures other than these two give an empty text, which still goes to Refusal.
    /// </summary>
    private static string Get_FailMessage(ActionItem_Quest_TakeReward.FailType p_FailType) => p_FailType switch
    {
        ActionItem_Quest_TakeReward.FailType.MaxStep => JTableManager.Get_String(Str_AchievementMessege_FailAlreadyComplete),
        ActionItem_Quest_TakeReward.FailType.NotTermsComplete => JTableManager.Get_String(Str_AchievementMessege_FailNotComplete),
        _ => "",
    };
}
