/*
 * Fills the parts of a mail's display, one small view for each part. Set keeps the given asset and
 * calls Refresh, which passes a kept mail to Show, the step that each subclass writes for itself.
 * Until a mail has been set, Refresh does nothing; after that it can be called again to redraw the
 * same mail against the current time.
 */
namespace ROzuredura;

/// <summary>Shows one thing of a mail.</summary>
public abstract class CompGUIViewAssetInboxItem : CompGUIView, ISet<Asset>
{
    private AssetInboxItem? _assetInboxItem;

    public void Set(Asset p_T)
    {
        // An asset that is no mail turns into null here, so Refresh skips Show and the parts keep
        // what they displayed before.
        _assetInboxItem = p_T as AssetInboxItem;
        Refresh();
    }

    public override void Refresh()
    {
        if (_assetInboxItem != null) Show(_assetInboxItem);
    }

    protected abstract void Show(AssetInboxItem p_Mail);
}

public sealed class CompGUIViewAssetInboxItemTitle : CompGUIViewAssetInboxItem
{
    public required Text titleText;

    protected override void Show(AssetInboxItem p_Mail) => titleText.text = p_Mail.Title.ReplaceLineEndings(" ");
}

public sealed class CompGUIViewAssetInboxItemAttachedAsset : CompGUIViewAssetInboxItem
{
    public required Node attachedAsset;

    protected override void Show(AssetInboxItem p_Mail)
    {
        if (p_Mail.asset != null) attachedAsset.Set(p_Mail.asset);
    }
}

/// <summary>How long it may still be taken.</summary>
public sealed class CompGUIViewAssetInboxItemRemainTime : CompGUIViewAssetInboxItem
{
    public required Text remainTimeText;

    protected override void Show(AssetInboxItem p_Mail)
    {
        // Days, Hours and Minutes are the components of one span, so 26 hours and 5 minutes read
        // as 1, 2 and 5, and seconds are dropped.
        TimeSpan left = p_Mail.Get_RemainTimeSpan(JTimer.Get_UTCNow());
        remainTimeText.text = $"{left.Days}{JTableManager.Get_String(Str_Word_Day)} {left.Hours}{JTableManager.Get_String(Str_Word_Hour)} {left.Minutes}{JTableManager.Get_String(Str_Word_Minute)}";
    }
}

/// <summary>"Unused", "Used" or "Expired".</summary>
public sealed class CompGUIViewAssetInboxItemState : CompGUIViewAssetInboxItem
{
    public required CompGUIStateGroup stateGroup;

    /// <summary>
    /// Used is tested before the time, so a mail that was used and has since run out still counts
    /// as "Used".
    /// </summary>
    protected override void Show(AssetInboxItem p_Mail) =>
        stateGroup.Apply(p_Mail.isUsed ? "Used" : p_Mail.IsExpired(JTimer.Get_UTCNow()) ? "Expired" : "Unused");
}
