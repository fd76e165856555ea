/*
 * Holds at most one pending player action, together with its type and its playing and blocked
 * states. Set_ReservedNextAction accepts an action only while the slot is empty, idle and not
 * blocked, and Play_Action runs it. The slot stays taken after the action returns, so
 * Clear_ReservedNextAction must be called before another can be reserved.
 */
namespace ROzuredura;

public enum ReservedNextActionType
{
    Null, Rush, GoBossMode, GoDealBossMode, GoWorldBossMode, GoJourneyMode, GoRankingPVPMode, GoGuildBossMode, Comback, Restart
}

/// <summary>One slot for what the player has asked for: it runs as soon as the stage plays.</summary>
public sealed class ReservedNextUserActionInfo
{
    public ReservedNextActionType reservedNextUserActionType;
    public Action? action;
    public bool isPlaying;
    public bool isBlocked;

    public bool HasAction => action != null;
    public bool CanPlayAction => !isBlocked && !isPlaying && HasAction;

    /// <summary>
    /// Reading this is not silent: a refusal logs a warning with the first reason that applies, in
    /// the order blocked, playing, taken. HasAction answers quietly whether the slot is filled.
    /// </summary>
    public bool Can_SetReservedNextAction
    {
        get
        {
            if (!isBlocked && !isPlaying && !HasAction) return true;
            RulesLog.Warning($"The next action is {(isBlocked ? "blocked" : isPlaying ? "playing" : $"taken by {reservedNextUserActionType}")}.");
            return false;
        }
    }

    /// <summary>
    /// Types without a case, such as GoWorldBossMode, GoGuildBossMode and Restart, give an empty
    /// text. A new type does the same until it gets a case here.
    /// </summary>
    public string ReservedMessage => reservedNextUserActionType switch
    {
        ReservedNextActionType.Rush => JTableManager.Get_String(Str_UI_Etc_ReservedRush),
        ReservedNextActionType.GoBossMode => JTableManager.Get_String(Str_UI_Etc_ReservedDailyBoss),
        ReservedNextActionType.GoDealBossMode => JTableManager.Get_String(Str_UI_Etc_ReservedLegendaryBoss),
        ReservedNextActionType.GoJourneyMode => JTableManager.Get_String(Str_UI_Etc_ReservedJourney),
        ReservedNextActionType.GoRankingPVPMode => JTableManager.Get_String(Str_UI_Etc_ReservedRankingPvp),
        ReservedNextActionType.Comback => JTableManager.Get_String(Str_UI_Etc_ReservedComeback),
        _ => "",
    };

    /// <summary>
    /// Returns true only if the action was stored. An existing reservation is never replaced, so
    /// the first request wins until the slot is cleared.
    /// </summary>
    public bool Set_ReservedNextAction(ReservedNextActionType p_ReservedNextActionType, Action? p_Action)
    {
        if (p_ReservedNextActionType == ReservedNextActionType.Null || p_Action == null)
        {
            RulesLog.Error("A reservation needs a type and an action.");
            return false;
        }
        if (!Can_SetReservedNextAction) return false;
        reservedNextUserActionType = p_ReservedNextActionType;
        action = p_Action;
        return true;
    }

    public bool Play_Action()
    {
        // A block is an expected state and is logged as information, and the reservation is kept
        // for a later try. The refusals below are logged as errors.
        if (isBlocked)
        {
            RulesLog.Info("The next action is blocked.");
            return false;
        }
        if (!CanPlayAction)
        {
            RulesLog.Error(isPlaying ? "The next action is playing already." : "There is no next action.");
            return false;
        }
        // Set before the call, so an action that tries to play or reserve again is refused while
        // it runs. Nothing here resets it, not even when the action returns or throws; that is
        // left to Clear_ReservedNextAction.
        isPlaying = true;
        action!();
        return true;
    }

    /// <summary>
    /// Lifts a block as well, so a block that has to outlast the clearing must be set again
    /// afterwards.
    /// </summary>
    public void Clear_ReservedNextAction()
    {
        reservedNextUserActionType = ReservedNextActionType.Null;
        action = null;
        isPlaying = false;
        isBlocked = false;
    }

    public void Block_Set(bool p_IsBlocked) => isBlocked = p_IsBlocked;
}
