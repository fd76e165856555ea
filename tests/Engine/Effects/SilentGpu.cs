/*
 * Implements IGpu without a graphics device, so that rendering code can run in a test. The
 * creating methods draw their handles from one shared counter, which keeps handles of different
 * kinds apart as well. Uploads, state changes, copies and deletions have no effect, and the draw
 * methods only count, so a test can learn how many draws were asked for but not what they would
 * have shown.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Engine.Desktop;

namespace ROzuredura.Tests.Engine.Effects;

/// <summary>Takes everything and draws nothing: what remains is our own work.</summary>
internal sealed class SilentGpu : IGpu
{
    /// <summary>
    /// Raised before it is handed out, so the first handle is 1 and a caller that takes 0 for
    /// "nothing yet" is not misled. Deleted handles are not given out again.
    /// </summary>
    private uint _last;

    /// <summary>
    /// Counts draw requests, not instances or quads, and is not reset; to measure one frame, take
    /// the difference before and after it.
    /// </summary>
    public int Calls { get; private set; }

    public uint CreateShader(string vertex, string fragment) => ++_last;
    /// <summary>
    /// Every name gets the same place, which does no harm here because the Set methods ignore it.
    /// </summary>
    public int FindUniform(uint shader, string name) => 0;
    public void UseShader(uint shader) { }
    public void Set(int uniform, in Matrix4x4 value) { }
    public void Set(int uniform, Vector4 value) { }
    public void Set(int uniform, int slot) { }
    public uint CreateTexture(int width, int height, IntPtr pixels, bool hasMipmaps, bool repeats) => ++_last;
    public void UpdateTexture(uint texture, int left, int top, int width, int height, IntPtr pixels) { }
    public void DeleteTexture(uint texture) { }
    public void BindTexture(int slot, uint texture) { }
    /// <summary>
    /// Takes two numbers from the counter, so the two handles within a target differ from each
    /// other; the size is passed through for callers that read it back.
    /// </summary>
    public RenderTarget CreateTarget(int width, int height, int samples, bool hasDepth) => new(++_last, ++_last, width, height);
    public void DeleteTarget(in RenderTarget target) { }
    public void BeginTarget(in RenderTarget target) { }
    public int WindowMargin { get; set; }

    public void CopyToWindow(in RenderTarget target) { }
    public void Copy(in RenderTarget from, in RenderTarget to) { }
    public uint CreateBuffer() => ++_last;
    public void Fill<T>(uint buffer, ReadOnlySpan<T> data) where T : unmanaged { }
    public uint CreateMesh(
        uint vertices, ReadOnlySpan<VertexField> fields, uint instances, ReadOnlySpan<VertexField> instanceFields,
        uint indices) => ++_last;
    public void DrawInstances(uint mesh, int firstIndex, int indexCount, int instances) => Calls++;
    public void DrawQuads(uint mesh, int first, int count) => Calls++;
    public void SetState(Blending blending, DepthUse depth, Culling culling, bool writesColor) { }
    public void SetViewport(int x, int y, int width, int height) { }
    public void SetClip(int x, int y, int width, int height) { }
    public void ClearClip() { }
    public void Clear(Color color) { }
    public void BeginDepth() { }
    public void EndDepth() { }
    /// <summary>
    /// Writes nothing, so the caller's memory keeps what it held before.
    /// </summary>
    public void ReadPixels(int width, int height, IntPtr rgba) { }
    public void Dispose() { }
}
