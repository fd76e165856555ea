/*
 * Reads both parties anew in every frame instead of listening to hits, so parties may be set at
 * any time.
 */
namespace ROzuredura;

/// <summary>How much both teams of a league battle can still take.</summary>
public sealed partial class CompBattleUIPartyHpBar : Component
{
    public Slider? goodParyHpBar, evilParyHpBar;
    public Party? goodParty, evilParty;

    protected override void EachFrame()
    {
        Show(goodParyHpBar, goodParty);
        Show(evilParyHpBar, evilParty);
    }

    private static void Show(Slider? p_Slider, Party? p_Party)
    {
        if (p_Slider == null || p_Party is not { partyMember_List.Count: > 0 }) return;
        // The maximum is renewed along with the value, so 300 of 1200 hit points show as a
        // quarter.
        p_Slider.maxValue = p_Party.TotalMaxHp;
        p_Slider.value = p_Party.TotalHp;
    }
}
