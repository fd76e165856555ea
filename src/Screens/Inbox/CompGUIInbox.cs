/*
 * Lets the player take the gifts in the mail, a single letter or the shown page in one go. Opening
 * the window first runs the expire and delete actions, then redraws. Both ways of taking check
 * whether a gift would go over what the player may own, ask if so, and run
 * ActionItem_Asset_InboxReceive for each mail. A success leads to the reward window, then to the
 * dragons joining the battle, and to a redraw from the player's data.
 */
namespace ROzuredura;

/// <summary>The mail, and how its gifts are taken: one by one or a page at a time.</summary>
public sealed partial class CompGUIInbox : Component
{
    /// <summary>More than this are not taken at once, as the button says.</summary>
    private const int MostAtOnce = 15;

    /// <summary>So few assets are shown large.</summary>
    private const int MostMainAssets = 3;

    public required Text receiveAllButtonNameText;
    public required CompGUIViewInboxGroup compGUIViewInboxGroup;

    /// <summary>
    /// Looked up on each use and not kept, so it follows a change of MyPlayerData.
    /// </summary>
    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    /// <summary>
    /// Expiry and deletion come first, so that the list drawn afterwards already shows their
    /// result.
    /// </summary>
    protected override void WhenEnabled()
    {
        ActionItem_Asset_InboxExpire.Run(Player, JTimer.Get_UTCNow());
        ActionItem_Asset_InboxDelete.Run(Player, JTimer.Get_UTCNow());
        Refresh();
    }

    /// <summary>
    /// Does nothing if the deliver holds no mail. If the player cancels the question about the
    /// limit, the mail is left as it was.
    /// </summary>
    public void Receive_Inbox(CompGUIDeliver p_Deliver)
    {
        if (p_Deliver.Get_Object<AssetInboxItem>() is not { } mail) return;
        if (Get_OverInfo(mail) is { } over) Ask_ForOver(over, () => Receive(mail));
        else Receive(mail);
    }

    public void ReceiveAll_Inbox() => StartSequence(CR_ReceiveAll());

    /// <summary>
    /// Counts all the mail that can be taken, not just the shown page. With 15 the button offers
    /// everything, with 16 it names the limited number.
    /// </summary>
    public void Refresh_ReceiveAllButtonNameText()
    {
        int count = Player.Get_SubPlayerData<SubPlayerData_Inbox>().Get_UseableAssetInboxItem_List(JTimer.Get_UTCNow()).Count;
        receiveAllButtonNameText.text = JTableManager.Get_String(count > MostAtOnce ? Str_UI_Inbox_15TakeButton : Str_UI_Inbox_AllTakeButton);
    }

    /// <summary>
    /// The format's places are filled in this order: name, owned count, greatest count, count in
    /// the mail. The translated strings depend on it.
    /// </summary>
    public static string GetOverInfoText((AssetCountable mail, AssetCountable owned) p_Over) =>
        JTableManager.Get_StringFormat(
            Str_UI_Inbox_CaptionLimitOverAnotherAsset, p_Over.owned.AssetName, p_Over.owned.Count,
            p_Over.owned.MaxCount, p_Over.mail.Count);

    /// <summary>
    /// The group's list must be renewed before it is drawn, because RefreshUI only cuts a page out
    /// of that list.
    /// </summary>
    private void Refresh()
    {
        Refresh_ReceiveAllButtonNameText();
        compGUIViewInboxGroup.RefreshValidMailList();
        compGUIViewInboxGroup.RefreshUI();
    }

    /// <summary>
    /// Redraws after a failure as well, so a letter that could not be taken shows its present
    /// state.
    /// </summary>
    private void Receive(AssetInboxItem p_Mail)
    {
        ActionItem_Asset_InboxReceive action = ActionItem_Asset_InboxReceive.Run(Player, JTimer.Get_UTCNow(), p_Mail.Key);
        if (action.actionResultType == ActionResultType.Success) Show_Reward(action.addedAsset_List);
        Enter_Battle(action.enterBattleCharacterInfoList);
        Refresh();
    }

    /// <summary>
    /// Runs as a sequence, because it must wait for the player's answer in the middle of the loop.
    /// </summary>
    private IEnumerator<Wait> CR_ReceiveAll()
    {
        DateTime now = JTimer.Get_UTCNow();
        // A copy of its own, so redrawing or turning the page during a question does not disturb
        // the loop. It draws on the shown page only. How many are taken comes from the config
        // value; MostAtOnce just picks the button's words.
        List<AssetInboxItem> mails =
        [
            .. compGUIViewInboxGroup.ShowAssetInboxItemList.Where(mail => !mail.isUsed && !mail.IsExpired(now))
                .Take(Player.table.Get_ConfigInt(ConfigId.InboxReceiveAllCount)),
        ];
        // Nothing returns here: the loop has nothing to do, and the check for added gifts ends the
        // sequence.
        if (mails.Count == 0) JPop.PopMessageRise(JTableManager.Get_String(Str_UI_Inbox_NoMessagePopDesc));
        List<Asset> added = [];
        List<EnterBattleCharacterInfo> dragons = [];
        foreach (AssetInboxItem mail in mails)
        {
            // Checked mail by mail and not beforehand, since each gift already taken raises what
            // the player owns and may bring the next one over the limit.
            if (Get_OverInfo(mail) is { } over)
            {
                bool isWanted = false;
                // Waits until the question is answered. Only confirming sets the flag, so on
                // cancel this mail is skipped and the loop goes on with the next.
                yield return Wait.For(JPop.CR_Ask(() => Ask_ForOver(over, () => isWanted = true)));
                if (!isWanted) continue;
            }
            // Asks for the time again, because a question may have stood open for long since the
            // list was made. A mail refused here is passed over.
            ActionItem_Asset_InboxReceive action = ActionItem_Asset_InboxReceive.Run(Player, JTimer.Get_UTCNow(), mail.Key);
            if (action.actionResultType != ActionResultType.Success) continue;
            added.AddRange(action.addedAsset_List);
            dragons.AddRange(action.enterBattleCharacterInfoList);
        }
        if (added.Count == 0) yield break;
        Show_Reward([.. added.Merge(false)]);
        Enter_Battle(dragons);
        Refresh();
    }

    /// <summary>
    /// Null means there is nothing to ask, also for gifts that are not countable. The callers name
    /// the pair by position alone, mail first and owned second; swapping them would compile and
    /// show wrong numbers.
    /// </summary>
    private static (AssetCountable, AssetCountable)? Get_OverInfo(AssetInboxItem p_Mail) =>
        p_Mail.asset is AssetCountable && Player.SubPlayerData_Asset.IsOverMaxCount(p_Mail.asset, out Tuple<AssetCountable, AssetCountable>? over)
            ? (over!.Item1, over.Item2)
            : null;

    private static void Ask_ForOver((AssetCountable mail, AssetCountable owned) p_Over, Action p_OnConfirm) => JPop.PopWindow(
        JTableManager.Get_String(Str_System_PopupTitleWarring),
        $"{JTableManager.Get_StringFormat(Str_UI_Inbox_CaptionLimitOverDesc, p_Over.owned.AssetName)}\n<size=24><color=#350400>{GetOverInfoText(p_Over)}</color></size>\n",
        JTableManager.Get_String(Str_Word_Confirm), p_OnConfirm, JTableManager.Get_String(Str_Word_Cancel), p_CanNotBeClosedByOtherPopWindow: true);

    private static void Show_Reward(List<Asset> p_Assets)
    {
        // Up to three assets go into the first list and the second is null; from four on the first
        // is empty and the second holds them all.
        bool isFew = p_Assets.Count <= MostMainAssets;
        CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_Word_GetReward), isFew ? p_Assets : [], isFew ? null : p_Assets);
    }

    /// <summary>
    /// Adds first and applies after. Where no party spawn exists, both calls are skipped.
    /// </summary>
    private static void Enter_Battle(List<EnterBattleCharacterInfo> p_Dragons)
    {
        CompBattleGoodPartySpawn.Instance?.Add_EnterBattleCharacterInfo_For_ShowFromBack(p_Dragons);
        CompBattleGoodPartySpawn.Instance?.Apply_EnterBattleCharacterInfo_For_ShowFromBack();
    }
}
