/*
 * Checks the action history: how long entries are kept, and how an entry stores string ids that
 * become text only when it is read. Reading therefore needs the tables and the server's UTC
 * offset, while writing needs neither.
 */
namespace ROzuredura.Tests.Rules.Player.Actions;

public class ActionLogTests : PlayerTest
{
    [Fact]
    public void The_history_keeps_seven_days()
    {
        Start();
        SubPlayerData_Action book = Player.SubPlayerData_Action;
        book.Apply_ActionLog(ActionLogType.Action, Now, "exactly seven days");
        book.Apply_ActionLog(ActionLogType.Shop, Now.AddSeconds(1), "a second less");
        // With this entry the first is exactly seven days old and goes; the second, one second
        // younger, stays.
        book.Apply_ActionLog(ActionLogType.Action, Now.AddDays(7), "new");
        Assert.Equal(["a second less", "new"], book.actionLogInfo_List.Select(l => l.log));
    }

    [Fact]
    public void Names_are_looked_up_when_the_history_is_read()
    {
        SubTableItem_AssetMoney gold = TableFixture.Money(AssetId.Asset_Gold);
        gold.strId_Name = "Str_Gold";
        Start(t => t.Add(gold).Text("Str_Title", "Reward\nof the day").Text("Str_Gold", "Gold"));
        string log = SubPlayerData_Action.Create_ActionLogForAsset("Str_Title", [Value(AssetId.Asset_Gold, 5), Value(AssetId.Asset_Gold, 7)]);
        Assert.Equal("[strId:Str_Title] : [strId:Str_Gold] x5, [strId:Str_Gold] x7", log);

        // 20:30 UTC plus 540 minutes is 05:30 on the next day, in March. The token added without
        // an id reads as three dots, and the line break in the title becomes a space.
        var info = new ActionLogInfo { utcTime = new DateTime(2026, 2, 28, 20, 30, 0, DateTimeKind.Utc), log = log + " [strId:]" };

        Assert.Equal("[03/01 05:30] Reward of the day : Gold x5, Gold x7 ...", SubPlayerData_Action.Get_ActionLogString(Player.table, info, 540));
    }
}
