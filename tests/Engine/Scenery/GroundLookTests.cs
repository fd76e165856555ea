using ROzuredura.Engine;

namespace ROzuredura.Tests.Engine.Scenery;

public sealed class GroundLookTests
{
    [Fact]
    public void Whoever_travels_on_comes_to_another_place()
    {
        string[] worlds = ["Neutral", "Fire", "Water", "Tree"], parts = ["Isle", "Hills", "Heart"];
        GroundLook[] places = [.. worlds.SelectMany(world => parts.Select(part => GroundLook.FromName($"{world}_{part}")))];
        Assert.Equal(places.Length, places.Select(static place => (place.Field, place.Skyline, place.Path, place.Props[0])).Distinct().Count());
        Assert.Equal(GroundLook.FromName("Fire_Hills").Props, GroundLook.FromName("Fire_Hills_3D").Props);
    }

    [Fact]
    public void Every_place_is_remembered_by_a_thing_of_its_own()
    {
        string[] worlds = ["Neutral", "Fire", "Water", "Tree"], parts = ["Isle", "Hills", "Heart"];
        IEnumerable<string> places = worlds.SelectMany(world => parts.Select(part => $"{world}_{part}")).Concat(["League", "DailyBoss_Fire", "Abyss", "PVP", "DealBossNeutral"]);
        Assert.Equal(Enum.GetValues<Landmark>(), places.Select(static place => GroundLook.FromName(place).Landmark).Order());
    }
}
