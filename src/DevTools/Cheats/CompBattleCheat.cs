/*
 * Puts the battle's buttons on the console when a stage is set up and takes them off before the
 * stage is despawned, when a success is invoked and when the component is destroyed. Add_Missing
 * gives a battle controller the campaign or the boss variant, and Get_Cheats, which a variant may
 * extend, supplies the buttons. Without a console nothing is added or removed.
 */
namespace ROzuredura;

/// <summary>Hangs the buttons of the battle on the console, anew for each stage, so that they act on the battle that runs.</summary>
public abstract partial class CompBattleCheat : Component, IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnBeforeStageDespawnAll
{
    /// <summary>
    /// One label for the whole set, so that a single Remove takes it off the console.
    /// </summary>
    public const string Label_CompBattleController = "CompBattleController";

    protected CompBattleController _compBattleController = null!;

    public event Action? OnStageSuccess;

    /// <summary>Without an icon a button shows only its name.</summary>
    protected readonly record struct Cheat(string Category, string Name, Action Run, Color Color = default, int Priority = 0, string Icon = "", Key Key = Key.None);

    public int OrderOfIBattleController => 1000;

    protected static PlayerData Player => JPlayerDataManager.MyPlayerData;
    protected static DateTime UtcNow => JTimer.Get_UTCNow();

    /// <summary>With a console every battle has one.</summary>
    internal static void Add_Missing(Component p_Battle)
    {
        if (JCheater.IsNull || p_Battle is not CompBattleController) return;
        p_Battle.Node.Add(p_Battle is CompBattleController_Campaign ? new CompBattleCheat_Campaign() : new CompBattleCheat_Boss());
    }

    protected override void WhenCreated()
    {
        _compBattleController = Node.Get<CompBattleController>()!;
        // Needs the controller found just above. From here on Invoke_OnStageSuccess ends the stage
        // through this event.
        OnStageSuccess += _compBattleController.StageSuccess;
    }

    protected override void WhenDestroyed() => Cheat_Clear();

    void IBattleControllerEvent_OnInitEveryStage.Run() => Cheat_Init();

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => Cheat_Clear();

    protected virtual IEnumerable<Cheat> Get_Cheats() =>
        [.. Get_SystemCheats(), .. Get_AssetCheats(), .. Get_DragonCheats(), .. Get_GrowthCheats(), .. Get_BattleCheats()];

    protected void Invoke_OnStageSuccess()
    {
        // The buttons go first, so that none can be pressed for a battle that is already being
        // won.
        Cheat_Clear();
        OnStageSuccess?.Invoke();
    }

    private void Cheat_Init()
    {
        if (JCheater.IsNull) return;
        // Clears what an earlier stage may have left, or the buttons would stand there twice.
        JCheater.Remove(Label_CompBattleController);
        foreach (Cheat cheat in Get_Cheats())
        {
            Sprite? icon = cheat.Icon.Length == 0 ? null : ResourceManager.Get_Sprite(cheat.Icon);
            JCheater.Add(Label_CompBattleController, cheat.Category, cheat.Name, cheat.Run, cheat.Color, cheat.Priority, icon, cheat.Key);
        }
    }

    private static void Cheat_Clear()
    {
        if (!JCheater.IsNull) JCheater.Remove(Label_CompBattleController);
    }
}
