namespace ROzuredura;

/// <summary>Behind the wheel lies the world that is in front on it. Its dragons always face the player.</summary>
internal sealed class WorldSelectorScenery : Component
{
    /// <summary>Of its distance from the middle, so that a name does not leave an upright window.</summary>
    private const float SignShift = 0.14f;

    /// <summary>Who stands behind the one in front has his name above his horns, where it is seen.</summary>
    private const float SignHeight = 0.08f, HiddenSignHeight = 2.35f;

    public required JUI_DragWheelButton wheel;

    /// <summary>One place and one name for each thing on the wheel.</summary>
    public required List<Node> ground_List, sign_List;

    private int _shownIndex = -1;
    private WorldLight _formerLight = null!;

    protected override void WhenCreated() => _formerLight = Stage.Current.Display.Light;

    protected override void EachLateFrame()
    {
        for (int i = 0; i < wheel.itemInfo_List.Count; i++)
        {
            Node item = wheel.itemInfo_List[i].itemGo;
            item.Rotation = Quaternion.Identity;
            float nearness = -(item.Position.Z - wheel.wheelCenter.Position.Z) / wheel.distanceFromCenter;
            float aside = item.Position.X - wheel.wheelCenter.Position.X, hidden = Math.Clamp(-nearness, 0, 1);
            Node sign = sign_List[i];
            sign.LocalPosition = sign.LocalPosition with { X = aside * -SignShift, Y = float.Lerp(SignHeight, HiddenSignHeight, hidden) };
            sign.LocalScale = new(CompGUIWorldSelector.SignScale * float.Lerp(0.68f, 1, Math.Clamp(nearness, 0, 1)));
        }
        if (wheel.selectedIndex == _shownIndex) return;
        _shownIndex = wheel.selectedIndex;
        for (int i = 0; i < ground_List.Count; i++) ground_List[i].SetActive(i == _shownIndex);
    }

    /// <summary>The field below may still be the same.</summary>
    protected override void WhenDestroyed() => Stage.Current.Display.Light = _formerLight;
}
