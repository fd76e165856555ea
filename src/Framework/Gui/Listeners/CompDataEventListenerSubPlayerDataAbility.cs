namespace ROzuredura;

/// <summary>Abilities tell of no changes themselves: whatever raises them does.</summary>
public sealed class CompDataEventListenerSubPlayerDataAbility : CompDataEventListener
{
    protected override void Add_Event() => Get_Part<SubPlayerData_Ability>();

    protected override void Remove_Event() => Get_Part<SubPlayerData_Ability>();
}
