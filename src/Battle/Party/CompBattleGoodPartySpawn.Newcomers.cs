using System.Collections.Immutable;

namespace ROzuredura;

/// <summary>Dragons won outside the battle walk in from the back as soon as no window covers the field.</summary>
public sealed partial class CompBattleGoodPartySpawn
{
    private const double WaitLimitSeconds = 300, EnteringSeconds = 1.5;
    private const float AliveDelay = 3;

    public readonly List<EnterBattleCharacterInfo> enterBattleCharacterInfo_List_for_ShowFromBack = [];

    /// <summary>They were called while the stage was being made. Nobody may call them again for a long time.</summary>
    private bool _isEntranceDue;

    /// <summary>Where the first of several stand beside each other.</summary>
    private static readonly ImmutableArray<(float min, float max)> Places = [(-3, -2), (2, 3), (-2, -1), (1, 2), (-4, -5), (4, 5)];

    /// <summary>The data tells of most gains, and then the screen that shows them: each dragon comes once.</summary>
    public void Add_EnterBattleCharacterInfo_For_ShowFromBack(List<EnterBattleCharacterInfo>? p_EnterBattleCharacterInfo_List)
    {
        foreach (EnterBattleCharacterInfo info in p_EnterBattleCharacterInfo_List ?? [])
            if (!Has_Entered(info) && !enterBattleCharacterInfo_List_for_ShowFromBack.Contains(info)) enterBattleCharacterInfo_List_for_ShowFromBack.Add(info);
    }

    public void Apply_EnterBattleCharacterInfo_For_ShowFromBack()
    {
        if (CompBattleController.Instance is not CompBattleController_Campaign)
        {
            RulesLog.Warning("화면에 표시할 수 없는 상황입니다.");
            return;
        }
        _isEntranceDue = !_compBattleController.IsStageWorking;
        if (_isEntranceDue) return;

        int placed = 0;
        bool mayPop = true;
        foreach (EnterBattleCharacterInfo info in enterBattleCharacterInfo_List_for_ShowFromBack)
        {
            if (Has_Entered(info)) continue;
            info.enteredIntoBattleTime = JTimer.Get_UTCNow();
            bool hasPlace = info.spawnPosition != Vector3.Zero;
            if (!hasPlace) info.spawnPosition = Choose_Place(placed++);
            Enter(info, info.showPopupIfPossible && mayPop);
            if (info.isNewChar || info.dataCharacter.CharSubTableItem.characterType == CharacterType.Uncommon) mayPop = false;
        }
    }

    /// <summary>Whoever has changed or left meanwhile does not walk in as he was. Answers where he would have stood; none when nobody waits.</summary>
    public Vector3? Call_Off(string p_CharacterId)
    {
        EnterBattleCharacterInfo? waiting = enterBattleCharacterInfo_List_for_ShowFromBack.Find(
            info => info.toBeEnteredIntoBattle && !Has_Entered(info) && info.dataCharacter.characterId == p_CharacterId);
        if (waiting == null) return null;
        enterBattleCharacterInfo_List_for_ShowFromBack.Remove(waiting);
        return waiting.spawnPosition;
    }

    private static bool Has_Entered(EnterBattleCharacterInfo p_Info) => p_Info.enteredIntoBattleTime != DateTime.MinValue;

    private CompActor? Enter(EnterBattleCharacterInfo p_Info, bool p_ShowPopup) => _compBattleController.Add_NewGoodAllyCharacter(
        p_Info.dataCharacter, p_Info.spawnPosition, p_Info.toBeEnteredIntoBattle, p_Info.isNewChar, true, AliveDelay, true, p_ShowPopup);

    private Vector3 Choose_Place(int p_Placed) => p_Placed < Places.Length
        ? new(Random(Places[p_Placed].min, Places[p_Placed].max), 0, Random(2, 5))
        : new(Random(-5, 5), 0, Random(0, 2));

    /// <summary>Who waited too long simply stands in the party.</summary>
    private void Cancel_OldEntries()
    {
        DateTime now = JTimer.Get_UTCNow();
        for (int i = enterBattleCharacterInfo_List_for_ShowFromBack.Count - 1; i >= 0; i--)
        {
            EnterBattleCharacterInfo info = enterBattleCharacterInfo_List_for_ShowFromBack[i];
            if (Has_Entered(info) || (now - info.dateTime).TotalSeconds <= WaitLimitSeconds) continue;
            RulesLog.Info($"ShowFromBack canceled : {info.dataCharacter.characterId} ");
            enterBattleCharacterInfo_List_for_ShowFromBack.RemoveAt(i);
        }
    }

    /// <summary>Who is about to walk in does not stand on the field already. Who is no member any more stays away.</summary>
    private void Leave_Out_Entering(Party p_Party)
    {
        DateTime now = JTimer.Get_UTCNow();
        for (int i = enterBattleCharacterInfo_List_for_ShowFromBack.Count - 1; i >= 0; i--)
        {
            EnterBattleCharacterInfo info = enterBattleCharacterInfo_List_for_ShowFromBack[i];
            if (Has_Entered(info) && (now - info.enteredIntoBattleTime).TotalSeconds >= EnteringSeconds)
            {
                enterBattleCharacterInfo_List_for_ShowFromBack.RemoveAt(i);
                continue;
            }
            if (!info.toBeEnteredIntoBattle) continue;
            int index = p_Party.partyMember_List.FindIndex(member => member.characterId == info.dataCharacter.characterId);
            if (index < 0) enterBattleCharacterInfo_List_for_ShowFromBack.RemoveAt(i);
            else p_Party.partyMember_List.RemoveAt(index);
        }
    }

    /// <summary>Whoever was called, or waits for a reward that was put away unread. One that is still being read calls them itself.</summary>
    private void Enter_Late()
    {
        bool isTheirTurn = _isEntranceDue || !JPop.IsPopWindowShow;
        if (isTheirTurn && enterBattleCharacterInfo_List_for_ShowFromBack.Count > 0 && !CompGUIWindowManager.IsScreenOpen)
            Apply_EnterBattleCharacterInfo_For_ShowFromBack();
    }

    /// <summary>A stage change cut their entrance short.</summary>
    private void Enter_Again()
    {
        for (int i = enterBattleCharacterInfo_List_for_ShowFromBack.Count - 1; i >= 0; i--)
        {
            EnterBattleCharacterInfo info = enterBattleCharacterInfo_List_for_ShowFromBack[i];
            if (!Has_Entered(info)) continue;
            info.enteredIntoBattleTime = JTimer.Get_UTCNow();
            Enter(info, false);
            enterBattleCharacterInfo_List_for_ShowFromBack.RemoveAt(i);
        }
    }
}
