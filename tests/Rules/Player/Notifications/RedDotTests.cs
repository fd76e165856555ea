/*
 * Checks the tree of red dots, where a dot is lit by its own keys or by a lit child and can be
 * held out by disable keys. Most tests call Put_Out after Start so that they begin with no keys
 * set. They then change keys on the lower dots and read the state, or the events, of the dots
 * above. The rest cover unknown ids, adding from the tables again, and destroying a dot.
 */
namespace ROzuredura.Tests.Rules.Player.Notifications;

public class RedDotTests : PlayerTest
{
    private SubPlayerData_Abstract_Noti Dots => Player.SubPlayerData_Noti;

    [Fact]
    public void A_lit_dot_lights_what_is_above_it_and_nothing_else()
    {
        Start();
        Put_Out();
        Dots.Apply_AddKey(NotiInfoId.HudTab_GuildBossPlayble, "Ticket");

        // The light climbs two levels, from the boss dot to the guild dot and on to
        // MainMenu_Playable, and no other dot may be on.
        Assert.Equal(
            [NotiInfoId.HudTab_GuildBossPlayble, NotiInfoId.MainMenu_GuildPlayble, NotiInfoId.MainMenu_Playable],
            Dots.notiInfo_Dic.Values.Where(i => i.IsOn).Select(i => i.id).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void A_disabled_dot_is_out_but_lets_others_light_its_parent()
    {
        Start();
        Put_Out();
        Dots.Apply_AddKey(NotiInfoId.MainMenu_DailyBoss, "Enable");
        // Two disable keys outweigh the Enable key, and a dot held out like this does not light
        // its parent either.
        Dots.Apply_AddDisableKey(NotiInfoId.MainMenu_DailyBoss, "Locked", "Locked too");
        Assert.False(Dots.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Playable));
        // A sibling without disable keys is enough to light the shared parent.
        Dots.Apply_AddKey(NotiInfoId.MainMenu_DealBoss, "Enable");
        Assert.True(Dots.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Playable));

        Dots.Apply_RemoveDisableKey(NotiInfoId.MainMenu_DailyBoss, "Locked");
        // The key "Locked too" is still there, so removing one of the two is not enough.
        Assert.False(Dots.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_DailyBoss));
        Dots.Apply_ClearDisableKey(NotiInfoId.MainMenu_DailyBoss);
        // The Enable key survived the whole time, so the dot comes back without being added again.
        Assert.True(Dots.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_DailyBoss));
    }

    [Fact]
    public void Listeners_hear_of_every_change_below_them()
    {
        Start();
        Put_Out();
        List<bool> heard = [];
        Action<bool> listener = heard.Add;
        Dots.Add_Event(NotiInfoId.MainMenu, listener);

        Dots.Apply_AddKey(NotiInfoId.MainMenu_Notice, "A");
        // Neither this repeated key nor the removal of the absent B below changes whether the dot
        // is lit.
        Dots.Apply_AddKey(NotiInfoId.MainMenu_Notice, "A");
        Dots.Apply_RemoveKey(NotiInfoId.MainMenu_Notice, "B");
        Dots.Apply_ClearKeyOnlyInChildren(NotiInfoId.MainMenu_ParentNotice);
        Dots.Remove_Event(NotiInfoId.MainMenu, listener);
        // Comes after Remove_Event. Were it still heard, the list would end in true.
        Dots.Apply_AddKey(NotiInfoId.MainMenu_Notice, "A");

        Assert.Equal([true, true, true, false, false], heard);
    }

    [Fact]
    public void An_unknown_dot_is_reported_and_changes_nothing()
    {
        Start();
        Assert.False(Dots.Get_NotiInfo_IsOn("Unknown"));
        Assert.False(Dots.Apply_AddKey("Unknown", "A"));
        Assert.False(Dots.Apply_AddChildren(NotiInfoId.MainMenu, "Unknown"));
        Assert.False(Dots.Has_NotiInfo("Unknown"));
        // Four calls answer false but only three errors are left, so one of them treats an unknown
        // id as a normal answer.
        Assert.Equal(3, TakeErrors().Length);
    }

    [Fact]
    public void The_same_tables_add_nothing_twice()
    {
        Start();
        string before = Player.Create_PlayerDataXmlString();
        // True here means that the tables were accepted, not that something was added: the saved
        // state stays the same to the letter.
        Assert.True(Dots.AddDataFromTable(Player.table));
        Assert.Equal(before, Player.Create_PlayerDataXmlString());
        Assert.True(Dots.notiInfo_Dic.Count > NotiInfoId.All.Length);
    }

    [Fact]
    public void A_destroyed_dot_leaves_no_links()
    {
        Start();
        Assert.True(Dots.Apply_Destroy(NotiInfoId.MainMenu_ParentNotice));
        // A link is stored on both sides, in the parent's child list and in the child's parent
        // list, and both must be cut or one would point at a dot that is gone.
        Assert.DoesNotContain(NotiInfoId.MainMenu_ParentNotice, Dots.Get_NotiInfo(NotiInfoId.MainMenu)!.childrenNotiInfoId_List);
        Assert.Empty(Dots.Get_NotiInfo(NotiInfoId.MainMenu_Notice)!.parentsNotiInfoId_List);
        Assert.False(Dots.Apply_Destroy(NotiInfoId.MainMenu_ParentNotice));
    }

    /// <summary>A new player's first market is already announced.</summary>
    private void Put_Out()
    {
        // The keys are copied first, so the loop does not depend on the dictionary staying
        // unchanged while dots are cleared.
        foreach (string id in Dots.notiInfo_Dic.Keys.ToList()) Dots.Apply_ClearKey(id);
    }
}
