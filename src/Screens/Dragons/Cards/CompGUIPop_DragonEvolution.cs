namespace ROzuredura;

/// <summary>The dragon beside what it will become, before the player pays for it.</summary>
public sealed partial class CompGUIPop_DragonEvolution : Component
{
    /// <summary>Objects whose views show the present and the next stage.</summary>
    public Node[] selectedCharView_Array = [], evolvedCharView_Array = [];
    public Button? extractionButton, closeButton;

    protected override void WhenCreated()
    {
        extractionButton?.onClick.Add(static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.Extraction, true));
        closeButton?.onClick.Add(Close);
    }

    public void Open(DataCharacter p_Dragon)
    {
        Node.SetActive(true);
        foreach (Node view in selectedCharView_Array) view.Set(p_Dragon);
        if (p_Dragon.Get_NextEvolution() is not { } next) return;
        foreach (Node view in evolvedCharView_Array) view.Set(next);
    }

    public void Close() => Node.SetActive(false);
}
