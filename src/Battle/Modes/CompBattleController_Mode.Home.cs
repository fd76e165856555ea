namespace ROzuredura;

/// <summary>The ways home: after the result, by the player's own wish, and when something went wrong.</summary>
public abstract partial class CompBattleController_Mode
{
    private bool _isGoingHome;

    /// <summary>The screen from which the player came.</summary>
    protected virtual WindowId HomeWindowId => WindowId.Empty;

    protected virtual GiveUpWords Words => new(
        JTableManager.Get_String(Str_UI_BossStage_ReturnCampaign), JTableManager.Get_String(Str_UI_BossStage_GiveUpMsg),
        JTableManager.Get_String(Str_UI_BossStage_GiveUpMsgSubRich), JTableManager.Get_String(Str_UI_BossStage_GiveUpButton));

    protected sealed record GiveUpWords(string Title, string Message, string SubMessage, string Confirm);

    /// <summary>Only a stage that is being fought can be given up.</summary>
    public void GiveUp()
    {
        if (_isGoingHome || !IsPlaying) return;
        GiveUpWords words = Words;
        Pause_ToAsk(goOn => JPop.PopWindow(
            words.Title, $"{words.Message}\n{Kit.SmallPrint(words.SubMessage)}", words.Confirm, () =>
            {
                goOn();
                if (!IsPlaying) return; // it ended while the player was asked
                StopPlaying();
                Apply_GiveUp();
            },
            JTableManager.Get_String(Str_Word_Cancel), goOn));
    }

    /// <summary>Nothing is recorded of a battle that was given up: it has stopped before.</summary>
    protected virtual void Apply_GiveUp()
    {
        _compBattleGoodPartySpawn?.Run_ActionItem_Character_SavePosition();
        Go_Campaign();
    }

    /// <summary>Once: whoever closes the result by hand while its time runs out still goes home one time.</summary>
    public void Go_Campaign()
    {
        if (_isGoingHome) return;
        _isGoingHome = true;
        StartSequence(CR_Go_Campaign());
    }

    /// <summary>The battle cannot go on or cannot be recorded. The player hears of it and is brought home.</summary>
    protected void Go_Campaign_ForFault(string p_Reason)
    {
        RulesLog.Error($"{GetType().Name} : {p_Reason}");
        Refusal.Pop(Str_UI_Battle_FaultReturnCampaign);
        Go_Campaign();
    }

    /// <summary>What has to happen between the dark screen and the campaign.</summary>
    protected virtual IEnumerator<Wait> CR_BeforeCampaign()
    {
        if (CompGUIWindowManager.Exists(HomeWindowId)
            && CompGUIWindowManager.Instance!.Get_Window(HomeWindowId) is IPopDeckInfoWindow window) window.isOpenPopDeckInfo = false;
        yield break;
    }

    private IEnumerator<Wait> CR_Go_Campaign()
    {
        yield return Wait.For(JPop.CR_PopLoading(JTableManager.Get_String(Str_UI_BossStage_ReturnCampaign)));
        yield return Wait.For(CR_BeforeCampaign());
        CompGameMain.Instance!.Change_Mode(ModeId.Campaign, CompGUIWindowManager.Exists(HomeWindowId) ? HomeWindowId : WindowId.Empty);
    }
}
