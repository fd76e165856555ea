/*
 * Follows a mail from its creation through expiry and use to deletion, along with the red dot it
 * lights. Mails are added and deleted inside Act, while the lists of usable mails are asked with
 * an explicit time, so expiry needs no waiting.
 */
namespace ROzuredura.Tests.Rules.Player.Inbox;

public class InboxTests : PlayerTest
{
    [Fact]
    public void A_mail_can_be_received_up_to_its_last_moment()
    {
        // The arguments of a mail are text ids themselves: Str_A and Str_B are looked up first and
        // then put into the placeholders of Str_Mail.
        Start(t => t.Text("Str_Mail", "{0} from {1}").Text("Str_A", "Gold").Text("Str_B", "us"));
        var inbox = Get<SubPlayerData_Inbox>();
        AssetInboxItem mail = null!;
        int added = 0;
        inbox.OnApplied_AddInbox += _ => added++;

        Act(() => mail = inbox.Apply_Add_Inbox("Str_Mail", ["Str_A", "Str_B"], Value(AssetId.Asset_Gold, 3), 30));

        Assert.Equal(("Gold from us", 1, TimeSpan.FromDays(30)), (mail.Title, added, mail.Get_Period()));
        Assert.Equal([mail], inbox.Get_UseableAssetInboxItem_List(Now.AddDays(30)));
        // The end is inclusive: at exactly 30 days the mail is still usable, one tick later it is
        // not.
        Assert.Empty(inbox.Get_UseableAssetInboxItem_List(Now.AddDays(30).AddTicks(1)));
        mail.isUsed = true;
        Assert.Empty(inbox.Get_UseableAssetInboxItem_List(Now));
        // The mail is marked as used by now, and it still counts as expired on day 31.
        Assert.True(inbox.IsExist_ExpiredInbox(Now.AddDays(31)));
    }

    [Fact]
    public void Every_mail_keeps_the_red_dot_lit_until_it_is_gone()
    {
        Start();
        var inbox = Get<SubPlayerData_Inbox>();
        List<AssetInboxItem> mails = [];
        Act(() =>
        {
            for (int i = 0; i < 2; i++) mails.Add(inbox.Apply_Add_Inbox("", null, Value(AssetId.Asset_Gold, 1), 1));
        });
        foreach (AssetInboxItem mail in mails)
        {
            // On the second pass this proves that deleting the first mail did not put the dot out
            // while another remained.
            Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Inbox));
            Act(() => inbox.Apply_Delete_Inbox(mail));
        }
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Inbox));
        Assert.Empty(inbox.AssetInboxItem_List);
    }
}
