namespace ROzuredura.Engine.Effects;

/// <summary>Models and pictures of a frame with their layers. There are ten cameras, so in a crowd each thing is asked for its layer only once.</summary>
internal sealed class WorldContents
{
    public List<(Model Model, int Layer)> Models { get; } = [];
    public List<(IWorldPicture Picture, int Layer)> OnGround { get; } = [];
    public List<(IWorldPicture Picture, int Layer)> Above { get; } = [];

    public void Gather(Display display)
    {
        Models.Clear();
        OnGround.Clear();
        Above.Clear();
        foreach (Model model in display.Models) Models.Add((model, model.Node.Layer));
        foreach (IWorldPicture picture in display.Pictures) (picture.IsOnGround ? OnGround : Above).Add((picture, picture.Layer));
    }
}
