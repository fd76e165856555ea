namespace ROzuredura;

/// <summary>Turns switches of the server on and off, such as "STOP_GUILD". The list replaces the one before.</summary>
public sealed class ServerActionItem_ControlSymbol : ServerActionItem
{
    public List<string> controlSymbolList = [];

    public static ServerActionItem_ControlSymbol Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, List<string> p_ControlSymbolList) =>
        Start(new ServerActionItem_ControlSymbol { controlSymbolList = p_ControlSymbolList }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        playerData.controlSymbolList = [.. controlSymbolList];
        return Success();
    }
}
