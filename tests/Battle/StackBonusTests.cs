/*
 * Checks the charge box that collects points and gives a reward for each full hundred. The
 * constructor logs a player in and creates the box from its prefab; Add then puts points into the
 * player's data, and the tests read the box's gauge, effects and touch lock. Opening takes time:
 * touches are locked at first, and come back together with the reward window.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle;

public sealed class StackBonusTests : GameTest
{
    private readonly CompGUIStackBonus _bonus;

    public StackBonusTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        _bonus = JResources.Load("GUI/Prefab/GUIChargeBox_Prefab")!.Create().Get<CompGUIStackBonus>()!;
        Game.Frame();
    }

    private SubPlayerData_StackBonus Bonuses => Game.PlayerData.Get_SubPlayerData<SubPlayerData_StackBonus>();

    /// <summary>
    /// 100 points make one pick. 40 fill the first gauge to 0.4; 250 give two picks, a full first
    /// gauge, and the remaining 50 fill the second to 0.5.
    /// </summary>
    [Theory]
    [InlineData(40, "40", "0", 0.4f, 0, "Charging")]
    [InlineData(250, "250", "2", 1, 0.5f, "Full")]
    public void The_gauge_follows_the_points(int p_Points, string p_Text, string p_Picks, float p_First, float p_Second, string p_State)
    {
        Add(p_Points);
        Assert.Equal((p_Text, p_Picks), (_bonus.currStackPointText!.text, _bonus.pickableCountText!.text));
        Assert.Equal(
            (p_First, p_Second, p_State),
            (_bonus.chargingProgressImage!.fillAmount, _bonus.fullProgressImage!.fillAmount, _bonus.fullStateGroup!.selectedId));
    }

    [Fact]
    public void The_reward_comes_when_the_chest_has_opened()
    {
        Add(130);
        // Exactly one grade effect may be lit. Its name is kept, because the opened chest must
        // show the same grade.
        string grade = Assert.Single(_bonus.fullGradeEffectList, static effect => effect.ActiveSelf).Name;
        Game.Click("GUIChargeBox/Open");
        Game.Wait(0.5);
        Assert.Equal(grade, Assert.Single(_bonus.openGradeEffectArray, static effect => effect.ActiveSelf).Name);
        // Half a second in, both must be false: touches are locked and no window is up yet.
        Assert.False(JTouchInput.AllowUIInput || JPop.IsPopWindowShow);
        Game.Wait(1);
        Assert.True(JTouchInput.AllowUIInput && JPop.IsPopWindowShow);
        Assert.Equal(30, Bonuses.GetStackPoint(_bonus.stackBonusId));
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Wait(0.5);
        Assert.True(Game.Find("GUIChargeBox/Closed").IsActive);
    }

    /// <summary>The game hears late of a reward that was put away while the server was asked.</summary>
    [Fact]
    public void A_chest_that_opens_again_is_not_closed_for_the_last_reward()
    {
        Add(230);
        Game.Click("GUIChargeBox/Open");
        Game.Wait(1.5);
        Game.Press(Key.Return);
        // Called directly with no wait after the key, so the second opening begins before the end
        // of the first has been dealt with. Two picks from 230 leave 30.
        _bonus.OnPickButtonClicked();
        Game.Wait(2);
        Assert.True(JTouchInput.AllowUIInput && JPop.IsPopWindowShow);
        Assert.Equal(30, Bonuses.GetStackPoint(_bonus.stackBonusId));
    }

    [Fact]
    public void Too_few_points_open_nothing()
    {
        Add(99);
        Game.Click("GUIChargeBox/Open");
        Assert.True(JTouchInput.AllowUIInput && !JPop.IsPopWindowShow);
        Assert.Equal(99, Bonuses.GetStackPoint(_bonus.stackBonusId));
    }

    [Fact]
    public void A_chest_that_goes_while_it_opens_gives_the_touches_back()
    {
        Add(100);
        Game.Click("GUIChargeBox/Open");
        // The box is destroyed while it holds the touch lock, so its removal must release the
        // lock, or the interface would stay dead.
        _bonus.Node.Destroy();
        Game.Frame();
        Assert.True(JTouchInput.AllowUIInput);
    }

    /// <summary>
    /// The gauge test reads the texts right after this call, so the display has to follow without a
    /// frame in between.
    /// </summary>
    private void Add(int p_Points) => Bonuses.Apply_Add_Stack(_bonus.stackBonusId, p_Points);
}
