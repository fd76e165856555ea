using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

internal sealed class SdlDesktop : IDesktop
{
    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public void Open(Uri link) => SDL_OpenURL(link.AbsoluteUri);
}
