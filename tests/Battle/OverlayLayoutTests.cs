using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle;

/// <summary>What lies over a battle comes and goes by itself, so each picture is looked at for some seconds.</summary>
public sealed class OverlayLayoutTests : GameTest
{
    public static TheoryData<string> Pages => [.. CampaignPage.Pages.Keys.Concat(ModePage.Pages.Keys)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Everything_over_a_battle_has_its_place(string p_Page)
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.Open(WindowId.Empty);
        (CampaignPage.Pages.GetValueOrDefault(p_Page) ?? ModePage.Pages[p_Page])();
        HashSet<string> faults = [];
        for (int second = 0; second < 8; second++)
        {
            Game.Wait(1);
            foreach (Node root in Game.Stage.Roots) faults.UnionWith(LayoutFaults.StolenTouches(root).Concat(LayoutFaults.MixedWords(root)));
        }
        Game.TakeErrors();
        Assert.Empty(faults);
    }
}
