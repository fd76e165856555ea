/*
 * Passes clipboard, link, window and message box requests to SDL. Resize and CallBack act on the
 * first window that SDL lists and do nothing when there is none.
 */
using SDL;
using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

internal sealed class SdlDesktop : IDesktop
{
    /// <summary>
    /// Read from the window at the first call with a title and kept from then on, so that a second
    /// call does not take the calling title for the window's own. An empty title puts this one back
    /// and stops the flashing.
    /// </summary>
    private string? _title;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public void Open(Uri link) => SDL_OpenURL(link.AbsoluteUri);

    public unsafe void Resize(int width, int height)
    {
        using SDLOpaquePointerArray<SDL_Window>? windows = SDL_GetWindows();
        if (windows is { Count: > 0 }) SDL_SetWindowSize(windows[0], width, height);
    }

    public unsafe void CallBack(string title)
    {
        using SDLOpaquePointerArray<SDL_Window>? windows = SDL_GetWindows();
        if (windows is not { Count: > 0 } || (title == "" && _title == null)) return;
        _title ??= SDL_GetWindowTitle(windows[0]);
        SDL_SetWindowTitle(windows[0], title == "" ? _title : title);
        SDL_FlashWindow(windows[0], title == "" ? SDL_FlashOperation.SDL_FLASH_CANCEL : SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    public unsafe void ShowError(string text) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "", text, null);
}
