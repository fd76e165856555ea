using System.Numerics;
using ROzuredura.Engine.Models;

namespace ROzuredura.Engine.Scenery;

/// <summary>Where the things of a place stand. Each keeps its distance from the ones before it, as far as there is room.</summary>
internal sealed class Planting
{
    /// <summary>Far from the path things stand as far as this from the edges of the piece of land that repeats.</summary>
    private const float Rim = 1.5f;

    private static readonly Between _anywhere = (Rim - Ground.Period / 2, Ground.Period / 2 - Rim);

    private readonly List<Vector3> _taken = [];
    private readonly List<(PropLook Look, Matrix4x4 Place)> _props = [];
    private uint _seed;

    private Planting(GroundLook look) => _seed = Painting.Names.Hash(look.Name) | 1;

    /// <summary>Always the same for the same look.</summary>
    public static List<(PropLook Look, Matrix4x4 Place)> Of(GroundLook look)
    {
        var planting = new Planting(look);
        foreach (PropGroup group in look.Props)
            for (int i = 0; i < group.Count; i++)
                if (group.LinesPath) planting.LineUp(group, i);
                else planting.Plant(group, group.Distance, i % 2 == 0 ? 1 : -1);
        return planting._props;
    }

    /// <summary>What stands on each piece of the land that only broad windows show. Where that is water, a few rocks look out of it.</summary>
    public static List<(PropLook Look, Matrix4x4 Place)> Beyond(GroundLook look)
    {
        var planting = new Planting(look);
        foreach (PropGroup group in look.Props)
        {
            if (group.FacesPath || group.LinesPath || look.Water != 0 && !group.StandsInWater) continue;
            for (int i = 0; i < (look.Water != 0 ? 2 : group.Count); i++) planting.Plant(group, _anywhere, 1);
        }
        return planting._props;
    }

    private void Plant(PropGroup group, Between distance, int side)
    {
        Vector3 best = default;
        float most = -1;
        for (int attempt = 0; attempt < 12; attempt++)
        {
            var place = new Vector3(distance.At(Chance()) * side, 0, Chance() * Ground.Period);
            float room = _taken.Count == 0 ? 1 : _taken.Min(other => Distance(place, other));
            if (room > most) (best, most) = (place, room);
        }
        float size = group.Size.At(Chance());
        Add(group.Look, best, size, group.FacesPath ? (Chance() - 0.5f) * 0.5f : Chance() * MathF.Tau);
    }

    /// <summary>In even rows on both sides, all looking at the middle.</summary>
    private void LineUp(PropGroup group, int index)
    {
        int side = index % 2 * 2 - 1;
        float along = (index / 2 + 0.5f) * Ground.Period * 2 / group.Count;
        Add(group.Look, new(side * group.Distance.At(Chance()), 0, along), group.Size.At(Chance()), side * MathF.PI / 2);
    }

    private void Add(PropLook look, Vector3 place, float size, float turn)
    {
        _taken.Add(place);
        _props.Add((look, Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(place)));
    }

    private float Chance()
    {
        _seed = _seed * 1664525 + 1013904223;
        return (_seed >> 8) / 16777216f;
    }

    private static float Distance(Vector3 a, Vector3 b)
    {
        float along = MathF.Abs(a.Z - b.Z);
        return new Vector2(a.X - b.X, Math.Min(along, Ground.Period - along)).Length();
    }
}
