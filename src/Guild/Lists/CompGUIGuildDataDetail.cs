/*
 * Shows one guild in the detail pop and remembers it, so that the buttons below can act on it.
 * Init has to run before the pop is shown; it fills the texts and applies the states by the names
 * of the enum values.
 */
namespace ROzuredura;

/// <summary>One guild in full, with what it says of itself.</summary>
public sealed class CompGUIGuildDataDetail : Component
{
    public required CompGUIGuildEmblemViewGroup emblemComp;
    public required Text nameText, memberText, introductionText;
    public required CompGUIStateGroup joinTypeState;
    /// <summary>
    /// Null where the pop has no join buttons; Init then leaves that state out.
    /// </summary>
    public CompGUIStateGroup? joinButtonStateGroup;

    public NetDataGuild netDataGuild { get; private set; } = new();

    public void Init(NetDataGuild p_NetDataGuild)
    {
        netDataGuild = p_NetDataGuild;
        emblemComp.Init(p_NetDataGuild.emblem!);
        nameText.text = p_NetDataGuild.name;
        // Two digits at least, so 3 of 30 members reads (03/30).
        memberText.text = $"({p_NetDataGuild.memberCount:00}/{p_NetDataGuild.memberMaxCount:00})";
        joinTypeState.Apply($"{p_NetDataGuild.joinType}");
        // Uses the same rule as the flags, so pop and list agree on whether the player may ask,
        // take back or neither.
        joinButtonStateGroup?.Apply($"{CompGUIGuildDataViewItem.Get_JoinState(p_NetDataGuild)}");
        introductionText.text = p_NetDataGuild.introduction;
    }
}
