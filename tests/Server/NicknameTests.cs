/*
 * Tries names against the running server and checks the verdict, the name the client then shows
 * and the state the server has stored. One player takes a name first; a second one then asks for
 * the name of each case.
 */
using Result = ROzuredura.ChangeNicknameResponse.Result;

namespace ROzuredura.Tests.Server;

public sealed class NicknameTests : ServerTest
{
    [Theory]
    [InlineData("Mossfoot", Result.Success)]
    [InlineData("CLOUDBERRY", Result.Fail_AlreadyExist)]
    [InlineData("달빛우체국", Result.Fail_AlreadyExist)]
    [InlineData("SysAdmin", Result.Fail_AnotherReason)]
    [InlineData("Player7", Result.Fail_AnotherReason)]
    [InlineData("Mo", Result.Fail_AnotherReason)]
    public async Task A_name_belongs_to_one_player(string name, Result expected)
    {
        ScriptedClient other = await Enter(888);
        // Taken before the second player asks, so that CLOUDBERRY fails although only its case
        // differs.
        await Rename(other, "Cloudberry");
        ScriptedClient client = await Enter(language: "Korean");
        string before = client.PlayerData.nickname;
        Assert.Equal(expected, await Rename(client, name));
        // After a refusal the client must still show its earlier name.
        Assert.Equal(expected == Result.Success ? name : before, client.PlayerData.nickname);
        await AssertSameState(client);
    }

    private static async Task<Result> Rename(ScriptedClient client, string name) =>
        (await client.Play<ChangeNicknameRequest, ChangeNicknameResponse>("ChangeNickname", new() { tryNickname = name })).result;
}
