namespace ROzuredura;

/// <summary>Receives the record that an element of a list shows.</summary>
public interface ISet<T>
{
    void Set(T p_T);
}
