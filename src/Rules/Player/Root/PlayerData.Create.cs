/*
 * Makes a new player in two stages: Create fills the plain fields, then Create_Parts builds the
 * parts and wires them. The table has to be in place before the second stage, because parts such
 * as SubPlayerData_Noti read it in SetInitialData.
 */
using System.Reflection;
using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class PlayerData
{
    /// <summary>The state of a brand-new player, filled and wired.</summary>
    public static PlayerData? Create(
        long p_Uid, DateTime p_UtcNow, DateTime p_AccountCreatedDateTime, int p_ServerUtcOffsetMin, int p_Seed, Table? p_Table,
        string p_ClientVersion, string p_Language, string p_CountryCode, string p_ServerCode, string p_MarketPlatformTypeName)
    {
        // Callers must expect null here; nothing has been built yet.
        if (p_Table == null)
        {
            RulesLog.Error("실행하기전에 반드시 Table이 초기화되어 있어야한다.");
            return null;
        }
        var playerData = new PlayerData
        {
            uid = p_Uid,
            createdDateTime = p_UtcNow,
            accountCreatedDateTime = p_AccountCreatedDateTime,
            createdServerUtcOffsetMin = p_ServerUtcOffsetMin,
            createdSeed = p_Seed,
            table = p_Table,
            tableVersion = p_Table.tableVersion,
            clientVersion = p_ClientVersion,
            language = p_Language,
            createdCountry = p_CountryCode,
            lastConnectionCountry = p_CountryCode,
            createdServerCode = p_ServerCode,
            marketPlatformTypeName = p_MarketPlatformTypeName,
            level = 1,
            nickname = Make_Nickname(p_Uid),
            nicknameRemainFreeChangeCount = 1,
        };
        playerData.Create_Parts();
        return playerData;
    }

    private void Create_Parts()
    {
        // The XmlInclude attributes on SubPlayerData are the list of parts, so a new part needs
        // one there, and a constructor without parameters. Sorting by name makes the creation
        // order independent of the attribute order.
        IEnumerable<Type> kinds = typeof(SubPlayerData).GetCustomAttributes<XmlIncludeAttribute>().Select(i => i.Type!);
        foreach (Type kind in kinds.OrderBy(k => k.Name, StringComparer.Ordinal))
        {
            RulesLog.Info($" - created SubPlayerData : {kind.Name}");
            subPlayerData_Dic.Add(kind.Name, (SubPlayerData)Activator.CreateInstance(kind)!);
        }
        // All parts exist by now, but those later in this loop have no playerData yet when an
        // earlier one runs SetInitialData.
        foreach (SubPlayerData part in subPlayerData_Dic.Values)
        {
            part.playerData = this;
            part.SetInitialData();
        }
        Contract_PlayerData();
        Contract_Data();
        // Runs after the contracts, for initial data that needs wired parts. Events are contracted
        // last, once the data is filled.
        foreach (SubPlayerData part in subPlayerData_Dic.Values) part.LateSetInitialData();
        Contract_Event();
    }
}
