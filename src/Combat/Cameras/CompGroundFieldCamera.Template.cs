namespace ROzuredura;

public sealed partial class CompGroundFieldCamera
{
    /// <summary>Contests that no world holds.</summary>
    private static readonly string[] _arenas = ["PVP", "DealBossNeutral"];

    /// <summary>Every scene that the table of worlds names is a place by that name, with or without its "_3D".</summary>
    [TemplateFamily("Scene/{0}")]
    private static Node? Scene(string p_Name)
    {
        string place = p_Name.EndsWith("_3D", StringComparison.Ordinal) ? p_Name[..^3] : p_Name;
        return _arenas.Contains(place) || JTableManager.RootTable?.Get_SubTable<SubTable_World>().tableItem_Dic.Values.Any(
            world => world.areaInfo_List.Exists(area => area.groundSceneName == place)) == true
            ? Place(GroundLook.FromName(place)) : null;
    }

    /// <summary>The way is as long as the ground before it repeats.</summary>
    internal static Node Place(GroundLook p_Look)
    {
        var camera = new Camera { Order = 2, FieldOfView = BattleView.FieldOfView, LayerMask = 1u << (int)LayerType.BackgroundBase };
        Node start = new("Start"), end = new("End", position: new(0, 0, Ground.Period));
        var mover = new JTrans_PositionTwoPoints { startTransform = start, endTransform = end, bySpeed = true, speed = 3, loop = true };
        Node eye = new("Tilt", position: BattleView.Eye) { new Node("Camera") { camera } };
        eye.LocalRotation = Turn.FromDegrees(BattleView.Tilt);
        var shaker = new Node("Shaker") { start, end, new Node("Mover") { mover, eye } };
        // Without depth nothing stands on the ground, or throws its shadow there.
        GroundLook look = UserSettings.use3DBackGround.Value ? p_Look : p_Look with { Props = [] };
        return new(p_Look.Name)
        {
            new Node("Ground", layer: (int)LayerType.BackgroundBase) { new Ground { Look = look } },
            new Node("Rig") { new CompGroundFieldCamera { mainCamera = camera, cameraShaker = shaker, cameraMover = mover }, shaker },
        };
    }
}
