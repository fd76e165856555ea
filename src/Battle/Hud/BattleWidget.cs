namespace ROzuredura;

/// <summary>
/// A small part of the battle's interface. It lies on the controller's object and hears events after everybody who changes the
/// battle.
/// </summary>
public abstract class BattleWidget : Component, IBattleControllerEvent
{
    public int OrderOfIBattleController => 1000;

    /// <summary>There before the first event, which comes earlier than the own creation.</summary>
    protected CompBattleController _compBattleController => field ??= Node.Get<CompBattleController>()!;
}
