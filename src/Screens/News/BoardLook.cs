namespace ROzuredura;

/// <summary>A cork board in a room, with whatever somebody pinned there.</summary>
internal static class BoardLook
{
    /// <summary>Opens over the battle. Closing it is the end of it.</summary>
    public static Node Create(string p_Name, string p_TitleStrId, string p_Room, Component p_Screen, params ReadOnlySpan<Node> p_Parts)
    {
        var pop = new Node(p_Name) { new CompGUIPop { destroyOnBack = true }, new JUI_AssignCameraToCanvasByLayer(), p_Screen };
        Node close = Kit.CloseButton(out Button button);
        close.Rect!.Position = new(8, 20);
        button.onClick.Add(pop.Destroy);
        pop.Add(new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup)
        {
            new Canvas { order = 4 },
            Kit.Room(p_Room, 0x2A1734, 0, new Node("Board", RectShape.Of(704, 1160))
            {
                new Image { spriteName = "Cork" }, Kit.Sign("Title", RectShape.At(0.5f, 1, 0, 26, 380, 84), p_TitleStrId, 38),
            }.With(p_Parts).With(close)),
        });
        return pop;
    }

    /// <summary>A photograph that somebody pinned there because it is nice.</summary>
    public static Node Photo(RectShape p_Rect, string p_Model, float p_Turn)
    {
        var photo = new Node("Photo", p_Rect)
        {
            Kit.Panel("Frame", RectShape.Fill(), "Paper"),
            new Node("Picture", RectShape.Fill(12, 12, 12, 32)) { new Image { spriteName = "Frame_Rare" }, Kit.Icon("Face", RectShape.Fill(8), p_Model) },
            Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 14, 36, 42), "Pin"),
        };
        photo.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, p_Turn));
        return photo;
    }
}
