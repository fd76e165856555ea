/*
 * Turns the window system's events into the stage's input and the app's notices. ReadEvents first
 * brings text input and cursor in line with what the stage has focused and hovered, then empties
 * the event queue. Window events change flags or call the app, and the rest goes through
 * Translate. The focus and cover flags kept here decide in LimitRate how fast an unattended window
 * may run.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

internal sealed unsafe partial class DesktopWindow
{
    /// <summary>
    /// Upper limits in frames per second. At a wanted 60, a minimised or unfocused window gets 20
    /// and a covered one 4; a wanted 10 stays 10 unless covered. Minimised is tested before
    /// covered, so it gets 20 even when both hold.
    /// </summary>
    private const int BackgroundRate = 20, CoveredRate = 4;

    /// <summary>
    /// Told the time in seconds before each reading, and asked at each left press. A press it calls
    /// an echo is dropped; releases are passed on without asking.
    /// </summary>
    private readonly ClickEcho _echo = new();
    private SDL_Cursor* _hand;
    /// <summary>
    /// The field served by the last call, kept to notice when the focus moves to another.
    /// </summary>
    private ITyping? _typing;
    private bool _isFocused = true, _isCovered, _isHand;

    /// <summary>Hands over what happened since the last call.</summary>
    public void ReadEvents(Stage stage)
    {
        FollowFocus(stage.Input.Events.Focus);
        FollowHover(stage.Input.Events.IsPointerOverControl);
        _echo.BeginReading(SDL_GetTicksNS() / 1e9);
        SDL_Event next;
        while (SDL_PollEvent(&next))
        {
            switch (next.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT: stage.App.AskToClose(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: stage.App.SetHidden(true); break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: stage.App.SetHidden(false); break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: _isFocused = true; break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: _isFocused = false; break;
                case SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED: _isCovered = true; break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED: _isCovered = false; break;
                // Caught before the default case, so the press that switches to full screen does
                // not reach the game as a key.
                case SDL_EventType.SDL_EVENT_KEY_DOWN when AsksForFullScreen(next.key): SwitchFullScreen(); break;
                default:
                    // Null means the game has no use for the event, such as a right click or a key
                    // that KeyMap does not know.
                    if (Translate(next) is { } record) stage.Input.Push(record);
                    break;
            }
            // Leaves the loop, not just the switch; later events stay in the queue.
            if (stage.App.IsQuitting) break;
        }
    }

    /// <summary>Who works in another window wants the computer for that. A minimised one draws nothing, and fights as well as ever.</summary>
    public int LimitRate(int framesPerSecond, bool isMinimised) => Math.Min(
        framesPerSecond, isMinimised ? BackgroundRate : _isCovered ? CoveredRate : _isFocused ? framesPerSecond : BackgroundRate);

    private InputRecord? Translate(in SDL_Event next) => next.Type switch
    {
        SDL_EventType.SDL_EVENT_MOUSE_MOTION => InputRecord.Moved(ToPixels(next.motion.x, next.motion.y)),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when next.button.Button == SDLButton.SDL_BUTTON_LEFT && !_echo.IsEcho() =>
            InputRecord.Pressed(ToPixels(next.button.x, next.button.y)),
        SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when next.button.Button == SDLButton.SDL_BUTTON_LEFT =>
            InputRecord.Released(ToPixels(next.button.x, next.button.y)),
        SDL_EventType.SDL_EVENT_MOUSE_WHEEL => InputRecord.Wheel(ToPixels(next.wheel.mouse_x, next.wheel.mouse_y), new(next.wheel.x, next.wheel.y)),
        SDL_EventType.SDL_EVENT_KEY_DOWN when KeyMap.Find(next.key.key) is var key and not Key.None => InputRecord.KeyDown(key, next.key.repeat),
        SDL_EventType.SDL_EVENT_KEY_UP when KeyMap.Find(next.key.key) is var key and not Key.None => InputRecord.KeyUp(key),
        SDL_EventType.SDL_EVENT_TEXT_INPUT => InputRecord.Typed(Marshal.PtrToStringUTF8((IntPtr)next.text.text) ?? ""),
        SDL_EventType.SDL_EVENT_TEXT_EDITING => InputRecord.Composing(Marshal.PtrToStringUTF8((IntPtr)next.edit.text) ?? ""),
        _ => null,
    };

    /// <summary>
    /// F11 or Alt with Return. Repeats are refused, or a held key would switch back and forth.
    /// </summary>
    private static bool AsksForFullScreen(in SDL_KeyboardEvent press) => !press.repeat
        && (press.key == SDL_Keycode.SDLK_F11 || (press.key == SDL_Keycode.SDLK_RETURN && (press.mod & SDL_Keymod.SDL_KMOD_ALT) != 0));

    /// <summary>
    /// The window counts from the top in its own units, the stage from the bottom in pixels. With a
    /// density of 2 and a PixelSize.Y of 1440, a y of 100 becomes 1440 - 200 = 1240.
    /// </summary>
    private Vector2 ToPixels(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(_window);
        return new(x * density - Margin, PixelSize.Y - y * density);
    }

    /// <summary>The mouse tells what can be pressed.</summary>
    private void FollowHover(bool isOverControl)
    {
        // The cursor is touched only when the hover changes, not at every reading.
        if (_isHand == isOverControl) return;
        _isHand = isOverControl;
        // Created at the first need and reused from then on.
        if (_hand == null) _hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        SDL_SetCursor(isOverControl ? _hand : SDL_GetDefaultCursor());
    }

    /// <summary>The system's input method opens where the caret stands, and only while somebody types.</summary>
    private void FollowFocus(ITyping? typing)
    {
        // A syllable that was begun in one field stays there.
        if (typing != _typing && SDL_TextInputActive(_window)) SDL_StopTextInput(_window);
        _typing = typing;
        // With no field focused, text input has already been stopped above.
        if (typing == null) return;
        if (!SDL_TextInputActive(_window)) SDL_StartTextInput(_window);
        float density = SDL_GetWindowPixelDensity(_window);
        Vector2 caret = typing.CaretOnScreen;
        // The inverse of ToPixels: a caret at 1240 of 1440 with density 2 gives 100 from the top.
        // It is sent at every reading, since the caret moves while the field stays the same.
        var area = new SDL_Rect { x = (int)((caret.X + Margin) / density), y = (int)((PixelSize.Y - caret.Y) / density), w = 2, h = 2 };
        SDL_SetTextInputArea(_window, &area, 0);
    }
}
