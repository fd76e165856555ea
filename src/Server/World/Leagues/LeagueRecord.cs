namespace ROzuredura.Server;

/// <summary>The ranked league around one player.</summary>
public sealed class LeagueRecord
{
    /// <summary>A local day; empty before the first one.</summary>
    public string seasonId = "";

    public LeagueGame game = new();

    /// <summary>The player's strength when the season began. Others of his league are not far from it.</summary>
    public long power;

    /// <summary>The season before, its groups in their final order.</summary>
    public string prevSeasonId = "";
    public LeagueGame prevGame = new();
    public long prevPower;

    public List<Champion> champion_List = [];
    public List<Champion> rookieChampion_List = [];

    public sealed class Champion
    {
        public long uid;

        /// <summary>The last season he won.</summary>
        public string seasonId = "";
        public long count;
    }
}
