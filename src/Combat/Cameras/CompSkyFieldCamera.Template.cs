/*
 * Builds the camera rig over the field, with a cover that can darken it. Four cameras share one
 * eye and one field of view, each drawing a single layer. The eye hangs below Mover, Place and
 * Roll, so that shift, roll and tilt sit on separate nodes and do not overwrite one another. The
 * finished parts are handed to CompSkyFieldCamera, which drives them.
 */
namespace ROzuredura;

public sealed partial class CompSkyFieldCamera
{
    /// <summary>What stands on the field, with its shots and effects.</summary>
    private const uint FieldLayers = 1u << (int)LayerType.Default;

    [Template("Camera/CompSkyFieldCamera_Prefab")]
    private static Node Template()
    {
        // Camera orders go up in twos, and the cover's canvas takes 11, between this camera and
        // the next.
        var main = new Camera { IsMain = true, Order = 10, FieldOfView = BattleView.FieldOfView, LayerMask = FieldLayers, ShadowFloor = 0 };
        var held = new Camera { Order = 12, FieldOfView = BattleView.FieldOfView, LayerMask = 1u << (int)LayerType.Default2 };
        var labels = new Camera { Order = 14, FieldOfView = BattleView.FieldOfView, LayerMask = 1u << (int)LayerType.InGameGUI };
        var numbers = new Camera { Order = 16, FieldOfView = BattleView.FieldOfView, LayerMask = 1u << (int)LayerType.InGameGUI2 };
        // The curve multiplies the field of view of 40: in to 37.2, out to 41.4, back to 39.4 and
        // home to 40, so a shake ends where it began.
        var shaker = new JTrans_CameraFov
        {
            myCamera = main, baseFov = BattleView.FieldOfView, duration = 0.45f,
            fovMultiplyCurve = new(
                new CurveKey(0, 1), new CurveKey(0.18f, 0.93f), new CurveKey(0.45f, 1.035f), new CurveKey(0.72f, 0.985f), new CurveKey(1, 1))
        };
        var roll = new JTrans_Rotation
        {
            axis = new(1, 0, 0), rotationCurve = new(new CurveKey(0, 0), new CurveKey(0.12f, 0.003f), new CurveKey(0.9f, 0.003f), new CurveKey(1, 0)), startFromLocalRotation = true
        };
        Node start = new("Start"), end = new("End", position: new(0, -2.4f, 1.6f));
        // The formula eases in over the first fifth and stays at 1 from there: 0.1 gives 0.5 * 0.5
        // * (3 - 1) = 0.5.
        var mover = new JTrans_PositionTwoPoints
        {
            startTransform = start, endTransform = end, useSpeedCurve = true, speedCurve = Curve.FromFormula(static t => Math.Min(1, t * 5) * Math.Min(1, t * 5) * (3 - 2 * Math.Min(1, t * 5)))
        };
        var cover = new UiGroup { alpha = 0, touches = false };
        Node eye = new("Eye") { main, held, labels, numbers };
        eye.LocalRotation = Turn.FromDegrees(BattleView.Tilt);
        var rig = new CompSkyFieldCamera
        {
            mainCamera = main, subCamera = [held, labels, numbers], inGameGUICamera = labels, inGameGUI2Camera = numbers,
            cameraShaker = shaker, cameraMover = mover, cameraRotation = roll, inGameOverCover = cover,
        };
        return new("CompSkyFieldCamera")
        {
            rig, shaker, start, end,
            new Node("Mover") { mover, new Node("Place", position: BattleView.FieldEye) { new Node("Roll") { roll, eye } } },
            new Node("Cover", RectShape.Fill())
            {
                new Canvas { order = 11 }, cover, new Image { color = Color.Of(0x150A2E, 0.55f), catchesTouches = false, fillsWindow = true }
            },
        };
    }
}
