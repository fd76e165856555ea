using System.Text.Json;

namespace ROzuredura;

/// <summary>A JSON object from the platform. What is missing or of another kind reads as the default; texts keep their escapes.</summary>
public readonly struct DozaReply
{
    private readonly JsonElement _json;

    private DozaReply(JsonElement p_Json) => _json = p_Json;

    /// <summary>A damaged text reads as an empty object.</summary>
    public static DozaReply Parse(string p_Text)
    {
        try
        {
            return new DozaReply(JsonElement.Parse(p_Text));
        }
        catch (JsonException)
        {
            return default;
        }
    }

    public bool IsEmpty => !Members.Any();

    /// <summary>An object, if only an empty one.</summary>
    public bool Exists => _json.ValueKind == JsonValueKind.Object;

    public bool Has(string p_Key) => Find(p_Key).ValueKind != JsonValueKind.Undefined;

    public string Text(string p_Key, string p_Default = "") => Text_Of(Find(p_Key)) ?? p_Default;

    public long Long(string p_Key, long p_Default = 0) =>
        Find(p_Key) is { ValueKind: JsonValueKind.Number } value && value.TryGetInt64(out long number) ? number : p_Default;

    public int Int(string p_Key, int p_Default = 0) => (int)Math.Clamp(Long(p_Key, p_Default), int.MinValue, int.MaxValue);

    public float Float(string p_Key) => Find(p_Key) is { ValueKind: JsonValueKind.Number } value ? value.GetSingle() : 0;

    public double Double(string p_Key) => Find(p_Key) is { ValueKind: JsonValueKind.Number } value ? value.GetDouble() : 0;

    public bool Bool(string p_Key) => Find(p_Key).ValueKind == JsonValueKind.True;

    public DozaReply Record(string p_Key) => new(Find(p_Key));

    /// <summary>The elements of an array or the members of an object.</summary>
    public IEnumerable<DozaReply> Records(string p_Key) => Find(p_Key) switch
    {
        { ValueKind: JsonValueKind.Array } list => list.EnumerateArray().Select(static element => new DozaReply(element)),
        { ValueKind: JsonValueKind.Object } record => record.EnumerateObject().Select(static member => new DozaReply(member.Value)),
        _ => [],
    };

    /// <summary>The elements of an array and of nothing else.</summary>
    public IEnumerable<DozaReply> Elements(string p_Key) => Find(p_Key).ValueKind == JsonValueKind.Array ? Records(p_Key) : [];

    public IEnumerable<string> Texts(string p_Key) =>
        Find(p_Key) is { ValueKind: JsonValueKind.Array } list ? list.EnumerateArray().Select(Text_Of).OfType<string>() : [];

    /// <summary>Every member with its value as JSON.</summary>
    public IEnumerable<(string Key, string Json)> Members =>
        _json.ValueKind == JsonValueKind.Object ? _json.EnumerateObject().Select(static member => (member.Name, member.Value.GetRawText())) : [];

    public override string ToString() => _json.ValueKind == JsonValueKind.Undefined ? "" : _json.GetRawText();

    private JsonElement Find(string p_Key) =>
        _json.ValueKind == JsonValueKind.Object && _json.TryGetProperty(p_Key, out JsonElement value) ? value : default;

    private static string? Text_Of(JsonElement p_Value) => p_Value.ValueKind == JsonValueKind.String ? p_Value.GetRawText()[1..^1] : null;
}
