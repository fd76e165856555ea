namespace ROzuredura;

/// <summary>The laurels that the next step of an achievement brings, in the colour of their number.</summary>
public sealed class CompGUIViewMedal : CompGUIViewQuestInfo
{
    public required Image medalImage;

    protected override void Show(QuestInfo p_Data)
    {
        if (p_Data is QuestInfo_Achievement medal) medalImage.sprite = SpriteCatalog.Find($"Grade_{Math.Min(medal.CurrentStep, medal.MaxStep)}");
    }
}
