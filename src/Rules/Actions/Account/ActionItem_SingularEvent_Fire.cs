/*
 * Marks one milestone entry of the account as fired, found by its event id.
 */
namespace ROzuredura;

/// <summary>A milestone of the account is being reported.</summary>
public sealed class ActionItem_SingularEvent_Fire : ClientActionItem
{
    public string eventId = "";

    public static ActionItem_SingularEvent_Fire Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_EventId) =>
        Start(new ActionItem_SingularEvent_Fire { eventId = p_EventId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // An id without an entry is an error and not a plain failure. An entry that has already
        // fired is simply set again, and the action still succeeds.
        if (!Get<SubPlayerData_SingularEvent>().dataEventItemDic.TryGetValue(eventId, out DataSingularEventItem? item))
        {
            RulesLog.Error($"해당하는 키가 존재하지 않습니다. eventId : {eventId}");
            return Error();
        }
        item.fired = true;
        return Success();
    }
}
