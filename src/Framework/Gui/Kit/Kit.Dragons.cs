namespace ROzuredura;

/// <summary>How dragons look in lists, cards and prices.</summary>
public static partial class Kit
{
    /// <summary>A dragon's face on the card of its stage, with its stars at the foot.</summary>
    public static Node Portrait(string name, RectShape rect, out Image bg, out Image icon, out Image star)
    {
        float size = rect.SizeDelta.Y;
        return new(name, rect)
        {
            new Node("Card", RectShape.Fill()) { (bg = new Image { catchesTouches = false }) },
            Picture("Face", RectShape.Fill(size * 0.09f), out icon),
            Picture("Star", RectShape.Band(0, size * 0.05f, size * 0.2f, size * 0.06f), out star),
        };
    }

    /// <summary>One of the player's own dragons.</summary>
    public static Node Portrait(string name, RectShape rect, CompGUICharacter character) =>
        Portrait(name, rect, out character.bgImage, out character.iconImage, out character.starImage).With(character);

    /// <summary>A dragon as the tables know it, or as a price.</summary>
    public static Node Portrait(string name, RectShape rect, CompGUICharIcon character) =>
        Portrait(name, rect, out character.bgImage, out character.iconImage, out character.starImage).With(character);

    /// <summary>Shows whatever dragon the element is given.</summary>
    public static Node PortraitOfViews(string name, RectShape rect) => PortraitOfViews(name, rect, out Component[] views).With(views);

    /// <summary>For a part of an element: the views belong on the element itself.</summary>
    public static Node PortraitOfViews(string name, RectShape rect, out Component[] views)
    {
        var (bg, icon, star) = (new CompGUIViewCharBg(), new CompGUIViewCharIcon(), new CompGUIViewCharStar());
        views = [bg, icon, star];
        return Portrait(name, rect, out bg.bgImage, out icon.iconImage, out star.starImage);
    }

    /// <summary>Lies over the portrait of a dragon that is asked for, while the player has too few.</summary>
    public static Node Shade(out GUIState isMissing, out GUIState isThere)
    {
        var shade = new Node("Missing", RectShape.Fill(4)) { new Image { spriteName = "Pill_Soft", catchesTouches = false } };
        (isMissing, isThere) = (new() { { shade, true } }, new() { { shade, false } });
        return shade;
    }

    /// <summary>Lies over a portrait: dark while the player has none of the dragon, with a padlock if there never was one.</summary>
    public static Node Absence(out GUIState have, out GUIState had, out GUIState never)
    {
        Node padlock = Icon("Padlock", RectShape.Of(38, 38), "icon/padlock/Silver");
        var shade = new Node("Shade", RectShape.Fill(4)) { new Image { spriteName = "Pill_Soft", catchesTouches = false }, padlock };
        have = new() { { shade, false } };
        had = new() { { shade, true }, { padlock, false } };
        never = new() { { shade, true }, { padlock, true } };
        return new("Absence", RectShape.Fill()) { shade };
    }

    /// <summary>Says that a touch takes the dragon out again.</summary>
    public static Node RemovalMark() => new("Remove", RectShape.At(1, 0, 7, -8, 38, 36))
    {
        new Image { spriteName = "Button_Red", catchesTouches = false },
        Label("Cross", RectShape.Fill(0, 0, 0, 5), "×", LabelStyle),
    };

    /// <summary>Shown while there are copies enough for the next stage. Its id comes later.</summary>
    public static Node GrowthNoti()
    {
        Node sign = Icon("Sign", RectShape.Fill(), "icon/upgrade/Leaf");
        sign.SetActive(false);
        sign.Add(GuideTarget("GrownDragon"));
        return new("Growth", RectShape.At(0, 0, -7, -7, 34, 34).Free()) { new JNoti { go_List = [sign] }, sign };
    }

    /// <summary>Paints the land where dragons of the shown attribute live, and the ground below it in the color of the picture's lower edge.</summary>
    public static CompGUIViewAttributeState HomeOf(Image ground, params Image[] views)
    {
        (string Id, uint Ground)[] homes = [(AttributeId.Neutral, 0x74B453), (AttributeId.Fire, 0x9B574A), (AttributeId.Water, 0xCEB893), (AttributeId.Tree, 0x2E6857)];
        return new() { optionalStateArray = [.. homes.Select(home => new CompGUIViewAttributeState.OptionalState(home.Id, Home(home.Id, home.Ground)))] };

        GUIState Home(string id, uint color)
        {
            GUIState home = new() { { ground, Color.Of(color) } };
            foreach (Image view in views) home.Add(view, $"Vista_{id}");
            return home;
        }
    }
}
