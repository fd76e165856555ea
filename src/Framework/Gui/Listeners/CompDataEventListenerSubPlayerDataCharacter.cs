/*
 * Relays a character's evolution from the player's character data, turning the id that the event
 * carries into the record that views expect.
 */
namespace ROzuredura;

public interface IDataEventCharacter_EvolutionUp : IDataEvent<CompDataEventListenerSubPlayerDataCharacter> { void OnCharEvolutionUp(DataCharacter? p_DataCharacter); }

public sealed class CompDataEventListenerSubPlayerDataCharacter : CompDataEventListener
{
    public Action? onCharEvolutionUp;

    protected override void Add_Event() => Get_Part<SubPlayerData_Character>().OnApplied_CharacterEvolutionUp += OnCharEvolutionUp;

    protected override void Remove_Event() => Get_Part<SubPlayerData_Character>().OnApplied_CharacterEvolutionUp -= OnCharEvolutionUp;

    private void OnCharEvolutionUp(string p_CharacterId)
    {
        // Looked up once before Tell, so the views share one result. It is null when the lookup
        // finds nothing, and views must allow for that.
        DataCharacter? stage = Get_Part<SubPlayerData_Character>().Get_DataCharacter(p_CharacterId);
        Tell<IDataEventCharacter_EvolutionUp>(view => view.OnCharEvolutionUp(stage), onCharEvolutionUp);
    }
}
