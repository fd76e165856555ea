/*
 * Checks that a notice pays its reward once, that a known notice is recognised by its id, and how
 * many paid ids are kept. Apply_Set announces a notice and Apply_GetReward, run inside Act, pays
 * for it.
 */
namespace ROzuredura.Tests.Rules.Player.Notifications;

public class NoticeTests : PlayerTest
{
    private SubPlayerData_Notice Notice => Get<SubPlayerData_Notice>();

    [Fact]
    public void Each_notice_pays_once()
    {
        Start();
        // No notice has been set yet, so there is nothing to pay.
        Act(() => Assert.False(Notice.Apply_GetReward()));

        Assert.True(Notice.Apply_Set(" 1 ", "Hello", Now, "English"));
        // The id is compared without its surrounding blanks, so this is the same notice: the
        // answer is false, but the text is still replaced.
        Assert.False(Notice.Apply_Set("1", "안녕", Now, "Korean"));
        Assert.Equal("안녕", Notice.message);
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Notice));
        Act(() => Assert.True(Notice.Apply_GetReward()));
        Act(() => Assert.False(Notice.Apply_GetReward()));

        Assert.Equal(50, CountOf(AssetId.Asset_GemFree));
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Notice));
    }

    [Fact]
    public void Ten_rewarded_notices_are_remembered()
    {
        Start();
        for (int i = 0; i < 11; i++)
        {
            Assert.True(Notice.Apply_Set($"{i}", "", Now, ""));
            Act(() => Notice.Apply_GetReward());
        }
        // Ids 0 to 10 were paid, and only the last ten are kept. So 1 is still known, while 0 has
        // dropped out and counts as new.
        Assert.False(Notice.Apply_Set("1", "", Now, ""));
        Assert.True(Notice.Apply_Set("0", "", Now, ""));
    }
}
