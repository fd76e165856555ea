namespace ROzuredura;

/// <summary>What a run did, for the audit trail of the server and for developers. It never travels with the action.</summary>
public class ActionLog
{
    public DateTime createdUtcTime;
    public string actionTypeName = "";
    public Dictionary<string, AssetChangeData> assetChangeDataDic = [];

    /// <summary>Whether the log of a later action can be merged into this one.</summary>
    public virtual bool IsOverlapable(ActionLog p_Other) => false;

    /// <summary>Keeps the first count of every asset and the sum of its changes.</summary>
    public virtual void Overlap(ActionLog p_Other)
    {
        foreach ((string id, AssetChangeData change) in p_Other.assetChangeDataDic)
        {
            AssetChangeData known = assetChangeDataDic.GetValueOrDefault(id, change with { addedCount = 0 });
            assetChangeDataDic[id] = known with { addedCount = known.addedCount + change.addedCount };
        }
    }

    public readonly record struct Asset(string id, long count);

    /// <summary>A mail as it was when an action touched it.</summary>
    public sealed class Mail
    {
        public InboxSenderType senderType;
        public DateTime createdUtcTime;
        public DateTime expireTime;
        public string? title;
        public string titleStrId = "";
        public string[] titleStrFormatParamStrIdArray = [];
        public string assetId = "";
        public long assetCount;
        public string serverTag = "";
        public bool isUsed;
        public DateTime usedTime;
        public InboxUsedType usedType;
        public string usedBy = "";

        public Mail()
        {
        }

        public Mail(AssetInboxItem p_Mail)
        {
            senderType = p_Mail.senderType;
            createdUtcTime = p_Mail.createdTime;
            expireTime = p_Mail.expireTime;
            title = p_Mail.title;
            titleStrId = p_Mail.titleStrId;
            titleStrFormatParamStrIdArray = p_Mail.titleStrFormatParamStrIdArray;
            assetId = p_Mail.asset?.assetId ?? "";
            assetCount = (p_Mail.asset as AssetCountable)?.Count ?? 0;
            serverTag = p_Mail.serverTag;
            isUsed = p_Mail.isUsed;
            usedTime = p_Mail.usedTime;
            usedType = p_Mail.usedType;
            usedBy = p_Mail.usedBy;
        }
    }
}
