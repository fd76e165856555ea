namespace ROzuredura;

internal static class ShadowTemplate
{
    /// <summary>For figures that stand where nothing else shades them.</summary>
    [Template("Common/Shadow_Round/Shadow_Round_Prefab")]
    private static Node Round() => new("Shadow")
    {
        new WorldSprite { Sprite = SpriteCatalog.Find("Shadow_Round"), IsFlat = true, Size = new(1.1f, 0.9f), Color = Color.White.WithAlpha(0.5f) },
    };
}
