/*
 * Carries out `IGpu` with OpenGL: shaders, buffers, meshes and draw calls. `CreateMesh` records in
 * a vertex array how buffers are read, and the draw methods need only that mesh and a range. The
 * shader and mesh in use are remembered to spare repeated binding, so each change must go through
 * `UseShader` or `UseMesh`. Failed compiling or linking throws with the driver's log.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace ROzuredura.Engine.Desktop;

internal sealed unsafe partial class OpenGlGpu(GL gl) : IGpu
{
    /// <summary>Mesa cuts longer runs into pieces of 1,023 corners, and no longer sees rectangles where a piece ends within one.</summary>
    private const int MostSoftwareQuads = 170;

    /// <summary>
    /// The target drawn into now; its default value means the window.
    /// </summary>
    private RenderTarget _target;
    private uint _shader, _mesh;

    public int WindowMargin { get; set; }

    /// <summary>
    /// Asked once, from the name the driver gives its renderer. It decides on filters, flat
    /// framebuffers and the length of draw calls.
    /// </summary>
    public bool IsSoftware { get; } = IsOneOf(gl.GetStringS(StringName.Renderer), "llvmpipe", "softpipe", "SwiftShader");

    public uint CreateShader(string vertex, string fragment)
    {
        uint program = gl.CreateProgram(), vertexStage = Compile(ShaderType.VertexShader, vertex), fragmentStage = Compile(ShaderType.FragmentShader, fragment);
        gl.AttachShader(program, vertexStage);
        gl.AttachShader(program, fragmentStage);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0) throw new InvalidOperationException(gl.GetProgramInfoLog(program));
        // The linked program keeps what it needs, so the stages can go.
        gl.DeleteShader(vertexStage);
        gl.DeleteShader(fragmentStage);
        return program;
    }

    public int FindUniform(uint shader, string name) => gl.GetUniformLocation(shader, name);

    public void UseShader(uint shader)
    {
        if (_shader == shader) return;
        _shader = shader;
        gl.UseProgram(shader);
    }

    public void Set(int uniform, in Matrix4x4 value)
    {
        // Passed without transposing: the translation of a `Matrix4x4` lies in floats 12 to 14,
        // just where OpenGL looks for it in its column order.
        fixed (Matrix4x4* first = &value) gl.UniformMatrix4(uniform, 1, false, (float*)first);
    }

    public void Set(int uniform, Vector4 value) => gl.Uniform4(uniform, value.X, value.Y, value.Z, value.W);

    public void Set(int uniform, int slot) => gl.Uniform1(uniform, slot);

    public uint CreateBuffer() => gl.GenBuffer();

    public void Fill<T>(uint buffer, ReadOnlySpan<T> data) where T : unmanaged
    {
        // This binding point belongs to no mesh. Binding as element array would change the indices
        // of the mesh in use.
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, buffer);
        fixed (T* first = data) gl.BufferData(BufferTargetARB.CopyWriteBuffer, (nuint)(data.Length * sizeof(T)), first, BufferUsageARB.StreamDraw);
    }

    public uint CreateMesh(uint vertices, ReadOnlySpan<VertexField> fields, uint instances, ReadOnlySpan<VertexField> instanceFields, uint indices)
    {
        uint mesh = gl.GenVertexArray();
        // Must come first, since the vertex array bound now records the fields and the index
        // buffer.
        UseMesh(mesh);
        uint slot = AddFields(vertices, fields, 0, 0);
        // Instance fields take the slots after the vertex fields, and shaders must number their
        // inputs likewise. With `instances` 0 there are none.
        if (instances != 0) AddFields(instances, instanceFields, slot, 1);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        return mesh;
    }

    public void DrawInstances(uint mesh, int firstIndex, int indexCount, int instances)
    {
        UseMesh(mesh);
        // The start is given in bytes, two for each 16-bit index.
        gl.DrawElementsInstanced(
            PrimitiveType.Triangles, (uint)indexCount, DrawElementsType.UnsignedShort,
            (void*)(firstIndex * sizeof(ushort)), (uint)instances);
    }

    public void DrawQuads(uint mesh, int first, int count)
    {
        UseMesh(mesh);
        int most = IsSoftware ? MostSoftwareQuads : QuadIndices.MostQuads;
        // The indices are read from their beginning each time, and the base vertex moves on by
        // four for each quad. 400 quads from 0 on a software renderer become 170, 170 and 60, with
        // base vertices 0, 680 and 1360. The mesh must hold the indices of `QuadIndices`; a count
        // of 0 draws nothing.
        for (int end = first + count; first < end; first += most)
        {
            int part = Math.Min(end - first, most);
            gl.DrawElementsBaseVertex(PrimitiveType.Triangles, (uint)part * 6, DrawElementsType.UnsignedShort, null, first * 4);
        }
    }

    public void Dispose() => gl.Dispose();

    private static bool IsOneOf(string name, params ReadOnlySpan<string> parts)
    {
        foreach (string part in parts)
            if (name.Contains(part, StringComparison.Ordinal)) return true;
        return false;
    }

    private uint Compile(ShaderType type, string source)
    {
        uint stage = gl.CreateShader(type);
        gl.ShaderSource(stage, source);
        gl.CompileShader(stage);
        if (gl.GetShader(stage, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"{gl.GetShaderInfoLog(stage)}\n{source}");
        return stage;
    }

    private uint AddFields(uint buffer, ReadOnlySpan<VertexField> fields, uint slot, uint divisor)
    {
        int stride = 0, offset = 0;
        // Fields lie side by side in each vertex: three floats and four bytes give a stride of 16
        // and offsets of 0 and 12.
        foreach (VertexField field in fields) stride += field.Size;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        foreach (VertexField field in fields)
        {
            gl.EnableVertexAttribArray(slot);
            // Normalized, so that the byte 255 reaches the shader as 1.
            if (field.Floats == 0) gl.VertexAttribPointer(slot, 4, VertexAttribPointerType.UnsignedByte, true, (uint)stride, (void*)offset);
            else gl.VertexAttribPointer(slot, field.Floats, VertexAttribPointerType.Float, false, (uint)stride, (void*)offset);
            // Divisor 0 advances with each vertex, 1 with each instance.
            gl.VertexAttribDivisor(slot++, divisor);
            offset += field.Size;
        }
        return slot;
    }

    private void UseMesh(uint mesh)
    {
        // Both the field and OpenGL begin with 0, so the first real mesh is bound.
        if (_mesh == mesh) return;
        _mesh = mesh;
        gl.BindVertexArray(mesh);
    }
}
