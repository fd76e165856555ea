namespace ROzuredura;

/// <summary>Carries an element's record to whatever its buttons call.</summary>
public sealed class CompGUIDeliver : Component, ISet<object>
{
    public object? paramObject;

    public void Set(object p_T) => paramObject = p_T;

    public T? Get_Object<T>() => paramObject == null ? default : (T)paramObject;
}
