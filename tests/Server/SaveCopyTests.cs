/*
 * Damages a save in four ways and checks that the server refuses to start on it, then puts the
 * copy back and finds the player at the same stage. The damage is done to files under another
 * name, so the running server keeps its own.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Server;

public sealed class SaveCopyTests : ServerTest
{
    [Theory]
    [InlineData("emptied")]
    [InlineData("gone")]
    [InlineData("cut")]
    [InlineData("bent")]
    public async Task A_damaged_save_is_no_new_game_and_its_copy_is_whole(string damage)
    {
        ScriptedClient client = await Enter();
        Play(client, 5);
        await client.Flush();
        await RestartServer();

        string moved = Path.Combine(Path.GetDirectoryName(DatabasePath)!, "moved.db");
        File.Copy(DatabasePath, moved);
        byte[] save = await File.ReadAllBytesAsync(moved);
        File.Copy(Path.ChangeExtension(DatabasePath, ".copy.db"), Path.ChangeExtension(moved, ".copy.db"));
        // Flips the lowest bit of one byte in 2000 from the middle on, so the length stays right.
        if (damage == "bent") for (int i = save.Length / 2; i < save.Length; i += 2000) save[i] ^= 1;
        if (damage == "gone") File.Delete(moved);
        else await File.WriteAllBytesAsync(moved, save[..(damage == "emptied" ? 0 : damage == "cut" ? save.Length / 2 : save.Length)]);
        await Assert.ThrowsAsync<DamagedSaveException>(() => GameServer.Start(Options with { DatabasePath = moved }));
        // Clears what the failed start may have logged, as DisposeAsync accepts no errors.
        TakeServerErrors();

        new SaveCopy(moved).Put_Back();
        await RestartServer(Options with { DatabasePath = moved });
        // Restart takes over the address, which RestartServer has just renewed.
        ScriptedClient again = client.Restart();
        await again.LogIn();
        Assert.Equal((client.Uid, client.Player.Campaign.CurrentStageIndex), (again.Uid, again.Player.Campaign.CurrentStageIndex));
    }
}
