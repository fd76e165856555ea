/*
 * Adds to the common buttons those that need the campaign: moving the login time ahead, skipping
 * stages, changing egg tickets and trying out a talking scene. Get_Cheats appends them to the base
 * list, and the private methods below do the work. StageClear can also be called from
 * CompGUICheatTool, which looks this component up on the current battle.
 */
namespace ROzuredura;

/// <summary>What can be tried in the campaign alone.</summary>
public sealed class CompBattleCheat_Campaign : CompBattleCheat
{
    /// <summary>
    /// The success action gets this number as it is, while StageClear moves the stage's start back
    /// by a tenth of it.
    /// </summary>
    private const short SuccessDuration = 600;

    /// <summary>
    /// The base buttons come first and keep their priorities. The final Select sets priority 1 on
    /// the campaign's own, including those from Steps, which takes no priority. Times are in
    /// seconds: 864000 is 10 * 86400, ten days.
    /// </summary>
    protected override IEnumerable<Cheat> Get_Cheats() =>
    [
        .. base.Get_Cheats(),
        .. new Cheat[]
        {
            new("System", "AddTime +1분", static () => Add_Time(60)),
            new("System", "AddTime +1시간", static () => Add_Time(3600)),
            new("System", "AddTime +1일", static () => Add_Time(86400)),
            new("System", "AddTime +10일", static () => Add_Time(864000)),
            new("Test", "refreshAction 예약", Reserve_RefreshAction),
            new("Test", "Show TalkingScene", Show_TalkingScene),
            new("Test", "Egg BoostGem", static () => CheatActionItem_EggBoost.Run(Player, UtcNow, true)),
            new("Test", "Egg BoostAd", static () => CheatActionItem_EggBoost.Run(Player, UtcNow, false)),
            new("Test", "Egg OpenTicket -1000", static () => Change_Eggs(AssetId.Asset_EggOpenTicket, -1000)),
            new("Test", "Egg OpenTicketDeBuff1 -1000", static () => Change_Eggs(AssetId.Asset_EggOpenTicketDebuff1, -1000)),
            new("Test", "Egg OpenTicketExtra +100", static () => Change_Eggs(AssetId.Asset_EggOpenTicketExtra, 100)),
            new("Test", "Asset_AutoHandPlay Add", static () => CheatActionItem_AssetCountable_Add.Run(Player, UtcNow, AssetId.Asset_AutoHandPlay, 1)),
            new("Test", "LogWarning", static () => JPop.PopWarning("fdasfasfasfasfadsfasfasdfasfasdf")),
        }.Concat(Steps("Battle", "Stage {0}개성공", StageClear, 10, 100, 500, 1000, 5000)).Select(static cheat => cheat with { Priority = 1 }),
    ];

    private static void Add_Time(long p_Seconds)
    {
        CheatActionItem_LogIn_TimeAdd.Run(Player, UtcNow, p_Seconds);
        // Read after the action has run, so the log tells the whole lead over real time and not
        // the step just added.
        string ahead = TimeUtil.Get_TimeString(Player.SubPlayerData_Login.CheatTimeAdd, TimeUtil.GetTimeStringType.Flexible, true);
        JCheater.Log($"실제 시간보다 {ahead} 빠른 상태입니다.");
    }

    internal void StageClear(int p_AddStageCount)
    {
        if (CheatActionItem_Campaign_StageSuccess.Run(Player, UtcNow, p_AddStageCount, SuccessDuration).actionResultType != ActionResultType.Success)
            RulesLog.Error("!");
        // Makes the stage look as if it had begun 600 / 10 = 60 earlier: at game time 500 the
        // start becomes 440. This must precede the event, so that whoever handles the success sees
        // the changed start. A failed action is logged above and does not stop these two steps.
        _compBattleController.stageStartedTime = Node.Stage.Time.Game - SuccessDuration / 10;
        Invoke_OnStageSuccess();
    }

    private void Reserve_RefreshAction()
    {
        // Only books the refresh; it comes with the next change of stage. The campaign controller
        // is sure to be there when Add_Missing made this component, since it picks this class for
        // that controller.
        Node.Get<CompBattleController_Campaign>()!.Reserve_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount();
        JCheater.Log("다음번 스테이지 전환시에 refreshAction이 일어납니다.");
    }

    private static void Change_Eggs(string p_AssetId, int p_Count)
    {
        // The sign picks the action, and consuming takes a positive number: -1000 becomes a
        // consumption of 1000, while 100 is added. The debuff is refreshed after the change and
        // before the log, so the four counts show the outcome of both steps.
        if (p_Count > 0) CheatActionItem_AssetCountable_Add.Run(Player, UtcNow, p_AssetId, p_Count);
        else CheatActionItem_AssetCountable_Consume.Run(Player, UtcNow, p_AssetId, -p_Count);
        ActionItem_Asset_RefreshEggDebuff.Run(Player, UtcNow);
        Log("Egg OpenTicket", AssetId.Asset_EggOpenTicket);
        Log("Egg OpenTicketExtra", AssetId.Asset_EggOpenTicketExtra);
        Log("asset_EggOpenTicketDebuff1", AssetId.Asset_EggOpenTicketDebuff1);
        Log("asset_EggOpenTicketDebuff2", AssetId.Asset_EggOpenTicketDebuff2);

        static void Log(string name, string id) => RulesLog.Info($"{name} Count = {Player.SubPlayerData_Asset.Get_Asset<AssetCountable>(id)?.Count}");
    }

    private static void Show_TalkingScene()
    {
        // Both scenes are queued before the one call that shows them. They differ in their
        // buttons, so that the variant with none and the one with two can be compared.
        JPop.PopTalkingSceneAdd(Talk("캐릭터 이름1", JPopTalkingScene.ButtonType.NoButton, new("안녕하세요!", "Yes"), new("저는 캐릭터 입니다!", "Left", "123")));
        JPop.PopTalkingSceneAdd(Talk("캐릭터 이름2", JPopTalkingScene.ButtonType.TwoButton, new("안녕하세요!", "Yes"), new("저는 캐릭터 입니다!", "Yes")));
        JPop.PopTalkingSceneShow();
    }

    /// <summary>
    /// Fills in what the sample scenes share. The figure wears the robe that the player has on;
    /// with none on, the path is empty.
    /// </summary>
    private static JPopTalkingScene.PopTalkingSceneItemInfo Talk(
        string p_Title, JPopTalkingScene.ButtonType p_ButtonType, params JPopTalkingScene.MessageInfo[] p_Messages) => new()
    {
        title = p_Title, buttonType = p_ButtonType, messageInfo_List = [.. p_Messages],
        confirmButtonText = "응 알았어", subButtonText = "아니 그만할래",
        prefabPath = Player.Get_SubPlayerData<SubPlayerData_GoddessCloth>().DressedDataCloth?.SubTableItem.prefabPath ?? "",
        position = new(0, -4.3f, 0), rotation = new(6, 180, 0), scale = new(5.5f),
    };
}
