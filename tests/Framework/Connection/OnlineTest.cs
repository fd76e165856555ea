using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Connection;

/// <summary>Tests on a device with its game server. An error line that the test does not take fails it.</summary>
public abstract class OnlineTest : IDisposable
{
    protected OnlineGame Online { get; } = new();
    protected GameHost Game => Online.Game;
    protected Wire Wire => Online.Wire;

    protected static SubPlayerData_Action Actions => JPlayerDataManager.MyPlayerData.SubPlayerData_Action;

    protected static long HatchCount => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().CommonSpawnCount;

    public void Dispose()
    {
        Online.Dispose();
        GC.SuppressFinalize(this);
        Assert.Empty(Game.Errors);
    }

    /// <summary>At home in the campaign, with cheats allowed.</summary>
    protected void Enter_AsRichPlayer()
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        Online.Enter();
        RichPlayer.Fill(Game.PlayerData, JTimer.Get_UTCNow());
        Online.Flush();
        Stage.Current.LoadScene("GameMain");
        Online.Until(static () => CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true } && !JPop.IsPopLoadingShow);
    }

    protected static void Hatch()
    {
        var action = ActionItem_Character_AddCommon.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow());
        Assert.Equal(ActionResultType.Success, action.actionResultType);
    }

    protected CommonResponse Success(params ActionItem[] serverActions) => new()
    {
        gameServerResult = GameServerResult.SUCCESS, uid = JWWW.Instance.Uid, serverTime = Online.Now,
        actionResponseInfo = { serverActionItemList = [.. serverActions] },
    };
}
