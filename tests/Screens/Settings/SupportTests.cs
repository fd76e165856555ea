/*
 * Plays through the settings of a running game: deleting the account, changing the language and
 * writing to support. The constructor starts the title and enters the battle, so each test begins
 * in play. The first two tests leave the battle for the starter scene and must call Enter() again
 * before they look at the result.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Screens.Settings;

/// <summary>What the settings offer to somebody who needs help, or who has enough.</summary>
public sealed class SupportTests : OnlineTest
{
    public SupportTests()
    {
        Online.StartTitle(hasMain: true);
        Enter();
    }

    [Fact]
    public void Who_deletes_his_game_begins_anew()
    {
        long uid = Game.PlayerData.uid;
        Open_Settings();
        // An uncommon character from the player's list joins the battle directly, so the account
        // is deleted while that ally is in play.
        DataCharacter unmet = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter_List(CharacterType.Uncommon)[0];
        CompBattleController.Instance!.Add_NewGoodAllyCharacter(unmet, default, false, true, false, 0, false, true);
        Assert.Null(Game.Stage.FindActive("Links"));
        Game.Click("Withdrawal");
        Press_Confirm();
        Online.Until(static () => !JPop.IsPopWaitingShow && JPop.IsPopWindowShow);
        Press_Confirm();
        Online.Until(() => Game.Stage.SceneName == JKernel.JGameStarterSceneName);
        Enter();
        Assert.NotEqual(uid, Game.PlayerData.uid);
        // Three seconds give a late window time to appear before its absence is checked.
        Game.Wait(3);
        Assert.False(JPop.IsPopWindowShow);
    }

    [Fact]
    public void Another_language_is_spoken_after_a_new_start()
    {
        Open_Settings();
        List<Toggle> languages = [];
        Game.Find("GUISetting/Languages").GetAllInChildren(languages);
        // The order of the toggles matters: the second one has to be Korean, as the last assertion
        // shows.
        Game.Click(languages[1].Node);
        Press_Confirm();
        Online.Until(() => Game.Stage.SceneName == JKernel.JGameStarterSceneName);
        Enter();
        Assert.Equal("Korean", JTableManager.RootTable!.SubTable_String!.language);
    }

    [Fact]
    public void A_letter_brings_along_what_help_needs()
    {
        ROzureduraConfig.Instance.emailAddress = "help@example.com";
        Open_Settings();
        Assert.NotNull(Game.Stage.FindActive("Mail"));
        var letter = new Uri(SupportMail.Create(Game.PlayerData));
        string[] lines = Uri.UnescapeDataString(letter.Query.Split("&body=")[1]).Split("\r\n");
        // The text is split at line breaks, so 25 pieces with an empty last one mean 24 lines,
        // each closed by a break.
        Assert.Equal(("mailto", "help@example.com", 25, ""), (letter.Scheme, $"{letter.UserInfo}@{letter.Host}", lines.Length, lines[^1]));
        Assert.Contains($"[Game ID] {Game.PlayerData.uid}", lines);
    }

    private void Enter()
    {
        // The tap sign alone is not enough, as a waiting panel may still be shown with it.
        Online.Until(() => Game.Stage.FindActive("Tap") != null && !JPop.IsPopWaitingShow);
        Game.Click("Tap");
        Online.Until(static () => CompBattleController.Instance is { IsPlaying: true, IsGamePaused: false } && !JPop.IsPopLoadingShow);
        JPop.PopTalkingSceneClose();
    }

    private void Open_Settings()
    {
        Game.Stage.Templates.Find("GUI/Prefab/GUISetting_Prefab")!.Create();
        Game.Wait(0.5);
    }

    private void Press_Confirm()
    {
        Game.Wait(0.4);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.4);
    }
}
