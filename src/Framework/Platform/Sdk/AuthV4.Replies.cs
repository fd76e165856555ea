namespace ROzuredura;

public static partial class AuthV4
{
    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            case "setup":
                List<ProviderType> providers = [.. p_Reply.Texts("providerTypeList").Select(getProviderType)];
                ((onAuthV4Setup)listener)(result, p_Reply.Bool("isAutoSignIn"), p_Reply.Text("did"), providers);
                break;
            case "signIn" or "showSignIn" or "selectConflict" or "showConflictSelection":
                ((onAuthV4SignIn)listener)(result, Read_Player(p_Reply, "playerInfo"));
                break;
            case "signOut": ((onAuthV4SignOut)listener)(result); break;
            case "connect": ((onAuthV4Connect)listener)(result, Read_Player(p_Reply, "conflictPlayer")); break;
            case "disconnect": ((onAuthV4Disconnect)listener)(result); break;
            case "getProfile":
                ((onAuthV4GetProfile)listener)(result, [.. p_Reply.Records("profileInfoList").Select(static profile => new ProfileInfo(profile))]);
                break;
            case "showProfile": ((onAuthV4ShowProfile)listener)(result); break;
            case "showCafe": ((onAuthV4ShowCafe)listener)(result); break;
            case "showInquiry": ((onAuthV4ShowInquiry)listener)(result); break;
            case "showTerms": ((onAuthV4ShowTerms)listener)(result); break;
            case "showAdultConfirm": ((onAuthV4AdultConfirm)listener)(result); break;
            case "checkProvider" or "setProviderChangedListener":
                ((onDeviceProviderInfo)listener)(result, new ProviderInfo(p_Reply.Record("providerInfo")));
                break;
            case "checkMaintenance" or "checkBlacklist":
                IEnumerable<DozaReply> infos = p_Reply.Records("AuthV4MaintenanceInfoList");
                ((onAuthV4Maintenance)listener)(result, [.. infos.Select(static info => new AuthV4MaintenanceInfo(info))]);
                break;
            case "getProviderFriendsList":
                DozaReply friends = p_Reply.Record("providerUserIdList");
                ((onGetProviderFriendsList)listener)(
                    result, getProviderType(p_Reply.Text("providerType")),
                    friends.Members.ToDictionary(static friend => friend.Key, friend => friends.Long(friend.Key)));
                break;
            case "resolveConflict": ((onAuthV4ResolveConflict)listener)(result); break;
            case "requestPermissionViewData":
                ((onAuthV4RequestPermissionViewData)listener)(result, p_Reply.Has("data") ? new PermissionViewData(p_Reply.Record("data")) : null);
                break;
        }
    }

    private static PlayerInfo? Read_Player(DozaReply p_Reply, string p_Key) =>
        p_Reply.Record(p_Key) is { IsEmpty: false } player ? new PlayerInfo(player) : null;
}
