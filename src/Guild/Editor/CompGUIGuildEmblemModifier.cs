/*
 * Edits one layer of an emblem and shows each change in the hoop. Init takes the layer out of the
 * emblem it is given, opens the fitting section and fills the controls. From then on designs,
 * sliders, reels and resets write to thisSymbol and pass it to the preview. Data flows both ways:
 * a slider writes the symbol, and Show_Values writes the symbol back to the sliders. The caller
 * gives a duplicate of its emblem and takes thisSymbol only when onApplied is called, so leaving
 * without that drops the work.
 */
namespace ROzuredura;

/// <summary>The bench on which one layer of an emblem is sewn. Nothing else changes until the player applies it.</summary>
public sealed partial class CompGUIGuildEmblemModifier : Component
{
    /// <summary>
    /// These must match the keys that Tab gives its state groups.
    /// </summary>
    private const string On = "On", Off = "Off", Disable = "Disable";

    /// <summary>A layer that starts over leaves some room around itself.</summary>
    private const int ResetScale = 75;

    public required Text titleText;
    public required CompGUIGuildEmblemViewGroup emblemPreview;
    public required CompGUIStateGroup designState, colorState, positionState, rotationState, scaleState;
    public required CompElementGroup designItemList;
    public required Node selectMark;
    /// <summary>
    /// One slider for each number of a symbol. The design has none, as it is picked from the list.
    /// </summary>
    public required Dictionary<GuildSymbolValueType, Slider> sliders;

    /// <summary>The player wants the layer as it is now.</summary>
    public Action? onApplied;

    public DataGuildSymbol thisSymbol { get; private set; } = new();

    /// <summary>
    /// Rests on the order of the enum: outline and background must come before Symbol1, and the
    /// symbols from there on.
    /// </summary>
    private bool IsSymbol => thisSymbol.type >= GuildSymbolType.Symbol1;

    protected override void WhenCreated()
    {
        // Type and slider are new in each round, so every handler keeps its own pair.
        foreach ((GuildSymbolValueType type, Slider slider) in sliders) slider.onValueChanged.Add(value => FromGUI_SliderValueChanged(type, value));
    }

    public void Init(GuildSymbolType p_SymbolType, DataGuildEmblem p_Emblem)
    {
        Node.SetActive(true);
        // The emblem must hold a layer of this type; the code below uses it without a check.
        thisSymbol = p_Emblem.Get(p_SymbolType)!;
        // First all sections, then the one to open; the other way round this loop would shut it
        // again. For a symbol all five tabs stay and Design is open. An outline keeps Design
        // alone, and a background Color alone.
        foreach (CompGUIStateGroup section in Get_Sections()) section.Apply(IsSymbol ? Off : Disable);
        (p_SymbolType == GuildSymbolType.Background ? colorState : designState).Apply(On);
        titleText.text = JTableManager.Get_String(p_SymbolType switch
        {
            GuildSymbolType.Outline => Str_UI_NoneGuildPopCreate_EmblemOutline,
            GuildSymbolType.Background => Str_UI_NoneGuildPopCreate_EmblemBackground,
            GuildSymbolType.Symbol1 => Str_UI_NoneGuildPopCreate_EmblemSymbol0,
            GuildSymbolType.Symbol2 => Str_UI_NoneGuildPopCreate_EmblemSymbol1,
            _ => Str_UI_NoneGuildPopCreate_EmblemSymbol2,
        });
        // Shows the whole emblem, so the layer is seen among the others. Later changes pass just
        // the one layer to Set.
        emblemPreview.Init(p_Emblem);
        InitDesign();
        Show_Values();
    }

    /// <summary>All symbols are cut from the same patterns.</summary>
    public void InitDesign()
    {
        GuildSymbolType type = thisSymbol.type == GuildSymbolType.Outline ? GuildSymbolType.Outline : GuildSymbolType.Symbol1;
        designItemList.Fill(
            JTableManager.RootTable!.Get_SubTable<SubTable_GuildSymbol>().Get_Items(type), static (item, row) => item.Get<CompGUIGuildEmblemDesignItem>()!.Init(row));
        List<CompGUIGuildEmblemDesignItem> designs = designItemList.Get_Element_List<CompGUIGuildEmblemDesignItem>(false);
        // If no design has the layer's id, the first one is marked, but the id itself stays as it
        // is. The list must therefore hold at least one design.
        Mark(designs.FindLast(item => item.symbolId == thisSymbol.id) ?? designs[0]);
    }

    public void FromGUI_DesignValueChanged(CompGUIGuildEmblemDesignItem p_Item)
    {
        Mark(p_Item);
        thisSymbol.id = p_Item.symbolId;
        emblemPreview.Set(thisSymbol);
    }

    public void FromGUI_SliderValueChanged(GuildSymbolValueType p_ValueType, float p_Value)
    {
        // The cast cuts off any fraction, which loses nothing while the sliders keep to whole
        // numbers. The byte casts below rely on the colour tracks ending at 255; 256 would become
        // 0.
        int value = (int)p_Value;
        switch (p_ValueType)
        {
            case GuildSymbolValueType.colorR: thisSymbol.color.r = (byte)value; break;
            case GuildSymbolValueType.colorG: thisSymbol.color.g = (byte)value; break;
            case GuildSymbolValueType.colorB: thisSymbol.color.b = (byte)value; break;
            case GuildSymbolValueType.positionX: thisSymbol.position.xInt = value; break;
            case GuildSymbolValueType.positionY: thisSymbol.position.yInt = value; break;
            case GuildSymbolValueType.rotation: thisSymbol.rotationInt = value; break;
            case GuildSymbolValueType.scaleX: thisSymbol.scale.xInt = value; break;
            case GuildSymbolValueType.scaleY: thisSymbol.scale.yInt = value; break;
        }
        emblemPreview.Set(thisSymbol);
    }

    /// <summary>Opens one section and closes the others, or closes it again. A section that the layer lacks has no tab.</summary>
    public void FromGUI_TabButtonClicked(GuildSymbolValueType p_ValueType)
    {
        if (thisSymbol.type == GuildSymbolType.Background) RulesLog.Info($"[Guild] colorState.SelectedId: {colorState.SelectedId}");
        // Values such as colorG, which do not stand for a section, end here.
        if (Get_Section(p_ValueType) is not { } chosen || chosen.SelectedId == Disable) return;
        // Read before the loop changes the states. With Color open, a click on Rotation shuts
        // Color and opens Rotation; a second click on Rotation leaves all of them shut.
        bool isOpen = chosen.SelectedId == On;
        foreach (CompGUIStateGroup section in Get_Sections())
            if (section.SelectedId != Disable) section.Apply(section == chosen && !isOpen ? On : Off);
    }

    public void FromGUI_ResetButtonClicked(GuildSymbolValueType p_ValueType) => GuildUtil.Confirm(
        Str_UI_GuildConfirmPopup_EmblemResetTitle, Str_UI_GuildConfirmPopup_EmblemResetMsg, Str_UI_GuildConfirmPopup_EmblemResetButton,
        () => ValueReset(p_ValueType));

    public void FromGUI_ResetAllButtonClicked() => GuildUtil.Confirm(
        Str_UI_GuildConfirmPopup_EmblemResetAllTitle, Str_UI_GuildConfirmPopup_EmblemResetAllMsg, Str_UI_GuildConfirmPopup_EmblemResetAllButton,
        ValueResetAll);

    public void ValueReset(GuildSymbolValueType p_ValueType)
    {
        // One value stands for its whole section: colorR resets all three channels, and scaleX
        // sets both sides to 75.
        switch (p_ValueType)
        {
            case GuildSymbolValueType.colorR: thisSymbol.color = new(); break;
            case GuildSymbolValueType.positionX: thisSymbol.position = new(); break;
            case GuildSymbolValueType.rotation: thisSymbol.rotationInt = 0; break;
            case GuildSymbolValueType.scaleX: thisSymbol.scale = new() { xInt = ResetScale, yInt = ResetScale }; break;
        }
        Show_Values();
    }

    public void ValueResetAll()
    {
        // Init gets the layer's own type, so the layer stays what it is. The scale has to be set
        // after it to hold, and the mark is placed anew because the design may have changed.
        thisSymbol.Init(thisSymbol.type);
        if (IsSymbol) thisSymbol.scale = new() { xInt = ResetScale, yInt = ResetScale };
        InitDesign();
        Show_Values();
    }

    public void Apply() => onApplied?.Invoke();

    /// <summary>Sets a colour at once, as taken from a reel.</summary>
    public void Set_Color(DataGuildSymbol.Color p_Color)
    {
        // A copy, since the sliders write into this colour, and the reel must keep its own for the
        // next click.
        thisSymbol.color = p_Color.Duplicate();
        Show_Values();
    }

    private void Show_Values()
    {
        // Setting a slider can call FromGUI_SliderValueChanged, which writes to thisSymbol.
        // Reading from a copy keeps all values from the same moment.
        DataGuildSymbol symbol = thisSymbol.Duplicate();
        foreach ((GuildSymbolValueType type, Slider slider) in sliders)
            slider.value = type switch
            {
                GuildSymbolValueType.colorR => symbol.color.r,
                GuildSymbolValueType.colorG => symbol.color.g,
                GuildSymbolValueType.colorB => symbol.color.b,
                GuildSymbolValueType.positionX => symbol.position.xInt,
                GuildSymbolValueType.positionY => symbol.position.yInt,
                GuildSymbolValueType.rotation => symbol.rotationInt,
                GuildSymbolValueType.scaleX => symbol.scale.xInt,
                _ => symbol.scale.yInt,
            };
        // Needed even though the sliders refresh the preview: a new design has no slider, and a
        // slider that already has its value may report nothing.
        emblemPreview.Set(thisSymbol);
    }

    /// <summary>
    /// There is a single mark, which moves into the chosen cell and so leaves the former one.
    /// </summary>
    private void Mark(CompGUIGuildEmblemDesignItem p_Item) => selectMark.SetParent(p_Item.Node);

    private CompGUIStateGroup[] Get_Sections() => [designState, colorState, positionState, rotationState, scaleState];

    /// <summary>The first of its values stands for a section.</summary>
    private CompGUIStateGroup? Get_Section(GuildSymbolValueType p_ValueType) => p_ValueType switch
    {
        GuildSymbolValueType.design => designState,
        GuildSymbolValueType.colorR => colorState,
        GuildSymbolValueType.positionX => positionState,
        GuildSymbolValueType.rotation => rotationState,
        GuildSymbolValueType.scaleX => scaleState,
        _ => null,
    };
}
