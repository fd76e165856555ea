namespace ROzuredura;

/// <summary>A banner over the battle that comes and goes with its animator's "isShow".</summary>
public abstract partial class StageBanner : Component
{
    public Animator? anim;

    public bool IsShow { get; private set; }

    protected override void EachLateFrame()
    {
        if (IsShow && IsCovered) anim?.SetBool("isShow", false);
    }

    public virtual void Hide() => Set_IsShow(false);

    protected void Set_IsShow(bool p_IsShow)
    {
        IsShow = p_IsShow;
        if (anim == null) RulesLog.Error("animator 설정 필요.");
        else anim.SetBool("isShow", p_IsShow && !IsCovered);
    }

    /// <summary>What happens on the field does not disturb whoever is in a screen or in the camp.</summary>
    private static bool IsCovered => CompGUIWindowManager.IsScreenOpen || CompBattleUIMenu.IsOpen;

    protected static string Time_Text(float p_Seconds) => TimeUtil.Get_TimeString(p_Seconds, TimeUtil.GetTimeStringType.MinSec_F1);
}
