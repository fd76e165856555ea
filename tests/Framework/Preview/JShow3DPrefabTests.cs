/*
 * Checks how JShow3DPrefab puts one or two models on show. Each test sets fields or passes
 * arguments, calls Init, and looks up the models on the stage by template name. Calling Init again
 * keeps, replaces or preserves the shown model, depending on the path.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class JShow3DPrefabTests : GameTest
{
    private readonly JShow3DPrefab _show = new() { mainPrefabPath = "Dragon", layerType = LayerType.UI_3D };

    public JShow3DPrefabTests()
    {
        // The animator sits on a child, as the tests look for it below the model's root.
        foreach (string name in (string[])["Dragon", "Egg"])
            Game.Stage.Templates.Add(name, () => new Node(name) { new Node("Body") { new Animator() } });
        Game.Stage.Add(new Node("Screen") { _show });
    }

    [Fact]
    public void The_same_path_keeps_its_model()
    {
        _show.Init();
        Node model = Game.Find("Dragon");
        _show.Init("Dragon", "Fly", new(0, 1, 0), new(0, 90, 0), new(2));
        Game.Frame();
        Assert.Same(model, Game.Find("Dragon"));
        Assert.Equal(
            ("Fly", new Vector3(0, 1, 0), LayerType.UI_3D),
            (model.GetInChildren<Animator>()!.State, model.Position, model.Find("Body")!.Get_LayerType()));
        // A turn of 90 degrees about Y makes the model face along +X; the tolerance takes up
        // rounding.
        Assert.True(Vector3.Distance(Vector3.UnitX, model.Forward) < 0.001f);
        _show.mainPrefabPath = "Egg";
        _show.Init();
        Game.Frame();
        Assert.Null(Game.Stage.FindActive("Dragon"));
        _show.Node.Destroy();
        Game.Frames(2);
        // The models' parent is found by name, and must go when the component's node is destroyed.
        Assert.Null(Game.Stage.FindActive("jShow3DCharacterParent"));
    }

    [Fact]
    public void The_second_model_stands_at_its_own_place()
    {
        (_show.useExtraPrefab, _show.extraPrefabPath) = (true, "Egg");
        (_show.position, _show.extraPosition) = (new(0, 1, 0), new(2, 1, 0));
        (_show.localScale, _show.sameWithMainLocalScale) = (new(2), true);
        // The second model takes the scale 2 from the main one but keeps its own position.
        _show.Init();
        Assert.Equal(
            (new Vector3(2, 1, 0), new Vector3(2), new Vector3(0, 1, 0)),
            (Game.Find("Egg").Position, Game.Find("Egg").LocalScale, Game.Find("Dragon").Position));
    }

    [Fact]
    public void A_missing_model_leaves_the_shown_one()
    {
        _show.Init();
        _show.mainPrefabPath = "Missing";
        _show.Init();
        Game.Frame();
        // A failed load must not remove the old model first.
        Assert.NotNull(Game.Stage.FindActive("Dragon"));
        Assert.Single(Game.TakeErrors());
    }
}
