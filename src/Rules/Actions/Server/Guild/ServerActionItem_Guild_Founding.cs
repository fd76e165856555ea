/*
 * Charges the player the founding cost that the guild data gives and logs the guild's name.
 */
namespace ROzuredura;

/// <summary>The player has founded a guild and paid for it.</summary>
public sealed class ServerActionItem_Guild_Founding : ServerActionItem
{
    /// <summary>
    /// Goes into the log only; the name in the player's guild data is written by
    /// ServerActionItem_Guild_RefreshGuildInfo.
    /// </summary>
    public string guildName = "";

    public static ServerActionItem_Guild_Founding Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_GuildName) =>
        Start(new ServerActionItem_Guild_Founding { guildName = p_GuildName }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Assets.Apply_Consume_Asset(Get<SubPlayerData_Guild>().GetFoundingCostAsset()!, out _);
        actionLog = new Log { guildName = guildName };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string guildName = "";
    }
}
