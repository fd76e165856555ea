/*
 * Logs in a rich player, loads the main scene and waits until the campaign is being played, so
 * that derived tests start from a running battle. They change the mode with Enter and end a side
 * with Beat.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle.Modes;

/// <summary>A rich player at home in the campaign, from which a test enters another mode.</summary>
public abstract class ModeTest : GameTest
{
    protected ModeTest()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        // Done before the scene is loaded, so the campaign begins with this energy already at 0.
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay)!.Apply_Set(0);
        Stage.Current.LoadScene("GameMain");
        Game.Until(static () => CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true });
    }

    /// <summary>
    /// Read anew at each use, because a change of mode puts another controller in its place.
    /// </summary>
    protected static CompBattleController Battle => CompBattleController.Instance!;

    protected static bool IsHome => CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true, IsGamePaused: false };

    protected T Enter<T>(ModeId modeId) where T : CompBattleController_Mode
    {
        CompGameMain.Instance!.Change_Mode(modeId, WindowId.Empty);
        Game.Until(static () => CompBattleController.Instance is T { IsPlaying: true });
        return (T)Battle;
    }

    /// <summary>As the team's last shot would.</summary>
    protected void Beat(AllyFlagsType side)
    {
        // Waits for somebody to stand on that side, as a kill before the actors appear would find
        // nobody.
        Game.Until(() => CompBattleController.IsAtLeastOne_CompActor(side));
        CompBattleController.Kill_Ally(side);
    }
}
