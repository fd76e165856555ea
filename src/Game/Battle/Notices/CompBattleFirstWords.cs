/*
 * Shows three short hints, each once: for the first fallen dragon of the user, the first gain of
 * dragon souls and the first gain on a gauge. The battle's waking subscribes to the asset and the
 * gauges, deaths arrive as a battle event, and all of them end in Tell. Tell remembers in the
 * store what was said, so a hint does not return in a later battle.
 */
namespace ROzuredura;

/// <summary>Says in one line what something is for when the player first meets it on the field. The battle goes on meanwhile.</summary>
public sealed class CompBattleFirstWords : Component, IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnCompActorDeath
{
    private const float Seconds = 6;

    private AssetMoney _dreams = null!;
    private SubPlayerData_StackBonus _gauges = null!;

    public int OrderOfIBattleController => 100;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    /// <summary>
    /// Both sources belong to the player's data, not to this battle, so each subscription here
    /// needs its counterpart in WhenDestroyed.
    /// </summary>
    void IBattleControllerEvent_OnAwake.Run()
    {
        _dreams = Player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_DragonSoul)!;
        _gauges = Player.Get_SubPlayerData<SubPlayerData_StackBonus>();
        _dreams.OnApplied_CountAdded += Tell_Dreams;
        _gauges.onStackPointAdded += Tell_Gauge;
    }

    void IBattleControllerEvent_OnCompActorDeath.Run(long p_CompActorUid)
    {
        // An actor that is no longer found, or that is not the user's, is passed over without
        // using up the hint.
        if (CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is { isUser: true }) Tell(Str_FirstWord_Ghost);
    }

    protected override void WhenDestroyed()
    {
        // The fields are still null if this is destroyed before the battle's waking reached it;
        // then nothing was subscribed.
        if (_dreams == null) return;
        _dreams.OnApplied_CountAdded -= Tell_Dreams;
        _gauges.onStackPointAdded -= Tell_Gauge;
    }

    private static void Tell_Dreams() => Tell(Str_FirstWord_Dreams);

    /// <summary>The menu hides its gauges until the player has learnt the basics.</summary>
    private static void Tell_Gauge(string p_Id, int p_Point, int p_AddedPoint)
    {
        // Nothing is stored while the tutorial group is unfinished, so the hint still comes with a
        // later gain.
        if (Player.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorialGroup(0)) Tell(Str_FirstWord_Gauge);
    }

    /// <summary>
    /// The text id serves as the key in the store too: with another id, the hint would be shown
    /// once more to players who know it.
    /// </summary>
    private static void Tell(string p_StrId)
    {
        if (Stage.Current.Store.GetInt(p_StrId) != 0) return;
        Stage.Current.Store.SetInt(p_StrId, 1);
        JPop.PopMessage(JTableManager.Get_String(p_StrId), p_LifeTime: Seconds, p_Queue: true);
    }
}
