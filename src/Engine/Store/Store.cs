using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace ROzuredura.Engine;

/// <summary>
/// Settings by key, each in a file of its own: what a call has set is on the disk when the call returns, and a large value costs
/// nothing when a small one changes.
/// </summary>
public sealed class Store(TextFolder folder)
{
    private readonly TextFolder _values = folder.Inner("settings");
    private readonly Dictionary<string, string?> _known = new(StringComparer.Ordinal);

    /// <summary>For text files beside the settings.</summary>
    public TextFolder Files => folder;

    public bool Has(string key) => Find(key) != null;

    public string GetString(string key, string fallback = "") => Find(key) ?? fallback;

    public int GetInt(string key, int fallback = 0) => int.TryParse(Find(key), CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public float GetFloat(string key, float fallback = 0) =>
        float.TryParse(Find(key), CultureInfo.InvariantCulture, out float value) ? value : fallback;

    public void SetString(string key, string value)
    {
        if (Find(key) == value) return;
        _known[key] = value;
        Try(() => _values.Save(FileOf(key), value));
    }

    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetFloat(string key, float value) => SetString(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Delete(string key)
    {
        _known[key] = null;
        Try(() => _values.Delete(FileOf(key)));
    }

    public void Clear()
    {
        _known.Clear();
        Try(_values.Clear);
    }

    private string? Find(string key)
    {
        if (_known.TryGetValue(key, out string? known)) return known;
        string? found = null;
        Try(() => found = _values.Load(FileOf(key)));
        return _known[key] = found;
    }

    /// <summary>Keys may hold anything; file names may not.</summary>
    private static string FileOf(string key) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(key)).AsSpan(0, 16)) + ".txt";

    /// <summary>A full disk or a locked file must not end the game: the value still counts for this run.</summary>
    private static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Stage.Current.Log.Exception(nameof(Store), exception);
        }
    }
}
