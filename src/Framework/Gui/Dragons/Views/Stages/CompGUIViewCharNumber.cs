namespace ROzuredura;

/// <summary>A number of a dragon that counts up or down to its new value when the dragon changes.</summary>
public abstract class CompGUIViewCharNumber : CompGUIView<DataCharacter>, IDataEventCharacter_StatChanged
{
    public bool playEffect;
    public float duration = 0.5f;

    private float _targetValue, _currentValue, _previousValue;
    private bool _isPlay;
    private double _startedTime;

    protected abstract Text? ValueText { get; }

    /// <summary>A running count goes on from what is seen.</summary>
    public void OnCharStatChanged(DataCharacter p_DataCharacter)
    {
        _previousValue = _isPlay ? _currentValue : _targetValue;
        _targetValue = Get_Value(p_DataCharacter);
        if (playEffect) Play();
        else Refresh();
    }

    public void Play() => (_isPlay, _startedTime) = (true, Node.Stage.Time.Real);

    protected abstract float Get_Value(DataCharacter p_Dragon);

    protected override void Show(DataCharacter p_Data)
    {
        _isPlay = false;
        Write(_targetValue = Get_Value(p_Data));
    }

    protected override void EachFrame()
    {
        if (!_isPlay) return;
        float part = (float)(Node.Stage.Time.Real - _startedTime) / duration;
        _isPlay = part < 1;
        Write(_isPlay ? float.Lerp(_previousValue, _targetValue, part) : _targetValue);
    }

    private void Write(float p_Value)
    {
        _currentValue = p_Value;
        ValueText?.text = $"{p_Value:n0}";
    }
}

/// <summary>What the dragon would be worth in a fight, in one number.</summary>
public sealed class CompGUIViewCharPowerAmount : CompGUIViewCharNumber
{
    public Text? valueText;

    protected override Text? ValueText => valueText;

    protected override float Get_Value(DataCharacter p_Dragon) => p_Dragon.Get_StatForWindow().Get_PowerAmount(p_Dragon.PlayerData.table);
}

public sealed class CompGUIViewCharTotalDps : CompGUIViewCharNumber
{
    public Text? valueText;

    /// <summary>As it was born, without anything it has learnt.</summary>
    public bool isBook;

    protected override Text? ValueText => valueText;

    protected override float Get_Value(DataCharacter p_Dragon) => Stat.Get_TotalDps(p_Dragon.PlayerData.table, p_Dragon.Get_ShownStat(isBook));
}

/// <summary>How much it withstands.</summary>
public sealed class CompGUIViewCharDefenseDegree : CompGUIViewCharNumber
{
    public Text? degreeText;
    public bool isBook;

    protected override Text? ValueText => degreeText;

    protected override float Get_Value(DataCharacter p_Dragon)
    {
        Table table = p_Dragon.PlayerData.table;
        return Stat.Get_DefenseDegree(table, p_Dragon.Get_ShownStat(isBook), table.Get_ConfigInt(ConfigId.DefenseDegreeAttackerLevel));
    }
}
