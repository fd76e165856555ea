/*
 * Spends one search ticket and has the player's search data carry out a new search. The static
 * check can be asked beforehand without running the action, and the override Run uses the same
 * check, so both give one answer on the cost.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Looks for wild dragons.</summary>
public sealed class ActionItem_Character_Search : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughSearchCost }

    public static ActionItem_Character_Search Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Character_Search(), p_PlayerData, p_ActionDateTime);

    /// <summary>True when there is a ticket, whatever the name says.</summary>
    public static bool Check_NotEnoughSearchCost(PlayerData p_PlayerData) =>
        p_PlayerData.SubPlayerData_Asset.IsEnough_Asset(p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>().TicketId);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (!Check_NotEnoughSearchCost(playerData)) return Fail(out failType, FailType.NotEnoughSearchCost);
        var search = Get<SubPlayerData_SearchDragon>();
        // The ticket id comes from the search data, the same source that the check reads.
        Assets.Apply_Consume_Asset(search.TicketId, 1, out _);
        search.Apply_Search();
        return Success();
    }
}
