/*
 * Pays the catch cost of a dragon that the search data still lists as valid, marks it caught and
 * tries to put it into the battle team. Missing taming data, cost or dragon ends in Error; too
 * little money ends in Fail, with notEnoughAsset telling what is short.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Buys a wild dragon that was found.</summary>
public sealed class ActionItem_Character_Catch : ClientActionItem
{
    public string characterId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;
    [XmlIgnore] public EnterBattleCharacterInfo enterBattleInfo = new();

    public enum FailType { NotEnoughCost }

    public static ActionItem_Character_Catch Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_CharacterId) =>
        Start(new ActionItem_Character_Catch { characterId = p_CharacterId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var search = Get<SubPlayerData_SearchDragon>();
        if (search.Get_ValidDataTaming(characterId) == null || search.Get_CatchCostAsset(characterId) is not { } cost) return Error();
        if (Characters.Get_DataCharacter(characterId) is not { } dragon) return Error();
        if (!Assets.IsEnough_Asset(cost, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughCost);

        // Filled before Apply_Catch, so it is taken from the dragon as it stood before the
        // purchase.
        enterBattleInfo.Set(dragon, actionDateTime);
        Assets.Apply_Consume_Asset(cost, out _);
        search.Apply_Catch(characterId);
        // Comes after the catch, as the dragon has to be the player's before it can join the team.
        enterBattleInfo.toBeEnteredIntoBattle = Characters.Apply_TryEnterBattle(Campaign.CurrentWorldId, dragon);
        enterBattleInfo.showPopupIfPossible = false;
        actionLog = new Log { catchCharId = characterId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string catchCharId = "";
    }
}
