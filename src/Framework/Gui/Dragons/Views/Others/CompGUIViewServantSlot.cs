/*
 * Draws a servant slot and redraws it when a servant is bound, unbound or enhanced. The three
 * events lead to Refresh, and Show then reads the slot afresh. Show passes the servant, the
 * essence and the cost on to child elements and leaves the stats to Show_Stats, which runs just
 * for a slot that is both equipped and open. The slot's owner, the master's line, decides which
 * essence is shown and whether the slot may be enhanced.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The place of a companion: who it is, what it adds to its master, and what a closer bond costs.</summary>
public sealed class CompGUIViewServantSlot : CompGUIView<DataServantSlot>,
    IDataEventServantSlot_Bind, IDataEventServantSlot_Unbind, IDataEventServantSlot_Enhance
{
    /// <summary>Receives the servant's line.</summary>
    public Node? evolSetGo;
    public CompGUIStatGroup? revisionAddStatGroup, revisionMultipleStatGroup, enhanceMultipleStatGroup, resultStatGroup;
    public Text? levelText, multiplyValueText;
    public Image? needStarIcon;

    /// <summary>Receives the player's essence.</summary>
    public Node? currentAsset;
    public CompGUIAssetGroup? costAssetGroup;
    public GUIState openState = new(), equipState = new(), lockState = new();
    public CompGUIStateGroup? enhanceStateGroup;

    public DataServantSlot? DataServantSlot => Data;

    /// <summary>Shows the slot of another card.</summary>
    public void Set(CompGUIViewServantSlot p_Card) => Set(p_Card.Data!);

    public void OnBind(DataServantSlot p_DataServantSlot) => Refresh();

    public void OnUnbind(DataServantSlot p_DataServantSlot) => Refresh();

    public void OnEnhanced(DataServantSlot p_DataServantSlot) => Refresh();

    protected override void Show(DataServantSlot p_Data)
    {
        // For an empty slot the servant and stat elements are not touched here. It is the state
        // applied below that tells the cases apart, and there equipped comes before open.
        if (p_Data is { IsEquiped: true, DataEvolSet: { } servant })
        {
            evolSetGo?.Set(servant);
            if (p_Data.isOpen) Show_Stats(p_Data, servant);
        }
        levelText?.text = p_Data.level.ToString(CultureInfo.InvariantCulture);
        if (p_Data.NeedStarSpriteName != "") needStarIcon?.spriteName = p_Data.NeedStarSpriteName;
        // Up to five decimals, without trailing zeros: a multiplier of 0.125 gives "12.5%".
        multiplyValueText?.text = $"{p_Data.Get_Multiply() * 100:0.#####}%";

        DataEvolutionSet owner = p_Data.Owner;
        if (owner.playerData.SubPlayerData_Asset.Get_Asset(AttributeId.ToAssetId(owner.AttributeId)) is { } essence) currentAsset?.Set(essence);
        // Without a cost an empty list is set, so that an earlier price does not stay.
        costAssetGroup?.Set(p_Data.Get_LevelUpCostAsset() is { } cost ? [cost] : []);
        (p_Data.IsEquiped ? equipState : p_Data.isOpen ? openState : lockState).Apply();
        // The maximum level is tested first. Below it, the owner must have its skills at their
        // maximum before "Normal" is applied.
        enhanceStateGroup?.Apply(p_Data.IsMaxLevel ? "Max" : owner.IsMaxLevelAllSkill() ? "Normal" : "NeedMaxUpgrade");
    }

    private void Show_Stats(DataServantSlot p_Slot, DataEvolutionSet p_Servant)
    {
        // A servant whose row has no revision pair leaves the stat groups as they are.
        if (p_Servant.SubTableItem.PowerConversionRevisionPairStat is not { } revision) return;
        revisionAddStatGroup?.Set(revision.addStat);
        revisionMultipleStatGroup?.Set(revision.multipleStat);
        enhanceMultipleStatGroup?.Set(revision.multipleStat * p_Slot.Get_Multiply());
        resultStatGroup?.Set(p_Slot.Get_StatForMaster());
    }
}
