/*
 * Views of the search for wild dragons, built on one base that finds the taming record. An event
 * of the search names a dragon; Refresh(string) lets it through if it is the one shown here, and
 * the row's Show then looks up its DataTaming and hands it to the Show of the derived view. The
 * derived views differ only in which events they hear and what they draw from that record.
 */
namespace ROzuredura;

/// <summary>Shows how it goes with a wild dragon that the search has found; nothing of others.</summary>
public abstract class CompGUIViewCharTaming : CompGUIViewCharRow
{
    protected static SubPlayerData_SearchDragon Search => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>();

    protected abstract void Show(DataTaming p_Taming);

    protected sealed override void Show(SubTableItem_Character p_Data)
    {
        // A dragon that the search has no record of leaves the view as it was.
        if (Search.Get_DataTaming(p_Data.id) is { } taming) Show(taming);
    }

    /// <summary>The search tells all its views of every dragon.</summary>
    protected void Refresh(string p_CharacterId)
    {
        // With no row set, Data?.id is null and matches no dragon's id, so the event is dropped.
        if (p_CharacterId == Data?.id) Refresh();
    }
}

public sealed class CompGUIViewCharTamingState : CompGUIViewCharTaming, IDataEventSearch_TamingSuccess, IDataEventSearch_Catch
{
    public GUIState tamedState = new(), notTamedState = new();

    public void OnTamingSuccess(string p_CharacterId) => Refresh(p_CharacterId);

    public void OnCatch(string p_CharacterId) => Refresh(p_CharacterId);

    protected override void Show(DataTaming p_Taming) => (p_Taming.isTamed ? tamedState : notTamedState).Apply();
}

public sealed class CompGUIViewCharRemainTamingCountState : CompGUIViewCharTaming, IDataEventSearch_TamingTry
{
    public GUIState countZeroState = new(), countNormalState = new(), countMaxState = new();

    public void OnTamingTry(string p_CharacterId) => Refresh(p_CharacterId);

    protected override void Show(DataTaming p_Taming)
    {
        // Zero is tested first, so no tries left shows as zero even if the initial count were also
        // 0.
        if (p_Taming.remainTamingCount == 0) countZeroState.Apply();
        else (p_Taming.remainTamingCount == Search.TamingInitialCount ? countMaxState : countNormalState).Apply();
    }
}

/// <summary>A heart for each try. Those that are spent are dark.</summary>
public sealed class CompGUIViewCharTamingHearts : CompGUIViewCharTaming, IDataEventSearch_TamingTry
{
    private static readonly Color _spent = Color.Of(0x2A2048, 0.7f);

    public required CompElementGroup heartGroup;

    public void OnTamingTry(string p_CharacterId) => Refresh(p_CharacterId);

    protected override void Show(DataTaming p_Taming)
    {
        List<Node> hearts = heartGroup.Get_Element_List(Search.TamingInitialCount);
        // Tries are spent from the right. With 3 at first and 1 remaining, heart 0 is white and
        // hearts 1 and 2 are dark.
        for (int i = 0; i < hearts.Count; i++) hearts[i].Get<Image>()!.color = i < p_Taming.remainTamingCount ? Color.White : _spent;
    }
}
