namespace ROzuredura;

/// <summary>The life of fighters, their parts and shots.</summary>
public enum AliveStatus { None, Appearing, Alive, Disappearing, Disappeared }

public interface IAlive
{
    AliveStatus AliveStatus { get; set; }
}
