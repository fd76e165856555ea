/*
 * Gathers what is to be shared in one dictionary, under the keys that the constants name. The
 * setters use TryAdd, so a second call for the same key is ignored without a sign.
 */
namespace ROzuredura;

/// <summary>Words or pictures for others. A key keeps its first value.</summary>
public sealed class PlatformShare
{
    public const string SHARE_TYPE = "shareType", DATA_SUBJECT = "shareSubject", DATA_TEXT = "shareText", DATA_MEDIA = "shareMedia";

    public readonly Dictionary<string, object> shareData = [];
    public ShareType shareType;

    public enum ShareType { TEXT = 1, MEDIA }

    public void setSharetype(ShareType p_ShareType)
    {
        // The field follows only when the dictionary took the value, so both agree: TEXT and then
        // MEDIA leaves TEXT in each.
        if (shareData.TryAdd(SHARE_TYPE, p_ShareType)) shareType = p_ShareType;
    }

    public void setSubject(string p_Subject) => shareData.TryAdd(DATA_SUBJECT, p_Subject);

    public void setText(string p_Text) => shareData.TryAdd(DATA_TEXT, p_Text);

    public void setMedia(List<string> p_Media) => shareData.TryAdd(DATA_MEDIA, p_Media);

    public ShareType getShareType() => shareType;

    /// <summary>
    /// Null until a subject was set.
    /// </summary>
    public string? getSubject() => shareData.GetValueOrDefault(DATA_SUBJECT) as string;

    public string? getText() => shareData.GetValueOrDefault(DATA_TEXT) as string;

    public List<string>? getMedia() => shareData.GetValueOrDefault(DATA_MEDIA) as List<string>;
}
