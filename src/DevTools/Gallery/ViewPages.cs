/*
 * Builds a developers' page of view components, each in a named row with real data of the current
 * player. Open puts up an empty grid, then fills it with the rows that the group methods yield.
 * Words, Picture, Looks and Elements each make the part a view writes to, pass it to the view and
 * go on to Row. Row puts view, part and a Hand on one node, Face, and the Hand sets the data there
 * in the first frame. So a player must be logged in, and own both named dragons, before the page
 * is opened.
 */
namespace ROzuredura;

/// <summary>Small parts that no screen has placed yet, each with what it shows of a player's things.</summary>
internal static partial class ViewPages
{
    /// <summary>
    /// The nest must hold both: Young goes through the rows about a single dragon, while Grown
    /// stands for its whole evolution line. A missing one comes back as null and fails where its
    /// data is first read.
    /// </summary>
    private const string Young = "dragon_fire_epic_kiln_1", Grown = "dragon_neutral_epic_moth_4";

    private static readonly TextStyle _name = Kit.WhisperStyle with { Size = 15, AlignX = 0, Italic = false, Wraps = false, SmallestSize = 9 };
    private static readonly TextStyle _words = Kit.LabelStyle with { Size = 21, AlignX = 0, Wraps = false, SmallestSize = 10 };

    /// <summary>
    /// Only the delegate is stored, so no player is needed until the page is really opened.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action> { ["views"] = Open };

    /// <summary>
    /// Read anew at each use, so the page follows whoever is the current player. RichPlayer.LogIn
    /// sets one.
    /// </summary>
    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Character Nest => Player.Get_SubPlayerData<SubPlayerData_Character>();

    private static void Open()
    {
        // The cells have the same 348 by 56 as the nodes that Row makes, so change both together.
        // Two columns with their gap take 704 across.
        var list = new Node("Views", RectShape.Fill(8)) { new GridList { cellSize = new(348, 56), spacing = new(8, 4), columns = 2 } };
        RankingPages.Open_Over(new Node("Night", RectShape.Fill()) { new Image { color = Color.Of(0x2A1F52) } }, list);
        (DataCharacter young, DataCharacter grown) = (Nest.Get_DataCharacter(Young)!, Nest.Get_DataCharacter(Grown)!);
        // The spreads run the iterators to their end here, so a lookup that fails in one of them
        // stops the whole page.
        list.With([.. Assets(), .. Attributes(), .. Dragon(young), .. Line(grown), .. Teams(), .. Parts()]);
        // Has to follow the filling, because the director is looked up among the rows and an empty
        // list has none.
        list.GetInChildren<CompGUIProgressUpDirector>()!.Play(450);
    }

    private static IEnumerable<Node> Assets()
    {
        Asset ticket = Player.SubPlayerData_Asset.Get_Asset(AssetId.Asset_DailyQuestTicket)!;
        // Made for this page with an amount of a million, whereas the ticket above is the player's
        // own asset.
        Asset price = AssetCountable.Create_Asset(AssetId.Asset_Gem, 1_000_000, Player)!;
        yield return Words(static text => new CompGUIViewAssetOnTimeHour { text = text, formatter = new("{0}:00") }, ticket);
        yield return Looks(static look => new CompGUIViewEnoughCost { enoughState = look("enough"), notEnoughState = look("not enough") }, price);
        yield return Words(static text => new CompGUIViewConfigValue { text = text, configId = ConfigId.EggBoostGemCost }, price);
        yield return Words(static text => new CompGUIViewTimeNow { dateText = text }, price);
    }

    private static IEnumerable<Node> Attributes()
    {
        SubTableItem_Attribute fire = Player.table.Get_SubTable<SubTable_Attribute>().Get_Item(AttributeId.Fire)!;
        // Takes whichever stage the table lists last, and throws when the table is empty.
        SubTableItem_Evolution stage = Player.table.Get_SubTable<SubTable_Evolution>().tableItem_Dic.Values.Last();
        yield return Picture(static image => new CompGUIViewAttributeIcon { iconImage = image }, fire);
        yield return Picture(static image => new CompGUIViewAttributeBg { bgImage = image }, fire);
        // The second function is the template for one element: a picture of 32 by 32 whose own
        // icon component writes to the image just made.
        yield return Elements(
            static group => new CompGUIViewAttributeGroup { elementGroup = group },
            static () => Kit.Picture("Attribute", RectShape.Of(32, 32), out Image image).With(new CompGUIViewAttributeIcon { iconImage = image }), fire);
        yield return Picture(static image => new CompGUIViewEvolBg { bgImage = image }, stage);
        yield return Words(static text => new CompGUIViewEvolName { nameText = text }, stage);
    }

    private static IEnumerable<Node> Dragon(DataCharacter p_Dragon)
    {
        yield return Picture(static image => new CompGUIViewCharAttributeBg { bgImage = image }, p_Dragon);
        yield return Words(static text => new CompGUIViewCharCostLevel { countText = text }, p_Dragon);
        yield return Words(static text => new CompGUIViewCharStatLevel { countText = text }, p_Dragon);
        // With a giver, the dragon is meant for the giver and the view sits beside it on Face. The
        // row is then named after the giver, CompGUIViewCharRarity.
        yield return Words(static text => new CompGUIViewRarityName { rarityText = text }, p_Dragon, new CompGUIViewCharRarity());
        yield return Looks(
            static look => new CompGUIViewCharSkillState { enableSkillUpState = look("can learn"), disableSkillUpState = look("cannot learn") }, p_Dragon);
        // Each call of look adds one hidden text and returns the state that shows it, so these six
        // states make six children of Face.
        yield return Looks(
            static look => new CompGUIViewCharState
            {
                haveState = look("there"), hadState = look("gone"), emptyState = look("nobody"), lockState = look("unknown"),
                levelLimitState = look("waits for the player's level"), levelMaxState = look("knows everything"),
            }, p_Dragon);
        yield return Looks(
            static look => new CompGUICharSelector
            {
                stateType = CompGUICharSelector.StateType.Selectable,
                selectedState = look("chosen"), selectableState = look("can be chosen"), notSelectableState = look("cannot be chosen"),
            }, p_Dragon);
        yield return Looks(static look => new CompGUIViewCharEnterBattleState { enterBattleState = look("fights"), nonEnterBattlenState = look("rests") }, p_Dragon);
        // This view is given two things. The asset is set on Face right here, and the dragon
        // follows from the Hand in the first frame.
        Node essence = Looks(
            static look => new CompGUIViewCharAssetAttributeEnableState { enableState = look("likes fire"), disableState = look("dislikes fire") }, p_Dragon);
        // Relies on Row naming the inner node Face; with another name the lookup finds nothing and
        // this line throws.
        essence.Find("Face")!.Set(Player.SubPlayerData_Asset.Get_Asset("Asset_FireEssence")!);
        yield return essence;
        // This row and the next need a dragon with at least one skill, as index 0 of an empty list
        // throws.
        yield return Words(static text => new CompGUIViewSkillGrade { gradeNameText = text }, p_Dragon.DataEvolSet.Get_DataSkill_List()[0]);
        yield return Words(static text => new CompGUIViewAbilityCurrentValue { valueText = text }, p_Dragon.DataEvolSet.Get_DataSkill_List()[0]);
    }

    private static IEnumerable<Node> Line(DataCharacter p_Best)
    {
        DataEvolutionSet line = p_Best.DataEvolSet;
        yield return Picture(static image => new CompGUIViewEvolSetAttribute { iconImage = image }, line);
        // The line goes to the giver, which sits on the same node as the icon view, and the row
        // bears the giver's name.
        yield return Picture(static image => new CompGUIViewCharIcon { iconImage = image }, line, new CompGUIViewEvolSetMajorChar());
        yield return Words(static text => new CompGUIViewEvolSetLevel { levelText = text }, line);
        yield return Words(static text => new CompGUIViewCharSkillTotalLevel { skillTotalLevelText = text }, p_Best);
        yield return Looks(
            static look => new CompGUIViewEvolSetState
            {
                normalState = look("grows"), levelLimitState = look("waits for the player's level"), levelMaxState = look("knows everything"),
            }, line);
        yield return Looks(
            static look => new CompGUIViewEvolSetOpenedServantSlotCountState { openedCount0 = look("alone"), openedCount1More = look("has room for a friend") }, line);
        // The Effect node is never added to the row. Only targetArray holds it, yet its component
        // writes to the text that the row shows.
        yield return Words(
            static text => new CompGUIViewEvolSetCurrentHoldEffect { targetArray = [new Node("Effect") { new CompGUIViewHoldEffectDesc { descText = text } }] }, line);
        yield return Words(
            static text =>
            {
                // The format keeps up to four decimals and drops trailing zeros: 1.50 reads 1.5,
                // and 0.12346 reads 0.1235.
                var stat = new CompGUIStat { statType = StatType.Damage, statValueText = text, format = "{0:0.####}" };
                // The discarded node is needed: adding stat to it is what gives the component a
                // node, though the node hangs nowhere in the page.
                _ = new Node("Stat") { stat };
                return new CompGUIViewEvolSetPowerConversionRevisionPairStat { multipleStat = new() { compGUIStatArray = [stat] } };
            }, line);
        yield return Elements(
            static group => new CompGUIViewEvolSetLevelUpCost { costAssetGroup = new() { assetIconGroup = group } }, static () => Kit.Cost(out _), line);
    }

    private static IEnumerable<Node> Teams()
    {
        // The first preset in the dictionary's order; without any preset this throws.
        DataTeamPreset team = Nest.dataTeamPreset_Dic.Values.First();
        yield return Words(static text => new CompGUIViewTeamPowerAmount { powerAmountText = text }, team);
        yield return Elements(
            static group => new CompGUIViewTeamSlotGroup { slotGroup = group }, static () => Kit.Icon("Place", RectShape.Of(28, 28), "Panel_Navy"), team);
    }

    /// <summary>
    /// The text exists before the view does, so that p_View can store it in the view's field.
    /// Afterwards it is placed under Face, where the view's writing becomes visible.
    /// </summary>
    private static Node Words<T>(Func<Text, Component> p_View, T p_Data, Component? p_Giver = null) where T : class
    {
        var text = new Text { style = _words };
        return Row(p_View(text), p_Data, p_Giver, new Node("Words", RectShape.Fill()) { text });
    }

    private static Node Picture<T>(Func<Image, Component> p_View, T p_Data, Component? p_Giver = null) where T : class
    {
        // Anchored at the left edge and half the height, 34 by 34, which fits the room that Row
        // leaves under the name.
        Node picture = Kit.Picture("Picture", RectShape.At(0, 0.5f, 0, 0, 34, 34), out Image image);
        return Row(p_View(image), p_Data, p_Giver, picture);
    }

    /// <summary>The look that is chosen, by a name for it.</summary>
    private static Node Looks<T>(Func<Func<string, GUIState>, Component> p_View, T p_Data) where T : class
    {
        List<Node> looks = [];
        // The view's initialiser calls this function once for each state. For "enough" and "not
        // enough" that makes two inactive nodes, and each returned state switches on the node just
        // added, looks[^1].
        Component view = p_View(name =>
        {
            looks.Add(new Node(name, RectShape.Fill(), active: false) { new Text { style = _words, text = name } });
            return new() { { looks[^1], true } };
        });
        // The list is complete only because p_View has called back for every state before it
        // returned. A view that asked for a look later would get one that is not in the row.
        return Row(view, p_Data, null, [.. looks]);
    }

    private static Node Elements<T>(Func<CompElementGroup, Component> p_View, Func<Node> p_Element, T p_Data) where T : class
    {
        // The template is a function and not a node, so the group can make a fresh element each
        // time it needs one.
        var group = new CompElementGroup { template = p_Element };
        return Row(p_View(group), p_Data, null, new Node("Elements", RectShape.Fill()) { new HorizontalList { spacing = 8, align = Align.Left }, group });
    }

    private static Node Row<T>(Component p_View, T p_Data, Component? p_Giver, params ReadOnlySpan<Node> p_Looks) where T : class
    {
        // View and Hand share this node, because the Hand sets its data on the node it sits on.
        // The 20 at the top leaves room for the name.
        Node face = new Node("Face", RectShape.Fill(12, 20, 8, 2)) { p_View, new Hand<T>(p_Data) }.With(p_Looks);
        if (p_Giver != null) face.Add(p_Giver);
        return Row((p_Giver ?? p_View).GetType().Name, face);
    }

    private static Node Row(string p_Name, Node p_Face) => new(p_Name, RectShape.Of(348, 56))
    {
        new Image { spriteName = "Panel_RowDark", catchesTouches = false }, Kit.Label("Name", RectShape.Band(1, -3, 18, 12), p_Name, _name), p_Face,
    };

    /// <summary>Gives it away as soon as those are there who listen for changes of it.</summary>
    private sealed class Hand<T>(T p_Data) : Component where T : class
    {
        /// <summary>
        /// Face carries the view and, if there is one, the giver, so a single call offers the data
        /// to both.
        /// </summary>
        protected override void WhenFirstFrame() => Node.Set(p_Data);
    }
}
