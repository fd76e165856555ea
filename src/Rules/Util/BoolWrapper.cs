namespace ROzuredura;

/// <summary>A value that may be unset.</summary>
public struct BoolWrapper<T>(bool p_IsTrue, T p_Value)
{
    public bool isTrue = p_IsTrue;
    public T value = p_Value;
}
