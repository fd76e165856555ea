/*
 * Records a finished battle with a snapshot of both sides. Create takes the result and the two
 * decks, and Player.Create and Character.Create copy out the members a record keeps. What a deck
 * doesn't tell, such as rank, win points, season and damage, is left at zero or empty for the
 * caller to fill in. These are structs, so a changed copy must be written back to wherever the
 * record is held, though copies still share their arrays.
 */
namespace ROzuredura;

/// <summary>One finished battle of either league.</summary>
public struct DataBattleRecord
{
    public Player goodPlayer;
    public Player evilPlayer;
    public bool isWin;
    public int battleCount;
    public float elapsedTime;
    public DateTime utcTime;
    public string dailySeasonId;
    public string leagueId;
    public int groupIndex;
    public int addedWinPoint;
    public long[] foughtUidArray;
    public long[] fightableUidArray;
    public long[] poolUidArray;
    public bool middle_AlreadyFoughtAll;
    public bool middle_NoMatched;

    /// <summary>
    /// Strings and arrays get empty values because a struct's default would be null. The battle
    /// count, group index, points and both middle_ flags keep their zero or false.
    /// </summary>
    public static DataBattleRecord Create(
        bool p_IsWin, float p_ElapsedTime, DateTime p_UtcTime, NetDataPVPDeck p_Good, NetDataPVPDeck p_Evil) => new()
    {
        goodPlayer = Player.Create(p_Good),
        evilPlayer = Player.Create(p_Evil),
        isWin = p_IsWin,
        elapsedTime = p_ElapsedTime,
        utcTime = p_UtcTime,
        dailySeasonId = "",
        leagueId = "",
        foughtUidArray = [],
        fightableUidArray = [],
        poolUidArray = [],
    };

    public struct Player
    {
        public long uid;
        public string nickName;
        public int level;
        public string goddessClothId;
        public string guildName;
        public int guildContributionLevel;
        public DataGuildEmblem? dataGuildEmblem;
        public long battlePower;
        public Character[] characters;
        public int rankIndex;

        public static Player Create(NetDataPVPDeck p_Deck)
        {
            // A deck without user data gives a player with the defaults of a new NetDataUserBasic
            // instead of failing.
            NetDataUserBasic user = p_Deck.userBasic ?? new();
            return new()
            {
                uid = user.uid,
                nickName = user.nickname,
                level = user.level,
                goddessClothId = user.goddessClothId,
                guildName = user.guildName,
                guildContributionLevel = user.guildContributionLevel,
                dataGuildEmblem = user.guildEmblem,
                battlePower = p_Deck.battlePowerAmount,
                characters = [.. p_Deck.Get_NetDataCharacterList().Select(Character.Create)],
            };
        }
    }

    public struct Character
    {
        public string characterId;
        public int level;
        public int awakeningLevel;
        public float totalDamage;

        /// <summary>
        /// Leaves totalDamage at 0, for it isn't taken from the deck.
        /// </summary>
        internal static Character Create(NetDataCharacter p_Character) => new()
        {
            characterId = p_Character.characterId,
            level = p_Character.level,
            awakeningLevel = p_Character.awakeningLevel,
        };
    }
}
