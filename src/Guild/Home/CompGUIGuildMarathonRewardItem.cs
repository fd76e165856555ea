namespace ROzuredura;

/// <summary>A step of the week's track, as a lantern on the rope.</summary>
public sealed class CompGUIGuildMarathonRewardItem : Component
{
    public required CompGUIStateGroup compStateGroup;

    public StateType stateType { get; private set; }

    /// <summary>The level of the step; 0 once it is taken.</summary>
    public int rewardIndex { get; private set; }

    public enum StateType { Target, ReadyReward, Complete }

    public void Init(StateType p_StateType, int p_RewardIndex)
    {
        rewardIndex = p_RewardIndex;
        ChangeState(p_StateType);
    }

    public void ChangeState(StateType p_StateType)
    {
        stateType = p_StateType;
        compStateGroup.Apply($"{p_StateType}");
    }
}
