/*
 * Builds the node tree of the world wheel in code. Template goes once through the table of worlds
 * and makes for each an item on the wheel, its sign and a ground that starts inactive. The three
 * lists share one order, because WorldSelectorScenery pairs them by index. Wheel, canvas and
 * camera are created once and handed to whatever needs them, so the touch areas that Interface
 * lays over the window act on the same wheel that the scenery reads.
 */
namespace ROzuredura;

public sealed partial class CompGUIWorldSelector
{
    /// <summary>
    /// Layer numbers, which serve on the nodes as they are and in the camera's mask as bit
    /// positions.
    /// </summary>
    private const int Ground = (int)LayerType.BackgroundMiddle, Figures = (int)LayerType.BackgroundTop;
    /// <summary>
    /// From the units of a sign's canvas to those of the world: 300 wide becomes 300 × 0.0048 =
    /// 1.44. WorldSelectorScenery multiplies it by 0.68 to 1 in each frame.
    /// </summary>
    internal const float SignScale = 0.0048f;

    /// <summary>
    /// The order here is the order on the wheel. An attribute is used as the sign's icon, in the
    /// name of the ground and in the item's id, so it has to fit all three. The light colours both
    /// the sparks and the glow under the dragon.
    /// </summary>
    private static readonly (string Attribute, string Dragon, uint Light)[] _worlds =
    [
        (AttributeId.Neutral, "dragon_neutral_legendary_lantern_3", 0xE2D2FF), (AttributeId.Fire, "dragon_fire_legendary_noon_3", 0xFF9A5C),
        (AttributeId.Tree, "dragon_tree_legendary_oldroot_3", 0xA8F07A), (AttributeId.Water, "dragon_water_legendary_tidebell_3", 0x6AD8FF),
    ];

    /// <summary>Has the world painted that is in front when the wheel appears.</summary>
    public static void Expect_FirstWorld() => Stage.Current.Display.Expect(Find_Ground(_worlds[0].Attribute));

    /// <summary>
    /// Expect_FirstWorld and Template both come through here, so the ground prepared beforehand has
    /// the same name as the one shown.
    /// </summary>
    private static GroundLook Find_Ground(string p_Attribute) => GroundLook.FromName($"{p_Attribute}_Isle");

    [Template("GUI/Prefab/GUIWorldSelector/GUIWorldSelector_Prefab")]
    private static Node Template()
    {
        var camera = new Camera { Order = 30, FieldOfView = 34, LayerMask = 1u << Ground | 1u << Figures, ShadowFloor = 0 };
        var eye = new Node("Camera", position: new(0, 4.6f, -13)) { camera };
        // The line of sight passes about 1.7 above the wheel's centre: 4.6 - 13 × tan 12.7°.
        eye.LocalRotation = Turn.FromDegrees(new(12.7f, 0, 0));

        var center = new Node("Wheel", position: new(0, 0, 0));
        List<JUI_DragWheelButton.ItemInfo> items = [];
        List<Node> grounds = [];
        List<Node> signs = [];
        foreach ((string attribute, string dragon, uint light) in _worlds)
        {
            // The sign comes out separately because the scenery moves and scales it by itself,
            // while ItemInfo holds only the padlock and the text on it.
            JUI_DragWheelButton.ItemInfo item = Item(attribute, dragon, light, camera, out Node sign);
            center.Add(item.itemGo);
            items.Add(item);
            signs.Add(sign);
            // Inactive until WorldSelectorScenery finds a selected index that differs from its
            // first value, -1, and turns on the ground with that index.
            grounds.Add(new Node(attribute, active: false, layer: Ground) { new Ground { Look = Find_Ground(attribute), Horizon = 0.6f } });
        }

        var canvas = new Canvas { order = 6 };
        // The drag and button events are made here but hang on other nodes, DragArea and Choose in
        // Interface, which is how touches there reach the wheel. WheelReach and
        // WorldSelectorScenery also calculate with distanceFromCenter.
        var wheel = new JUI_DragWheelButton
        {
            canvasForDrag = canvas, jUI_DragEvent = new(), jUI_ButtonEvent = new(), wheelCenter = center,
            distanceFromCenter = 1.75f, itemInfo_List = items,
        };
        // Still without a prefab: Show_Goddess fills in the path and the animation before it calls
        // Init.
        var show = new JShow3DPrefab
        {
            position = new(-1.25f, 0, 5), rotation = new(0, 168, 0), localScale = new(1.45f), layerType = LayerType.BackgroundTop,
            sameWithMainPosition = true, sameWithMainLocalScale = true, sameWithMainLayerType = true,
        };
        var root = new Node("GUIWorldSelector")
        {
            new CompGUIWorldSelector { jUI_DragWheelButton = wheel, jShow3DPrefab = show, canvasForCharacterDrag = canvas },
            show, new CompTutorialQuestDisallow(),
            new JUI_AssignCameraToCanvasByLayer { assignCameraToChildrenCanvas = false },
            new Node("Scenery") { wheel, new WorldSelectorScenery { wheel = wheel, ground_List = grounds, sign_List = signs }, eye, center },
            Interface(canvas, wheel, camera),
        };
        // They hang on the root and not on the wheel's centre, so they stay where they are
        // whatever the centre does.
        foreach (Node ground in grounds) root.Add(ground);
        return root;
    }

    private static Node Interface(Canvas p_Canvas, JUI_DragWheelButton p_Wheel, Camera p_Camera)
    {
        // Only the height and the vertical place last. WheelReach sets the width and the
        // horizontal place of this node and of the two beside it in each late frame; the plate
        // inside keeps its own 320.
        var choose = new Node("Choose", RectShape.At(0.5f, 0, 0, 54, 400, 640))
        {
            new Button(), p_Wheel.jUI_ButtonEvent,
            new Node("Plate", RectShape.At(0.5f, 0, 0, 0, 320, 96))
            {
                new Image { spriteName = "Button_Green" },
                Kit.Localized("Words", RectShape.Fill(14, 4, 14, 14), Str_UI_WorldSelect_Popup_Start, Kit.TitleStyle with { Size = 38 }),
            },
        };
        // The finger has to come first, since the clicks made in Beside capture it.
        Node finger = Hint(p_Wheel), left = Beside("Left", -1), right = Beside("Right", 1);
        return new("Interface", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI)
        {
            p_Canvas, new JUI_AssignCameraToCanvasByLayer(),
            new Node("Shade", RectShape.Band(1, 0, 260))
            {
                new Image { spriteName = "Fade", color = Color.Of(0x1B0F36, 0.6f), catchesTouches = false, fillsWindow = true },
            },
            Kit.Localized("Title", RectShape.At(0.5f, 1, 0, -52, 680, 90), Str_UI_WorldSelect_Title, Kit.GloryStyle with { Size = 54 }),
            new Node("DragArea", RectShape.Fill())
            {
                new Image { color = Color.Clear }, p_Wheel.jUI_DragEvent,
                new WheelReach { camera = p_Camera, wheel = p_Wheel, front = choose, left = left, right = right }, left, right, choose, finger,
            },
        };

        // The clear image shows nothing but gives the button a surface to touch. One tap turns the
        // wheel by one place, -1 or 1, and hides the finger just as a drag does.
        Node Beside(string p_Name, int p_Places) => new(p_Name, RectShape.At(0.5f, 0, 0, 280, 190, 610))
        {
            new Image { color = Color.Clear }, new Button { onClick = { () => p_Wheel.Turn_By(p_Places), () => finger.SetActive(false) } },
        };
    }

    /// <summary>A finger shows how to turn the wheel until the player has done it.</summary>
    private static Node Hint(JUI_DragWheelButton p_Wheel)
    {
        Node finger = Kit.Icon("Finger", RectShape.At(0.5f, 0, 90, 132, 60, 60), "icon/pointing/Gold");
        finger.Add(Kit.Bounce(new(180, 0)));
        // The handler stays subscribed; on later drags it only hides what is hidden already.
        p_Wheel.OnBeginDrag += _ => finger.SetActive(false);
        return finger;
    }

    private static JUI_DragWheelButton.ItemInfo Item(string p_Attribute, string p_Dragon, uint p_Light, Camera p_Camera, out Node o_Sign)
    {
        var sparks = new Node("Sparks", position: new(0, 0.8f, 0), layer: Figures)
        {
            new ParticleSystem
            {
                // The sparks do not start with their node; the wheel receives them through
                // particleParent_List. Their colour is transparent at both ends, so each spark
                // fades in and out.
                PlaysOnEnable = false,
                Look = new()
                {
                    Sprite = "Spark", Rate = 14, Life = (0.8f, 1.6f), Speed = (0.2f, 0.8f), Size = (0.1f, 0.3f),
                    Area = new(0.9f, 0.5f, 0.9f),
                    Colors = [Color.Of(p_Light, 0), Color.Of(0xFFFFFF), Color.Of(p_Light, 0)],
                },
            },
        };
        Node padlock = Kit.Icon("Padlock", RectShape.At(0.5f, 1, 0, 96, 96, 96), "icon/padlock/Silver");
        // Refresh_Items shows it again where the world is closed.
        padlock.SetActive(false);
        // For a closed world this text names the level it takes instead of the world, so it stays
        // on one line and may shrink from 36 to 20.
        var name = new Text { style = Kit.LabelStyle with { Size = 36, Wraps = false, SmallestSize = 20 } };
        // Of this position only the depth, -0.62, lasts: WorldSelectorScenery writes X, Y and the
        // scale in each late frame. The group takes no touches, so that a sign does not catch
        // those meant for the areas of the wheel.
        o_Sign = new Node("Sign", RectShape.Of(300, 66), position: new(0, 0.08f, -0.62f), layer: Figures)
        {
            new Canvas { isInWorld = true, camera = p_Camera }, new UiGroup { touches = false },
            new Node("Plate", RectShape.Fill()) { new Image { spriteName = "Panel_Navy" } },
            Kit.Icon("Attribute", RectShape.At(0, 0.5f, -26, 0, 78, 78), p_Attribute),
            new Node("Name", RectShape.Fill(52, 0, 18, 4)) { name }, padlock,
        };
        o_Sign.LocalScale = new(SignScale);
        var dragon = new Node("Dragon", layer: Figures) { new Animator(), new Model { Look = (DragonLook)ModelLook.FromName(p_Dragon) with { Wingspan = 0.62f } } };
        // The scenery resets the rotation of the item, not of the dragon, so this turn stays the
        // same wherever the wheel stands.
        dragon.LocalRotation = Turn.FromDegrees(new(0, 196, 0));
        var item = new Node(p_Attribute, layer: Figures)
        {
            dragon, sparks, o_Sign,
            new Node("Light", position: new(0, 0.02f, 0), layer: Figures)
            {
                new WorldSprite
                {
                    Sprite = SpriteCatalog.Find("Glow"), IsFlat = true, Glows = true, Size = new(2.6f),
                    Color = Color.Of(p_Light, 0.7f),
                },
            },
        };
        // Get_Attribute takes the attribute back out of the id from behind the first underscore,
        // so the prefix must not contain another one. Refresh_Items relies on the padlock being
        // itemGo_sub1 and the name being itemText.
        return new() { id = $"Campaign_{p_Attribute}", itemGo = item, itemGo_sub1 = padlock, itemText = name, particleParent_List = [sparks] };
    }
}
