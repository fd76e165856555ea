namespace ROzuredura;

/// <summary>A member of the battle's event bus. Members hear every event in ascending order; equal values keep the hierarchy's order.</summary>
public interface IBattleControllerEvent
{
    int OrderOfIBattleController { get; }
}
