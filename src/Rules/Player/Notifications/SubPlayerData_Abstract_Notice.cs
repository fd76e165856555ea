namespace ROzuredura;

/// <summary>One current notice of the server. Confirming it for the first time pays a reward.</summary>
public abstract class SubPlayerData_Abstract_Notice : SubPlayerData
{
    private const int RewardedNoticeMax = 10;

    public string message = "";
    public DateTime dateTimeUtc;
    public string currentNoticeId = "";
    public bool gotReward;
    public string language = "";
    public List<string> rewardedNoticeId = [];

    /// <summary>A new notice became the current one.</summary>
    public event Action? OnAppliedNoticeChanged;
    public event Action? OnAppliedGetReward;

    /// <summary>False when other keys wrote it, as after a new installation over an old save.</summary>
    public bool IsReadable => message.Length == 0 || EnvelopeCode.IsReadable(message);

    /// <summary>The red dot of this kind of notice.</summary>
    protected abstract string NotiInfoId { get; }

    public override void SetInitialData()
    {
        gotReward = false;
        currentNoticeId = "";
    }

    public override void Contract_Data() { }

    /// <summary>Takes what the server sent. True when it is a notice that the player was not rewarded for yet.</summary>
    public bool Apply_Set(string p_NoticeId, string p_Message, DateTime p_DateTimeUtc, string p_Language)
    {
        string id = p_NoticeId.Trim();
        if (p_DateTimeUtc != dateTimeUtc || p_Language != language || !IsReadable)
        {
            language = p_Language;
            message = p_Message;
            dateTimeUtc = p_DateTimeUtc;
        }
        if (id == currentNoticeId || rewardedNoticeId.Contains(id)) return false;

        currentNoticeId = id;
        gotReward = false;
        Apply_Refresh_Noti();
        OnAppliedNoticeChanged?.Invoke();
        return true;
    }

    /// <summary>Pays once for each notice, and never while there is none.</summary>
    public bool Apply_GetReward()
    {
        if (gotReward || currentNoticeId.Length == 0) return false;
        gotReward = true;
        rewardedNoticeId.Add(currentNoticeId);
        if (rewardedNoticeId.Count > RewardedNoticeMax) rewardedNoticeId.RemoveAt(0);
        playerData.SubPlayerData_Asset.Apply_Add_Asset(Get_ConfirmRewardAsset(), out _);
        Apply_Refresh_Noti();
        OnAppliedGetReward?.Invoke();
        return true;
    }

    public Asset Get_ConfirmRewardAsset() =>
        AssetCountable.Create_Asset(AssetId.Asset_GemFree, playerData.table.Get_ConfigInt(ConfigId.ConfirmNoticeReward), playerData)!;

    public void Apply_Refresh_Noti()
    {
        if (gotReward) playerData.SubPlayerData_Noti.Apply_RemoveKey(NotiInfoId, "Enable");
        else playerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId, "Enable");
    }
}

public sealed class SubPlayerData_Notice : SubPlayerData_Abstract_Notice
{
    protected override string NotiInfoId => ROzuredura.NotiInfoId.MainMenu_Notice;
}

public sealed class SubPlayerData_NoticeEvent : SubPlayerData_Abstract_Notice
{
    protected override string NotiInfoId => ROzuredura.NotiInfoId.MainMenu_NoticeEvent;
}
