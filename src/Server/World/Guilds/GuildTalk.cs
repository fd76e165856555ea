using System.Globalization;

namespace ROzuredura.Server;

/// <summary>
/// What the members of the player's guild say to each other and to him: at hours that fit them, and about what has happened. A line may
/// lie in the future; nobody hears it before its time.
/// </summary>
internal sealed class GuildTalk(Session p_Session)
{
    private const int MostLines = 100, MostLetters = 100, StagesToTell = 200;

    /// <summary>Whoever comes back later reads the last day only.</summary>
    private static readonly TimeSpan Memory = TimeSpan.FromDays(1);

    /// <summary>What was said is not said again for so long. Who is answered may hear the same sooner, but not twice at once.</summary>
    private static readonly TimeSpan Repetition = TimeSpan.FromDays(30), Echo = TimeSpan.FromHours(1);

    private readonly GuildRecord _record = p_Session.PlayerWorld.guild;

    private DateTime Now => p_Session.World.UtcNow;

    /// <summary>Lets everybody say what has come to his mind since somebody last listened.</summary>
    public void Run()
    {
        if (_record.guild is not { } guild) return;
        int said = _record.talk_List.Count;
        DateTime from = _record.lastTalkTime > Now - Memory ? _record.lastTalkTime : Now - Memory;
        if (_record.boss.seasonId == LeagueSeasons.Get_SeasonId(p_Session.LocalNow)) GuildBoard.Run(p_Session, _record.boss, guild, Now);
        foreach (GuildBossSeason.Battle battle in _record.prevBoss.battle_List.Concat(_record.boss.battle_List).ToList())
            if (battle.endUtcTime > from && battle.endUtcTime <= Now) Tell_Battle(battle);
        foreach (Bot bot in Get_Others(p_Session.Account.Uid))
            for (DateTime day = Get_Local(from).Date; day <= Get_Local(Now).Date; day = day.AddDays(1))
                Chat(bot, day, from);
        // Whoever has said nothing until now may be asked again.
        if (_record.talk_List.Count == said) return;
        _record.lastTalkTime = Now;
        if (_record.talk_List.Count > MostLines)
            _record.talk_List = [.. _record.talk_List.OrderBy(static line => line.time).Skip(_record.talk_List.Count - MostLines)];
    }

    /// <summary>Somebody else speaks of what has happened to a member.</summary>
    public void Tell(string p_Kind, DateTime p_UtcTime, long p_Uid, params object[] p_Facts)
    {
        Bot[] others = Get_Others(p_Uid);
        if (others.Length == 0) return;
        Say(others[Dice.Pick(others.Length, p_UtcTime.Ticks, p_Uid)], p_Kind, p_UtcTime + Get_Delay(p_UtcTime.Ticks, p_Uid), p_Facts);
    }

    /// <summary>At night everything but an answer waits until the speaker has slept.</summary>
    public void Say(Bot p_Speaker, string p_Kind, DateTime p_UtcTime, params object[] p_Facts)
    {
        DateTime local = Get_Local(p_UtcTime);
        if (local.Hour is >= 1 and < 7) p_UtcTime += local.Date.AddHours(7 + 2 * Dice.Roll(p_Speaker.Uid, p_UtcTime.Ticks)) - local;
        if (Choose_Phrase(p_Speaker, p_Kind, p_UtcTime) is { } phrase && _record.said_Dic.GetValueOrDefault(phrase) < p_UtcTime - Repetition)
            Speak(p_Speaker, phrase, p_UtcTime, p_Facts);
    }

    /// <summary>Keeps the player's words. Who is called by name answers, others now and then.</summary>
    public void Hear(string p_Text, DateTime p_UtcTime)
    {
        long own = p_Session.Account.Uid;
        if (_record.talk_List.Exists(line => line.uid == own && line.time == p_UtcTime)) return;
        string text = p_Text.Cut(MostLetters), name = p_Session.PlayerData.nickname;
        Add(own, name, p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Basic>().Level, p_UtcTime, text);
        Bot[] members = Get_Others(own);
        Bot[] called = Array.FindAll(members, bot => text.Contains(bot.Nickname, StringComparison.OrdinalIgnoreCase));
        double chance = Get_Local(Now).Hour is >= 2 and < 7 ? 0.05 : 0.3;
        Bot[] awake = Array.FindAll(members, bot => Dice.Roll(bot.Uid, p_UtcTime.Ticks / TimeSpan.TicksPerHour) < chance);
        foreach (Bot bot in called.Length > 0 ? called[..1] : awake.Take(2))
            if (Choose_Phrase(bot, TalkBook.Find_Reply(text, p_Session.Language), p_UtcTime) is { } reply
                && (called.Length > 0 || _record.said_Dic.GetValueOrDefault(reply) < Now - Echo))
                Speak(bot, reply, Now + Get_Delay(p_UtcTime.Ticks, bot.Uid) / 6, name);
    }

    /// <summary>What was not heard for longest.</summary>
    private string? Choose_Phrase(Bot p_Speaker, string p_Kind, DateTime p_UtcTime) => TalkBook.Get_Phrases(p_Kind, p_Speaker, p_Session.Language)
        .OrderBy(phrase => _record.said_Dic.GetValueOrDefault(phrase)).ThenBy(phrase => Dice.Roll(p_UtcTime.Ticks, p_Speaker.Uid, phrase.Length)).FirstOrDefault();

    private void Speak(Bot p_Speaker, string p_Phrase, DateTime p_UtcTime, params object[] p_Facts)
    {
        foreach (string old in _record.said_Dic.Keys.Where(phrase => _record.said_Dic[phrase] < Now - Repetition).ToList()) _record.said_Dic.Remove(old);
        _record.said_Dic[p_Phrase] = p_UtcTime;
        int level = p_Speaker.Get_Level(p_Session.PlayerData.table, p_UtcTime);
        Add(p_Speaker.Uid, p_Speaker.Nickname, level, p_UtcTime, string.Format(CultureInfo.InvariantCulture, p_Phrase, p_Facts));
    }

    /// <summary>A member's day: a few words at one of his hours, or that he has come far.</summary>
    private void Chat(Bot p_Bot, DateTime p_Day, DateTime p_From)
    {
        double roll = Dice.Roll(p_Bot.Uid, p_Day.Ticks, 41);
        double hour = (TalkBook.Get_Manner(p_Bot), Dice.Roll(p_Bot.Uid, p_Day.Ticks, 42) < 0.5) switch
        {
            ("Sunny", true) => 7,
            ("Dry", true) or ("Dreamy", true) => 12.5,
            ("Grand", true) => 9,
            ("Dreamy", false) => 21.5,
            _ => 18.5,
        };
        DateTime localTime = p_Day.AddHours(hour + 2.5 * Dice.Roll(p_Bot.Uid, p_Day.Ticks, 43));
        DateTime time = TimeUtil.ToUtcTime(localTime, p_Session.OwnUtcOffset);
        if (time <= p_From || time > Now) return;
        int stage = (p_Bot.Get_StageIndex(time) + 1) / StagesToTell * StagesToTell;
        if (stage > p_Bot.Get_StageIndex(time.AddDays(-1)) + 1) Say(p_Bot, "Climbed", time, stage);
        else if (roll < 0.2 + 0.3 * p_Bot.Zeal)
            Say(p_Bot, localTime.Hour switch { < 11 => "Morning", < 17 => "Noon", < 22 => "Evening", _ => "Night" }, time);
    }

    private void Tell_Battle(GuildBossSeason.Battle p_Battle)
    {
        DateTime time = p_Battle.endUtcTime + Get_Delay(p_Battle.endUtcTime.Ticks, p_Battle.uid);
        if (p_Battle.uid == p_Session.Account.Uid)
            Tell("Bravo", p_Battle.endUtcTime, p_Battle.uid, p_Session.PlayerData.nickname, p_Battle.clearPhase);
        else if (p_Session.Population.Find(p_Battle.uid) is { } bot && Dice.Roll(bot.Uid, time.Ticks) < 0.3)
            Say(bot, p_Battle.clearPhase switch { 1 => "BossWeak", 5 => "BossBest", _ => "Boss" }, time, p_Battle.clearPhase);
    }

    private Bot[] Get_Others(long p_Uid) =>
        [.. (_record.guild?.memberList ?? []).Where(uid => uid != p_Uid).Select(p_Session.Population.Find).OfType<Bot>()];

    private void Add(long p_Uid, string p_Name, int p_Level, DateTime p_UtcTime, string p_Text)
    {
        GuildRoleType role = new PlayerGuild(p_Session).Get_Role(p_Uid);
        _record.talk_List.Add(new() { time = p_UtcTime, uid = p_Uid, name = p_Name, level = p_Level, text = p_Text, roleType = role });
        p_Session.Keep_World();
    }

    private DateTime Get_Local(DateTime p_UtcTime) => TimeUtil.ToLocalTime(p_UtcTime, p_Session.OwnUtcOffset);

    /// <summary>Somebody has to read, think and type.</summary>
    private static TimeSpan Get_Delay(long p_A, long p_B) => TimeSpan.FromMinutes(1 + 5 * Dice.Roll(p_A, p_B, 44));
}
