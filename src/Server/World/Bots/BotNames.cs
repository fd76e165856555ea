namespace ROzuredura.Server;

/// <summary>What people call themselves, and each other.</summary>
internal sealed class BotNames
{
    private readonly string[] _names, _firsts, _seconds;

    public BotNames(string p_Language)
    {
        ILookup<string, string> words = ServerSheet.Get_Rows("names").ToLookup(static row => row.String("Kind"), row => row.String(p_Language));
        (_names, _firsts, _seconds) = ([.. words["Name"]], [.. words["First"]], [.. words["Second"]]);
        (Guilds, Introductions) = ([.. words["Guild"]], [.. words["Introduction"]]);
    }

    public string[] Guilds { get; }
    public string[] Introductions { get; }

    /// <summary>Nobody shares a name: the first ones are taken as they stand, later ones are put together.</summary>
    public string Get_Name(int p_Index)
    {
        if (p_Index < _names.Length) return _names[p_Index];
        (int round, int pair) = Math.DivRem(p_Index - _names.Length, _firsts.Length * _seconds.Length);
        // Steps that share no factor with the number of pairs visit every pair once.
        (int first, int second) = Math.DivRem(pair * 89 % (_firsts.Length * _seconds.Length), _seconds.Length);
        return $"{_firsts[first]}{_seconds[second]}{(round == 0 ? "" : round + 1)}";
    }
}
