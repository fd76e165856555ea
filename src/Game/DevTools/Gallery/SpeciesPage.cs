using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>One dragon for each part there is.</summary>
internal sealed class SpeciesPage : Component
{
    private int _count;

    protected override void WhenCreated()
    {
        Stage.Current.Display.Light = new WorldLight { Haze = Color.Clear };
        Node.Add(new Node("Camera", position: new(0, 0, -60)) { new Camera { FieldOfView = 16.4f } });
        for (int i = 0; i < 8; i++) Show(new DragonLook { Build = (DragonBuild)(i % 4), Horns = (DragonHorns)i, Body = Color.Of(0x3FA9F5), Belly = Color.Of(0xE4FBFF), Accent = Color.Of(0x2E62D9) });
        for (int i = 0; i < 6; i++) Show(new DragonLook { Build = (DragonBuild)(i % 4), Wings = (DragonWings)i, Body = Color.Of(0x6CCB4A), Belly = Color.Of(0xF6F7B0), Accent = Color.Of(0xF08A2C) });
        for (int i = 0; i < 7; i++) Show(new DragonLook { Build = (DragonBuild)(i % 4), Tail = (DragonTail)i, Crest = (DragonCrest)i, Ears = (DragonEars)(i % 5), Muzzle = (DragonMuzzle)(i % 4), Pattern = (DragonPattern)(i % 5) });
    }

    private void Show(ModelLook p_Look)
    {
        var place = new Vector3(_count % 4 * 2.4f - 3.6f, 6.2f - _count / 4 * 2.6f, 0);
        _count++;
        Node.Add(new Node("Dragon", position: place) { LocalRotation = Quaternion.CreateFromYawPitchRoll(MathF.PI - 0.6f, 0, 0) * Quaternion.Identity });
        Node.Children[^1].Add(new Model { Look = p_Look });
    }
}
