/*
 * Builds the floor's shader program, with a define for its fragment stage, and looks up its
 * uniforms once, so that drawing can reuse the handles.
 */
using ROzuredura.Engine.Desktop;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Engine.Scenery;

internal sealed class FloorShader
{
    public FloorShader(IGpu gpu, string define)
    {
        uint shader = gpu.CreateShader(ShaderText.Read("Floor.vert"), ShaderText.Read("Floor.frag", define));
        Light = new LightUniforms(gpu, shader);
        (Place, Tile) = (gpu.FindUniform(shader, "uFloor"), gpu.FindUniform(shader, "uTile"));
    }

    public LightUniforms Light { get; }
    public int Place { get; }
    public int Tile { get; }
}
