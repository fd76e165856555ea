namespace ROzuredura;

/// <summary>The end of a road on the map: who waits there, how far the player came, and the two who walk.</summary>
internal static class JourneyStop
{
    private static readonly TextStyle _name = Kit.TitleStyle with { Size = 23, SmallestSize = 14 };

    /// <summary>The place of its pin, then the place on the road where the travellers are.</summary>
    public static void Put(Node p_Map, Vector2 p_Pin, Vector2 p_Road, string p_Boss, string p_Name, string p_Milestone, bool p_IsClear,
        params ReadOnlySpan<string> p_Travellers)
    {
        Node boss = Kit.Figure("Boss", Kit.Spot(p_Pin.X - 88, p_Pin.Y - 172, 176, 176), out ModelView model, 0.62f, 0);
        model.modelName = p_Boss;
        if (p_IsClear) model.Play("Sleep");
        p_Map.With(
            boss,
            new Node("Sign", Kit.Spot(p_Pin.X - 98, p_Pin.Y - 6, 196, 70))
            {
                new Image { spriteName = "Panel_Header" }, new Button(), Kit.Label("Name", RectShape.Band(1, -3, 34, 14), p_Name, _name),
                Kit.Label("Way", RectShape.Band(0, 10, 26, 12), p_Milestone,
                    Kit.LabelStyle with { Size = 18, Wraps = false, Color = Color.Of(0xFFF0C0) }),
            });
        if (p_IsClear) p_Map.Add(Kit.Icon("Flag", Kit.Spot(p_Pin.X + 46, p_Pin.Y - 150, 64, 64), "icon/flying-flag/Leaf"));
        for (int i = 0; i < p_Travellers.Length; i++)
        {
            p_Map.Add(Kit.Figure("Traveller", Kit.Spot(p_Road.X - 112 + i * 72, p_Road.Y - 110 + i * 20, 142, 142), out ModelView traveller, 0.6f,
                20));
            traveller.modelName = p_Travellers[i];
            traveller.Play("Walk");
        }
        if (p_Travellers.IsEmpty && !p_IsClear) p_Map.Add(Kit.SignButton("SetOut", Kit.Spot(p_Road.X - 40, p_Road.Y - 40, 82, 76),
            "icon/footsteps/Silver", static () => { }));
    }
}
