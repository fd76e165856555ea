namespace ROzuredura;

/// <summary>Questions that others had, too. The goddess answers the one that is touched.</summary>
public sealed partial class CompGUIFAQ : Component
{
    public required Node popAnswer;

    protected override void WhenCreated() => popAnswer.SetActive(false);

    protected override void WhenEnabled() => JTouchInput.Add_DisallowRayInputLabel(Node.Name);

    protected override void WhenDisabled() => JTouchInput.Remove_DisallowRayInputLabel(Node.Name);

    public void OnQuestionButtonClicked(CompGUIDeliver p_Deliver)
    {
        if (p_Deliver.Get_Object<SubTableItem_FAQ>() is not { } question) return;
        popAnswer.SetActive(true);
        popAnswer.Set(question);
    }
}
