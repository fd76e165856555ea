using System.Text.Json.Serialization;

namespace ROzuredura;

/// <summary>Asks which country an address lies in. The JSON keys are the names of the fields.</summary>
public sealed class DozaCommuRequest
{
    public string ip = "";
}

public sealed class DozaCommuResponse
{
    /// <summary>0 is success.</summary>
    public int result_code;

    public string result_message = "";
    public DozaCommu.TimeZone? timezone;
}

public static class DozaCommu
{
    public sealed class TimeZone
    {
        public string country_code = "";
    }
}

[JsonSourceGenerationOptions(IncludeFields = true)]
[JsonSerializable(typeof(DozaCommuRequest))]
[JsonSerializable(typeof(DozaCommuResponse))]
public sealed partial class DozaCommuJson : JsonSerializerContext;
