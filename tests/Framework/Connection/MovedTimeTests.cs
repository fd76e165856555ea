namespace ROzuredura.Tests.Framework.Connection;

/// <summary>Developers look at tomorrow from their console.</summary>
public sealed class MovedTimeTests : OnlineTest
{
    private static SubPlayerData_Login Books => JPlayerDataManager.MyPlayerData.SubPlayerData_Login;

    [Fact]
    public void Tomorrow_comes_once_and_stays()
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        Online.Enter();
        Online.Flush();
        for (int days = 1; days <= 2; days++)
        {
            CheatActionItem_LogIn_TimeAdd.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), 86400);
            Game.Frame();
            Online.Flush();
            Assert.Equal(1 + days, Books.LocalTime_ConnectionTotalDays);
            AssertAhead(days);
            Hatch();
            Online.Flush();
            AssertAhead(days);
        }

        Online.KillGame();
        Online.StartGame();
        Online.Enter();
        Hatch();
        Online.Flush();
        AssertAhead(2);
        Assert.Equal((3, 3L), (Books.LocalTime_ConnectionTotalDays, HatchCount));
    }

    private void AssertAhead(int days) => Assert.Equal(days * 24, (JTimer.Get_UTCNow() - Online.Now).TotalHours, 0.01);
}
