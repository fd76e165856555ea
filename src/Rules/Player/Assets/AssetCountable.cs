/*
 * Keeps a whole-number amount with running totals of what was added and consumed, and reports
 * changes through events. Apply_Add and Apply_Consume check that a player owns the asset, change
 * the fields through Add_Count or Consume_Count, and raise events once the fields are written.
 * Subclasses with rules of their own can call those protected helpers and raise the events
 * themselves. Apply_Set writes the count alone, with no ownership check, cap, totals or events,
 * which is how the factory methods fill a new asset.
 */
using System.Globalization;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>An amount of something.</summary>
public abstract class AssetCountable : Asset
{
    [XmlElement("a1")] public long _count;
    [XmlElement("a2")] public long _totalAddedCount;
    [XmlElement("a3")] public long _totalConsumedCount;

    /// <summary>Like <see cref="OnApplied_CountChanged"/>, but a handler that fails does not stop the others.</summary>
    public event Action? OnApplied_CountChanged_Safe;
    public event Action? OnApplied_CountChanged;
    public event Action<long>? OnApplied_CountAddedWithCount;
    public event Action? OnApplied_CountAdded;
    public event Action? OnApplied_CountConsumed;

    public override string Key => assetId;
    public virtual bool IsNameAndCount => false;
    /// <summary>
    /// Subclasses may report more than the stored field: a currency adds its colonies and an energy
    /// adds accrued charge. The helpers that change the amount work on _count.
    /// </summary>
    public virtual long Count => _count;
    public virtual long MaxCount => long.MaxValue;
    public virtual long TotalAddedCount => _totalAddedCount;
    public virtual long TotalConsumedCount => _totalConsumedCount;

    /// <summary>There is more to write than the bare number.</summary>
    public bool HasUnit => SubTableItem.UnitStrFormat is not ['{', '0', .., '}'];

    /// <summary>What is counted in seconds may be written in minutes or days.</summary>
    public string StrCountAndUnit =>
        string.Format(CultureInfo.CurrentCulture, SubTableItem.UnitStrFormat, Count, Count / 60, Count / 86400);

    public static AssetCountable? Create_Asset(string p_AssetId, long p_Count, PlayerData p_PlayerData) =>
        Create_Asset<AssetCountable>(p_AssetId, p_Count, p_PlayerData);

    public static AssetCountable? Create_Asset(string p_AssetId, long p_Count, Table p_Table)
    {
        var asset = Create_Asset<AssetCountable>(p_AssetId, p_Table);
        asset?.Apply_Set(p_Count);
        return asset;
    }

    public static T? Create_Asset<T>(string p_AssetId, long p_Count, PlayerData p_PlayerData) where T : AssetCountable
    {
        var asset = Create_Asset<T>(p_AssetId, p_PlayerData);
        asset?.Apply_Set(p_Count);
        return asset;
    }

    /// <summary>
    /// Builds a new asset for the same player and leaves the operand as it is.
    /// </summary>
    public static AssetCountable operator *(AssetCountable p_Asset, int p_Value) =>
        Create_Asset(p_Asset.assetId, p_Asset.Count * p_Value, p_Asset.playerData)!;

    public virtual void Apply_Set(long p_Count) => _count = p_Count;

    public bool Apply_Add(long p_AddValue) => Apply_Add(p_AddValue, out _);

    public virtual bool Apply_Add(long p_AddValue, out long o_ActualAddedCount)
    {
        o_ActualAddedCount = 0;
        if (!CanChange("Add를") || !Add_Count(p_AddValue, out o_ActualAddedCount)) return false;
        Invoke_CountAdded(o_ActualAddedCount);
        return true;
    }

    public virtual bool Apply_Consume(long p_ConsumeValue)
    {
        if (!CanChange("Consume을") || !Consume_Count(p_ConsumeValue)) return false;
        Invoke_CountConsumed();
        return true;
    }

    /// <summary>Adds without events. The cap holds for what was there before too, so the count may fall.</summary>
    protected bool Add_Count(long p_AddValue, out long o_ActualAddedCount)
    {
        o_ActualAddedCount = 0;
        // Zero is accepted, so adding 0 succeeds and still raises the events.
        if (p_AddValue < 0) return false;
        long before = _count;
        // With a cap of 100, adding 20 to 90 stores 100 and reports 10. Adding 5 to 120 also
        // stores 100 and reports -20, which is then applied to the added total as well.
        _count = Math.Min(Saturate(before, p_AddValue), MaxCount);
        o_ActualAddedCount = _count - before;
        _totalAddedCount = Saturate(_totalAddedCount, o_ActualAddedCount);
        return true;
    }

    protected bool Consume_Count(long p_ConsumeValue)
    {
        // All or nothing: a shortage leaves the count and the total untouched. The test uses the
        // stored count, not the virtual Count.
        if (p_ConsumeValue < 0 || _count < p_ConsumeValue) return false;
        _count -= p_ConsumeValue;
        _totalConsumedCount = Saturate(_totalConsumedCount, p_ConsumeValue);
        return true;
    }

    protected void Invoke_CountAdded(long p_ActualAddedCount)
    {
        // General change handlers run before the specific ones, and they already see the new
        // count.
        Invoke_CountChanged();
        OnApplied_CountAdded?.Invoke();
        OnApplied_CountAddedWithCount?.Invoke(p_ActualAddedCount);
    }

    protected void Invoke_CountConsumed()
    {
        Invoke_CountChanged();
        OnApplied_CountConsumed?.Invoke();
    }

    private void Invoke_CountChanged()
    {
        OnApplied_CountChanged?.Invoke();
        EventUtil.TryInvoke(OnApplied_CountChanged_Safe);
    }

    private bool CanChange(string p_Operation)
    {
        if (!_isOwnedByPlayer) RulesLog.Error($"{assetId} : isOwnedByPlayer가 아닌 경우에는 {p_Operation} 사용할수 없습니다.");
        return _isOwnedByPlayer;
    }

    /// <summary>A sum that leaves the range, in either direction, is the largest value.</summary>
    private static long Saturate(long p_A, long p_B)
    {
        // Two non-negative values that overflow wrap to a negative sum, so the sign alone reveals
        // it.
        long sum = unchecked(p_A + p_B);
        return sum < 0 ? long.MaxValue : sum;
    }
}
