/*
 * Opens a battle of a chosen mode by name, if wanted with one side falling soon after. Open saves
 * a team for the mode, runs the mode's start step and adds a node with this component. The
 * component then loads the main game scene, waits until a battle is playing, and changes to the
 * mode. If a loser was given, EachFrame goes on to kill that side at intervals.
 */
namespace ROzuredura;

/// <summary>A battle beside the campaign as it runs. "-won" and "-lost" begin shortly before its end.</summary>
internal sealed class ModePage(ModeId p_ModeId, AllyFlagsType? p_Loser) : Component
{
    private const double EndSeconds = 5, RoundSeconds = 1;

    /// <summary>
    /// Has to stay above Pages, whose initializer reads it: static initializers run in the order of
    /// the text.
    /// </summary>
    private static readonly Dictionary<string, (ModeId Id, string Team, Action<PlayerData> Start)> _modes = new()
    {
        ["dailyboss"] = (ModeId.DailyBoss, "DailyBoss_Fire", static player => ActionItem_DailyBoss_Start.Run(player, JTimer.Get_UTCNow(), "DailyBoss_Fire", 4)),
        ["guildboss"] = (ModeId.GuildBoss, TeamPresetId.GuildBoss, static player => GuildPages.Choose_Hall(player)),
        ["journey"] = (ModeId.Journey, "Journey_0", static player => ActionItem_Journey_Start.Run(player, JTimer.Get_UTCNow(), "Journey_0")),
        ["worldboss"] = (ModeId.WorldBoss, TeamPresetId.WorldBoss, static player => player.Get_SubPlayerData<SubPlayerData_WorldBoss>().stageIndex = 2),
        ["dealboss"] = (ModeId.DealBoss, "DealBoss_Neutral", static player => ActionItem_DealBoss_Start.Run(player, JTimer.Get_UTCNow(), "DealBoss_Neutral")),
        ["match"] = (ModeId.RankingPVP, TeamPresetId.RankingPVP_0, static player => ArenaPages.Start_Match(player)),
        ["friendly"] = (ModeId.FriendlyPVP, TeamPresetId.FriendlyPVP_0, static player => ArenaPages.Start_Match(player)),
    };

    private bool _isEntered;
    /// <summary>
    /// Game time of the next fall, null until the mode's own battle has been seen playing.
    /// </summary>
    private double? _fallTime;

    /// <summary>
    /// Three entries for each mode: "journey" has no loser, in "journey-won" Evil falls, and in
    /// "journey-lost" Good does.
    /// </summary>
    public static IReadOnlyDictionary<string, Action> Pages { get; } = _modes.Keys.SelectMany(static name => new (string, Action)[]
    {
        (name, () => Open(name, null)), ($"{name}-won", () => Open(name, AllyFlagsType.Evil)), ($"{name}-lost", () => Open(name, AllyFlagsType.Good)),
    }).ToDictionary();

    private double Now => Node.Stage.Time.Game;

    protected override void WhenCreated()
    {
        // The node has to outlast the scene change on the next line, since EachFrame does its work
        // in the new scene.
        Stage.Current.Keep(Node);
        Stage.Current.LoadScene(JGameStarter.JGameMainSceneName);
    }

    protected override void EachFrame()
    {
        if (CompBattleController.Instance is not { IsPlaying: true } battle) return;
        // The first battle seen playing only triggers the change of mode. Falls wait for a
        // CompBattleController_Mode: if that is first seen at second 20, _fallTime becomes 25, and
        // the kills come at about 25, 26, 27 and so on.
        if (!_isEntered)
        {
            _isEntered = true;
            CompGameMain.Instance!.Change_Mode(p_ModeId, WindowId.Empty);
        }
        else if (p_Loser is { } loser && battle is CompBattleController_Mode && (_fallTime ??= Now + EndSeconds) <= Now)
        {
            // Whoever has more waves or teams falls as often as he comes.
            _fallTime = Now + RoundSeconds;
            CompBattleController.Kill_Ally(loser);
        }
    }

    private static void Open(string p_Name, AllyFlagsType? p_Loser)
    {
        (ModeId id, string team, Action<PlayerData> start) = _modes[p_Name];
        PlayerData player = JPlayerDataManager.MyPlayerData;
        var dragons = player.Get_SubPlayerData<SubPlayerData_Character>();
        // Picks dragons 4, 13, 22 and so on from the uncommon list, up to the number the mode
        // admits; a short list gives a smaller team. The team is saved before start runs.
        ActionItem_Character_SaveTeam.Run(player, JTimer.Get_UTCNow(), team,
            [.. dragons.Get_DataCharacter_List(CharacterType.Uncommon).Where(static (_, i) => i % 9 == 4).Take(dragons.Get_UncommonEnterMaxCount(id))
                .Select(static dragon => dragon.characterId)]);
        start(player);
        Stage.Current.Add(new Node("Mode") { new ModePage(id, p_Loser) });
    }
}
