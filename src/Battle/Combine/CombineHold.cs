namespace ROzuredura;

/// <summary>
/// While a combine is under way the stage does not change and is not lost, nobody else combines by himself and the team's power is not
/// compared.
/// </summary>
internal readonly struct CombineHold : IDisposable
{
    private readonly CompBattleController_Campaign _controller;
    private readonly string _key;

    public CombineHold(CompBattleController_Campaign p_Controller, string p_Key)
    {
        _controller = p_Controller;
        _key = p_Key;
        p_Controller.Add_HoldChangeStageLabel(p_Key);
        p_Controller.Add_HoldAutoCombineLabel(p_Key);
        p_Controller.Add_HoldAllDeadLabel(p_Key);
        CompGUITeamStatChangeDetector.Instance?.Silence.Add(p_Key);
    }

    public void Dispose()
    {
        _controller.Remove_HoldChangeStageLabel(_key);
        _controller.Remove_HoldAutoCombineLabel(_key);
        _controller.Remove_HoldAllDeadLabel(_key);
        CompGUITeamStatChangeDetector.Instance?.Silence.Remove(_key);
    }
}
