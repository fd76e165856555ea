/*
 * Takes the player from a chosen hall into the fight. CR_StartBattle checks the team and the hall
 * as shown, then runs the start action, and only then asks the server; Go acts on the answer. A
 * refusal by the rules ends before anything is sent.
 */
using static ROzuredura.ActionItem_GuildBoss_Start;
using static ROzuredura.GuildBossRequest;
using static ROzuredura.GuildBossResponse;

namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildBoss
{
    /// <summary>The rules here first, then the server: somebody else may have been faster.</summary>
    private void CR_StartBattle(int p_CellIndex)
    {
        // An index outside the board yields null and fails the pattern too, so past this point the
        // cell exists and its state is not None.
        if (Player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.GuildBoss) == null
            || bingoBoard.cellArray.ElementAtOrDefault(p_CellIndex) is not { stateType: not CompGUIGuildBingoCell.StateType.None } cell)
        {
            RulesLog.Error($"{nameof(CompGUIWindow_GuildBoss)}.{nameof(CR_StartBattle)} Nobody fights in hall {p_CellIndex}.");
            return;
        }
        if (cell.stateType != CompGUIGuildBingoCell.StateType.Challengeable)
        {
            Refusal.Pop_Plain(Str_UI_GuildBossStage_FailMsgAnotherPlayerChallenge);
            return;
        }
        // With canChallengeManyTimes on, the start action is not even run, and the request goes
        // straight to the server.
        if (!Boss.canChallengeManyTimes && !Is_Allowed(Run(Player, JTimer.Get_UTCNow()))) return;
        Ask(new() { actionType = ActionType.BossBattleStart, targetIndex = p_CellIndex }, answer => Go(answer.resultType, p_CellIndex));
    }

    /// <summary>
    /// True only for Success. A Fail tells the player the reason; any other result stops the start
    /// without a word.
    /// </summary>
    private static bool Is_Allowed(ActionItem_GuildBoss_Start p_Action)
    {
        if (p_Action.actionResultType == ActionResultType.Success) return true;
        if (p_Action.actionResultType != ActionResultType.Fail) return false;
        switch (p_Action.failType)
        {
            case FailType.CalcTime: Refusal.Pop_Plain(Str_UI_GuildBossStage_FailCantChallengeTime); break;
            case FailType.NotEnoughTicket: Refusal.Pop_Plain(Str_UI_GuildBossStage_FailMsgNeedTicket); break;
            case FailType.NotEnoughTeamPresetCount: Refusal.Pop_Plain(Str_UI_GuildBossStage_FailNeedFourDragon); break;
            case FailType.ControlSymbolStopGuildBoss:
                Refusal.Pop_PlainWithTitle(
                    Str_UI_ETC_CannotPlayTitle, Str_UI_ETC_CannotPlayDesc, p_Args: JTableManager.Get_String(Str_UI_GuildBoss_Title));
                break;
            default: RulesLog.Error($"ActionItem_GuildBoss_Start 실패. failType : {p_Action.failType}"); break;
        }
        return false;
    }

    /// <summary>
    /// Success leads into battle. A known refusal means the board shown is out of date, so the team
    /// window closes and CR_Enter runs again. Any other result is reported and leaves the screen as
    /// it is.
    /// </summary>
    private void Go(ResultType p_Result, int p_CellIndex)
    {
        string text = $"길드 보스 통신 실패. resultType : {p_Result}";
        switch (p_Result)
        {
            case ResultType.Success:
                (Boss.selectedCellIndex, Boss.selectedCell) = (p_CellIndex, SelectedBingoInfo.dataBingo.cellArray[p_CellIndex]);
                (CompBattleController.Instance as CompBattleController_Campaign)?.GoGuildBossMode();
                // The hall is stored in Boss before the battle mode starts. With another kind of
                // battle controller the cast gives null and no mode is entered.
                return;
            case ResultType.Fail_IsAlreadyUsedCellByAnother: Refusal.Pop_Plain(Str_UI_GuildBossStage_FailMsgAnotherPlayerChallenge); break;
            case ResultType.Fail_AlreadyUsedRedisLock or ResultType.Fail_YouAlreadyUsedAnotherCell or ResultType.Fail_ThisCellIsAlreadyClearCell
                or ResultType.Fail_AlreadyClear:
                RulesLog.Warning(text);
                break;
            default:
                JWWW.SendError("GuildBoss", text);
                RulesLog.Error(text);
                // Returns rather than breaks, so an unknown result does not set off another round
                // of CR_Enter.
                return;
        }
        popDeckInfo.SetActive(false);
        CR_Enter();
    }
}
