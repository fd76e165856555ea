/*
 * Mirrors the atlas pages as textures and draws ranges of quads from one shared vertex buffer. In
 * a frame, Upload comes first, since it brings textures and vertices up to date; Begin then stores
 * the view and clears the mask, and SetMask and Draw follow as often as needed. Two variants of
 * one shader serve quads with and without a mask.
 */
using System.Numerics;
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Engine.Effects;

/// <summary>Draws textured quads, flat or in the world, and keeps the graphics card's copy of the atlas up to date.</summary>
internal sealed class QuadRenderer
{
    private readonly IGpu _gpu;
    private readonly Atlas _atlas;
    /// <summary>
    /// Texture handles by the index of their atlas page; 0 stands for a page without a texture.
    /// </summary>
    private readonly List<uint> _pages = [];
    private readonly List<PageChange> _changes = [];
    private readonly uint _plain, _masked, _vertices, _mesh;
    private readonly int _plainView, _maskedView, _maskU, _maskV, _maskArea;
    private Matrix4x4 _view;

    public QuadRenderer(IGpu gpu, Atlas atlas)
    {
        _gpu = gpu;
        _atlas = atlas;
        (_plain, _plainView) = CreateShader("");
        (_masked, _maskedView) = CreateShader("MASKED");
        // Goes to the masked shader because CreateShader left that one in use; creating the plain
        // one last would break this. Masks are read from texture unit 1, the atlas from unit 0.
        gpu.Set(gpu.FindUniform(_masked, "uMask"), 1);
        _maskU = gpu.FindUniform(_masked, "uMaskU");
        _maskV = gpu.FindUniform(_masked, "uMaskV");
        _maskArea = gpu.FindUniform(_masked, "uMaskArea");
        _vertices = gpu.CreateBuffer();
        _mesh = gpu.CreateMesh(_vertices, [new(3), new(2), VertexField.Bytes], 0, [], QuadIndices.CreateBuffer(gpu));
    }

    /// <summary>To be called after the last new picture was asked of the atlas and before quads are drawn.</summary>
    public void Upload(ReadOnlySpan<QuadVertex> vertices)
    {
        _atlas.FinishPainting();
        // When the atlas has lost pages, the surplus textures are deleted from the end, each
        // before its handle leaves the list.
        for (; _pages.Count > _atlas.Pages.Count; _pages.RemoveAt(_pages.Count - 1)) _gpu.DeleteTexture(_pages[^1]);
        while (_pages.Count < _atlas.Pages.Count) _pages.Add(0);
        for (int i = 0; i < _pages.Count; i++)
        {
            AtlasPage page = _atlas.Pages[i];
            // A page that has become empty gives its texture back, and gets a new one once it is
            // filled again.
            if (page.IsEmpty && _pages[i] != 0)
            {
                _gpu.DeleteTexture(_pages[i]);
                _pages[i] = 0;
            }
            if (page.IsEmpty) continue;
            if (_pages[i] == 0) _pages[i] = _gpu.CreateTexture(AtlasPage.Size, AtlasPage.Size, 0);
            page.TakeChanges(_changes);
            foreach (PageChange part in _changes) _gpu.UpdateTexture(_pages[i], part.Left, part.Top, part.Width, part.Height, part.Pixels);
            // Comes after the updates, when the changes of this page have been handed over.
            page.ForgetSent();
        }
        _gpu.Fill(_vertices, vertices);
    }

    public void Begin(in Matrix4x4 view)
    {
        _view = view;
        // Also puts the plain shader in use and gives it the new view.
        SetMask(default);
    }

    /// <summary>Nearly everything is drawn without one, by a shader that need not look for it.</summary>
    public void SetMask(in PaintMask mask)
    {
        bool isMasked = mask != default;
        _gpu.UseShader(isMasked ? _masked : _plain);
        // Each shader has its own view uniform, so the stored view is written again at every
        // switch.
        _gpu.Set(isMasked ? _maskedView : _plainView, _view);
        if (!isMasked) return;
        _gpu.BindTexture(1, _pages[mask.Page]);
        _gpu.Set(_maskU, mask.U);
        _gpu.Set(_maskV, mask.V);
        _gpu.Set(_maskArea, mask.Area);
    }

    /// <summary>
    /// Draws with the mask set last; the page needs a texture from Upload.
    /// </summary>
    public void Draw(int page, int first, int count)
    {
        _gpu.BindTexture(0, _pages[page]);
        _gpu.DrawQuads(_mesh, first, count);
    }

    private (uint Shader, int View) CreateShader(string define)
    {
        uint shader = _gpu.CreateShader(ShaderText.Read("Quad.vert"), ShaderText.Read("Quad.frag", define));
        _gpu.UseShader(shader);
        _gpu.Set(_gpu.FindUniform(shader, "uAtlas"), 0);
        return (shader, _gpu.FindUniform(shader, "uView"));
    }
}
