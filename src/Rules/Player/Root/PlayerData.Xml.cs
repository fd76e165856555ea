namespace ROzuredura;

public sealed partial class PlayerData
{
    public string Create_PlayerDataXmlString() => Create_PlayerDataXmlString_for_Compare(false);

    /// <summary>The text by which client and server compare their copies.</summary>
    public string Create_PlayerDataXmlString_for_Compare(bool p_Indent)
    {
        string xml = XmlUtil.Serialize(this, out string errorLog, p_Indent);
        if (errorLog.Length > 0) RulesLog.Error($"Compare serailize error : {errorLog}");
        return xml;
    }
}
