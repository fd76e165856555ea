/*
 * Sorts a dragon into one of four states by the player's data and shows the objects of that state.
 * Collect stores the id and works out the state; Refresh only draws the stored state, so it has to
 * come after.
 */
namespace ROzuredura;

/// <summary>Shows whether the player has a dragon, by objects that come and go.</summary>
public sealed class CompGUICharIconState : Component
{
    /// <summary>One for each state.</summary>
    public StateItem[] stateItemArray = [new(), new(), new(), new()];
    public string charId = "";
    public StateType state;

    /// <summary>
    /// The order matters: the number of a state is its index in stateItemArray, from Have at 0 to
    /// Lock at 3.
    /// </summary>
    public enum StateType { Have, Had, Empty, Lock }

    public sealed record StateItem(params Node[] gameObject_Array)
    {
        public void SetActive(bool p_IsActive)
        {
            foreach (Node go in gameObject_Array) go.SetActive(p_IsActive);
        }
    }

    public void Collect(string p_CharId)
    {
        charId = p_CharId;
        state = Get_StateType();
    }

    public StateType Get_StateType()
    {
        if (string.IsNullOrEmpty(charId)) return StateType.Empty;
        DataCharacter? dragon = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(charId);
        // No record, or everHave false, gives Lock; everHave with a count of 0 gives Had, with 1
        // Have.
        return dragon is not { everHave: true } ? StateType.Lock : dragon.count <= 0 ? StateType.Had : StateType.Have;
    }

    public void Refresh()
    {
        // All go off before one goes on, so an object shared by two states ends up visible.
        foreach (StateItem item in stateItemArray) item.SetActive(false);
        stateItemArray[(int)state].SetActive(true);
    }
}
