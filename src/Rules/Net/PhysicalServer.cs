namespace ROzuredura;

/// <summary>The regions in which game servers stand.</summary>
public static partial class PhysicalServer
{
    public enum PhysicalServerType { KOREA, TAIWAN, ASIA, AMERICA, EUROPE }
}
