namespace ROzuredura;

public sealed partial class CompGUIUserRankItem
{
    /// <summary>What rankings and cards tell of a player. Nobody knows all of it; a row shows what its template has a place for.</summary>
    public struct Data
    {
        public string? userName;
        public int level;
        public int challengeGrade;
        public string? goddessClothId;
        public string? guildName;
        public int guildContributionLevel;
        public DataGuildEmblem? dataGuildEmblem;
        public int totalUserCount;

        /// <summary>1 is the best.</summary>
        public int rank;
        public int bestStageNum;

        /// <summary>Seconds.</summary>
        public float bestRecordTime;
        public long bestDeal;
        public string? leagueAndGroupName;
        public int dailySeasonWinPoint;

        /// <summary>Days on which he was first.</summary>
        public int top1Count;

        /// <summary>Since he left the newcomers; below zero he is still one of them.</summary>
        public int daysAfterGraduation;
        public Character[]? charArray;

        /// <summary>The player at this screen.</summary>
        public bool isMe;

        public readonly bool IsJoinGuild => !string.IsNullOrEmpty(guildName);

        /// <summary>In percent of all.</summary>
        public readonly float HighRankRatio => totalUserCount > 0 ? (float)rank / totalUserCount * 100 : 0;

        public static Data Create(NetDataUserBasic? p_User, IEnumerable<NetDataCharacter>? p_Dragons = null)
        {
            var data = new Data { charArray = [.. (p_Dragons ?? []).Select(static dragon => new Character(dragon.characterId, dragon.awakeningLevel))] };
            if (p_User == null) return data;
            return data with
            {
                userName = p_User.nickname, level = p_User.level, challengeGrade = Get_ChallengeGrade(p_User.level),
                goddessClothId = p_User.goddessClothId, guildName = p_User.guildName, dataGuildEmblem = p_User.guildEmblem,
                guildContributionLevel = p_User.guildContributionLevel, isMe = p_User.uid == JPlayerDataManager.MyPlayerData.uid,
            };
        }

        public static Data Create(DataBattleRecord.Player p_Player) => new()
        {
            userName = p_Player.nickName, level = p_Player.level, challengeGrade = Get_ChallengeGrade(p_Player.level),
            goddessClothId = p_Player.goddessClothId, guildName = p_Player.guildName, dataGuildEmblem = p_Player.dataGuildEmblem,
            guildContributionLevel = p_Player.guildContributionLevel,
            charArray = [.. (p_Player.characters ?? []).Select(static dragon => new Character(dragon.characterId, dragon.awakeningLevel))],
        };

        public static int Get_ChallengeGrade(int p_Level) =>
            JTableManager.RootTable!.Get_SubTable<SubTable_GoddessChallengeGrade>().Get_ChallengeGrade(p_Level);

        public readonly record struct Character(string charId, int awakeningLevel);
    }
}
