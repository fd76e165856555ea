/*
 * Run only answers a question: it changes no player data, and the caller reads failType when the
 * answer is no. Both teams need enough members, and no line may appear twice.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Asks whether the teams may fight a friendly battle.</summary>
public sealed class ActionItem_FriendlyPVP_Start : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { TeamPresetDuplication, NotEnoughTeamPresetCount }

    public static ActionItem_FriendlyPVP_Start Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_FriendlyPVP_Start(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // Asked before the teams are fetched, so a short team gives a Fail, while a preset missing
        // after that is an Error.
        if (!Get<SubPlayerData_FriendlyPVP>().IsEnoughTeamPresetCount()) return Fail(out failType, FailType.NotEnoughTeamPresetCount);
        if (Characters.Get_DataTeamPreset(TeamPresetId.FriendlyPVP_0) is not { } first
            || Characters.Get_DataTeamPreset(TeamPresetId.FriendlyPVP_1) is not { } second)
            return Error();
        // Both teams are joined into one list, so a line shared between them counts as a
        // duplicate.
        return playerData.HasSameEvolSet([.. first.Get_DataCharacter_List(), .. second.Get_DataCharacter_List()])
            ? Fail(out failType, FailType.TeamPresetDuplication)
            : Success();
    }
}
