using System.Numerics;

namespace ROzuredura.Engine.Desktop;

internal enum Blending { None, Premultiplied, Multiply }

internal enum Culling { None, Back, Front }

internal enum DepthUse { None, Test, TestAndWrite }

/// <summary>So many floats, or four bytes that count from 0 to 1.</summary>
internal readonly record struct VertexField(int Floats)
{
    public static VertexField Bytes => new(0);

    public int Size => Floats == 0 ? 4 : Floats * 4;
}

/// <param name="Flat">The same picture without its depth, where that makes a difference; else 0.</param>
internal readonly record struct RenderTarget(uint Handle, uint Texture, int Width, int Height, uint Flat = 0)
{
    /// <summary>Pixels at the left before the place from which all others count.</summary>
    public int Margin { get; init; }
}

/// <summary>All that the renderer asks of a graphics library. Shaders are GLSL 3.30; places on the screen count from the lower left corner.</summary>
internal interface IGpu : IDisposable
{
    uint CreateShader(string vertex, string fragment);
    int FindUniform(uint shader, string name);
    void UseShader(uint shader);
    void Set(int uniform, in Matrix4x4 value);
    void Set(int uniform, Vector4 value);
    void Set(int uniform, int slot);

    uint CreateTexture(int width, int height, IntPtr pixels, bool hasMipmaps = false, bool repeats = false);

    void UpdateTexture(uint texture, int left, int top, int width, int height, IntPtr pixels);

    void DeleteTexture(uint texture);
    void BindTexture(int slot, uint texture);

    /// <summary>With samples above 1 the target can only be copied, not read as a texture.</summary>
    RenderTarget CreateTarget(int width, int height, int samples, bool hasDepth);

    void DeleteTarget(in RenderTarget target);

    /// <summary>Draws into the target from here on; into the window after `default`.</summary>
    void BeginTarget(in RenderTarget target);

    /// <summary>Pixels at the left of the window before the picture of the game. All places count from there.</summary>
    int WindowMargin { get; set; }

    void CopyToWindow(in RenderTarget target);

    /// <summary>Makes a texture of what was drawn with several samples. Both are equally large.</summary>
    void Copy(in RenderTarget from, in RenderTarget to);

    uint CreateBuffer();
    void Fill<T>(uint buffer, ReadOnlySpan<T> data) where T : unmanaged;

    /// <summary>Joins buffers for drawing. Fields of the second buffer advance once for each instance.</summary>
    uint CreateMesh(uint vertices, ReadOnlySpan<VertexField> fields, uint instances, ReadOnlySpan<VertexField> instanceFields, uint indices);

    void DrawInstances(uint mesh, int firstIndex, int indexCount, int instances);
    void DrawQuads(uint mesh, int first, int count);

    void SetState(Blending blending, DepthUse depth, Culling culling, bool writesColor = true);
    void SetViewport(int x, int y, int width, int height);
    void SetClip(int x, int y, int width, int height);
    void ClearClip();
    void Clear(Color color);

    /// <summary>
    /// What hides other things is drawn between these two, and finds an empty depth. All the rest costs software renderers much less where
    /// there is none at all.
    /// </summary>
    void BeginDepth();

    void EndDepth();

    /// <summary>Reads what was drawn, the top row first.</summary>
    void ReadPixels(int width, int height, IntPtr rgba);
}
