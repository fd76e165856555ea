/*
 * Takes bars and numbers from pools and hangs them over the part through Spawn_Over. The bar is
 * kept from Show_HpBar until Hide_HpBar, and BeHit writes to it through HpBar. Numbers are filled
 * once and then left to themselves. Create_Pool prepares the pools that the spawning methods name.
 */
namespace ROzuredura;

/// <summary>The bar and the numbers over a part.</summary>
public sealed partial class CompBeHittable
{
    private CompInGameGUIHpBar? _compInGameGUIHpBar;
    private long _hpBarPoolId = -1;

    /// <summary>
    /// Pooled objects are used again, so the reference alone doesn't prove that the bar is still
    /// this part's. The id noted at spawning must match the one the bar carries now; otherwise
    /// there is no bar, and callers skip it.
    /// </summary>
    private CompInGameGUIHpBar? HpBar => _hpBarPoolId >= 0 && _compInGameGUIHpBar!.jPoolObject.id == _hpBarPoolId ? _compInGameGUIHpBar : null;

    public void Create_Pool()
    {
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameHpBar(), 1);
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameDamageMasterNormal(), 1);
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameDamageMasterCritical(), 1);
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameDamageServantNormal(), 1);
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameDamageServantCritical(), 1);
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameDamage(), 1);
    }

    private void Show_HpBar()
    {
        bool isGood = compActor?.partyMember?.myAlly == AllyFlagsType.Good;
        float above = hpBarYOffset * (compActor?.Node.Get<CompActorBody>()?.stature ?? 1);
        // The good side has its bar on the other side of the part, at a distance that ignores
        // stature. With an offset of 1 and a stature of 2 an enemy's bar stands at 2, a good
        // fighter's at -1. A missing body counts as stature 1.
        var offset = new Vector3(0, 0, isGood ? -hpBarYOffset : above);
        if (Spawn_Over(ResourceManager.GetPoolName_GUIInGameHpBar(), offset, InGameGUILayerType.InGameGUI) is not { } spawned)
            return;
        _compInGameGUIHpBar = spawned.Node.Get<CompInGameGUIHpBar>()!;
        _hpBarPoolId = spawned.id;
        spawned.Node.SiblingIndex = 0; // what is said on the field can be read over it
        // AssignedHp is given twice, so the bar starts full with whatever the part has at this
        // moment.
        _compInGameGUIHpBar.Init(myAlly, AssignedHp, AssignedHp);
    }

    private void Hide_HpBar()
    {
        JPool.Despawn(_hpBarPoolId);
        // From here on HpBar gives null, even though the reference to the old bar is kept.
        _hpBarPoolId = -1;
    }

    private void Show_Damage(DamageCreateType p_DamageCreateType, in DamageResultInfo p_Result)
    {
        // Only servants have pools of their own; every other kind of damage takes the master's.
        string pool = (p_DamageCreateType, p_Result.isCritical) switch
        {
            (DamageCreateType.Servant, true) => ResourceManager.GetPoolName_GUIInGameDamageServantCritical(),
            (DamageCreateType.Servant, false) => ResourceManager.GetPoolName_GUIInGameDamageServantNormal(),
            (_, true) => ResourceManager.GetPoolName_GUIInGameDamageMasterCritical(),
            _ => ResourceManager.GetPoolName_GUIInGameDamageMasterNormal(),
        };
        GameConfig config = GameConfig.Instance;
        var offset = new Vector3(config.damageXOffset.Value, 0, config.damageYOffset.Value + hpBarYOffset);
        if (Spawn_Over(pool, offset, InGameGUILayerType.InGameGUI2) is not { } spawned)
            return;
        spawned.Node.Get<CompInGameGUIHitDamage>()!.Set_Damage(p_Result.finalDamage);
        // Asks for the last place among its siblings, whereas bars take the first, so numbers
        // aren't covered by them.
        spawned.Node.SiblingIndex = int.MaxValue;
    }

    private void Show_DamageDetails(CompShot p_CompShot, in AttackInfo p_Attack, in DamageResultInfo p_Result)
    {
        if (Spawn_Over(ResourceManager.GetPoolName_GUIInGameDamage(), new(0, 0, hpBarYOffset), InGameGUILayerType.InGameGUI) is not { } spawned)
            return;
        CompInGameGUIDamage details = spawned.Node.Get<CompInGameGUIDamage>()!;
        details.Set_ShotName(p_CompShot.jPoolObject.poolName);
        // The first ratio is the weapon's share times the shot's own, the second the share
        // assigned per shot.
        details.Set_DamageRatio(p_Attack.assignedDamageRatioOfWeapon * p_CompShot.damageRatioOfShot, p_Attack.assignedDamageRatioPerShot);
        details.Set_Damage(p_Attack.damageInfo.damage);
        details.Set_RealDamage(p_Result.finalDamage);
        spawned.Node.SiblingIndex = int.MaxValue;
    }

    private JPoolObject? Spawn_Over(string p_PoolName, Vector3 p_Offset, InGameGUILayerType p_Layer)
    {
        // The place given here is only a start; JUI_WorldToCanvasCoord gets the part's node and
        // the offset to follow. Null means that nothing was spawned, and callers then show
        // nothing.
        JPoolObject? spawned = JPool.Spawn(p_PoolName, Vector3.Zero, Quaternion.Identity, Vector3.One);
        spawned?.Node.Get<JUI_WorldToCanvasCoord>()?.Init(Node, p_Offset, p_Layer);
        return spawned;
    }
}
