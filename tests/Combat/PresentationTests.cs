/*
 * Checks what the player sees of a fight: faces and blinking, the flash of a fallen monster,
 * messages, the glow of a hit, walking fighters and the card of a held dragon. Each test puts a
 * few nodes on the stage, lets frames or seconds pass and reads the state of models, cameras or
 * canvases. Where the timing is partly left to chance or to the frame, a count over many frames is
 * compared with a range instead of one value.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

public sealed class PresentationTests : CombatTest
{
    [Fact]
    public void Faces_end_and_clips_go_through_theirs()
    {
        var model = new Model();
        var face = new CompFaceTextureChanger
        {
            faceSequenceClipInfo_List = [new("Glad", true, false, [new(CompFaceTextureChanger.FaceType.Smile, 0.5f), new(CompFaceTextureChanger.FaceType.Happy, 1)])],
        };
        Stage.Current.Add(new Node("Face") { model, face });
        // A blink during one of the waits would replace the expression under test, so blinking is
        // stopped before the clip and again after it has started.
        face.Stop_Blink();
        face.Play();
        face.Stop_Blink();
        // The clip shows Smile until 0.5 and Happy until 1.5 seconds. The checks fall at 0.3, 0.8
        // and 1.8, well away from the changes.
        Game.Wait(0.3);
        Assert.Equal(Expression.Smile, model.Expression);
        Game.Wait(0.5);
        Assert.Equal(Expression.Happy, model.Expression);
        Game.Wait(1);
        Assert.Equal(Expression.Normal, model.Expression);

        face.Set_Face(CompFaceTextureChanger.FaceType.Angry, 0.5f);
        Assert.Equal(Expression.Angry, model.Expression);
        Game.Wait(0.6);
        Assert.Equal(Expression.Normal, model.Expression);
    }

    [Fact]
    public void Whoever_is_looked_at_closes_his_eyes_now_and_then()
    {
        Node boss = Stage.Current.Templates.Find("Character/boss_tree_stump/boss_tree_stump_Prefab")!.Create();
        List<bool> closed = [];
        for (int frame = 0; frame < 600; frame++)
        {
            Game.Frame();
            closed.Add(boss.Get<Model>()!.Expression == Expression.Sleep);
        }
        // These are closed frames, not blinks: at least 5 of 600 so that blinking is seen, at most
        // 60 so that the eyes are mainly open.
        Assert.InRange(closed.Count(static isClosed => isClosed), 5, 60);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void Whoever_falls_flashes_before_his_figure_whichever_way_he_came(float p_Degrees)
    {
        CompActor monster = Place(Monster, AllyFlagsType.Evil, p_Z: 5);
        Game.Frame();
        Node flash = JPool.Spawn(
            monster.deathEffectJPoolObject!.Prototype, monster.Node.Position, Turn.FromDegrees(new(0, p_Degrees, 0)), Vector3.One)!.Node;
        Camera camera = JCamera.CachedMainCamera!;
        // In viewport coordinates X and Y are shares of the picture and Z is the distance from the
        // camera. The flash must cover the body within 0.035 of the picture and lie more than one
        // unit nearer, whichever way it is turned.
        Vector3 way = camera.ToViewport(flash.GetInChildren<ParticleSystem>()!.Node.Position) - camera.ToViewport(PartOf(monster).Node.Position);
        Assert.InRange(new Vector2(way.X, way.Y).Length(), 0, 0.035f);
        Assert.True(way.Z < -1);
    }

    [Fact]
    public void A_message_stays_as_long_as_it_was_given()
    {
        CompActor dragon = Place(Dragon, AllyFlagsType.Good);
        // A negative life time means without end, so at 0.7 seconds the message of 0.5 is gone and
        // the other still there.
        JPoolObject brief = Say(0.5f), endless = Say(-1);
        Game.Wait(0.4);
        Assert.True(brief.isSpawned);
        Game.Wait(0.3);
        Assert.Equal((false, true), (brief.isSpawned, endless.isSpawned));

        JPoolObject Say(float lifeTime) =>
            CompInGameGUIMessage.Create("!", dragon.Node, default, InGameGUILayerType.InGameGUI, CompInGameGUIMessage.ColorType.Success, lifeTime)!;
    }

    [Fact]
    public void What_is_said_at_the_edge_stays_whole_in_the_picture_until_its_speaker_has_left()
    {
        var speaker = new Node("Speaker");
        Game.Stage.Add(speaker);
        Node words = CompInGameGUIMessage.Create(
            "A head start!", speaker, default, InGameGUILayerType.InGameGUI, CompInGameGUIMessage.ColorType.Success, -1)!.Node;
        RectShape field = words.Parent!.Rect!, bubble = words.Find("Bubble")!.Rect!;
        Camera camera = JInGameGUICanvas.CachedInGameGUICamera!;
        // The depth of the field's origin, so that the speaker can be placed by viewport
        // coordinates and still stand at that distance.
        float depth = camera.ToViewport(default).Z;
        // At 0.99 the speaker is still in the picture, and the bubble is held back so that its
        // right edge meets the edge of the field. At 1.3 he has left, and the bubble goes out with
        // him by more than its own width.
        Assert.Equal(field.Size.X, Get_RightEdge(0.99f), 1f);
        Assert.True(Get_RightEdge(1.3f) > field.Size.X + bubble.Size.X);

        float Get_RightEdge(float p_Place)
        {
            speaker.Position = camera.ToWorld(new(p_Place, 0.5f), depth);
            // The message needs frames to follow its speaker before its place can be read.
            Game.Frames(2);
            // The bubble's position is its middle, so half its width is added to reach the right
            // edge.
            return words.Rect!.Position.X + bubble.Position.X + bubble.Size.X / 2;
        }
    }

    [Fact]
    public void Who_is_hit_all_the_time_lights_up_again_and_again_and_is_still_recognised()
    {
        CompActor struck = Place(Monster, AllyFlagsType.Evil), enemy = Place(Dragon, AllyFlagsType.Good);
        Game.Frame();
        CompBeHittable.noDeathCheat = true;
        // One shot without damage is used for all 180 hits, so the monster is struck in each frame
        // but not worn down.
        CompShot shot = Shoot(enemy, 0);
        Model model = struck.Node.GetInChildren<Model>()!;
        List<bool> lit = [];
        for (int frame = 0; frame < 180; frame++)
        {
            PartOf(struck).BeHit(shot);
            Game.Frame();
            lit.Add(model.Flash > 0.2f);
        }
        // Between a ninth and a third of the frames may be lit. A flash restarted by each hit
        // would glow throughout and hide the figure.
        Assert.InRange(lit.Count(static isLit => isLit), 20, 60);
    }

    [Fact]
    public void Walkers_go_to_the_nearest_enemy_and_stop_beside_it()
    {
        // The distance that counts is the one to the side. This monster is 1 away in X, the other
        // 3, although the other is nearer in a straight line, about 3.2 against 5.1.
        CompActor walker = Place(Dragon, AllyFlagsType.Good), near = Place(Monster, AllyFlagsType.Evil, 1, 5);
        Place(Monster, AllyFlagsType.Evil, -3, 1);
        walker.Node.Get<CompAI>()!.Enabled = true;
        Game.Wait(0.5);
        Assert.InRange(walker.Node.Position.X, 0.3f, 0.6f);
        Game.Wait(1);
        // The walker stops level with its enemy in X and keeps its own Z of 0.
        Assert.Equal(new(near.Node.Position.X, 0, 0), walker.Node.Position);
    }

    [Fact]
    public void The_card_of_a_held_dragon_follows_its_hit_points()
    {
        CompActor dragon = Place(Dragon, AllyFlagsType.Good), enemy = Place(Monster, AllyFlagsType.Evil);
        Game.Frame();
        CompInGameGUIDragonDetail card = Stage.Current.Templates.Find(
            ResourceManager.GetPrefabPath_GUIInGameDragonDetail())!.Create(
                JInGameGUICanvas.Get_Canvas_ByLayer(17)!.Node).Get<CompInGameGUIDragonDetail>()!;
        card.Init(dragon);
        Assert.Equal(1, card._hp_Image.fillAmount);
        PartOf(dragon).AssignedHp /= 2;
        // The small hit makes the card take up the halved hit points. It also costs a little
        // itself, so the bar ends at or just below one half.
        PartOf(dragon).BeHit(Shoot(enemy, 1));
        Assert.InRange(card._hp_Image.fillAmount, 0.3f, 0.5f);
    }
}
