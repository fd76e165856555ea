namespace ROzuredura;

/// <summary>An action that the player's own client makes.</summary>
public abstract class ClientActionItem : ActionItem;

/// <summary>An action that only the game server makes. The client replays it.</summary>
public abstract class ServerActionItem : ActionItem;

/// <summary>An action of the developers' tools.</summary>
public abstract class CheatActionItem : ActionItem
{
    public override ActionItem? Success()
    {
        playerData.usedCheatActionCount++;
        return base.Success();
    }
}
