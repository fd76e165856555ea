/*
 * Owns the two effects of the rush: a fixed one, and a goddess whose prefab depends on the cloth
 * she is dressed in. Load_Effects creates them inactive under this node, Show_RushEffect switches
 * them on and off, and CR_DestroyMe removes them. Refresh_GoddessCloth may be called again at any
 * change of cloth and replaces the goddess only if the path differs or her node is gone.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_Campaign
{
    private Node? _rushEffect_Go, _rushGoddessEffect_Go;
    private string _rushGoddessEffect_PrefabPath = "";

    /// <summary>The goddess joins the rush in the cloth she wears.</summary>
    public void Refresh_GoddessCloth()
    {
        string path = PlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>().DressedDataCloth?.SubTableItem.boostPrefabPath ?? "";
        RulesLog.Info($"GoddessCloth prefabPath : {path}");
        if (_rushGoddessEffect_Go.Exists() && _rushGoddessEffect_PrefabPath == path) return;
        if (_rushGoddessEffect_Go.Exists()) _rushGoddessEffect_Go.Destroy();
        _rushGoddessEffect_PrefabPath = path;
        // No cloth, or one without a boost prefab, leaves the rush without a goddess.
        if (path.Length == 0) return;
        _rushGoddessEffect_Go = JResources.Load(path)?.Create(Node, active: false);
        RulesLog.Info($"GoddessCloth Loaded : {path}");
    }

    public override IEnumerator<Wait> CR_DestroyMe()
    {
        // What was won or said here is no news in another battle.
        JPop.PopMessageClose();
        JPop.PopMessageRiseClose();
        JPop.PopTalkingSceneClose();
        if (_rushEffect_Go.Exists()) _rushEffect_Go.Destroy();
        if (_rushGoddessEffect_Go.Exists()) _rushGoddessEffect_Go.Destroy();
        _rushGoddessEffect_PrefabPath = "";
        // The base runs last, when the effects created here are already destroyed.
        yield return Wait.For(base.CR_DestroyMe());
    }

    private void Load_Effects()
    {
        _rushEffect_Go = JResources.Load(ResourceManager.GetPrefabPath_CinematicEffect_RushEffect())?.Create(Node, active: false);
        Refresh_GoddessCloth();
    }

    internal void Show_RushEffect(bool p_IsShow, bool p_WithGoddess = true)
    {
        if (_rushEffect_Go.Exists()) _rushEffect_Go.SetActive(p_IsShow);
        // Without the goddess her node is left as it is, not hidden. The comeback starts the rush
        // that way, yet ends it with the default, which turns off both.
        if (p_WithGoddess && _rushGoddessEffect_Go.Exists()) _rushGoddessEffect_Go.SetActive(p_IsShow);
    }

    /// <summary>Other windows must not cover this.</summary>
    private static void ServerIsClosing() => JPop.PopWindow(
        JTableManager.Get_String(Str_System_SeverCheckMsgTitle), JTableManager.Get_String(Str_System_ServerCloseForCheckMsg),
        JTableManager.Get_String(Str_Word_Confirm),
        p_CanNotBeClosedByOtherPopWindow: true);
}
