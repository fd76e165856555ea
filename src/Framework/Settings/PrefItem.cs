/*
 * Wraps single entries of the device's store as typed values. PrefItem<T> holds the common path:
 * reading Value goes to Read, and setting it compares, writes and then raises OnValueChanged. The
 * subclasses only say how their type is stored. As Value is read from the store each time, two
 * items with the same key see the same value, but only the one that was set raises its event.
 */
namespace ROzuredura;

/// <summary>One of the player's own choices: a key of the device's store, a default, and an event after a change. It keeps no copy.</summary>
public abstract class PrefItem(string p_Key)
{
    /// <summary>
    /// A new key makes the item read and write another entry; the value under the old key is not
    /// moved.
    /// </summary>
    public string Key { get; set; } = p_Key;

    protected static Store Store => Stage.Current.Store;
}

public abstract class PrefItem<T>(string p_Key, T p_DefaultValue) : PrefItem(p_Key)
{
    public event Action? OnValueChanged;

    /// <summary>What an unset key reads as.</summary>
    public T DefaultValue { get; set; } = p_DefaultValue;

    public T Value
    {
        get => Read();
        set
        {
            // Setting what is already read does nothing. With a default of 5 and an unset key,
            // setting 5 writes no entry, so the item goes on following DefaultValue.
            if (EqualityComparer<T>.Default.Equals(Read(), value)) return;
            Write(value);
            // Raised after the write, so a handler that reads Value gets the new one.
            EventUtil.TryInvoke(OnValueChanged);
        }
    }

    protected abstract T Read();

    protected abstract void Write(T p_Value);
}

public sealed class PrefItemBool(string p_Key, bool p_DefaultValue) : PrefItem<bool>(p_Key, p_DefaultValue)
{
    /// <summary>
    /// Stored as 1 or 0; a stored number other than 1 reads as false.
    /// </summary>
    protected override bool Read() => Store.GetInt(Key, DefaultValue ? 1 : 0) == 1;

    protected override void Write(bool p_Value)
    {
        RulesLog.Warning($"ValueChanced : {p_Value}");
        Store.SetInt(Key, p_Value ? 1 : 0);
    }
}

public sealed class PrefItemInt(string p_Key, int p_DefaultValue) : PrefItem<int>(p_Key, p_DefaultValue)
{
    protected override int Read() => Store.GetInt(Key, DefaultValue);

    protected override void Write(int p_Value) => Store.SetInt(Key, p_Value);
}

public sealed class PrefItemFloat(string p_Key, float p_DefaultValue) : PrefItem<float>(p_Key, p_DefaultValue)
{
    protected override float Read() => Store.GetFloat(Key, DefaultValue);

    protected override void Write(float p_Value) => Store.SetFloat(Key, p_Value);
}

public sealed class PrefItemString(string p_Key, string p_DefaultValue) : PrefItem<string>(p_Key, p_DefaultValue)
{
    protected override string Read() => Store.GetString(Key, DefaultValue);

    protected override void Write(string p_Value) => Store.SetString(Key, p_Value);
}

/// <summary>Stored by name, so that a new order of the values changes nobody's choice.</summary>
public sealed class PrefItemEnum<T>(string p_Key, T p_DefaultValue) : PrefItem<T>(p_Key, p_DefaultValue)
    where T : struct, Enum
{
    /// <summary>
    /// An unset key yields the name of DefaultValue, which is parsed back. Stored text that cannot
    /// be parsed gives the zero value of T.
    /// </summary>
    protected override T Read() => Enum.TryParse(Store.GetString(Key, $"{DefaultValue}"), out T value) ? value : default;

    protected override void Write(T p_Value) => Store.SetString(Key, $"{p_Value}");
}
