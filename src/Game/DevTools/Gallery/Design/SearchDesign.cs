/*
 * Shows the search for dragons and for artifacts, and the cabinet where artifacts are kept.
 * Open_Glade and Open_Attic are the two tabs of the search window, while Open_Cabinet opens the
 * window for managing artifacts. Each takes names, pictures and stars from the table rows and adds
 * made-up tries, levels and prices, so every state of a part can be seen at once. A page builds
 * its parts first, fills them through their out parameters, and hands them to DesignPages.Open
 * last.
 */
using System.Globalization;

namespace ROzuredura;

internal static class SearchDesign
{
    /// <summary>
    /// The order counts: Open_Glade opens the window with index 0 and Open_Attic with index 1.
    /// </summary>
    private static readonly (string, string)[] _tabs = [("icon/camping-tent/Leaf", Str_UI_Search_TabDragon),
        ("icon/amphora/Amber", Str_UI_Search_TabArtifact)];

    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["glade"] = static () => Open_Glade(false), ["glade-tamed"] = static () => Open_Glade(true), ["attic"] = Open_Attic,
            ["cabinet"] = Open_Cabinet,
    };

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    /// <summary>
    /// Once tamed, the left dragon shows its tamed state and the right one has no tries left.
    /// Otherwise the left has all three tries and the right has one, which shows full and spent
    /// hearts side by side.
    /// </summary>
    private static void Open_Glade(bool p_IsTamed)
    {
        Node left = Place(-176, 540, "dragon_tree_epic_bramble_0", 3, p_IsTamed);
        Node right = Place(176, 460, "dragon_water_rare_drizzle_0", p_IsTamed ? 0 : 1, false);
        Node onward = GladeLook.Onward(Str_UI_Search_Again, "icon/treasure-map/Amber", out Text tickets, out _);
        tickets.text = "×3";
        DesignPages.Open(
            WindowId.Search, new(true, AssetId.Asset_DragonSoul, AssetId.Asset_Gem), 0, _tabs,
                Kit.Room("Room_Glade", 0x0E2A34, Kit.HudBottom, Kit.Motes(RectShape.At(0.5f, 0.5f, 0, 60, 10, 10), new(720, 900), 0xF4FFA0, 7), left,
                right, onward));
    }

    /// <summary>
    /// Builds one dragon's place from its table row. Being tamed wins over the number of tries; if
    /// it is not tamed, 0 tries gives the tired state and any other number the wild one.
    /// </summary>
    private static Node Place(float p_X, float p_Size, string p_Id, int p_Tries, bool p_IsTamed)
    {
        SubTableItem_Character row = Player.table.Get_SubTable<SubTable_Character>().Get_Item(p_Id)!;
        Node place = GladeLook.Place(p_X, p_Size, out GladeLook.Wild wild);
        wild.figure.modelName = row.id;
        (wild.name.text, wild.speech.text) = (row.CharacterName, row.StrOneLineSpeech ?? "");
        wild.attribute.spriteName = row.mainAttributeId;
        wild.star.spriteName = row.StarSpriteName;
        // Only epic dragons get the violet light; every other rarity gets the blue one.
        wild.light.color = Color.Of(row.rarityId == RarityId.Epic ? 0xC890FFu : 0x9AE0FFu, 0.75f);
        wild.tries.text = JTableManager.Get_StringFormat(Str_UI_Taming_ButtonTaming, p_Tries, 3);
        // The first p_Tries hearts are white and the rest dark, so 1 try leaves one white heart at
        // the front.
        for (int i = 0; i < wild.hearts.Length; i++) wild.hearts[i].color = i < p_Tries ? Color.White : Color.Of(0x2A2048, 0.7f);
        wild.cost.Set(Player.Get_SubPlayerData<SubPlayerData_SearchDragon>().Get_CatchCostAsset(row.id)!);
        (p_IsTamed ? wild.tamedState : p_Tries == 0 ? wild.tiredState : wild.wildState).Apply();
        if (p_IsTamed) wild.figure.Play("happy");
        return place;
    }

    private static void Open_Attic()
    {
        string[] ids = ["Teapot", "Kite", "Spectacles", "LastMoon"];
        var table = new Node("Finds", RectShape.At(0.5f, 1, 0, -332, 680, 690))
        {
            new GridList { cellSize = new(330, 330), spacing = new(16, 18), columns = 2 },
        };
        // The index picks the state: the first find is free, the third is already taken, and the
        // second and fourth show their cost.
        for (int i = 0; i < ids.Length; i++)
        {
            SubTableItem_Artifact row = Player.table.Get_SubTable<SubTable_Artifact>().Get_Item(ids[i])!;
            table.Add(AtticLook.OnCushion(out AtticLook.Find find));
            (find.picture.spriteName, find.star.spriteName, find.name.text) = (row.iconSpriteName, Star(row), row.StrName);
            // The price grows by 90 gems a star, so a find of three stars costs 270. It is set for
            // the free and the taken find too, as the state is applied afterwards.
            find.cost.Set(AssetCountable.Create_Asset(AssetId.Asset_Gem, row.star * 90, Player)!);
            (i switch { 0 => find.freeState, 2 => find.takenState, _ => find.costState }).Apply();
        }
        Node onward = GladeLook.Onward(Str_UI_Search_Rummage, "icon/magnifying-glass/Sky", out Text tickets, out _);
        tickets.text = "×2";
        Node lot = Kit.CostButton("Lot", RectShape.At(1, 1, -16, -196, 230, 82), new Button(), Str_UI_Search_All, out CompGUIAssetGroup cost,
            ButtonLook.Gold);
        cost.Set([AssetCountable.Create_Asset(AssetId.Asset_Gem, 504, Player)!]);
        DesignPages.Open(
            WindowId.Search, new(true, AssetId.Asset_Gem), 1, _tabs, Kit.Room(
                "Room_Attic", 0x321E3A, Kit.HudBottom, Kit.Motes(RectShape.At(0.5f, 0.5f, 30, 60, 10, 10), new(360, 900), 0xFFE9B0, 6), table, lot,
                Kit.Label("Off", RectShape.At(1, 1, -16, -284, 230, 28), JTableManager.Get_StringFormat(Str_UI_Search_ArtifactAllbuyDesc, 20),
                    Kit.WhisperStyle with { Size = 17 }),
                onward));
    }

    private static void Open_Cabinet()
    {
        // All rows are read into an array once, so the search for the chosen artifact and the
        // grouping below work on the same row objects.
        SubTableItem_Artifact[] all = [.. Player.table.Get_SubTable<SubTable_Artifact>().tableItem_Dic.Values];
        SubTableItem_Artifact chosen = Array.Find(all, static row => row.artifactId == "Teapot")!;
        Node dome = AtticLook.Dome(out Image picture, out Text name, out Text story, out Text now, out Text next, out Text level, out Node buttons);
        (picture.spriteName, name.text, story.text) = (chosen.iconSpriteName, chosen.StrName, chosen.StrDesc);
        (level.text, now.text, next.text) = ("Lv.7", "40%", "→ 45%");
        buttons.Add(Kit.CostButton("Polish", RectShape.Of(10, 78), new Button(), Str_UI_Artifact_Polish, out CompGUIAssetGroup cost));
        buttons.Add(Kit.WordButton("Grind", RectShape.Of(10, 78), Str_UI_Artifact_Grind, new Button(), ButtonLook.Grey, 26));
        cost.Set([AssetCountable.Create_Asset(AssetId.Asset_Gold, 2400, Player)!]);
        List<Node> compartments = [];
        // Sorts the artifacts into up to three groups by what they raise. Health and defence share
        // the key "Hp", and everything else falls under the empty key, which gets the menu's
        // general word for artifacts as its title. Groups come in the order in which their first
        // row appears in the table.
        foreach (IGrouping<string, SubTableItem_Artifact> group in all.GroupBy(
            static row => row.stringValue1 switch { "Damage" => "Damage", "Hp" or "Defense" => "Hp", _ => "" }))
        {
            // Adding 4 before dividing by 5 rounds up, counting a started five as a whole one: 11
            // artifacts give 3, and 10 give 2.
            compartments.Add(AtticLook.Compartment($"{group.Key}Case", (group.Count() + 4) / 5, out Text title, out Node things));
            title.text = group.Key switch { "Damage" => StatType.Damage.GetLocalizedName(Player.table),
                "Hp" => StatType.Hp.GetLocalizedName(Player.table), _ => JTableManager.Get_String("Str_UI_MainMenu_Artifact") };
            // Levels, fills and gaps are worked out from the star and the length of the name, so
            // they vary but stay the same at each opening. Two stars and a name of six letters
            // give level (6 + 6) % 11 + 1 = 2 and a fill of 6 / 6, which is full. A name whose
            // length divides by 5 is shown as missing.
            foreach (SubTableItem_Artifact row in group)
            {
                things.Add(AtticLook.InCabinet(out AtticLook.Keepsake keepsake));
                keepsake.picture.spriteName = row.iconSpriteName;
                (keepsake.level.text, keepsake.fill.fillAmount) = ($"{(row.star * 3 + row.StrName.Length) % 11 + 1}", row.StrName.Length % 7 / 6f);
                (row.StrName.Length % 5 == 0 ? keepsake.missingState : keepsake.haveState).Apply();
                (row == chosen ? keepsake.selectState : keepsake.deselectState).Apply();
            }
        }
        DesignPages.Open(
            WindowId.ArtifactManage, new(false, AssetId.Asset_Gold, AssetId.Asset_HealthStone), 0, [], Kit.Room("Room_Attic", 0x321E3A),
            new Node("Column", Kit.Column())
            {
                dome, Kit.Motes(RectShape.At(0.5f, 0.5f, 30, 260, 10, 10), new(500, 500), 0xFFE9B0, 5),
                Kit.Scroll(RectShape.Fill(0, 470, 0, 8), Kit.Stack("Cabinet", 14, new(10, 12, 10, 20), [.. compartments]), out _),
            });
    }

    /// <summary>
    /// The sprite's number is one less than the star. Four stars and up give Legendary, three give
    /// Epic and fewer give Rare, so star 4 becomes "UI_Common_Icon_Star_Legendary_3" and star 2
    /// "UI_Common_Icon_Star_Rare_1".
    /// </summary>
    private static string Star(SubTableItem_Artifact p_Row) =>
        string.Create(CultureInfo.InvariantCulture,
            $"UI_Common_Icon_Star_{(p_Row.star > 3 ? "Legendary" : p_Row.star > 2 ? "Epic" : "Rare")}_{p_Row.star - 1}");
}
