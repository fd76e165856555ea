using SDL;
using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

internal sealed unsafe partial class DesktopWindow
{
    private const int BackgroundRate = 20, HiddenRate = 4;

    private bool _isFocused = true, _isHidden, _isMinimised;

    /// <summary>Hands over what happened since the last call. False when the window is to close.</summary>
    public bool ReadEvents(Stage stage)
    {
        SDL_Event next;
        while (_isMinimised ? SDL_WaitEvent(&next) : SDL_PollEvent(&next))
        {
            switch (next.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT: return false;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: _isFocused = true; break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: _isFocused = false; break;
                case SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED: _isHidden = true; break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED: _isHidden = false; break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: _isMinimised = true; break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: _isMinimised = false; break;
            }
        }
        return true;
    }

    /// <summary>Who works in another window wants the computer for that.</summary>
    public int LimitRate(int framesPerSecond) => Math.Min(framesPerSecond, _isHidden ? HiddenRate : _isFocused ? framesPerSecond : BackgroundRate);
}
