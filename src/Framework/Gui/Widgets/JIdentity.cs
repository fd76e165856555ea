namespace ROzuredura;

/// <summary>An id that an object carries for those who look for it.</summary>
public sealed class JIdentity : Component
{
    public string id = "";
}
