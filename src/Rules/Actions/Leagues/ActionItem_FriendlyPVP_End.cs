/*
 * Run passes the finished battle's record to the friendly battle data, which stores it; the record
 * comes from the caller and is not checked here.
 */
namespace ROzuredura;

/// <summary>Keeps the record of a friendly battle.</summary>
public sealed class ActionItem_FriendlyPVP_End : ClientActionItem
{
    public DataBattleRecord dataBattleRecord;

    public static ActionItem_FriendlyPVP_End Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, DataBattleRecord p_DataBattleRecord) =>
        Start(new ActionItem_FriendlyPVP_End { dataBattleRecord = p_DataBattleRecord }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Get<SubPlayerData_FriendlyPVP>().Apply_Add_Record(dataBattleRecord);
        return Success();
    }
}
