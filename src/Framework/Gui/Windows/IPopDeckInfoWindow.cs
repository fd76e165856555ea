namespace ROzuredura;

/// <summary>A screen that may open with its team's panel.</summary>
public interface IPopDeckInfoWindow
{
    bool isOpenPopDeckInfo { get; set; }
}
