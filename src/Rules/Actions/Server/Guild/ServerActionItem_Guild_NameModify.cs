/*
 * Charges the player the rename cost that the guild data gives and logs both names; the name in
 * the guild data is not written here.
 */
namespace ROzuredura;

/// <summary>The guild has a new name, and the player has paid for it.</summary>
public sealed class ServerActionItem_Guild_NameModify : ServerActionItem
{
    /// <summary>
    /// Supplied by the caller and not read from the guild data, so the log does not depend on
    /// whether that data already holds the new name.
    /// </summary>
    public string oldGuildName = "";
    public string newGuildName = "";

    public static ServerActionItem_Guild_NameModify Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_OldGuildName, string p_NewGuildName) =>
        Start(new ServerActionItem_Guild_NameModify { oldGuildName = p_OldGuildName, newGuildName = p_NewGuildName }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Assets.Apply_Consume_Asset(Get<SubPlayerData_Guild>().GetNameModifyCostAsset()!, out _);
        actionLog = new Log { oldGuildName = oldGuildName, newGuildName = newGuildName };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string oldGuildName = "";
        public string newGuildName = "";
    }
}
