namespace ROzuredura;

/// <summary>What became of the client's actions, and those that the server made, in serial order.</summary>
public sealed class ActionResponseInfo
{
    public List<ActionItem> serverActionItemList = [];
    public string playerDataXmlString_FromServer = "";
    public RunClientActionResultInfo? runClientActionResultInfo;
}
