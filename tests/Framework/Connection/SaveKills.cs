using System.Diagnostics;
using System.Globalization;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Connection;

/// <summary>Kills a game while it saves, and looks at what it left.</summary>
internal static class SaveKills
{
    public const string SavingRole = "save";

    private static readonly TimeSpan Longest = TimeSpan.FromMilliseconds(120);

    public static void Run(int count, int seed)
    {
        string folder = Directory.CreateTempSubdirectory("kills").FullName;
        var chance = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            var start = new ProcessStartInfo("dotnet", [typeof(SaveKills).Assembly.Location, SavingRole, folder]) { RedirectStandardOutput = true };
            using (Process game = Process.Start(start)!)
            {
                Assert.Equal("saving", game.StandardOutput.ReadLine());
                Thread.Sleep(Longest * chance.NextDouble());
                game.Kill();
                game.WaitForExit();
            }
            Check(folder);
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>For ever, and every time something else.</summary>
    public static void Save(string folder)
    {
        using var game = new GameHost(new Store(new TextFolder(folder)));
        game.Boot();
        JWWW.Instance.Uid = 7;
        for (int i = 1; ; i++)
        {
            JWWW.Instance.UidPasswordHash = NameOf(i);
            JWWW.Instance.Save_Identity();
            var envelope = new CommonRequest();
            for (int action = 0; action < i % 50; action++)
                envelope.actionRequestInfo.actionItemList.Add(new ActionItem_Character_AddCommon { serialNumber = i });
            JWWW.Save_CommonRequestXmlString_To_PersistentDataPath(EnvelopeCode.Encode(XmlUtil.Serialize(envelope, out _)));
            TableCache.Save(TextOf(i, 900_000), TextOf(i, 2000), NameOf(i), NameOf(i));
            if (i == 1) Console.WriteLine("saving");
        }
    }

    private static void Check(string folder)
    {
        using var game = new GameHost(new Store(new TextFolder(folder)));
        game.Boot();
        Assert.Equal((7, true), (JWWW.Instance.Uid, JWWW.Instance.IsSavedUid_InPlayerPrefs_OnGameInit));
        Assert.NotNull(JWWW.Load_CommonRequestXmlString_From_PersistentDataPath());
        if (TableCache.Version != "0.0")
        {
            int i = int.Parse(TableCache.Version, CultureInfo.InvariantCulture);
            Assert.Equal((TextOf(i, 900_000), TextOf(i, 2000)), TableCache.Load());
        }
        Assert.Empty(game.Errors);
    }

    private static string NameOf(int i) => i.ToString(CultureInfo.InvariantCulture);

    private static string TextOf(int i, int length) => new((char)('a' + i % 26), length + i % 1000);
}
