/*
 * Names the numbers that Node.Layer carries. GameObjectExtension casts straight between the two,
 * so changing a value here moves nodes to another layer.
 */
namespace ROzuredura;

/// <summary>What is drawn together. Higher interface layers lie over lower ones.</summary>
public enum LayerType
{
    /// <summary>
    /// The other values lie between 0 and 31, so this one cannot clash with a layer.
    /// </summary>
    NONE = -1,
    Default = 0,
    UI = 5,
    BackgroundBase = 8,
    BackgroundMiddle = 9,
    BackgroundTop = 10,
    Shadow = 11,
    Default2 = 12,
    InGameOver = 13,
    InGameOver2 = 14,
    InGameOver3 = 15,
    InGameGUI = 16,
    InGameGUI2 = 17,
    OverEffect = 18,
    SpecialSoloEffect = 19,
    UI_3D = 20,
    UI_3DOver = 21,
    UIOver = 22,
    UIOver_3D = 23,
    UIOver_3DOver = 24,
    UIOver2 = 25,
    UITalkingScene = 26,
    UITalkingScene_3D = 27,
    UITalkingScene_3DOver = 28,
    UITop = 29,
    WallCollider = 30,
    JTouchInput = 31,
}
