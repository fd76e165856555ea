using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Quests;

/// <summary>The ways that the shipped tutorial shows, gone step by step.</summary>
public sealed class GuideTests : GameTest
{
    /// <summary>There as soon as a quest is fulfilled, as long as nobody is chosen for a battle, and until a promise is made.</summary>
    private static readonly string[] _passing = [Kit.WayBackLabel, "QuestReward", "EmptyTeam", "MakePromise"];

    /// <summary>The way onward, for when no wild dragon of this place can be won over any more.</summary>
    private const string LastResort = "SearchDragon";

    [Theory]
    [MemberData(nameof(Guides))]
    public void Every_arrow_leads_to_its_goal(string guide)
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        PlayerData player = JPlayerDataManager.MyPlayerData;
        for (int i = 0; i < 9; i++) CheatActionItem_Character_Add.Run(player, JTimer.Get_UTCNow(), "Campaign_Neutral", "dragon_neutral_rare_thimble_0");
        player.Get_SubPlayerData<SubPlayerData_Campaign>().Apply_CurrentWorld("Campaign_Fire");
        Game.Open(WindowId.Empty);
        var campaign = JResources.Load(
            ResourceManager.GetPrefabPath_BattleController($"{ModeId.Campaign}"))!.Create().Get<CompBattleController_Campaign>()!;
        Game.Until(() => campaign.IsPlaying);
        List<string> way = JTableManager.RootTable!.Get_SubTable<SubTable_Guide>().Get_Item(guide)!.targetLabel_List;
        Assert.Equal([Kit.WayBackLabel, "QuestReward"], way[^2..]);
        foreach (string label in way.Except(_passing))
        {
            Game.Wait(0.5);
            // From here on others would have to answer.
            if (Game.Errors.RemoveAll(static line => line.Contains("No game server", StringComparison.Ordinal)) > 0) return;
            var target = JGameObject_Label.Find<JGameObject_GuideArrowTarget>(label);
            Assert.True(target != null, $"{label} is not on the screen.");
            Assert.True(Get_Depth(target.Node.GetInParents<Canvas>()!).CompareTo(Get_Depth(JPop.Instance.jPopGuideArrow.canvas)) < 0, $"{label} hides the arrow.");
            if (label == LastResort) continue;
            target.Node.GetInParents<ScrollView>()?.ScrollTo(target.Node);
            Game.Click(target.Node.GetInParents<Button>()!.Node);
        }
        // A hand held out to a wild dragon asks for the server, and there is none here.
        Game.Errors.RemoveAll(static line => line.Contains("No game server", StringComparison.Ordinal));
    }

    private static (int Layer, int Order) Get_Depth(Canvas canvas) => (canvas.Node.Layer, canvas.order);

    public static TheoryData<string> Guides()
    {
        using var host = new RulesHost(new TestSurroundings()).Enter();
        return [.. GameContent.Load("English").Get_SubTable<SubTable_Guide>().tableItem_Dic.Keys];
    }
}
