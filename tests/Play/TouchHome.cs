/*
 * Checks a list of conditions while the player stays at home, letting the game run on between
 * rounds. Each check returns null when it holds and otherwise the message for the report. A
 * condition is dropped once it has held, so a display that lags or a short lock is no fault; only
 * what still fails after Patience is reported.
 */
using System.Globalization;

namespace ROzuredura.Tests.Play;

/// <summary>What must be true now and then for a player who is at home: what he sees is what he has, and nobody holds anything back for good.</summary>
internal sealed class TouchHome
{
    private const double Patience = 60;

    private readonly List<Func<string?>> _open =
    [
        Compare_Field,
        Compare_Purse,
        static () => Tell_Held("Touches", JTouchInput.DisallowUIInput),
        static () => Tell_Held("Touches on the field", JTouchInput.DisallowRayInput),
        static () => Tell_Held("Pop-ups", JSuddenPopTrigger.Disallow),
        static () => Tell_Held("The pause", JKernel.DisallowOnApplicationPause),
    ];

    /// <returns>What never became true while he stayed; none when he left before.</returns>
    public static string? Find_Fault(GameHost p_Game, Func<bool> p_IsHome)
    {
        // A new object for each call, so that the list starts full again.
        var home = new TouchHome();
        for (double end = p_Game.Stage.Time.Real + Patience; p_IsHome(); p_Game.Frame(0.05))
        {
            // The conditions need not hold at the same moment, as one that was met is not asked
            // again.
            home._open.RemoveAll(static truth => truth() == null);
            if (home._open.Count == 0) return null;
            // No frame has passed since the round above, so asking again gives the message of a
            // check that just failed.
            if (p_Game.Stage.Time.Real > end) return home._open[0]();
        }
        return null;
    }

    /// <summary>The team and every common dragon fight, each as often as the player has it.</summary>
    private static string? Compare_Field()
    {
        var dragons = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // A common dragon with count 3 adds its id three times; the members of the team add theirs
        // once each.
        IEnumerable<string> owned = dragons.Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List.Concat(
            dragons.Get_DataCharacter_List(CharacterType.Common).SelectMany(static dragon => Enumerable.Repeat(dragon.characterId, (int)dragon.count)));
        // This needs a battle, so p_IsHome must turn false when there is none.
        IEnumerable<string> seen = CompBattleController.Instance!.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List()
            .Select(static member => member.characterId);
        string expected = List(owned), found = List(seen);
        return expected == found ? null : $"On the field fight {found} instead of {expected}.";

        // Counting and sorting make the text independent of order: "b, a, a" and "a, b, a" both
        // become "[a, 2], [b, 1]".
        static string List(IEnumerable<string> p_Ids) =>
            string.Join(", ", p_Ids.CountBy(static id => id).OrderBy(static kind => kind.Key, StringComparer.Ordinal));
    }

    private static string? Compare_Purse()
    {
        CompBattleUIAsset wealth = CompBattleController.Instance!.Node.Get<CompBattleUIAsset>()!;
        foreach (string id in new[] { AssetId.Asset_Gold, AssetId.Asset_Gem, AssetId.Asset_DragonStone })
        {
            // The texts themselves are compared, so the label must use the same grouping. In an
            // English culture 1234567 has to read 1,234,567.
            string has = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(id)!.Count.ToString("N0", CultureInfo.CurrentCulture);
            // The asset id is also the name of the node that shows it.
            string sees = wealth.goldIcon.Parent!.Find(id)!.GetInChildren<ROzuredura.Engine.Text>()!.text;
            if (has != sees) return $"The player has {has} of {id} and sees {sees}.";
        }
        return null;
    }

    private static string? Tell_Held(string p_What, LabelSet p_Labels) =>
        p_Labels.IsEmpty ? null : $"{p_What} are held back by {string.Join(", ", p_Labels.Labels)}.";
}
