namespace ROzuredura;

/// <summary>One step from the launch into the game. It ends itself; until then everything after it waits.</summary>
public abstract class JGameStarterStepBase : Component
{
    private static readonly HostStatic<bool> _isDone = new(static () => false);

    public JGameStarter.StepStatus status;
    public JGameStarter jGameStarter = null!;
    public float _startRealtime;

    /// <summary>Some step has ended in this run of the program, also before a restart.</summary>
    public static bool isDone { get => _isDone.Value; private set => _isDone.Value = value; }

    public void Init(JGameStarter p_JGameStarter)
    {
        status = JGameStarter.StepStatus.Ready;
        _startRealtime = 0;
        jGameStarter = p_JGameStarter;
    }

    public void Start_Step()
    {
        _startRealtime = (float)Stage.Current.Time.Real;
        status = JGameStarter.StepStatus.Processing;
        StartSequence(CR_Do_Step());
    }

    protected abstract IEnumerator<Wait> CR_Do_Step();

    protected void End_Step(JGameStarter.StepStatus p_Status)
    {
        status = p_Status;
        isDone = true;
    }

    protected void Info(string p_AddString) => jGameStarter.Info(p_AddString);

    /// <summary>The start of a log line.</summary>
    protected static string Tag(string p_Name, string p_Color) => TextUtil.RichText($"{p_Name} ", p_Bold: true, p_Color: p_Color);
}
