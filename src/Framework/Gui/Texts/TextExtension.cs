namespace ROzuredura;

public static class TextExtension
{
    /// <summary>For what other people wrote: their names must not format a text, or pass for something else in it.</summary>
    public static void Take_Literally(this Text p_Text) => p_Text.style = p_Text.style with { HasTags = false };
}
