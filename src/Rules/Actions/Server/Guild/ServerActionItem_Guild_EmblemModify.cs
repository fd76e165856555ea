namespace ROzuredura;

/// <summary>The guild has a new emblem, and the player has paid for it.</summary>
public sealed class ServerActionItem_Guild_EmblemModify : ServerActionItem
{
    public static ServerActionItem_Guild_EmblemModify Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ServerActionItem_Guild_EmblemModify(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        Assets.Apply_Consume_Asset(Get<SubPlayerData_Guild>().GetEmblemModifyCostAsset()!, out _);
        return Success();
    }
}
