namespace ROzuredura;

/// <summary>A banner over the battle that comes and goes with its animator's "isShow".</summary>
public abstract partial class StageBanner : Component
{
    public Animator? anim;

    private readonly GivesWay _way = new() { weight = Weight.Banner };

    public bool IsShow { get; private set; }

    /// <summary>What happens on the field does not disturb whoever is in a screen or in the camp.</summary>
    protected override void EachLateFrame()
    {
        if (IsShow) anim?.SetBool(IsShowId, _way.IsFree);
    }

    public virtual void Hide() => Set_IsShow(false);

    protected void Set_IsShow(bool p_IsShow)
    {
        IsShow = p_IsShow;
        if (anim == null) RulesLog.Error("animator 설정 필요.");
        else anim.SetBool(IsShowId, p_IsShow && _way.IsFree);
    }

    protected static string Time_Text(float p_Seconds) => TimeUtil.Get_TimeString(p_Seconds, TimeUtil.GetTimeStringType.MinSec_F1);
}
