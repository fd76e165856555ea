namespace ROzuredura;

/// <summary>What one looks up in the arena, at both sides of the podium: fame, rewards, past fights, and fighting by itself.</summary>
internal static class LeagueDoors
{
    public static Node Build(bool p_IsAuto) => new("Doors", RectShape.Band(1, -108, 180, 16))
    {
        Kit.SignButton("Fame", RectShape.At(0, 1, 0, 0, 80, 74), "icon/laurels-trophy/Gold", static () => { }, ButtonLook.Violet, 48),
        Kit.SignButton("Rewards", RectShape.At(0, 1, 0, -84, 80, 74), "icon/open-treasure-chest/Amber", static () => { }, ButtonLook.Violet, 48),
        Kit.SignButton("Fights", RectShape.At(1, 1, 0, 0, 80, 74), "icon/scroll-unfurled/Silver", static () => { }, ButtonLook.Violet, 48),
        Kit.SignButton("Auto", RectShape.At(1, 1, 0, -84, 80, 74), $"icon/auto-repair/{(p_IsAuto ? "Leaf" : "Silver")}", static () => { },
            p_IsAuto ? ButtonLook.Green : ButtonLook.Grey, 48),
    };
}
