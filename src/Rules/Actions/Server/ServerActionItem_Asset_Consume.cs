/*
 * Takes the asset that the caller passes, provided that the player has enough of it, and reports
 * either the shortage or what remains.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes an asset from the player.</summary>
public sealed class ServerActionItem_Asset_Consume : ServerActionItem
{
    public Asset? consumeAsset;
    /// <summary>
    /// Taken from the first recorded change, so it is null when the list of changes is empty and
    /// tells of one change when there are more.
    /// </summary>
    [XmlIgnore] public Asset? remainAsset;
    [XmlIgnore] public Asset? notEnoughAsset;
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughAsset }

    public static ServerActionItem_Asset_Consume Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, Asset p_ConsumeAsset) =>
        Start(new ServerActionItem_Asset_Consume { consumeAsset = p_ConsumeAsset }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (consumeAsset == null)
        {
            RulesLog.Error("consumeAsset이 null입니다.");
            return Error();
        }
        consumeAsset.Contract_PlayerData(playerData);
        // The check comes before the consumption, so a shortage fails with nothing taken.
        if (!Assets.IsEnough_Asset(consumeAsset, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughAsset);
        Assets.Apply_Consume_Asset(consumeAsset, out List<AssetChangeInfo> changes);
        remainAsset = changes.FirstOrDefault()?.currAsset;
        return Success();
    }
}
