/*
 * Spends one ticket on a new search for artifacts. Run checks the ticket first and the search
 * itself second, and changes data only after both.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Looks for artifacts that are for sale.</summary>
public sealed class ActionItem_SearchArtifact_Search : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughTicket }

    public static ActionItem_SearchArtifact_Search Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_SearchArtifact_Search(), p_PlayerData, p_ActionDateTime);

    /// <summary>True when there is a ticket, whatever the name says.</summary>
    public static bool Check_NotEnoughSearchCost(PlayerData p_PlayerData) =>
        p_PlayerData.SubPlayerData_Asset.IsEnough_Asset(p_PlayerData.Get_SubPlayerData<SubPlayerData_SearchArtifact>().SearchTicketAssetId);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // The negation fits the method's result, which is true when a ticket is there.
        if (!Check_NotEnoughSearchCost(playerData)) return Fail(out failType, FailType.NotEnoughTicket);
        var search = Get<SubPlayerData_SearchArtifact>();
        // Asked before the ticket is consumed, so a search that can't take place costs nothing.
        if (!search.CanSearch()) return Error();
        Assets.Apply_Consume_Asset(search.SearchTicketAssetId, 1, out _);
        search.Apply_Search();
        return Success();
    }
}
