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
}
