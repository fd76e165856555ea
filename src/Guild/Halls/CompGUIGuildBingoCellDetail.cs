using System.Globalization;

namespace ROzuredura;

/// <summary>What a hall brings the guild, and by whom.</summary>
public sealed class CompGUIGuildBingoCellDetail : Component
{
    public Text? stateNameText, nickNameText, clearPhaseText, getScoreText, getScoreCalcText;
    /// <summary>A sample, until a hall is chosen.</summary>
    public string stateName = "StateName", nickname = "Nickname";
    public int clearPhase = 3, multiply = 2;

    public void Refresh()
    {
        stateNameText?.text = stateName;
        nickNameText?.text = nickname;
        clearPhaseText?.text = clearPhase.ToString(CultureInfo.InvariantCulture);
        getScoreText?.text = (clearPhase * multiply).ToString(CultureInfo.InvariantCulture);
        getScoreCalcText?.text = $"({clearPhase}x{multiply})";
    }
}
