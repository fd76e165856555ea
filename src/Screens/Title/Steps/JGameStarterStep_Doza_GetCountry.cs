/*
 * Posts a request to the country service and repeats it until an answer carries result code 0 and
 * a timezone. Read turns a finished call into a response or null, and the loop in
 * GetDozaCountryCode judges it. A good answer goes to DozaCommuCallback, which stores the country
 * code and ends the step. The editor skips the request.
 */
using System.Text.Json;

namespace ROzuredura;

/// <summary>Asks from which country the player's address comes, until somebody can tell.</summary>
public sealed class JGameStarterStep_Doza_GetCountry : JGameStarterStepBase
{
    private const string ServicePath = "/public/api/getCountryCodeByIp";

    [Template(nameof(JGameStarterStep_Doza_GetCountry))]
    private static Node Template() => new(nameof(JGameStarterStep_Doza_GetCountry)) { new JGameStarterStep_Doza_GetCountry() };

    private static string LogTag => Tag("JGameStarterDozaGetCountry", "#33aaff");

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (Stage.Current.App.IsEditor)
        {
            End_Step(JGameStarter.StepStatus.Finished);
            yield break;
        }
        RulesLog.Info($"{LogTag}Start!");
        yield return Wait.For(GetDozaCountryCode(DozaCommuCallback));
    }

    private static IEnumerator<Wait> GetDozaCountryCode(Action<string> p_Action)
    {
        string body = JsonSerializer.Serialize(new DozaCommuRequest(), DozaCommuJson.Default.DozaCommuRequest);
        for (int tick = 1; ; tick++)
        {
            using (WebCall call = WebCall.PostJson(ROzureduraConfig.Instance.countryServiceUrl + ServicePath, body))
            {
                while (!call.IsDone) yield return Wait.NextFrame;
                // Null fails this pattern too, so a damaged answer, a refused one and one without
                // a timezone all lead to the same pause and another try.
                if (Read(call) is { result_code: 0, timezone: { } zone })
                {
                    p_Action(zone.country_code);
                    yield break;
                }
            }
            // The pauses grow: 2, 4, 6 seconds and so on. They lie outside the using block, so the
            // finished call is disposed of before the wait.
            yield return Wait.GameSeconds(2 * tick);
        }
    }

    /// <summary>None when the answer is missing or damaged.</summary>
    private static DozaCommuResponse? Read(WebCall p_Call)
    {
        // An error is only logged here; what decides the result is the text that follows.
        if (p_Call.Error != null) RulesLog.Warning($"{LogTag}SendWebRequest() Error... __webReq.error: {p_Call.Error}");
        RulesLog.Info($"{LogTag}{p_Call.Text}");
        if (p_Call.Text.Length == 0)
        {
            RulesLog.Warning($"{LogTag}SendWebRequest() Error... __webReq.downloadHandler.text: null");
            return null;
        }
        try
        {
            DozaCommuResponse? response = JsonSerializer.Deserialize(p_Call.Text, DozaCommuJson.Default.DozaCommuResponse);
            // A refused answer is logged but still returned, because the caller checks the result
            // code itself.
            if (response is { result_code: not 0 })
                RulesLog.Warning($"{LogTag}Result Check Fail... resp.result_code: {response.result_code}, resp.result_message: {response.result_message}");
            return response;
        }
        catch (JsonException error)
        {
            RulesLog.Warning($"{LogTag}{error.Message}");
            return null;
        }
    }

    private void DozaCommuCallback(string p_CountryCode)
    {
        RulesLog.Info($"{LogTag}Country Code : {p_CountryCode}");
        JMarketPlatform.Instance.countryCode = p_CountryCode;
        End_Step(JGameStarter.StepStatus.Finished);
    }
}
