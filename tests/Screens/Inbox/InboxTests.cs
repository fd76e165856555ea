/*
 * Checks the inbox screen: taking one gift or all of them, the opened mail, gifts that do not fit,
 * and pages. The constructor empties the rich player's inbox, so a test sees just the mail it
 * sends. Send writes straight into the player's data and comes before Open, which creates the
 * screen. Results are read from the asset counts, the mail still useable and the texts on screen.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens;

public sealed class InboxTests : GameTest
{
    public InboxTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        // Walks a copy, because deleting from the list while it is being walked would break the
        // loop.
        foreach (AssetInboxItem mail in Inbox.AssetInboxItem_List.ToArray()) Inbox.Apply_Delete_Inbox(mail);
    }

    private SubPlayerData_Inbox Inbox => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Inbox>();

    [Fact]
    public void A_gift_is_taken_once_and_then_lies_with_the_opened_mail()
    {
        Send(AssetId.Asset_Gold, 500);
        Open();
        // Counted after sending and before taking, so the 500 can only come from the click.
        long gold = Count(AssetId.Asset_Gold);
        Game.Click("Mail/Take");
        Game.Wait(0.5);
        Assert.Equal(gold + 500, Count(AssetId.Asset_Gold));
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Wait(0.5);
        Assert.True(Game.Find("Empty").IsActive);
        Game.Click("Opened");
        Assert.NotNull(Game.Find("Mail/Used"));
    }

    [Fact]
    public void All_gifts_come_together_and_alike_ones_as_one()
    {
        Send(AssetId.Asset_Gold, 500);
        Send(AssetId.Asset_Gold, 200);
        Send(AssetId.Asset_DragonSoul, 7);
        Open();
        Game.Click("TakeAll");
        Game.Wait(0.5);
        // The two gold mails join as 500 + 200 = 700, beside the 7 of the other asset. Order sorts
        // the texts as strings, which puts "7" before "700".
        Assert.Equal(
            ["7", "700"],
            Game.Find("Main").Children.Where(static card => card.IsActive).Select(static card => card.Find("Count")!.Get<Text>()!.text).Order());
        Assert.True(Game.Find("Empty").IsActive);
    }

    [Fact]
    public void Among_the_opened_mail_nothing_is_left_to_take()
    {
        Send(AssetId.Asset_Gold, 500);
        Send(AssetId.Asset_Gold, 200);
        Open();
        Game.Click("Mail/Take");
        Game.Wait(0.5);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        // One mail is used by now. A minute past the latest expiry the other has run out too, so
        // both lie under Opened and TakeAll must add nothing.
        Game.DeviceUtcNow = Inbox.AssetInboxItem_List.Max(static mail => mail.expireTime).AddMinutes(1);
        // Moving the device clock is not enough; this makes the game's timer take its time from
        // it.
        JTimer.Set_UtcFromClientNow();
        Game.Wait(0.5);
        Game.Click("Opened");
        long gold = Count(AssetId.Asset_Gold);
        Game.Click("TakeAll");
        Game.Wait(0.5);
        Assert.Equal(gold, Count(AssetId.Asset_Gold));
    }

    [Fact]
    public void Old_mail_says_when_it_was_opened_or_until_when_it_waited()
    {
        Send(AssetId.Asset_Gold, 500);
        Send(AssetId.Asset_Gem, 5);
        List<AssetInboxItem> mails = Inbox.AssetInboxItem_List;
        (mails[0].isUsed, mails[0].usedTime) = (true, JTimer.Get_UTCNow().Date.AddHours(-9.5));
        // The used mail was opened 9.5 hours before midnight, at 14:30 UTC, and reads 3:30 PM.
        // This one ends at 23:59 UTC and reads 12:59 AM of the next day. Both are shown one hour
        // ahead of UTC. The expected texts have a narrow no-break space before AM and PM.
        mails[1].expireTime = JTimer.Get_UTCNow().Date.AddMinutes(-1);
        Open();
        Game.Click("Opened");
        Assert.Equal(("Opened 3/1/2026 3:30:00\u202FPM", "Kept until 3/2/2026 12:59:00\u202FAM"), (Game.TextOf("Taken"), Game.TextOf("Kept")));
    }

    [Fact]
    public void What_does_not_fit_is_asked_about_first()
    {
        AssetMoney warmer = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_SuperEggBoost)!;
        Send(AssetId.Asset_SuperEggBoost, 3);
        Send(AssetId.Asset_Gold, 200);
        Open();
        // States what the test rests on: the asset is already at its maximum, so three more cannot
        // fit.
        Assert.Equal(warmer.MaxCount, warmer.Count);
        Game.Click("TakeAll");
        Game.Wait(0.5);
        Game.Click("JPopWindow/Buttons/Sub");
        Game.Wait(0.6);
        // The gold was taken without a question. Declining leaves the one mail that did not fit.
        Assert.Single(Inbox.Get_UseableAssetInboxItem_List(Game.DeviceUtcNow));
    }

    /// <summary>Whoever looks away is asked nothing any more when he comes back.</summary>
    [Fact]
    public void What_came_before_a_question_that_nobody_answered_is_shown_all_the_same()
    {
        Send(AssetId.Asset_Gold, 200);
        Send(AssetId.Asset_SuperEggBoost, 3);
        Open();
        Game.Click("TakeAll");
        Game.Wait(0.5);
        // Closes the question with neither answer. The 200 gold taken before it must still be
        // shown, and the mail in question must stay.
        JPop.PopWindowClose();
        Game.Wait(0.5);
        Assert.Equal("200", Game.TextOf("CompGUIJPopWindowItem_Reward/Count"));
        Assert.Equal(AssetId.Asset_SuperEggBoost, Assert.Single(Inbox.Get_UseableAssetInboxItem_List(Game.DeviceUtcNow)).asset!.assetId);
    }

    [Fact]
    public void Many_mails_fill_pages()
    {
        for (int i = 0; i < 46; i++) Send(AssetId.Asset_Gold, i + 1);
        Open();
        // One page holds 45 mails, so 46 make two pages with one mail on the last. The button's 15
        // is a separate number, not the page size.
        Assert.Equal(("1", "2", "Take 15"), (Game.TextOf("Pages/Have"), Game.TextOf("Pages/Most"), Game.TextOf("TakeAll")));
        Game.Click("Pages/Next");
        // The second click has no further page to go to and must stay on the last one.
        Game.Click("Pages/Next");
        Assert.Single(Game.Find("Mails").Children, static mail => mail.IsActive);
        Game.Click("Opened");
        // No mail has been opened, so the page controls must be hidden altogether.
        Assert.All(Game.Find("Pages").Children, static part => Assert.False(part.IsActive));
    }

    private void Send(string p_AssetId, long p_Count) =>
        Inbox.Apply_Add_Inbox("Str_InboxMsg_LunchParcel", null, AssetCountable.Create_Asset(p_AssetId, p_Count, Game.PlayerData)!, 7);

    private long Count(string p_AssetId) => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetMoney>(p_AssetId)!.Count;

    private void Open()
    {
        JResources.Load("GUI/Prefab/GUIInbox_Prefab")!.Create();
        Game.Wait(0.5);
    }
}
