/*
 * Lets testers pick a country code from a fixed list when the program runs in debug mode outside
 * the editor, and finishes at once otherwise. The coroutine only opens the list; the step stays
 * open until a choice calls Select_Country, which stores the code, has the region derived from it
 * and ends the step.
 */
namespace ROzuredura;

/// <summary>Testers choose from where they come.</summary>
public sealed class JGameStarterStep_CountrySelectionForTester : JGameStarterStepBase
{
    private readonly string[] countryCodeArray = ["KR", "TW", "HK", "MO", "TH", "FR", "DE"];

    [Template(nameof(JGameStarterStep_CountrySelectionForTester))]
    private static Node Template() => new(nameof(JGameStarterStep_CountrySelectionForTester)) { new JGameStarterStep_CountrySelectionForTester() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (Stage.Current.App.IsEditor || !JKernel.DebugMode)
        {
            End_Step(JGameStarter.StepStatus.Finished);
            yield break;
        }
        // IndexOf gives -1 for a code that is not in the list, such as "ETC"; Max turns that into
        // 0, so "KR" is preselected.
        int current = Math.Max(0, Array.IndexOf(countryCodeArray, JMarketPlatform.Instance.countryCode));
        JPop.PopSelectionList(
            "Select Country for Tester", current,
            countryCodeArray.Select((code, i) => (code, new Action(() => Select_Country(i)))));
    }

    public void Select_Country(int p_Index)
    {
        RulesLog.Warning($"Country Code : {countryCodeArray[p_Index]}");
        JMarketPlatform.Instance.countryCode = countryCodeArray[p_Index];
        JGameStarterStep_Doza_Init.Arrange_CountryCode_ServerCode_Language();
        End_Step(JGameStarter.StepStatus.Finished);
    }
}
