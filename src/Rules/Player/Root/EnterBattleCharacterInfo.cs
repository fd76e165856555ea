using System.Numerics;

namespace ROzuredura;

/// <summary>A dragon that an action has just added, for the battle to bring onto the field.</summary>
public sealed class EnterBattleCharacterInfo
{
    public bool toBeEnteredIntoBattle;
    public DataCharacter dataCharacter = null!;
    public bool isNewChar;
    public DateTime dateTime;

    /// <summary>The smallest value means not yet.</summary>
    public DateTime enteredIntoBattleTime;

    public bool showPopupIfPossible = true;
    public Vector3 spawnPosition;

    /// <summary>To be called before the copy is added.</summary>
    public void Set(DataCharacter p_DataCharacter, DateTime p_DateTime)
    {
        dataCharacter = p_DataCharacter;
        isNewChar = !p_DataCharacter.everHave;
        dateTime = p_DateTime;
    }
}
