using System.Reflection;

namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

/// <summary>An action to be run with certain inputs at a certain time.</summary>
internal sealed record Move(MethodInfo Method, object?[] Inputs, DateTime UtcTime)
{
    public ActionItem Run(PlayerData p_PlayerData) => (ActionItem)Method.Invoke(null, [p_PlayerData, UtcTime, .. Inputs])!;

    public override string ToString() => $"{Method.DeclaringType!.Name}({string.Join(", ", Inputs)}) at {UtcTime:O}";
}
