/*
 * Adds up the real damage of the own party members each late frame and rewrites the text when the
 * whole number changes.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>What the own side has done to its enemies.</summary>
public sealed partial class CompBattleUITotalDamage : BattleWidget
{
    public required Text totalDamageText;

    private long _shownDamage = -1;

    protected override void EachLateFrame()
    {
        float damage = 0;
        foreach (Party party in _compBattleController.Get_Ally(AllyFlagsType.Good)!.party_List)
        foreach (PartyMember member in party.partyMember_List)
            damage += member.totalRealDamage;
        // Fractions are cut before comparing, so going from 10.2 to 10.9 writes nothing.
        if ((long)damage == _shownDamage) return;
        _shownDamage = (long)damage;
        totalDamageText.text = _shownDamage.ToString("n0", CultureInfo.CurrentCulture);
    }
}
