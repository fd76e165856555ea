/*
 * Checks that GroundLook.FromName tells places apart by name, and that the landmark each one gets
 * is its own and is really painted.
 */
using System.Globalization;
using ROzuredura.Engine;
using ROzuredura.Engine.Scenery;
using SkiaSharp;

namespace ROzuredura.Tests.Engine.Scenery;

public sealed class GroundLookTests : IDisposable
{
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;

    public void Dispose() => CultureInfo.CurrentCulture = _culture;

    [Fact]
    public void Whoever_travels_on_comes_to_another_place()
    {
        string[] worlds = ["Neutral", "Fire", "Water", "Tree"], parts = ["Isle", "Hills", "Heart"];
        GroundLook[] places = [.. worlds.SelectMany(world => parts.Select(part => GroundLook.FromName($"{world}_{part}")))];
        // Four worlds with three parts make 12 places; if two shared the same field, skyline, path
        // and first prop, Distinct would leave fewer.
        Assert.Equal(places.Length, places.Select(static place => (place.Field, place.Skyline, place.Path, place.Props[0])).Distinct().Count());
        Assert.Equal(GroundLook.FromName("Fire_Hills").Props, GroundLook.FromName("Fire_Hills_3D").Props);
    }

    [Fact]
    public void Every_place_is_remembered_by_a_thing_of_its_own()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("sv-SE");
        string[] worlds = ["Neutral", "Fire", "Water", "Tree"], parts = ["Isle", "Hills", "Heart"], modes = ["League", "DailyBoss_Fire", "Abyss", "PVP", "DealBossNeutral"];
        GroundLook[] places = [.. worlds.SelectMany(world => parts.Select(part => $"{world}_{part}")).Concat(modes).Select(GroundLook.FromName)];
        // Both sides are in ascending order, so equality means that each landmark occurs exactly
        // once among the 12 places and 5 modes, 17 in all.
        Assert.Equal(Enum.GetValues<Landmark>(), places.Select(static place => place.Landmark).Order());
        Assert.All(places, static place =>
        {
            using SKBitmap picture = LandmarkPainter.Paint(place);
            // At least a tenth of the pixels must be fully opaque, so an empty or merely faint
            // picture fails.
            Assert.InRange(picture.Pixels.Count(static pixel => pixel.Alpha == 255), picture.Pixels.Length / 10, picture.Pixels.Length);
        });
    }
}
