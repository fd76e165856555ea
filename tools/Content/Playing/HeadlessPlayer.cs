namespace ROzuredura.Authoring;

/// <summary>
/// Plays the shared rules without a screen, as somebody would who likes the game and has a life: taps eggs, combines, levels the best,
/// claims what is due, fights the bosses of the day and comes home when stuck.
/// </summary>
internal sealed partial class HeadlessPlayer
{
    private static readonly TimeSpan ShoppingInterval = TimeSpan.FromSeconds(20), GlanceTime = TimeSpan.FromSeconds(8);

    private readonly ConsoleSurroundings _clock;
    private readonly Table _table;
    private readonly BattleEstimate _battle;
    private readonly bool _hasServer;

    private double _secondsToShow;
    private int _defeats;
    private DateTime _nextShopping, _looksUntil;

    /// <summary>A new player all by himself.</summary>
    public HeadlessPlayer(ConsoleSurroundings clock, Table table, int seed)
        : this(
            clock,
            PlayerData.Create(1, clock.UtcNow, clock.UtcNow, 0, seed, table, "1.0.0", "English", "KR", "KOREA", "Google")!) => _hasServer = false;

    /// <summary>A player whose state came from a server.</summary>
    public HeadlessPlayer(ConsoleSurroundings clock, PlayerData player)
    {
        _hasServer = true;
        _clock = clock;
        _table = player.table;
        _battle = new(_table);
        Player = player;
        Diary = new(clock);
        Wallet = Player.SubPlayerData_Asset;
        Dragons = Player.Get_SubPlayerData<SubPlayerData_Character>();
        Campaign = Player.Get_SubPlayerData<SubPlayerData_Campaign>();
        Basic = Player.Get_SubPlayerData<SubPlayerData_Basic>();
    }

    public PlayerData Player { get; }

    /// <summary>Uses only the screens that the game has so far: the campaign, its dragons and the expeditions.</summary>
    public bool StaysInCampaign { get; init; }

    /// <summary>One hatches and combines every second, another takes his time over everything.</summary>
    public int SecondsForAMove { get; init; } = 1;

    /// <summary>Without them there are no leagues, guilds and rankings.</summary>
    public Neighbours? Neighbours { get; set; }

    public Diary Diary { get; }
    public SubPlayerData_Character Dragons { get; }
    public SubPlayerData_Campaign Campaign { get; }
    public SubPlayerData_Basic Basic { get; }

    private SubPlayerData_Asset Wallet { get; }
    private DateTime Now => _clock.UtcNow;

    public long GoldEverEarned => Wallet.Get_Asset<AssetCountable>(AssetId.Asset_Gold)!.TotalAddedCount;

    public long CountOf(string assetId) => Wallet.Get_Asset<AssetCountable>(assetId)?.Count ?? 0;

    public void LogIn()
    {
        AskServer(isLogIn: true);
        ActionItem_LogIn.Run(Player, Now, Player.uid);
        ActionItem_Asset_EnergyRefreshAll.Run(Player, Now);
        (double hours, long before) = ((Now - Campaign.LastCampaignDoneTime).TotalHours, GoldEverEarned);
        if (ActionItem_Campaign_OfflineReward.Run(Player, Now).actionResultType == ActionResultType.Success) Diary.Return(hours, GoldEverEarned - before);
        RunErrands();
    }

    private void AskServer(bool isLogIn)
    {
        if (Neighbours != null) Neighbours.Look(isLogIn);
        else if (!_hasServer) ServerActionItem_LogIn_RefreshConnection.Run(Player, Now, Now, isLogIn);
    }

    /// <summary>One stage, with all that a hand does meanwhile.</summary>
    public void PlayStage()
    {
        if (Campaign.NeedWorldSelcet) ActionItem_Campaign_WorldSelect.Run(Player, Now, ChooseWorld());
        string worldId = Campaign.CurrentWorldId;
        StageTotalInfo stage = _table.Get_StageTotalInfo(worldId, Campaign.CurrentStageIndex)!;
        int timeLimit = _table.Get_ConfigInt(ConfigId.CampaignMode_TimeLimit);
        List<double> waves = _battle.Fight(GetFighters(), stage, timeLimit);
        bool isWin = waves.Count == stage.stageSubTableItem.spawnInfo_List.Count;
        double seconds = isWin ? waves.Sum() : Math.Min(timeLimit, waves.Sum() + 12);
        Pass(seconds);

        short duration = (short)(seconds * 10);
        if (!isWin)
        {
            ActionItem_Campaign_Fail.Run(Player, Now, duration);
            _defeats++;
        }
        else if (ActionItem_Campaign_Success.Run(Player, Now, worldId, stage.stageIndex, duration).isFirstClear) _defeats = 0;
        Meet($"world {worldId}");
        Meet($"level {Basic.Level}");
        Pass(3);
        if (Now < _looksUntil) return;
        ClaimQuests();
        TakeShortcuts();
    }

    /// <summary>Whatever is new wants to be looked at. The fight goes on meanwhile, but the hands rest.</summary>
    private void Meet(string news)
    {
        if (Diary.Tell(news)) _looksUntil = (Now > _looksUntil ? Now : _looksUntil) + GlanceTime;
    }

    /// <summary>Lets time pass while the hands hatch and combine.</summary>
    private void Pass(double seconds)
    {
        _secondsToShow += seconds;
        for (; _secondsToShow >= 1; _secondsToShow--)
        {
            _clock.UtcNow += TimeSpan.FromSeconds(1);
            _clock.Frame++;
            Diary.PlayOn(1);
            if (Now < _looksUntil || _clock.Frame % SecondsForAMove != 0) continue;
            Hatch();
            Combine();
        }
    }

    private void TakeShortcuts()
    {
        if (Now >= _nextShopping)
        {
            SpendAll();
            _nextShopping = Now + ShoppingInterval;
        }
        if (CountOf(AssetId.Asset_TreasureBox) > 0) ActionItem_Campaign_OpenTreasureBox.Run(Player, Now);
        string worldId = Campaign.CurrentWorldId;
        int farthest = Campaign.Get_DataWorldSuccess(worldId)?.farthestSuccessStageIndex ?? -1;
        if (Knows("Comeback") && farthest - Campaign.CurrentStageIndex > 8 && CountOf(AssetId.Asset_Rush) > 0)
            ActionItem_Campaign_Rush.Run(Player, Now);
        if (Knows("Comeback")
            && (_defeats >= 4 || IsAskedHome)
            && CountOf(AssetId.Asset_ComebackTicket) > 0
            && ActionItem_Campaign_Comeback.Run(Player, Now, false).actionResultType == ActionResultType.Success)
            _defeats = 0;
    }

    /// <summary>Whoever follows the quests comes home once before he has to.</summary>
    private bool IsAskedHome => Player.Get_SubPlayerData<SubPlayerData_Quest>().Get_CurrentTutorialInfo() is { IsTermsComplete: false } quest
        && RowOf(quest).termsName is "Comeback" or "EnterCampaignWorld";

    private bool Knows(string contentId) => !(StaysInCampaign && contentId != _askedContentId && contentId is not ("Attendance" or "Comeback" or "Servant" or "Awakening" or "Search" or "Artifact"))
        && Player.Get_SubPlayerData<SubPlayerData_Content>().Get_DataContent(contentId) is { IsLock: false } && !IsStillToBeShown(contentId);

    /// <summary>A new one, else the one seen least, so that all of them are visited.</summary>
    private string ChooseWorld() => _table.Get_SubTable<SubTable_World>().GetItemList(ModeId.Campaign)
        .Where(world => Basic.Get_CampaignWorldOpen(world.worldId))
        .MinBy(world => Campaign.Get_DataWorldSuccess(world.worldId) is { IsNeverCleared: false } ? Campaign.Get_WorldEnterCount(world.worldId) : -1)!.worldId;
}
