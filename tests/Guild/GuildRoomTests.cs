/*
 * Checks that a guild's chat holds earlier talk and that a member answers when called by name. The
 * test joins by two requests, opens the chat and reads its lines as the player sees them. Lines
 * reads the rows anew at each use, so waits notice new messages.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Guild;

/// <summary>The chat of a guild whose other members live on the game server.</summary>
public sealed class GuildRoomTests : OnlineTest
{
    private static string[] Lines =>
    [
        .. CompGUIChat.Instance!.fullChatListTf.Children.Where(static line => line.ActiveSelf).Select(static line => line.Get<CompGUIChatItem>()!)
            .Select(static item => item.senderText.text + item.messageText.text),
    ];

    [Fact]
    public void The_others_have_talked_before_and_answer_who_calls_them()
    {
        Online.StartGame();
        Online.Enter();
        GuildJoinResponse list = Join(new() { actionType = GuildJoinRequest.ActionType.SelectNetDataGuildList });
        // Each guild comes as its own compressed XML record.
        NetDataGuild guild = list.openNetDataGuildBinaryList.Select(static record => XmlUtil.Deserialize<NetDataGuild>(EncodeUtil.Decompress(record), out _)!)
            .First(static guild => guild.memberCount is > 6 and < 10);
        Join(new() { actionType = GuildJoinRequest.ActionType.GuildJoin, dataGuild = guild.ConvertToDataGuild() });
        double lastFlush = JWWW.LastResponseRealtime;
        CompGUIChat.Create();
        CompGUIChat.Instance!.ToggleSetActiveChatGo(true);
        Online.Until(static () => Lines.Length > 0);

        // Cuts the name out of the line: "[A]Mira : Hello" gives "[A]Mira" and then "Mira".
        string name = Lines[0].Split(" : ")[0].Split(']')[^1];
        CompGUIChat.Instance.SendChatMessage($"Thank you, {name}!");
        int before = Lines.Length;
        // The own message holds the name without " : ", so only a line sent by that member ends
        // the wait.
        Online.Until(() => Lines.Skip(before).Any(line => line.Contains($"{name} : ", StringComparison.Ordinal)), 120);
        Assert.Single(Lines, line => line.Contains("Thank you", StringComparison.Ordinal));
        // The whole talk must pass without another answer to a JWWW request.
        Assert.Equal(lastFlush, JWWW.LastResponseRealtime);
    }

    private GuildJoinResponse Join(GuildJoinRequest request) =>
        Online.Ask<GuildJoinResponse>(done => new JWWW.RequestExecutor_GuildJoin(request, done));
}
