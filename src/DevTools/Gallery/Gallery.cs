/*
 * Turns a path into one page on a stage. Open splits the path at slashes and looks among the
 * game's pages if the first part is "game", then the places, the gallery's own pages and the
 * pop-up pages. It adds a node that carries the page found. Game pages are plain actions, so they
 * are wrapped in a GamePage, which logs a player in before it runs them; the gallery and pop-up
 * pages are factories that return a component.
 */
using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>Shows developers what there is to build screens and battles from.</summary>
public static class Gallery
{
    /// <summary>
    /// Holds factories instead of components, so a page and the names it shows are built only when
    /// Open calls its entry. The first entry doubles as the default page, so a new one belongs
    /// further down.
    /// </summary>
    private static readonly IReadOnlyDictionary<string, Func<Component>> _pages = new Dictionary<string, Func<Component>>
    {
        ["figures"] = static () => new SpeciesPage(GalleryNames.Grades.Concat(GalleryNames.Things).Chunk(5)),
        ["neutral"] = static () => new SpeciesPage(GalleryNames.Lines("neutral")),
        ["fire"] = static () => new SpeciesPage(GalleryNames.Lines("fire")),
        ["water"] = static () => new SpeciesPage(GalleryNames.Lines("water")),
        ["tree"] = static () => new SpeciesPage(GalleryNames.Lines("tree")),
        ["elders"] = static () => new SpeciesPage(GalleryNames.Elders.Chunk(5), turn: 0),
        ["monsters"] = static () => new SpeciesPage(GalleryNames.Monsters.Chunk(5)),
        ["meadow"] = static () => new GroundPage(GroundLook.MeadowIsle),
        ["ember"] = static () => new GroundPage(GroundLook.EmberCanyon),
        ["tide"] = static () => new GroundPage(GroundLook.TideShore),
        ["elder"] = static () => new GroundPage(GroundLook.ElderForest),
        ["arena"] = static () => new GroundPage(GroundLook.Arena),
        ["night"] = static () => new GroundPage(GroundLook.NightHall),
        ["final"] = static () => new GroundPage(GroundLook.FromName("PVP")),
        ["rest"] = static () => new GroundPage(GroundLook.FromName("DealBossNeutral")),
        ["portraits"] = static () =>
            new PortraitPage("dragon_common_04", "dragon_common_10", "dragon_common_03", "dragon_common_01", "goddess_0", "egg_super"),
        ["faces"] = static () =>
            new IconPage([.. GalleryNames.Grades, "goddess_01",
                .. GalleryNames.Lines("neutral").Concat(GalleryNames.Lines("fire")).SelectMany(static row => row), .. GalleryNames.Monsters]),
        ["icons"] = static () => new IconPage(GalleryNames.Icons),
        ["camp"] = static () => new IconPage(GalleryNames.Camp),
        ["expressions"] = static () => new FacePage(),
        ["poses"] = static () => new PosePage(),
        ["materials"] = static () => new MaterialPage(),
        ["goddess"] = static () => new GoddessPage(),
        ["battle"] = static () => new BattlePage(),
        ["scenes"] = static () => new ScenePage(),
        ["wares"] = static () => new IconPage(GalleryNames.Wares),
        ["rooms"] = static () =>
            new RoomPage("Room_Shop", "Room_Market", "Room_Wardrobe", "Room_Terrace", "Room_Glade", "Room_Attic", "Room_Nursery", "Room_School", "Room_Evening"),
        ["panels"] = static () => new PanelPage(),
        ["widgets"] = static () => new WidgetPage(),
        ["sounds"] = static () => new SoundPage(),
    };

    /// <summary>The path is "gallery", "gallery/page" or "game/page". The last one needs the game's tables in a language.</summary>
    public static void Open(Stage p_Stage, string p_Path, Func<string, Table> p_Tables)
    {
        string[] path = p_Path.Split('/');
        // A path of one part, such as "gallery", gets the first entry, "figures".
        string page = path.Length > 1 ? path[1] : _pages.Keys.First();
        // A "game" path whose page is in none of these three lists falls through to the branches
        // below, so it can still end on a gallery page. Where two lists share a name, the one
        // asked first wins. The next branch takes exactly three parts, as in "gallery/place/PVP",
        // and passes the last to GroundLook.FromName.
        if (path[0] == "game" && (GamePage.Pages.TryGetValue(page, out Action? show) || CampaignPage.Pages.TryGetValue(page, out show) || ModePage.Pages.TryGetValue(page, out show)))
            p_Stage.Add(new Node(page) { new GamePage(p_Tables, show) });
        else if (path is [_, "place", var place])
            p_Stage.Add(new Node(place) { new GroundPage(GroundLook.FromName(place)) });
        else if (_pages.TryGetValue(page, out Func<Component>? build) || PopPage.Pages.TryGetValue(page, out build))
            p_Stage.Add(new Node(page) { build() });
        else throw new FormatException(
            $"The gallery has the pages {string.Join(", ", _pages.Keys.Concat(PopPage.Pages.Keys))}, the game {string.Join(", ", GamePage.Pages.Keys.Concat(CampaignPage.Pages.Keys).Concat(ModePage.Pages.Keys))}.");
    }
}
