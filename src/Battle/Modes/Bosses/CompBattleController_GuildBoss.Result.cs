/*
 * Ends a guild boss battle, whether it is given up, won or lost. Victory and defeat share
 * CR_StageEnd, because what is reported is the count of beaten bosses and not a verdict. That
 * routine stops the fight, shows the result and sends the request while the panel is open.
 * CR_Thank follows only an accepted answer, and every path ends in Go_Campaign.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_GuildBoss
{
    /// <summary>Nothing is sent: the hall and the ticket stay as the server has them.</summary>
    protected override void Apply_GiveUp()
    {
        CompShot.DespawnAll_ShotTag();
        Go_Campaign();
    }

    protected override IEnumerator<Wait> CR_StageSuccess() => CR_StageEnd();

    protected override IEnumerator<Wait> CR_StageFail() => CR_StageEnd();

    private IEnumerator<Wait> CR_StageEnd()
    {
        Stop_AllWeapon();
        CompShot.DespawnAll_ShotTag();
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        Node result = Show_Result(() => resultPrefab(clearPhase));

        GuildBossResponse? answer = null;
        ServerActionItem_Guild_Boss_End? end = null;
        new JWWW.RequestExecutor_GuildBoss(
            new() { actionType = GuildBossRequest.ActionType.BossBattleEnd, targetIndex = Boss.selectedCellIndex, clearPhase = clearPhase }, response =>
            {
                answer = response;
                // Read in the callback that also brings the answer, so once the wait below goes
                // on, this holds the action, or null if the list had none.
                end = JWWW.Instance.LastServerActionItemResult_List.OfType<ServerActionItem_Guild_Boss_End>().FirstOrDefault();
            });
        yield return Wait.Until(() => answer != null);
        if (answer!.resultType != GuildBossResponse.ResultType.Success)
        {
            // Fail_AlreadyClear and whatever ranks above it lead home without a log entry. No
            // failure waits for the panel to be closed.
            if (answer.resultType is > GuildBossResponse.ResultType.Success and < GuildBossResponse.ResultType.Fail_AlreadyClear)
                RulesLog.Error($"GuildBoss End Response fail or error. resultType : {answer.resultType}");
            Go_Campaign();
            yield break;
        }
        yield return Wait.Until(() => !result.Exists());
        if (end == null) RulesLog.Error("ServerActionItem_Guild_Boss_End 가 실행되지 않았습니다.");
        else yield return Wait.For(CR_Thank(end));
        Go_Campaign();
    }

    private IEnumerator<Wait> CR_Thank(ServerActionItem_Guild_Boss_End p_End)
    {
        Show_Contribution(
            "GuildBossClear", p_End.prevGuildContributionLevel, p_End.prevGuildContributionExp, p_End.addedGuildContributionExp,
            p_End.addedGuildRewardAssets, p_End.stackPointChangeInfoDic);
        // Show_Contribution opens the guild's window only for added experience above 0, but this
        // pause runs either way.
        yield return Wait.GameSeconds(popGuildContributionDuration);
    }
}
