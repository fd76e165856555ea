namespace ROzuredura;

/// <summary>A member of the bus with a panel of its own, made when the battle begins and gone with it.</summary>
public abstract class BattlePanel<TPanel> : Component, IBattleControllerEvent_OnAwake
    where TPanel : Component
{
    protected CompBattleController _compBattleController = null!;
    protected TPanel? _panel;

    public virtual int OrderOfIBattleController => 0;

    protected abstract string PanelPath { get; }

    protected override void WhenCreated() => _compBattleController = Node.GetInParents<CompBattleController>()!;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _panel = JResources.Load(PanelPath)?.Create(Node).Get<TPanel>();
        if (_panel == null) RulesLog.Error($"There is no {typeof(TPanel).Name} in {PanelPath}.");
        OnPanelCreated();
    }

    protected override void WhenDestroyed()
    {
        if (_panel.Exists()) _panel.Node.Destroy();
        _panel = null;
    }

    protected virtual void OnPanelCreated() { }
}
