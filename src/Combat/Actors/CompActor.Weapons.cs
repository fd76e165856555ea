/*
 * Starts and stops the fighter's weapons together with those of its servants, and spawns the
 * servants when the fighter appears. _isPlayingWeapon keeps both sides in step and turns a
 * repeated start or stop into nothing. Enter_Alive does not call Play_Weapon, so the weapons wait
 * for a caller or for EnableWeapon to be set on a living fighter.
 */
namespace ROzuredura;

/// <summary>The fighter's own weapons and those of its servants run only together.</summary>
public sealed partial class CompActor
{
    internal const string PatternIndex = "patternIndex";

    private bool _enableWeapon = true, _isPlayingWeapon;

    public bool EnableWeapon
    {
        get => _enableWeapon;
        set
        {
            _enableWeapon = value;
            if (!value) Stop_Weapon();
            else if (AliveStatus == AliveStatus.Alive) Play_Weapon();
        }
    }

    public void Play_Weapon()
    {
        // Whether the fighter lives is not asked here, only in the setter of EnableWeapon; a
        // direct caller has to know it.
        if (!_enableWeapon || _isPlayingWeapon) return;
        _isPlayingWeapon = true;
        compWeaponSlot?.Play();
        foreach (ServantInfo? info in servantInfo_Array) info?.compWeaponSlot.Play();
    }

    public void Stop_Weapon()
    {
        if (!_isPlayingWeapon) return;
        _isPlayingWeapon = false;
        compWeaponSlot?.Stop();
        foreach (ServantInfo? info in servantInfo_Array) info?.compWeaponSlot.Stop();
    }

    public void Set_Pattern(int p_PatternIndex)
    {
        if (patternAnimator == null) RulesLog.Warning("patternAnimator is null");
        else patternAnimator.SetInt(PatternIndex, p_PatternIndex);
    }

    private void Spawn_Servants(PartyMember p_Member)
    {
        // Index i means the same slot in servant_Array, servantInfo_Array and
        // servantTransform_Array. An empty slot or a failed spawn leaves null, so the others keep
        // their index.
        servantInfo_Array = p_Member.servant_Array.Length == 0 ? [] : new ServantInfo?[p_Member.servant_Array.Length];
        for (int i = 0; i < servantInfo_Array.Length; i++)
        {
            if (p_Member.servant_Array[i] is not { } servant
                || JPool.Spawn(servant.PoolName, Vector3.Zero, Quaternion.Identity, Vector3.One) is not { } spawned)
                continue;
            CompWeaponSlot slot = spawned.Node.Get<CompWeaponSlot>()!;
            (slot.damageCreateType, slot.servantIndex) = (DamageCreateType.Servant, i);
            if (slot.jTargetTransformFollower is { } follower)
            {
                (follower.useTransform, follower.targetTransform) = (true, servantTransform_Array[i]);
                // The servant was spawned at the origin; this brings it to its place now instead
                // of at the follower's next update.
                follower.ManualUpdate();
            }
            slot.Take(this, p_Member, 1);
            servantInfo_Array[i] = new(servant, slot, spawned.id);
        }
    }
}
