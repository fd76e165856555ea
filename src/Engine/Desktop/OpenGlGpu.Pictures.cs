/*
 * Handles textures, render targets, drawing state and copies between framebuffers. A target
 * becomes current through `BeginTarget`, which stores it in `_target`; depth and margins are then
 * worked out from that field. Handle 0, as in `default`, is the window. On software renderers a
 * target with depth has a second framebuffer over the same texture, and `BeginDepth` and
 * `EndDepth` switch between the two. Copies change the framebuffer bindings and the clip, so
 * drawing goes on only after `BeginTarget`, and after `SetClip` where a clip is wanted.
 */
using Silk.NET.OpenGL;

namespace ROzuredura.Engine.Desktop;

internal sealed unsafe partial class OpenGlGpu
{
    /// <summary>
    /// With `pixels` 0 only storage is made and its content is undefined, which is enough for a
    /// target. The new texture stays bound at whichever slot was active last.
    /// </summary>
    public uint CreateTexture(int width, int height, IntPtr pixels, bool hasMipmaps, bool repeats)
    {
        uint texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        // Mesa keeps the order of colours that it is asked for here, and draws fast in that of windows only.
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba, (uint)width, (uint)height, 0, PixelFormat.Bgra, PixelType.UnsignedByte, null);
        // Must come before the mipmaps, which are computed from these pixels.
        if (pixels != 0) UpdateTexture(texture, 0, 0, width, height, pixels);
        if (hasMipmaps) gl.GenerateMipmap(TextureTarget.Texture2D);
        SetFilter(hasMipmaps, repeats ? GLEnum.Repeat : GLEnum.ClampToEdge);
        return texture;
    }

    public void UpdateTexture(uint texture, int left, int top, int width, int height, IntPtr pixels)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        // The format here describes the caller's bytes, not the storage, so RGBA is right although
        // the storage was asked for with BGRA. Only the largest mipmap level is written.
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, left, top, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)pixels);
    }

    public void DeleteTexture(uint texture) => gl.DeleteTexture(texture);

    public void BindTexture(int slot, uint texture)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + slot);
        gl.BindTexture(TextureTarget.Texture2D, texture);
    }

    public RenderTarget CreateTarget(int width, int height, int samples, bool hasDepth)
    {
        uint handle = gl.GenFramebuffer(), texture = 0;
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, handle);
        if (samples > 1)
        {
            // Several samples live in a renderbuffer, which no shader can read, so `texture` stays
            // 0.
            Attach(FramebufferAttachment.ColorAttachment0, InternalFormat.Rgba8, width, height, samples);
        }
        else
        {
            texture = CreateTexture(width, height, 0, false, false);
            gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        }
        if (hasDepth) Attach(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24, width, height, samples);
        if (gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"The graphics card makes no picture of {width} x {height} with {samples} samples.");
        // The second framebuffer is made only for a software renderer, with depth and exactly one
        // sample. It shares the colour texture, so what is drawn through either lands in the same
        // picture.
        var target = new RenderTarget(handle, texture, width, height, Flat: hasDepth && samples == 1 && IsSoftware ? gl.GenFramebuffer() : 0);
        if (target.Flat != 0)
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Flat);
            gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, texture, 0);
        }
        // Building has changed the binding; this returns to the target that was being drawn into.
        BeginTarget(_target);
        return target;
    }

    public void DeleteTarget(in RenderTarget target)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Handle);
        // `RenderTarget` does not record its renderbuffers, so the framebuffer is asked for them.
        // A texture or an empty attachment reports another type and is skipped; the texture is
        // deleted below.
        foreach (FramebufferAttachment attachment in (ReadOnlySpan<FramebufferAttachment>)[FramebufferAttachment.ColorAttachment0, FramebufferAttachment.DepthAttachment])
        {
            gl.GetFramebufferAttachmentParameter(
                FramebufferTarget.Framebuffer, attachment, FramebufferAttachmentParameterName.ObjectType, out int type);
            if (type != (int)GLEnum.Renderbuffer) continue;
            gl.GetFramebufferAttachmentParameter(
                FramebufferTarget.Framebuffer, attachment, FramebufferAttachmentParameterName.ObjectName, out int buffer);
            gl.DeleteRenderbuffer((uint)buffer);
        }
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.DeleteFramebuffer(target.Handle);
        if (target.Flat != 0) gl.DeleteFramebuffer(target.Flat);
        if (target.Texture != 0) gl.DeleteTexture(target.Texture);
    }

    public void BeginTarget(in RenderTarget target)
    {
        _target = target;
        // Drawing starts without depth where there is a flat twin, until `BeginDepth` is called.
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, target.Flat != 0 ? target.Flat : target.Handle);
    }

    public void CopyToWindow(in RenderTarget target)
    {
        // Shifts the picture so that both origins meet: with a window margin of 545 and a target
        // margin of 20 it starts at 525, and its own pixel 20 lands on 545.
        Copy(target.Handle, 0, target.Width, target.Height, WindowMargin - target.Margin, isFlipped: false);
        BeginTarget(default);
    }

    public void Copy(in RenderTarget from, in RenderTarget to) => Copy(from.Handle, to.Handle, from.Width, from.Height, 0, isFlipped: false);

    /// <summary>
    /// Reads the window's back buffer, whose content is undefined after a swap, so call it before
    /// `Show`.
    /// </summary>
    public void ReadPixels(int width, int height, IntPtr rgba)
    {
        RenderTarget upright = CreateTarget(width, height, 1, false);
        // OpenGL counts rows from the bottom. Copying upside down first makes the top row the
        // first one read.
        Copy(0, upright.Handle, width, height, 0, isFlipped: true);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, upright.Handle);
        gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)rgba);
        DeleteTarget(upright);
    }

    public void SetState(Blending blending, DepthUse depth, Culling culling, bool writesColor)
    {
        Switch(EnableCap.Blend, blending != Blending.None);
        // Multiply gives source times destination: 0.5 over 0.4 becomes 0.2. The other expects
        // colours already multiplied by alpha: 0.5 with alpha 0.5 over 0.4 becomes 0.5 + 0.4 * 0.5
        // = 0.7.
        if (blending == Blending.Multiply) gl.BlendFunc(BlendingFactor.DstColor, BlendingFactor.Zero);
        else gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        Switch(EnableCap.DepthTest, depth != DepthUse.None);
        // Equal depth passes too, so the same surface can be drawn again over itself.
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(depth == DepthUse.TestAndWrite);
        Switch(EnableCap.CullFace, culling != Culling.None);
        gl.CullFace(culling == Culling.Front ? TriangleFace.Front : TriangleFace.Back);
        gl.ColorMask(writesColor, writesColor, writesColor, writesColor);
    }

    public void SetViewport(int x, int y, int width, int height) => gl.Viewport(x + Margin, y, (uint)width, (uint)height);

    public void SetClip(int x, int y, int width, int height)
    {
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(x + Margin, y, (uint)width, (uint)height);
    }

    public void ClearClip() => gl.Disable(EnableCap.ScissorTest);

    public void Clear(Color color)
    {
        // Clearing obeys the write masks, so both are opened first. They stay open until the next
        // `SetState`. A clip in force limits the clearing as well.
        gl.ColorMask(true, true, true, true);
        gl.DepthMask(true);
        gl.ClearColor(color.R, color.G, color.B, color.A);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }

    public void BeginDepth()
    {
        if (_target.Flat != 0) gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target.Handle);
        // With the mask closed by an earlier `SetState`, the clearing would do nothing.
        gl.DepthMask(true);
        gl.Clear(ClearBufferMask.DepthBufferBit);
    }

    public void EndDepth()
    {
        if (_target.Flat != 0) gl.BindFramebuffer(FramebufferTarget.Framebuffer, _target.Flat);
    }

    private void Attach(FramebufferAttachment attachment, InternalFormat format, int width, int height, int samples)
    {
        uint buffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        // All attachments of a framebuffer need the same number of samples. 0 means ordinary
        // storage, which fits beside a plain texture.
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples > 1 ? (uint)samples : 0, format, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, attachment, RenderbufferTarget.Renderbuffer, buffer);
    }

    /// <summary>
    /// The window and a target each have their own margin; viewport and clip add it, so callers
    /// count from the picture's left edge.
    /// </summary>
    private int Margin => _target.Handle == 0 ? WindowMargin : _target.Margin;

    private void Copy(uint from, uint to, int width, int height, int left, bool isFlipped)
    {
        // A clip would cut the copy too. It is not switched on again afterwards.
        gl.Disable(EnableCap.ScissorTest);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        // Swapping the two heights in the destination turns the picture over. Source and
        // destination are equally large, as OpenGL demands when it merges samples.
        gl.BlitFramebuffer(
            0, 0, width, height, left, isFlipped ? height : 0, left + width, isFlipped ? 0 : height,
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    private void SetFilter(bool hasMipmaps, GLEnum wrap)
    {
        // Acts on the texture bound now. Without mipmaps the filter must not ask for them, or the
        // texture would count as incomplete; software renderers get the cheaper choice of one
        // level instead of a blend of two.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)(!hasMipmaps ? GLEnum.Linear : IsSoftware ? GLEnum.LinearMipmapNearest : GLEnum.LinearMipmapLinear));
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        if (hasMipmaps && !IsSoftware) gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMaxAnisotropy, 4f);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)wrap);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)wrap);
    }

    private void Switch(EnableCap what, bool on)
    {
        if (on) gl.Enable(what);
        else gl.Disable(what);
    }
}
