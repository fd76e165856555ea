namespace ROzuredura;

/// <summary>Says in one line what something is for when the player first meets it on the field. The battle goes on meanwhile.</summary>
public sealed class CompBattleFirstWords : Component, IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnCompActorAlive,
    IBattleControllerEvent_OnCompActorDeath
{
    private const float Seconds = 6;

    private readonly List<string> _waiting = [];
    private AssetMoney _dreams = null!;
    private SubPlayerData_StackBonus _gauges = null!;

    public int OrderOfIBattleController => 100;

    /// <summary>No banner, screen or window has something to say.</summary>
    private static bool IsQuiet => FieldSight.IsFree && !FieldSight.HasBoss;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _dreams = Player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_DragonSoul)!;
        _gauges = Player.Get_SubPlayerData<SubPlayerData_StackBonus>();
        _dreams.OnApplied_CountAdded += Tell_Dreams;
        _gauges.onStackPointAdded += Tell_Gauge;
    }

    /// <summary>Two of the highest grade don't come together by themselves.</summary>
    void IBattleControllerEvent_OnCompActorAlive.Run(long p_CompActorUid)
    {
        if (CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is { isUser: true, characterId: CharacterId.DragonCommon09 }
            && Player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(CharacterId.DragonCommon09) is { count: > 1 }
            && !Player.Get_SubPlayerData<SubPlayerData_SingularEvent>().dataEventItemDic.ContainsKey(SingularEventId.firstCombineDragon10))
            Tell(Str_FirstWord_Ironcrowns);
    }

    void IBattleControllerEvent_OnCompActorDeath.Run(long p_CompActorUid)
    {
        if (CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is { isUser: true }) Tell(Str_FirstWord_Ghost);
    }

    protected override void WhenDestroyed()
    {
        if (_dreams == null) return;
        _dreams.OnApplied_CountAdded -= Tell_Dreams;
        _gauges.onStackPointAdded -= Tell_Gauge;
    }

    private void Tell_Dreams() => Tell(Str_FirstWord_Dreams);

    /// <summary>The menu hides its gauges until the player has learnt the basics.</summary>
    private void Tell_Gauge(string p_Id, int p_Point, int p_AddedPoint)
    {
        if (Player.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorialGroup(0)) Tell(Str_FirstWord_Gauge);
    }

    private void Tell(string p_StrId)
    {
        if (_waiting.Contains(p_StrId) || Stage.Current.Store.GetInt(p_StrId) != 0) return;
        _waiting.Add(p_StrId);
        if (_waiting.Count == 1) StartSequence(CR_Tell());
    }

    /// <summary>One after the other, each once. It begins in a quiet moment, and whatever comes between, it is told to its end.</summary>
    private IEnumerator<Wait> CR_Tell()
    {
        while (_waiting.Count > 0)
        {
            yield return Wait.Until(static () => IsQuiet && !JPop.IsPopMessageShow);
            JPop.PopMessage(JTableManager.Get_String(_waiting[0]), p_SizeType: JPopMessage.SizeType.TwoLine, p_LifeTime: Seconds, p_Queue: true);
            Stage.Current.Store.SetInt(_waiting[0], 1);
            _waiting.RemoveAt(0);
        }
    }
}
