using System.Globalization;

namespace ROzuredura;

/// <summary>What a full line adds, as a lamp at its end.</summary>
public sealed class CompGUIGuildBingoLineBonus : Component
{
    public CompGUIStateGroup? stateGroup;
    public Text? scoreText;
    public int score = 10;
    public StateType stateType;

    public enum StateType { None, Bingo }

    public void Refresh()
    {
        stateGroup?.Apply($"{stateType}");
        scoreText?.text = score.ToString(CultureInfo.InvariantCulture);
    }
}
