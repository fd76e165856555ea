/*
 * Links a Google or Apple account to the current player. Each public method checks that its market
 * fits and the account is not linked yet, then Connect asks the platform and sorts its answer. If
 * the account already belongs to another player, the platform's conflict dialog decides and
 * Resolve acts on the choice.
 */
namespace ROzuredura;

/// <summary>Links the player's game to an account that he has elsewhere.</summary>
public sealed partial class JMarketPlatform
{
    public void DozaConnectGoogle(Action<bool> p_Done)
    {
        // When the condition fails nothing happens and p_Done is not called, so a caller must not
        // wait for it.
        if (marketPlatformType == MarketPlatformType.Google && !IsGoogleLogIned) Connect(AuthV4.ProviderType.GOOGLE, p_Done);
    }

    public void DozaConnectGameCenter(Action<bool> p_Done)
    {
        if (marketPlatformType == MarketPlatformType.Apple && !IsGameCenterLogIned) Connect(AuthV4.ProviderType.APPLE, p_Done);
    }

    private void Connect(AuthV4.ProviderType p_Provider, Action<bool> p_Done)
    {
        if (authPlatformType != AuthPlatformType.Market) return;
        AuthV4.Helper.connect(p_Provider, (result, _) =>
        {
            switch (result.code)
            {
                case ResultAPI.Code.Success: p_Done(true); break;
                case ResultAPI.Code.AuthV4ConflictPlayer: AuthV4.Helper.showConflict((chosen, player) => Resolve(chosen, player, p_Done)); break;
                // Cancelling an Apple login opens the platform's dialog without calling p_Done;
                // the same code from another provider falls to the default and reports false.
                case ResultAPI.Code.AuthV4AppleLoginCancel when p_Provider == AuthV4.ProviderType.APPLE: AuthV4.Helper.showGameCenterLoginCancelDialog(); break;
                default:
                    RulesLog.Warning($"p_Result.code : {result.code}");
                    p_Done(false);
                    break;
            }
        });
    }

    /// <summary>The account has a game of its own. Whoever chooses that one starts again as its player.</summary>
    private static void Resolve(ResultAPI p_Result, AuthV4.PlayerInfo? p_Player, Action<bool> p_Done)
    {
        // Any result but a change of player counts as not linked.
        if (p_Result.code != ResultAPI.Code.AuthV4PlayerChange)
        {
            p_Done(false);
            return;
        }
        // The chosen player is stored before the reset that restarts the game. p_Done is not
        // called on this path.
        dozaPlayerInfo = p_Player;
        JKernel.ResetAll();
    }
}
