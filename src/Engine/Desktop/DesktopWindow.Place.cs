using System.Globalization;
using SDL;
using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

/// <summary>The window opens where the player left it, if there is still a screen, and never larger than that screen.</summary>
internal sealed unsafe partial class DesktopWindow
{
    private const string PlaceKey = "WindowPlace";

    /// <summary>About what a system draws above and below the picture.</summary>
    private const int FrameHeight = 48;

    /// <summary>A full screen is not a place.</summary>
    public void RememberPlace(Store store)
    {
        if (IsFullScreen) return;
        int x, y, width, height;
        SDL_GetWindowPosition(_window, &x, &y);
        SDL_GetWindowSize(_window, &width, &height);
        store.SetString(PlaceKey, string.Create(CultureInfo.InvariantCulture, $"{x} {y} {width} {height}"));
    }

    public void RestorePlace(Store store)
    {
        int[] place = [.. store.GetString(PlaceKey).Split(' ').Select(static part => int.TryParse(part, CultureInfo.InvariantCulture, out int number) ? number : 0)];
        if (place is [var x, var y, >= 200 and var width, >= 200 and var height])
        {
            SDL_DisplayID screen = FindScreen(x + width / 2, y + 20);
            (width, height) = Fit(screen == 0 ? SDL_GetPrimaryDisplay() : screen, width, height);
            SDL_SetWindowSize(_window, width, height);
            if (screen != 0) SDL_SetWindowPosition(_window, x, y);
        }
        ShowTitle();
    }

    /// <summary>Windows puts the picture into the middle of the screen, and the title of one that is as high lies partly above it.</summary>
    private void ShowTitle()
    {
        int x, y, top;
        SDL_Rect bounds;
        if (SDL_GetWindowPosition(_window, &x, &y)
            && SDL_GetWindowBordersSize(_window, &top, null, null, null)
            && SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(_window), &bounds)
            && y < bounds.y + top)
            SDL_SetWindowPosition(_window, x, bounds.y + top);
    }

    /// <summary>Where sizes are counted in dots, as on Windows, a fine screen wants more of them.</summary>
    private static (int Width, int Height) FindSize(int width, int height)
    {
        SDL_DisplayID screen = SDL_GetPrimaryDisplay();
        float scale = FindScale(screen);
        return Fit(screen, (int)(width * scale), (int)(height * scale));
    }

    private static float FindScale(SDL_DisplayID screen) => Math.Max(1, SDL_GetDisplayContentScale(screen));

    private static (int Width, int Height) Fit(SDL_DisplayID screen, int width, int height)
    {
        SDL_Rect bounds;
        if (!SDL_GetDisplayUsableBounds(screen, &bounds)) return (width, height);
        float frame = FrameHeight * FindScale(screen), scale = Math.Min(1, Math.Min((float)bounds.w / width, (bounds.h - frame) / height));
        return ((int)(width * scale), (int)(height * scale));
    }

    /// <summary>0 where there is none.</summary>
    private static SDL_DisplayID FindScreen(int x, int y)
    {
        using SDLArray<SDL_DisplayID>? screens = SDL_GetDisplays();
        for (int i = 0; i < (screens?.Count ?? 0); i++)
        {
            SDL_Rect bounds;
            if (SDL_GetDisplayUsableBounds(screens![i], &bounds)
                && x >= bounds.x
                && x < bounds.x + bounds.w
                && y >= bounds.y
                && y < bounds.y + bounds.h)
                return screens[i];
        }
        return 0;
    }
}
