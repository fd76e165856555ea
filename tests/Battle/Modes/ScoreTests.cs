/*
 * Puts single score boards on an otherwise bare canvas, without a battle, and checks the numbers
 * and bars they show. Show places a board on the current stage, Fighter makes a party member with
 * a given damage, and Value reads the displayed number back. The login in the constructor comes
 * first because Fighter takes its dragon from the player's data.
 */
using System.Globalization;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle.Modes;

public sealed class ScoreTests : GameTest
{
    public ScoreTests() => RichPlayer.LogIn(GameContent.Load("English"));

    [Theory]
    [InlineData(1200, 1170, "1,200", "(-30)")]
    [InlineData(1200, 1200, "1,200", "(0)")]
    [InlineData(4000, 5000, "4,000", "(+1,000)")]
    public void Points_count_up_beside_what_they_are_measured_by(long before, long after, string previous, string delta)
    {
        CompGUIBattleScore score = Show(CompGUIBattleScore.Create(RectShape.Of(400, 140))).Get<CompGUIBattleScore>()!;
        score.Play(before, after);
        Assert.Equal(("0", previous, delta), (score.currScoreText.text, score.prevScoreText.text, score.deltaScoreText.text));
        // The count runs from 0, not from the earlier score. Halfway through, 1,170 points should
        // read between 468 and 702; the next wait goes half a duration past the end, where the
        // number must be exact.
        Game.Wait(score.delay + score.duration / 2);
        Assert.InRange(Value(score), after * 0.4, after * 0.6);
        Game.Wait(score.duration);
        Assert.Equal(after, Value(score));
    }

    [Fact]
    public void The_whole_damage_is_cut_not_rounded()
    {
        CompGUIBattleTotalDamageResult result =
            Show(CompGUIBattleTotalDamageResult.Create(RectShape.Of(400, 140))).Get<CompGUIBattleTotalDamageResult>()!;
        // Together 1099.9, which has to be shown as 1099; rounding would give 1100.
        result.partyMember_List = [Fighter(1000.5f), Fighter(99.4f)];
        result.Play();
        Game.Wait(3);
        Assert.Equal(1099, Value(result));
    }

    [Fact]
    public void No_neighbour_stands_before_the_share_of_whoever_did_more()
    {
        CompGUIPartyMemberDamageRanking ranking = Show(CompGUIPartyMemberDamageRanking.Panel()).Get<CompGUIPartyMemberDamageRanking>()!;
        // Given out of order on purpose: the bars must come out as 50, 100, 200, so the sorting
        // has to be the ranking's own work.
        ranking.partyMember_List = [Fighter(50), Fighter(200), Fighter(100)];
        ranking.Refresh();
        List<CompGUIDealRankItem> pillars = [];
        ranking.Node.GetAllInChildren(pillars);
        float[] shares = [.. pillars.Select(static pillar => pillar.dealProgressImage.fillAmount)];
        Assert.Equal(3, shares.Length);
        Assert.Equal(shares.Order(), shares);
    }

    private static PartyMember Fighter(float damage)
    {
        // The fighters are all made from the same dragon, so damage is the one thing that sets
        // them apart.
        DataCharacter dragon = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataCharacter_Dic.Values.First();
        PartyMember fighter = PartyMember.Create(dragon);
        fighter.totalRealDamage = damage;
        return fighter;
    }

    /// <summary>
    /// NumberStyles.Number accepts the group separators of the label, so "1,170" is read as 1170
    /// where the culture groups with commas.
    /// </summary>
    private static long Value(CompGUIScoreCount score) => long.Parse(score.currScoreText.text, NumberStyles.Number, CultureInfo.CurrentCulture);

    private static Node Show(Node board)
    {
        // The board must be on the stage before it is played, so that the frames which pass in
        // Game.Wait reach it.
        Stage.Current.Add(new Node("Canvas", RectShape.Fill()) { new Canvas(), board });
        return board;
    }
}
