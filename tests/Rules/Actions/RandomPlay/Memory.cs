using System.Collections;
using System.Reflection;

namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

/// <summary>
/// A living player remembers much that one who was just loaded works out anew.
/// Both are asked whatever can be asked with no more than the time, and must answer alike.
/// </summary>
internal sealed class Memory
{
    private static readonly string[] _questions = ["Get", "Is", "Has", "Can"];

    /// <summary>
    /// Tables are the same for both; the last action, opponent and guild's hall are forgotten. What a stat was made of is noted only
    /// when it is asked for, and a team keeps the skills of those whom the end of a journey takes out until it changes again.
    /// </summary>
    private static readonly Type[] _strangers =
    [
        typeof(Table), typeof(SubTable), typeof(SubTableItem), typeof(SubPlayerData_Action), typeof(NetDataPVPDeck),
        typeof(NetDataGuildBingo.Cell), typeof(Stat), typeof(PairStat), typeof(DataTeamPreset),
    ];

    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);
    private readonly Queue<(object? living, object? loaded, string path)> _open = new();
    private readonly object[] _time;

    private Memory(DateTime p_UtcNow) => _time = [p_UtcNow];

    /// <summary>The first answer that would be another one after a restart.</summary>
    public static string? Find_Mistake(PlayerData p_Living, DateTime p_UtcNow)
    {
        PlayerData loaded = XmlUtil.Deserialize<PlayerData>(p_Living.Create_PlayerDataXmlString(), out _)!;
        loaded.table = p_Living.table;
        loaded.Contract();
        loaded.Contract_Event();
        // Stats are shown as in the team that is looked at.
        loaded.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetIdFromWindow =
            p_Living.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetIdFromWindow;
        loaded.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetIdFromMode =
            p_Living.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetIdFromMode;
        var memory = new Memory(p_UtcNow);
        memory._open.Enqueue((p_Living, loaded, nameof(PlayerData)));
        while (memory._open.TryDequeue(out (object? living, object? loaded, string path) next))
            if (memory.Compare(next.living, next.loaded, next.path) is { } difference) return difference;
        return null;
    }

    private string? Compare(object? p_Living, object? p_Loaded, string p_Path)
    {
        if ((p_Living ?? p_Loaded) is not { } known || _strangers.Any(stranger => stranger.IsInstanceOfType(known))) return null;
        if (p_Living == null || p_Loaded == null) return $"{p_Path}: {p_Living ?? "nothing"} / {p_Loaded ?? "nothing"}";
        if (!_seen.Add(p_Living)) return null;
        switch (p_Living)
        {
            case IDictionary entries:
                foreach (DictionaryEntry entry in entries) _open.Enqueue((entry.Value, ((IDictionary)p_Loaded)[entry.Key], $"{p_Path}[{entry.Key}]"));
                return null;
            case IList<long>: // either stored, or told by the server
                return null;
            case IList elements:
                var others = (IList)p_Loaded;
                for (int i = 0; i < elements.Count && i < others.Count; i++) _open.Enqueue((elements[i], others[i], $"{p_Path}[{i}]"));
                return elements.Count == others.Count ? null : $"{p_Path}.Count: {elements.Count} / {others.Count}";
        }
        Type type = p_Living.GetType();
        if (type.Assembly != typeof(PlayerData).Assembly) return null;
        foreach (FieldInfo field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (Is_Plain(field.FieldType) || field.FieldType.IsAssignableTo(typeof(Delegate))) continue;
            _open.Enqueue((field.GetValue(p_Living), field.GetValue(p_Loaded), $"{p_Path}.{field.Name}"));
        }
        foreach (MethodInfo question in type.GetMethods())
        {
            if (!Is_Question(question)) continue;
            object? living = Ask(question, p_Living), loaded = Ask(question, p_Loaded);
            if (!Equals(living, loaded)) return $"{p_Path}.{question.Name}: {living} / {loaded}";
        }
        return null;
    }

    private object? Ask(MethodInfo p_Question, object p_Record)
    {
        try
        {
            return p_Question.Invoke(p_Record, p_Question.GetParameters().Length == 0 ? null : _time);
        }
        catch (TargetInvocationException error)
        {
            return error.InnerException!.GetType(); // Some questions make sense to some records only.
        }
    }

    private static bool Is_Question(MethodInfo p_Method) =>
        !p_Method.IsStatic && !p_Method.IsGenericMethod && p_Method.GetBaseDefinition().DeclaringType != typeof(object) && Is_Plain(p_Method.ReturnType)
        && _questions.Any(start => p_Method.Name.StartsWith(start, StringComparison.OrdinalIgnoreCase))
        && p_Method.GetParameters() is var inputs && inputs.Length <= 1 && inputs.All(static input => input.ParameterType == typeof(DateTime));

    private static bool Is_Plain(Type p_Type) =>
        p_Type.IsPrimitive || p_Type.IsEnum
        || p_Type == typeof(string) || p_Type == typeof(DateTime) || p_Type == typeof(TimeSpan) || p_Type == typeof(LongFloat);
}
