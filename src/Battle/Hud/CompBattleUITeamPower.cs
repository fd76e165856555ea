/*
 * Adds up the power of the uncommon dragons in the own parties each late frame, and touches the
 * display only when the sum has changed.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>How strong the fielded uncommon dragons are together.</summary>
public sealed partial class CompBattleUITeamPower : BattleWidget
{
    public Node? setActiveGo;
    public required Text teamPowerText;

    /// <summary>
    /// Starts below 0 so that a first sum of 0 still counts as a change and hides the figure.
    /// </summary>
    private float _shownPower = -1;

    protected override void EachLateFrame()
    {
        float power = 0;
        foreach (Party party in _compBattleController.Get_Ally(AllyFlagsType.Good)!.party_List)
        foreach (PartyMember member in party.partyMember_List)
            if (member.subTableItem.characterType == CharacterType.Uncommon) power += member.powerAmount;
        if (power == _shownPower) return;
        _shownPower = power;
        setActiveGo?.SetActive(power > 0);
        teamPowerText.text = power.ToString("n0", CultureInfo.CurrentCulture);
    }
}
