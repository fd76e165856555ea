namespace ROzuredura;

/// <summary>Moves what has to be read back into the picture, as long as that is seen over which it stands.</summary>
[FrameOrder(10)]
public sealed class CompKeptInPicture : Component
{
    /// <summary>How much faster than who has left the picture his words follow him.</summary>
    private const float Hurry = 4;

    /// <summary>What lies lower is covered.</summary>
    public float lowest;

    protected override void EachLateFrame()
    {
        Node owner = Node.Parent!;
        Vector2 field = owner.Parent!.Rect!.Size, place = owner.Rect!.Position;
        float half = Math.Min(Node.Rect!.Size.X, field.X) / 2, outside = Math.Min(0, place.X) + Math.Max(0, place.X - field.X);
        Node.Rect.Position = new Vector2(Math.Clamp(place.X, half, field.X - half) + outside * Hurry, Math.Max(place.Y, lowest)) - place;
    }
}
