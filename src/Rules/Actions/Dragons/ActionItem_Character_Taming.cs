/*
 * Makes one taming try on a dragon found by a search. The override Run checks the find, its
 * remaining tries and its dragon, fills the battle info, and then lets the search data decide the
 * try. Only a hit goes on to enter the battle, but a hit and a miss both satisfy the event, write
 * a log and end in success. Callers therefore have to read isTamed to learn the outcome.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One try to tame a wild dragon. A try that misses succeeds as an action.</summary>
public sealed class ActionItem_Character_Taming : ClientActionItem
{
    public int index;
    [XmlIgnore] public bool isTamed;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public EnterBattleCharacterInfo enterBattleInfo = new();
    [XmlIgnore] public int effectIndex;
    [XmlIgnore] public string characterId = "";

    public enum FailType { NotEnoughRemainedTamingCount, AlreadyTamed }

    public static ActionItem_Character_Taming Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_Index) =>
        Start(new ActionItem_Character_Taming { index = p_Index }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var search = Get<SubPlayerData_SearchDragon>();
        if (search.Get_DataTaming(index) is not { } find)
        {
            RulesLog.Error($"DataTaming이 존재하지 않습니다. index : {index}");
            return Error();
        }
        if (find.isTamed) return Fail(out failType, FailType.AlreadyTamed);
        if (find.remainTamingCount <= 0) return Fail(out failType, FailType.NotEnoughRemainedTamingCount);
        if (Characters.Get_DataCharacter(find.characterId) is not { } dragon) return Error();

        characterId = find.characterId;
        // Set before the try, so the info is built from the dragon as it was until then.
        enterBattleInfo.Set(dragon, actionDateTime);
        // The first change; without a seed or a row it refuses and leaves everything as it was.
        if (search.Apply_Taming(index, out effectIndex) is not { } hit) return Error();
        // Three answers are possible: null was refused above as an error, false is a miss and true
        // is a hit.
        isTamed = hit;
        if (isTamed)
        {
            // On a miss these two fields keep what Set gave them.
            enterBattleInfo.toBeEnteredIntoBattle = Characters.Apply_TryEnterBattle(Campaign.CurrentWorldId, dragon);
            enterBattleInfo.showPopupIfPossible = false;
        }
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstDragonTryTaming);
        actionLog = new Log { isTamed = isTamed, characterId = characterId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public bool isTamed;
        public string characterId = "";
    }
}
