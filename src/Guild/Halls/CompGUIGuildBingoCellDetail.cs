using System.Globalization;

namespace ROzuredura;

/// <summary>What a hall brings the guild, and by whom.</summary>
public sealed class CompGUIGuildBingoCellDetail : Component
{
    public Text? stateNameText, nickNameText, clearPhaseText, getScoreText, getScoreCalcText;
    public string stateName = "", nickname = "";
    public int clearPhase, multiply;

    public void Refresh()
    {
        stateNameText?.text = stateName;
        nickNameText?.text = nickname;
        clearPhaseText?.text = clearPhase.ToString(CultureInfo.InvariantCulture);
        getScoreText?.text = (clearPhase * multiply).ToString(CultureInfo.InvariantCulture);
        getScoreCalcText?.text = $"({clearPhase}x{multiply})";
    }
}
