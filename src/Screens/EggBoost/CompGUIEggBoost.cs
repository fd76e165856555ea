/*
 * Decides whether each of the three fires may be lit and carries out the purchase. Each button
 * handler runs its checks in order and stops at the first refusal with a message of its own. The
 * gem and super fires then go through Ask, which pauses the campaign, warns about the fire that
 * burns now and runs the action only on a yes. The ad fire goes through a video, or straight to
 * its reward where there is no ad network. Boost state is read afresh from the player data, so
 * nothing about it is cached here.
 */
namespace ROzuredura;

/// <summary>The stove: three fires that make eggs come faster. Only one burns at a time, and a stronger one puts out a weaker one.</summary>
public sealed partial class CompGUIEggBoost : Component
{
    public required CompGUIEggBoostItem adEggBoostItem, gemEggBoostItem, superEggBoostItem;
    public required CompGUIAssetItem superEggBoostTicketAssetItem;

    /// <summary>
    /// Null outside a campaign battle. Ask then does nothing and Show_EggBoostAd returns false.
    /// </summary>
    private CompBattleController_Campaign? _compBattleController_Campaign;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static Table Table => Player.table;
    private static DateTime UtcNow => JTimer.Get_UTCNow();
    private static AssetEnergy Egg => Player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
    private static AssetMoney Ticket => Player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_SuperEggBoost)!;

    protected override void WhenCreated()
    {
        _compBattleController_Campaign = CompBattleController.Instance as CompBattleController_Campaign;
        Refresh();
    }

    /// <summary>
    /// Polled each frame, so the ticket count follows a purchase without an event.
    /// </summary>
    protected override void EachLateFrame() => Refresh();

    public void Refresh()
    {
        superEggBoostTicketAssetItem.iconImage?.sprite = ResourceManager.GetSprite_AssetIcon(AssetId.Asset_SuperEggBoost);
        superEggBoostTicketAssetItem.countText?.text = JTableManager.Get_StringFormat(
            Str_UI_EggBoost_HaveAccelerationTicket, Ticket.Count, Ticket.MaxCount);
    }

    /// <summary>Where there are no videos, the small fire costs nothing but patience.</summary>
    public void FromGUI_AdEggBoostButton_OnClick()
    {
        // The rules are asked first, then the waiting time, then the video. Get_CoolSeconds rounds
        // up and falls below zero once the wait is over, hence the test for more than 0. With a
        // wait of 600 and a start 545.5 seconds ago it gives 55, and 55 / 60 + 1 shows 1 minute;
        // 90 seconds would show 2.
        if (ActionItem_Asset_EggBoostAd.Check(Player, UtcNow) != ActionItem_Asset_EggBoostAd.ResultType.Success) Pop_AlreadyBoosted();
        else if (Get_CoolSeconds() is > 0 and int seconds)
            Refusal.Pop_WithTitle(Str_UI_EggBoostPopup_IsNotEnoughAdCoolTime, Str_UI_EggBoostPopup_IsNotEnoughAdCoolTimeAmount, seconds / 60 + 1);
        else if (!JAds.HasNetwork) Did_Show_EggBoostAd(true);
        else if (!Show_EggBoostAd()) Pop_NoVideo();
    }

    public void FromGUI_GemEggBoostButton_OnClick()
    {
        int cost = Table.Get_ConfigInt(ConfigId.EggBoostGemCost);
        long missing = cost - Player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Count;
        // A burning super fire is refused before the price matters, so nobody is sent to buy gems
        // for a fire that could not be lit. With a cost of 50 and 20 gems, missing is 30, and that
        // amount goes to the pop-up.
        if (Egg.BoostingTag == ActionItem_Asset_EggBoostSuper.BoostingSuperTag) Pop_AlreadyBoosted();
        else if (missing > 0) CompGUIWindowManager.Instance!.PopWindowNotEnoughGem(missing, Node.Destroy);
        else if (HasRoom(ActionItem_Asset_EggBoostGem.BoostingGemTag, Table.Get_ConfigInt(ConfigId.EggBoostGemMaxTime)))
            Ask(
                JTableManager.Get_String(Str_UI_EggBoost_BuyPopupDesc), AssetId.Asset_Gem, cost,
                ActionItem_Asset_EggBoostGem.BoostingGemTag,
                static () => ActionItem_Asset_EggBoostGem.Run(Player, UtcNow));
    }

    public void FromGUI_SuperEggBoostButton_OnClick()
    {
        int cost = Table.Get_ConfigInt(ConfigId.EggBoostSuperCost);
        // No running fire is refused here, since this one may replace the others; only tickets and
        // room count.
        if (Ticket.Count < cost) Refusal.Pop_Plain(Str_FailMsgNotEnoughCost_Asset, Ticket.AssetName);
        else if (HasRoom(ActionItem_Asset_EggBoostSuper.BoostingSuperTag, Table.Get_ConfigInt(ConfigId.EggBoostSuperMaxTime)))
            Ask(
                JTableManager.Get_StringFormat(Str_UI_EggBoostPopup_BuyTicketPopupDesc, Ticket.AssetName),
                AssetId.Asset_SuperEggBoost, cost, ActionItem_Asset_EggBoostSuper.BoostingSuperTag,
                static () => ActionItem_Asset_EggBoostSuper.Run(Player, UtcNow));
    }

    /// <summary>Until the stove may be lit for nothing again.</summary>
    private static int Get_CoolSeconds() => Egg.PrevBoostingTag != ActionItem_Asset_EggBoostAd.BoostingAdTag ? 0
        : (int)Math.Ceiling(Table.Get_ConfigInt(ConfigId.EggBoostAdCoolTime) - (UtcNow - Egg.PrevBoostingStartedTime).TotalSeconds);

    /// <summary>A fire that burns already takes more wood only up to a limit.</summary>
    private static bool HasRoom(string p_BoostingTag, int p_MaxTime)
    {
        // The limit is tested on the time left before the purchase, and reaching it exactly still
        // passes: with a limit of 3600, 3600 seconds left are accepted and 3601 refused, with 60
        // minutes in the message.
        if (Egg.Get_BoostingRemainSec(p_BoostingTag, UtcNow) <= p_MaxTime) return true;
        Refusal.Pop_WithTitle(Str_UI_EggBoost_FailPopupFullTimeTitle, Str_UI_EggBoost_FailPopupFullTimeMsg, p_MaxTime / 60);
        return false;
    }

    /// <summary>The battle waits for the answer.</summary>
    private void Ask(string p_Message, string p_AssetId, int p_Cost, string p_BoostingTag, Func<ActionItem> p_Buy) =>
        _compBattleController_Campaign?.Pause_ToAsk(goOn => JPop.PopWindow(
        JTableManager.Get_String(Str_UI_EggBoost_BuyPopupTitle), p_Message + Get_Warning(p_BoostingTag),
        JTableManager.Get_String(Str_UI_EggBoost_BuyPopupApplyButton), () =>
        {
            // The action runs at the moment of the yes, so its lambda reads the player and the
            // time then, not when the question appeared. Both answers have to call goOn, or the
            // battle would stay paused.
            Tell_Result(p_Buy());
            goOn();
        },
        JTableManager.Get_String(Str_Word_Cancel), goOn,
        p_SubIcon: ResourceManager.GetSprite_AssetIcon(p_AssetId), p_SubText: $"{p_Cost}", p_CanNotBeClosedByOtherPopWindow: true));

    /// <summary>What becomes of the fire that burns now.</summary>
    private static string Get_Warning(string p_NextBoostingTag)
    {
        string running = Egg.BoostingTag;
        if (running == "") return "";
        // The same fire is extended, and an ad fire is lost. What remains is a gem fire about to
        // give way to a super one, because the gem button turns away while a super fire burns;
        // that is why the last text takes the gem speed.
        string warning = running == p_NextBoostingTag ? JTableManager.Get_String(Str_UI_EggBoost_CaptionExtensionTime)
            : running == ActionItem_Asset_EggBoostAd.BoostingAdTag ? JTableManager.Get_String(Str_UI_EggBoost_CaptionDeleteAd)
            : JTableManager.Get_StringFormat(Str_UI_EggBoost_CaptionDeleteTicket, Table.Get_ConfigLongFloat(ConfigId.EggBoostGemAccelerate));
        return $"\n<color=#aaaaaa>{warning}</color>";
    }

    /// <summary>
    /// Ask is reached only after the checks have passed, so a failure at this point is unexpected
    /// and goes to the log.
    /// </summary>
    private static void Tell_Result(ActionItem p_ActionItem)
    {
        if (p_ActionItem.actionResultType == ActionResultType.Success)
        {
            JAnalytics.EggBoost(p_WithGem: true);
            Pop_Lit();
        }
        else RulesLog.Error("부스팅 적용 중 알 수 없는 에러 발생");
    }

    /// <summary>
    /// Shared by the purchases and by the small fire after its video.
    /// </summary>
    private static void Pop_Lit() => JPop.PopMessageRise(JTableManager.Get_String(Str_UI_EggBoost_BuyApply), p_BgType: JPopMessage.BgType.Success);

    private static void Pop_AlreadyBoosted() => Refusal.Pop_WithTitle(Str_UI_EggBoost_FailPopupAlreadyTitle, Str_UI_EggBoost_FailPopupAlreadyMsg);
}
