using System.Text.RegularExpressions;

namespace ROzuredura;

/// <summary>Where a guild gets its name, its words and its emblem: before it is founded, and whenever its owner wants another.</summary>
public sealed partial class CompGUIGuildDataModifier : Component
{
    public const string CaptionOff = "Off";

    private const int LeastLetters = 2, MostLetters = 10;

    public required InputField nameInputField, introductionInputField;
    public required CompGUIStateGroup nameCaptionStateGroup, joinTypeState;
    public required CompGUIGuildEmblemViewGroup emblemPreview, emblemModify;
    public required CompGUIGuildEmblemModifier emblemModifier;

    /// <summary>What lies under the layer's own bench.</summary>
    public required Node content;

    /// <summary>The player is done here.</summary>
    public Action? onClosed;

    /// <summary>The guild as it is, and as the player would have it.</summary>
    public DataGuild dataGuild { get; private set; } = new();
    public DataGuild newDataGuild { get; private set; } = new();

    protected override void WhenCreated()
    {
        nameInputField.onEndEdit.Add(FromGUI_NameInputField_OnEndEdit);
        introductionInputField.onEndEdit.Add(text => newDataGuild.introduction = text);
        emblemModifier.onApplied = FromGUI_EmblemModifierModifyButton_OnClick;
    }

    protected override void WhenEnabled() => JTouchInput.Add_OnBackButtonClickedEvent(Close);

    protected override void WhenDisabled()
    {
        if (!JTouchInput.IsNull) JTouchInput.Remove_OnBackButtonClickedEvent(Close);
    }

    /// <summary>Without a guild it begins a new one.</summary>
    public void Init(DataGuild? p_DataGuild)
    {
        if (p_DataGuild == null) (p_DataGuild = new()).Init();
        (dataGuild, newDataGuild) = (p_DataGuild, p_DataGuild.Duplicate());
        Node.SetActive(true);
        emblemModifier.Node.SetActive(false);
        content.SetActive(true);
        ApplyNameCaption(CaptionOff);
        nameInputField.text = p_DataGuild.name;
        introductionInputField.text = p_DataGuild.introduction;
        joinTypeState.Apply($"{p_DataGuild.joinType}");
        Show_Emblem();
    }

    public void ApplyNameCaption(string p_StateId) => nameCaptionStateGroup.Apply(p_StateId);

    /// <summary>First leaves the bench of a layer, if one is open.</summary>
    public void Close()
    {
        if (emblemModifier.Node.ActiveSelf)
        {
            Close_Layer();
            return;
        }
        Node.SetActive(false);
        onClosed?.Invoke();
    }

    /// <summary>The name without the letters that no name has; none when too few are left.</summary>
    public string? Get_CleanName() =>
        OddLetters().Replace(newDataGuild.name, "") is { Length: >= LeastLetters and <= MostLetters } name ? name : null;

    public void Take_Name(string p_Name) => nameInputField.text = newDataGuild.name = p_Name;

    /// <summary>Whether the guild may be called so. If not, the player is told after a moment.</summary>
    public bool Do_ChangeGuildName(string p_NewName)
    {
        RulesLog.Info($"new Try Nickname : {p_NewName}");
        if (BannedNames.Find(p_NewName) is not { } part) return true;
        StartSequence(CR_BanNicknameEffect(part));
        return false;
    }

    public void FromGUI_JoinType_OnClick(GuildJoinType p_JoinType)
    {
        newDataGuild.joinType = p_JoinType;
        joinTypeState.Apply($"{p_JoinType}");
    }

    /// <summary>Opens the bench of one layer.</summary>
    public void FromGUI_EmblemModifyButton_OnClick(GuildSymbolType p_Layer)
    {
        content.SetActive(false);
        emblemModifier.Init(p_Layer, newDataGuild.emblem.Duplicate());
    }

    /// <summary>Two drawings trade places; each layer stays what it is.</summary>
    public void FromGUI_SymbolDepthChangeModifyButton_OnClick(bool p_IsFirst)
    {
        DataGuildEmblem emblem = newDataGuild.emblem;
        DataGuildSymbol lower = (p_IsFirst ? emblem.symbol1 : emblem.symbol2).Duplicate(), upper = (p_IsFirst ? emblem.symbol2 : emblem.symbol3).Duplicate();
        (lower.type, upper.type) = (upper.type, lower.type);
        emblem.Set(lower);
        emblem.Set(upper);
        Show_Emblem();
    }

    public void FromGUI_EmblemRandomButton_OnClick() => GuildUtil.Confirm(
        Str_UI_GuildConfirmPopup_EmblemRandomTitle, Str_UI_GuildConfirmPopup_EmblemRandomMsg, Str_UI_GuildConfirmPopup_EmblemRandomButton, Draw_Emblem);

    public void Close_Layer()
    {
        emblemModifier.Node.SetActive(false);
        content.SetActive(true);
    }

    private void FromGUI_EmblemModifierModifyButton_OnClick()
    {
        newDataGuild.emblem.Set(emblemModifier.thisSymbol);
        Close_Layer();
        Show_Emblem();
    }

    private void FromGUI_NameInputField_OnEndEdit(string p_Name)
    {
        bool isName = p_Name.Length is >= LeastLetters and <= MostLetters;
        ApplyNameCaption(isName ? CaptionOff : "Length Error");
        if (isName) newDataGuild.name = p_Name;
    }

    /// <summary>The ends of both lists are for those who sew themselves.</summary>
    private void Draw_Emblem()
    {
        var table = JTableManager.RootTable!.Get_SubTable<SubTable_GuildSymbol>();
        List<SubTableItem_GuildSymbol> outlines = table.Get_Items(GuildSymbolType.Outline), symbols = table.Get_Items(GuildSymbolType.Symbol1);
        int seed = JTimer.Get_UTCNow().Millisecond;
        string outline = outlines[RandomUtil.Range(seed, 0, Math.Max(0, outlines.Count - 2), 0)].id,
            symbol = symbols[RandomUtil.Range(seed, 2, Math.Max(2, symbols.Count - 2), 1)].id;
        newDataGuild.emblem.RandomInit([outline, symbol]);
        Show_Emblem();
    }

    private void Show_Emblem()
    {
        emblemPreview.Init(newDataGuild.emblem);
        emblemModify.Init(newDataGuild.emblem);
    }

    private static IEnumerator<Wait> CR_BanNicknameEffect(string p_Filter)
    {
        RulesLog.Warning($"필터링에 걸린 스트링 {p_Filter}");
        JPop.PopWaiting();
        yield return Wait.RealSeconds(0.5);
        JPop.PopWaitingClose();
        GuildUtil.Notice(Str_UI_NoneGuildPopCreate_NameCaption1);
    }

    [GeneratedRegex(@"[^\w@-]")]
    private static partial Regex OddLetters();
}
