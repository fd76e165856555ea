/*
 * Applies one of two states by whether a dragon passes the checks that are switched on, and tests
 * again when its count changes.
 */
namespace ROzuredura;

/// <summary>Whether the dragon may be given away for something else.</summary>
public sealed class CompGUIViewCharChangeableState : CompGUIView<DataCharacter>, IDataEventCharacter_CountChanged
{
    /// <summary>
    /// Switching a check off lets its condition pass; with the four off, the dragon is changeable.
    /// </summary>
    public bool checkCount = true, checkLastEvol = true, checkMaxEvol = true, checkCost = true;
    public GUIState enableState = new(), disableState = new();

    public void OnCharCountChanged(DataCharacter p_DataCharacter) => Refresh();

    protected override void Show(DataCharacter p_Data) => (IsChangeable(p_Data) ? enableState : disableState).Apply();

    private bool IsChangeable(DataCharacter p_Dragon)
    {
        if (checkCount && p_Dragon.count <= 0) return false;
        if (checkLastEvol && p_Dragon.IsLastEvolInHaveCount()) return false;
        // Refuses just when the line has a best dragon that is not at the last stage. A line
        // without one passes.
        if (checkMaxEvol && p_Dragon.DataEvolSet.Get_BestDataCharacter() is { CharSubTableItem.IsLastIndexInEvolutionSet: false }) return false;
        // A dragon without a change cost passes; otherwise the player's assets must cover it.
        return !checkCost || p_Dragon.Get_ChangeCostAsset() is not { } cost || p_Dragon.PlayerData.SubPlayerData_Asset.IsEnough_Asset(cost);
    }
}
