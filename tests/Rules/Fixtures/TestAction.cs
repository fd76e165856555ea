/*
 * Lets a test run its own delegate as the body of an action, through the Start call of ActionItem.
 */
namespace ROzuredura.Tests.Rules;

/// <summary>An action whose body a test gives.</summary>
public sealed class TestAction : ActionItem
{
    public Action body = static () => { };

    public static TestAction Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, Action p_Body) =>
        Start(new TestAction { body = p_Body }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        // When Init_Run refuses, the body does not run.
        if (!Init_Run()) return this;
        body();
        return Success();
    }
}
