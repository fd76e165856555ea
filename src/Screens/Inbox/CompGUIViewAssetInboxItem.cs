/*
 * Shows one mail of the inbox, a small view for each part of the letter: title, gift, the three
 * kinds of time, and the state. Times are kept in UTC and compared with JTimer's UTC clock; the
 * two dates are turned into text by ClockText. The views do not know of each other, so the time
 * views may write words that the state view keeps hidden.
 */
namespace ROzuredura;

public sealed class CompGUIViewAssetInboxItemTitle : CompGUIViewAsset<AssetInboxItem>
{
    public required Text titleText;

    /// <summary>
    /// The title has little room in its row, so line breaks become spaces.
    /// </summary>
    protected override void Show(AssetInboxItem p_Asset) => titleText.text = p_Asset.Title.ReplaceLineEndings(" ");
}

public sealed class CompGUIViewAssetInboxItemAttachedAsset : CompGUIViewAsset<AssetInboxItem>
{
    public required Node attachedAsset;

    protected override void Show(AssetInboxItem p_Asset)
    {
        // A mail may come without an asset; the card is then left alone.
        if (p_Asset.asset != null) attachedAsset.Set(p_Asset.asset);
    }
}

/// <summary>How long it may still be taken.</summary>
public sealed class CompGUIViewAssetInboxItemRemainTime : CompGUIViewAsset<AssetInboxItem>
{
    public required Text remainTimeText;

    protected override void Show(AssetInboxItem p_Asset)
    {
        // Days, Hours and Minutes are the parts of the span, not totals: 49 hours and 30 minutes
        // give 2, 1 and 30. The text is written on each Show and does not count down by itself.
        TimeSpan left = p_Asset.Get_RemainTimeSpan(JTimer.Get_UTCNow());
        remainTimeText.text = $"{left.Days}{JTableManager.Get_String(Str_Word_Day)} {left.Hours}{JTableManager.Get_String(Str_Word_Hour)} {left.Minutes}{JTableManager.Get_String(Str_Word_Minute)}";
    }
}

/// <summary>Until when it could be taken, by the device's clock.</summary>
public sealed class CompGUIViewAssetInboxItemExpireTime : CompGUIViewAsset<AssetInboxItem>
{
    public required Text dateText;
    /// <summary>
    /// The template sets its strFormatId, which puts the date into a translated sentence.
    /// </summary>
    public LocalizedFormatter formatter = new();

    protected override void Show(AssetInboxItem p_Asset) => dateText.text = formatter.LocalizedFormat(ClockText.DateAndTime_Of_Utc(p_Asset.expireTime));
}

/// <summary>When it was taken, by the device's clock.</summary>
public sealed class CompGUIViewAssetInboxItemUsedTime : CompGUIViewAsset<AssetInboxItem>
{
    public required Text dateText;
    public LocalizedFormatter formatter = new();

    protected override void Show(AssetInboxItem p_Asset)
    {
        // Only a taken mail has a time of taking. For others the text stays as it is, on a line
        // that their state does not show.
        if (p_Asset.isUsed) dateText.text = formatter.LocalizedFormat(ClockText.DateAndTime_Of_Utc(p_Asset.usedTime));
    }
}

/// <summary>"Unused", "Used" or "Expired".</summary>
public sealed class CompGUIViewAssetInboxItemState : CompGUIViewAsset<AssetInboxItem>
{
    public required CompGUIStateGroup stateGroup;

    /// <summary>
    /// Taken is asked before expired, so a mail that was taken and has since run out still counts
    /// as "Used". The words are keys of the row's CompGUIStateGroup.
    /// </summary>
    protected override void Show(AssetInboxItem p_Asset) =>
        stateGroup.Apply(p_Asset.isUsed ? "Used" : p_Asset.IsExpired(JTimer.Get_UTCNow()) ? "Expired" : "Unused");
}
