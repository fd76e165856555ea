/*
 * Opens an SDL window with an OpenGL 3.3 core context and draws a stage into it through
 * `OpenGlGpu` and `DisplayRenderer`. The constructor builds hints, video, attributes, window,
 * context and renderer in that order, as each step needs the ones before it. For a frame, `Draw`
 * hands over size and margin and renders, then `Show` swaps the buffers. Sizes are asked of SDL at
 * each use, none is kept.
 */
using System.Numerics;
using ROzuredura.Engine.Effects;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

/// <summary>The window in which a stage is seen. Its picture can also be made without any screen.</summary>
internal sealed unsafe partial class DesktopWindow : IDisposable
{
    /// <summary>How many times as high as wide the window may become.</summary>
    private const float MostUpright = 2.3f, LeastUpright = 1.3f;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly OpenGlGpu _gpu;
    private readonly DisplayRenderer _renderer;
    private readonly bool _isUpright;

    public DesktopWindow(WindowOptions options)
    {
        bool isPicture = options.PicturePath != null;
        _isUpright = options.IsUpright;
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"); // The field shows the syllable in the making itself.
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            // Tried only after the usual driver failed, and set before the second start, which
            // reads it. Without a picture to make, `Check` throws at once.
            if (isPicture) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
            Check(isPicture && SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO));
        }
        // Attributes count only for windows and contexts created after them.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        (int width, int height) = options.KeepsPlace ? FindSize(options.Width, options.Height) : (options.Width, options.Height);
        _window = SDL_CreateWindow(
            options.Title, width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        Check(_window != null);
        // SDL counts width by height: at least 1 / 2.3, so 1000 high is at least about 435 wide.
        // The 0 sets no upper limit.
        SDL_SetWindowAspectRatio(_window, 1 / MostUpright, 0);
        _context = SDL_GL_CreateContext(_window);
        Check(_context != null);
        SDL_GL_SetSwapInterval(1);
        _gpu = new OpenGlGpu(GL.GetApi(name => SDL_GL_GetProcAddress(name)));
        _renderer = new DisplayRenderer(_gpu, isThrifty: _gpu.IsSoftware && !isPicture, isPatient: isPicture);
    }

    /// <summary>What the game is drawn on, in the middle of the window.</summary>
    public Vector2 PictureSize
    {
        get
        {
            Vector2 size = PixelSize;
            // For 1920 x 1080: 1080 / 1.3 is about 830.8, half the rest 544.6, rounded up to 545,
            // which leaves a picture 830 wide. Rounding up keeps the margin in whole pixels.
            float margin = _isUpright ? MathF.Ceiling(Math.Max(0, size.X - size.Y / LeastUpright) / 2) : 0;
            return size with { X = size.X - margin * 2 };
        }
    }

    private Vector2 PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(_window, &width, &height);
            return new(width, height);
        }
    }

    private bool IsFullScreen => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;

    private int Margin => (int)(PixelSize.X - PictureSize.X) / 2;

    public void Draw(Stage stage)
    {
        stage.Display.Size = PictureSize;
        // The stage and the gpu must agree on the margin before rendering, since the gpu adds it
        // to each viewport and clip in the window.
        stage.Display.Margin = _gpu.WindowMargin = Margin;
        _renderer.Draw(stage);
    }

    /// <summary>The whole screen, or back into the window.</summary>
    public void SwitchFullScreen() => SDL_SetWindowFullscreen(_window, !IsFullScreen);

    public void Show()
    {
        if (!_renderer.IsHeldBack) SDL_GL_SwapWindow(_window);
    }

    /// <summary>Writes what was drawn last as PNG.</summary>
    public void SavePicture(string path)
    {
        (int width, int height) = ((int)PixelSize.X, (int)PixelSize.Y);
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        // Rows go straight into the bitmap's memory, so its format must stay four bytes in the
        // order RGBA.
        _gpu.ReadPixels(width, height, picture.GetPixels());
        using FileStream file = File.Create(path);
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    public void Dispose()
    {
        // OpenGL objects go while their context still exists, and SDL itself last.
        _renderer.Dispose();
        _gpu.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    /// <summary>
    /// Call it right after the SDL call in question, because `SDL_GetError` tells of the latest
    /// failure.
    /// </summary>
    private static void Check(SDLBool succeeded)
    {
        if (!succeeded) throw new InvalidOperationException($"The window cannot be opened: {SDL_GetError()}");
    }
}
