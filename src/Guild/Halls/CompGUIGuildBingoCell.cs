using System.Globalization;

namespace ROzuredura;

/// <summary>A hall of the guild's board.</summary>
public sealed class CompGUIGuildBingoCell : Component
{
    public CompGUIStateGroup? stateGroup;
    public Node? multiplyGo, specialStageGo;
    public Text? clearPhaseText, multiplyText;

    /// <summary>Who lives there paints the glass; whoever fights there looks out of it.</summary>
    public Image? glassImage, goldImage, signImage;
    public CompGUICharIcon? fighter;

    public StateType stateType;
    public int clearPhase;
    public int multiply = 1;
    public bool isSpecialStage;
    public string attributeId = AttributeId.Neutral;

    /// <summary>How the lead runs through the glass. Neighbours differ.</summary>
    public char cut = 'A';

    public enum StateType
    {
        /// <summary>Nothing to do for the player.</summary>
        None,
        Challengeable, Challenging, Check,

        /// <summary>Won, and on a full line.</summary>
        Bingo,
    }

    public void Refresh()
    {
        glassImage?.spriteName = $"Glass_{attributeId}_{cut}";
        goldImage?.spriteName = $"Glass_Gold_{cut}";
        signImage?.spriteName = attributeId;
        stateGroup?.Apply($"{stateType}");
        multiplyGo?.SetActive(multiply > 1);
        clearPhaseText?.text = clearPhase.ToString(CultureInfo.InvariantCulture);
        multiplyText?.text = $"x{multiply}";
        specialStageGo?.SetActive(isSpecialStage);
        fighter?.Refresh();
    }
}
