using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The classes listed here are all there are: a message that names another one cannot be read.</summary>
[XmlInclude(typeof(ActionItem_AssetEnergy_StopCharge))]
[XmlInclude(typeof(ActionItem_Asset_AssetOnTimeRefresh))]
[XmlInclude(typeof(ActionItem_Asset_EggBoostAd))]
[XmlInclude(typeof(ActionItem_Asset_EggBoostGem))]
[XmlInclude(typeof(ActionItem_Asset_EggBoostSuper))]
[XmlInclude(typeof(ActionItem_Asset_EnergyRefresh))]
[XmlInclude(typeof(ActionItem_Asset_EnergyRefreshAll))]
[XmlInclude(typeof(ActionItem_Asset_RefreshEggDebuff))]
[XmlInclude(typeof(ActionItem_Campaign_AddMacroSeconds))]
[XmlInclude(typeof(ActionItem_Campaign_Comeback))]
[XmlInclude(typeof(ActionItem_Campaign_Fail))]
[XmlInclude(typeof(ActionItem_Campaign_OfflineReward))]
[XmlInclude(typeof(ActionItem_Campaign_OpenTreasureBox))]
[XmlInclude(typeof(ActionItem_Campaign_Rush))]
[XmlInclude(typeof(ActionItem_Campaign_Success))]
[XmlInclude(typeof(ActionItem_Campaign_WorldSelect))]
[XmlInclude(typeof(ActionItem_Character_AddCommon))]
[XmlInclude(typeof(ActionItem_Character_Combine))]
[XmlInclude(typeof(ActionItem_Character_SaveFormation))]
[XmlInclude(typeof(ActionItem_Character_SavePosition))]
[XmlInclude(typeof(ActionItem_Character_SaveTeam))]
[XmlInclude(typeof(ActionItem_LogIn))]
[XmlInclude(typeof(ActionItem_Noti))]
[XmlInclude(typeof(ActionItem_Noti_Refresh))]
[XmlInclude(typeof(ActionItem_ReviewRecommand))]
public abstract partial class ActionItem;
