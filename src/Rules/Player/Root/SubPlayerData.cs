using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// One feature's share of the player's state. The classes listed here are all there are: the XML may carry them,
/// and a new player gets one of each.
/// </summary>
[XmlInclude(typeof(SubPlayerData_Ability))]
[XmlInclude(typeof(SubPlayerData_Action))]
[XmlInclude(typeof(SubPlayerData_Artifact))]
[XmlInclude(typeof(SubPlayerData_Asset))]
[XmlInclude(typeof(SubPlayerData_Attendance))]
[XmlInclude(typeof(SubPlayerData_AttendanceNew))]
[XmlInclude(typeof(SubPlayerData_Basic))]
[XmlInclude(typeof(SubPlayerData_Campaign))]
[XmlInclude(typeof(SubPlayerData_Character))]
[XmlInclude(typeof(SubPlayerData_Content))]
[XmlInclude(typeof(SubPlayerData_DailyBoss))]
[XmlInclude(typeof(SubPlayerData_DealBoss))]
[XmlInclude(typeof(SubPlayerData_Event))]
[XmlInclude(typeof(SubPlayerData_FriendlyPVP))]
[XmlInclude(typeof(SubPlayerData_GoddessCloth))]
[XmlInclude(typeof(SubPlayerData_GoddessShop))]
[XmlInclude(typeof(SubPlayerData_GrowthReward))]
[XmlInclude(typeof(SubPlayerData_Guild))]
[XmlInclude(typeof(SubPlayerData_Inbox))]
[XmlInclude(typeof(SubPlayerData_Journey))]
[XmlInclude(typeof(SubPlayerData_Login))]
[XmlInclude(typeof(SubPlayerData_Noti))]
[XmlInclude(typeof(SubPlayerData_Notice))]
[XmlInclude(typeof(SubPlayerData_NoticeEvent))]
[XmlInclude(typeof(SubPlayerData_Quest))]
[XmlInclude(typeof(SubPlayerData_RankingPVP))]
[XmlInclude(typeof(SubPlayerData_Restriction))]
[XmlInclude(typeof(SubPlayerData_SearchArtifact))]
[XmlInclude(typeof(SubPlayerData_SearchDragon))]
[XmlInclude(typeof(SubPlayerData_SecretMarket))]
[XmlInclude(typeof(SubPlayerData_Shop))]
[XmlInclude(typeof(SubPlayerData_SingularEvent))]
[XmlInclude(typeof(SubPlayerData_StackBonus))]
[XmlInclude(typeof(SubPlayerData_WorldBoss))]
public abstract class SubPlayerData
{
    [XmlIgnore] public PlayerData playerData = null!;

    /// <summary>Fills the part of a brand-new player. Only parts that come earlier by name are filled already.</summary>
    public abstract void SetInitialData();

    /// <summary>Adds what rows of a newer table need and never removes.</summary>
    public virtual bool AddDataFromTable(Table p_Table) => true;

    public virtual bool LateUpdateTable() => true;

    public virtual void Contract_PlayerData(PlayerData p_PlayerData) => playerData = p_PlayerData;

    /// <summary>Rebuilds what is not stored: links to table rows, caches, live objects.</summary>
    public abstract void Contract_Data();

    /// <summary>Subscribes to other parts. Every part's caches exist by now.</summary>
    public virtual void Contract_Event() { }

    /// <summary>Last step of a brand-new player, when all parts are filled and wired.</summary>
    public virtual void LateSetInitialData() { }
}
