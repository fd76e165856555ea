/*
 * Shows one asset and whether the wallet covers it, and on request follows the player's own
 * holding. Follow subscribes Refresh to the wallet's object, kept in _followed apart from the
 * shown Asset, and Unfollow takes it off again. Set and the enabling and disabling of the
 * component keep these two in pairs.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>One asset: its icon, how many, and whether the player has that many.</summary>
public sealed class CompGUIAssetItem : Component, ISet<Asset>
{
    public Image? iconImage;
    public Text? countText;
    public CompGUIStateGroup? notEnoughStateGroup;

    /// <summary>Follows what the player has of that asset.</summary>
    public bool refreshOnCountChanged;

    private AssetCountable? _followed;

    public Asset? Asset { get; private set; }

    private static SubPlayerData_Asset Wallet => JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;

    protected override void WhenEnabled()
    {
        Follow();
        if (refreshOnCountChanged) Refresh();
    }

    protected override void WhenDisabled() => Unfollow();

    public void Set(Asset p_T)
    {
        // Comes before Follow, which overwrites _followed; the handlers on the former holding
        // could then no longer be removed.
        Unfollow();
        Asset = p_T;
        // A component that is not running leaves this to WhenEnabled. Subscribing in both places
        // would leave one handler behind after Unfollow.
        if (IsRunning) Follow();
        Refresh();
    }

    public void Refresh()
    {
        if (Asset == null) return;
        iconImage?.sprite = ResourceManager.Get_Sprite(Asset.IconSpriteName);
        // The figure belongs to the shown asset, not to the wallet: a price of 1500 stays 1500
        // whatever the player holds, and only the state below changes.
        if (Asset is AssetCountable countable) countText?.text = countable.Count.ToString("N0", CultureInfo.CurrentCulture);
        notEnoughStateGroup?.Apply(Wallet.IsEnough_Asset(Asset) ? "Enough" : "NotEnough");
    }

    /// <summary>Money changes with each of its two pots.</summary>
    private void Follow()
    {
        if (!refreshOnCountChanged || Asset == null) return;
        // If the wallet gives null, nothing is followed until the next Follow.
        _followed = Wallet.Get_Asset<AssetCountable>(Asset.assetId);
        _followed?.OnApplied_CountChanged_Safe += Refresh;
        if (_followed is not AssetMoney money) return;
        money.ColonyAsset1?.OnApplied_CountChanged_Safe += Refresh;
        money.ColonyAsset2?.OnApplied_CountChanged_Safe += Refresh;
    }

    private void Unfollow()
    {
        _followed?.OnApplied_CountChanged_Safe -= Refresh;
        if (_followed is AssetMoney money)
        {
            money.ColonyAsset1?.OnApplied_CountChanged_Safe -= Refresh;
            money.ColonyAsset2?.OnApplied_CountChanged_Safe -= Refresh;
        }
        // Once cleared, a second Unfollow finds nothing to do.
        _followed = null;
    }
}
