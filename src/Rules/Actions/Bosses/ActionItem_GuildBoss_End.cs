using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Marks the end of a battle against the guild boss. The server settles it.</summary>
public sealed class ActionItem_GuildBoss_End : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType;

    public static ActionItem_GuildBoss_End Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_GuildBoss_End(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        return Characters.Get_DataTeamPreset(TeamPresetId.GuildBoss) == null ? Error() : Success();
    }
}
