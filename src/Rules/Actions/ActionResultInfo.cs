namespace ROzuredura;

/// <summary>A player's state and how the last action on it ended.</summary>
public sealed class ActionResultInfo(PlayerData p_PlayerData, ActionResultType p_Type)
{
    public ActionResultType type = p_Type;
    public PlayerData playerData = p_PlayerData;
}
