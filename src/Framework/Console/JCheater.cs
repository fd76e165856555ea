/*
 * Holds the debug buttons in named categories and shows them, with an info line and a log line, on
 * a canvas of its own. Callers use the static methods, which all work on the one Instance: Add
 * makes a category when it is first needed, and Remove takes buttons off by label. A click reaches
 * OnCheatClicked, which remembers the last two actions so that keys can repeat them. EachFrame
 * follows the keys, opens the console on a held touch and moves the shaking log line.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The console of debug mode: whoever has something to try hangs a button on it, and takes it off again by his label.</summary>
public sealed partial class JCheater : JCoreSingleton<JCheater>
{
    private const float ShakeSeconds = 1, ShakeWay = 10;

    public required Node canvas, categoryParent;
    public required Text infoText, logText;
    public required ScrollView scroll;
    /// <summary>
    /// A wave that dies away: 0 at the start, about 0.46 halfway (sin 20 times 0.5), and 0 again at
    /// the end. Times ShakeWay, the halfway offset is about 4.6.
    /// </summary>
    public Curve logTextShakeAnimcurve = Curve.FromFormula(static part => MathF.Sin(part * 40) * (1 - part));

    private readonly OrderedDictionary<string, JCheaterCategory> _category_Dic = [];
    private Action? _lastAction, _prevLastAction;
    private Vector2 _logTextOriginalPos;
    private double _logShakeStartedTime;
    private bool _isLogShake;

    public bool IsShow { get; private set; }

    private static string Label => nameof(JCheater);

    protected override void OnCreated()
    {
        // The resting place is taken once, before any shake. Each shake is measured from it, so
        // offsets do not add up.
        _logTextOriginalPos = logText.Node.Rect!.Position;
        JTableManager.OnTableInitialized += Refresh_Info;
        JResources.Load("CheatTool_Prefab")?.Create(canvas.Find("Board"));
    }

    protected override void EachFrame()
    {
        Follow_Keys();
        // Holding only opens. Without the check on IsShow, DoShow would run again in each frame of
        // the hold.
        if (IsHeldAtTopEdge() && !IsShow) DoShow();
        Shake_Log();
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        // The event belongs to JTableManager, not to this object; left subscribed, it would go on
        // calling a destroyed console.
        JTableManager.OnTableInitialized -= Refresh_Info;
    }

    /// <summary>Lower priorities come first. The key works whenever nobody types.</summary>
    public static JCheater Add(
        string p_Label, string p_CategoryName, string p_Name, Action p_Action, Color p_Color = default,
        int p_Priority = 0, Sprite? p_Sprite = null, Key p_KeyCode = Key.None)
    {
        JCheater console = Instance;
        if (!console._category_Dic.TryGetValue(p_CategoryName, out JCheaterCategory? category))
        {
            category = JCheaterCategory.Create(p_CategoryName);
            console._category_Dic.Add(p_CategoryName, category);
            console.categoryParent.Add(category.Node);
        }
        // A colour left at default means white, so default itself cannot be chosen as a button
        // colour.
        category.Add(JCheaterItem.Create(p_Label, p_Name, p_Action, p_Color == default ? Color.White : p_Color, p_Priority, p_Sprite, p_KeyCode));
        return console;
    }

    /// <summary>Takes off all buttons of a label, and the categories that are empty then.</summary>
    public static void Remove(string p_Label)
    {
        JCheater console = Instance;
        // Goes over a copy, because categories are taken out of the dictionary inside the loop.
        foreach ((string name, JCheaterCategory category) in console._category_Dic.ToArray())
        {
            category.Remove(p_Label);
            // Buttons of other labels may share the category; it goes only when none is left.
            if (category.item_List.Count > 0) continue;
            category.Node.Destroy();
            console._category_Dic.Remove(name);
        }
        Log_Clear();
    }

    public static void RemoveAll()
    {
        JCheater console = Instance;
        foreach (JCheaterCategory category in console._category_Dic.Values) category.Node.Destroy();
        console._category_Dic.Clear();
        console._lastAction = null;
        Log_Clear();
    }

    public static bool ContainsCategory(string p_CategoryName) => Instance._category_Dic.ContainsKey(p_CategoryName);

    /// <summary>As if somebody had pressed it. Not every battle has every button.</summary>
    public static void Press(string p_CategoryName, string p_Name)
    {
        // Looks for the node name of the item, not its label, and takes the first match. A missing
        // category and a missing button end alike, with "name ?" in the log line. The click goes
        // through the button, just as a finger's would.
        if (Instance._category_Dic.GetValueOrDefault(p_CategoryName)?.item_List.Find(item => item.Node.Name == p_Name) is { } item) item.button.onClick.Invoke();
        else Log($"{p_Name} ?");
    }

    public static void Turn_To(string p_CategoryName)
    {
        // An unknown category leaves the scroll where it is.
        if (Instance._category_Dic.TryGetValue(p_CategoryName, out JCheaterCategory? category)) Instance.scroll.ScrollTo(category.Node, 1);
    }

    public static void DoShow()
    {
        JCheater console = Instance;
        console.IsShow = true;
        console.Refresh_Info();
        console.canvas.SetActive(true);
        // Both labels must be taken back in DoHide under the same name, or the touch rules would
        // outlast the console.
        JTouchInput.Add_DisallowRayInputLabel(Label);
        JTouchInput.Add_ForceAllowUIInputLabel(Label);
    }

    public static void DoHide()
    {
        JCheater console = Instance;
        console.IsShow = false;
        console.canvas.SetActive(false);
        JTouchInput.Remove_DisallowRayInputLabel(Label);
        JTouchInput.Remove_ForceAllowUIInputLabel(Label);
        // Asks IsNull first, so that hiding the console does not touch a reporter that is not
        // there.
        if (!JReporter.IsNull) JReporter.Hide();
    }

    /// <summary>Replaces the log line and shakes it, so that also the same words are noticed.</summary>
    public static void Log(string p_LogText)
    {
        Log_Clear();
        Log_AddLine(p_LogText);
        Log_Shake();
    }

    public static void Log_Clear() => Instance.logText.text = "";

    public static void Log_AddLine(string p_LogText) => Instance.logText.text += p_LogText;

    /// <summary>
    /// Setting the start time anew makes a running shake begin again from 0.
    /// </summary>
    public static void Log_Shake() => (Instance._logShakeStartedTime, Instance._isLogShake) = (Stage.Current.Time.Real, true);

    public static void Set_InfoText(string p_InfoText) => Instance.infoText.text = p_InfoText;

    public void Refresh_Info()
    {
        ROzureduraConfig config = ROzureduraConfig.Instance;
        string client = $"v{config.clientVersion}  bundleCode:{config.bundleVersionCode}";
        // Three stages: no table yet, a table but no player data, and both. The UID appears only
        // in the last, as MyPlayerData is not read before it is loaded.
        Set_InfoText(
            JTableManager.RootTable is not { } table ? $"{client}     TableVersion:IsNull"
            : !JPlayerDataManager.IsLoadedMyPlayerData ? $"{client}     TableVersion:{table.tableVersion}"
            : string.Create(CultureInfo.InvariantCulture, $"{client}     TableVersion:{table.tableVersion}      UID:{JPlayerDataManager.MyPlayerData.uid}"));
    }

    /// <summary>
    /// The right side is read before anything is assigned. After clicks on A and then B, the
    /// previous action is A and the last is B; pressing one button twice leaves it in both places.
    /// </summary>
    public void OnCheatClicked(JCheaterItem p_JCheaterItem) => (_prevLastAction, _lastAction) = (_lastAction, p_JCheaterItem.action);

    private void Shake_Log()
    {
        if (!_isLogShake) return;
        // Share of the shake that has passed: 0.25 seconds after the start it is 0.25.
        float part = (float)(Node.Stage.Time.Real - _logShakeStartedTime) / ShakeSeconds;
        // In the first frame past 1 the flag falls but the position is still written, now with
        // offset 0. That puts the text back exactly; returning early here would leave it off its
        // place.
        _isLogShake = part <= 1;
        logText.Node.Rect!.Position = _logTextOriginalPos + new Vector2(_isLogShake ? ShakeWay * logTextShakeAnimcurve.Evaluate(part) : 0, 0);
    }
}
