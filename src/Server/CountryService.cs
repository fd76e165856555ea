/*
 * Answers the country request with a JSON object that carries the given code in its timezone part.
 */
using System.Text.Json;
using Microsoft.AspNetCore.Http;

namespace ROzuredura.Server;

/// <summary>Tells clients in which country they are.</summary>
internal static class CountryService
{
    internal static Task Answer(HttpResponse p_Response, string p_CountryCode)
    {
        var answer = new DozaCommuResponse { timezone = new() { country_code = p_CountryCode } };
        // Headers leave with the first write, so the type is set before it.
        p_Response.ContentType = "application/json";
        return p_Response.WriteAsync(JsonSerializer.Serialize(answer, DozaCommuJson.Default.DozaCommuResponse));
    }
}
