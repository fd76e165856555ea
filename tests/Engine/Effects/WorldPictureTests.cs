using ROzuredura.Engine;
using ROzuredura.Engine.Effects;

namespace ROzuredura.Tests.Engine.Effects;

public sealed class WorldPictureTests
{
    /// <summary>A shot is dark outside and white inside, also when its object is used again.</summary>
    [Fact]
    public void Later_pictures_lie_over_earlier_ones_however_often_they_come_back()
    {
        using var stage = new Stage();
        WorldSprite[] layers = [new(), new(), new(), new()];
        var shot = new Node("Shot") { layers[0], layers[1], layers[2], layers[3] };
        var other = new Node("Other") { new WorldSprite() };
        stage.Add(other);
        stage.Add(shot);
        var contents = new WorldContents();
        for (int i = 0; i < 200; i++)
        {
            (i % 3 == 0 ? other : shot).SetActive(false);
            other.SetActive(i % 2 == 0);
            shot.SetActive(true);
            contents.Gather(stage.Display);
            Assert.Equal(layers, contents.Above.Select(static seen => seen.Picture).Where(layers.Contains));
        }
    }
}
