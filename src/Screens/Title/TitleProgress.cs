namespace ROzuredura;

/// <summary>Tells in words and with a bar how far the start has come.</summary>
public sealed class TitleProgress : Component
{
    private const float BarSpeed = 1.6f;

    public required Image barImage;
    public required Text wordsText;

    private float _part;

    protected override void EachFrame() => barImage.fillAmount = Math.Min(_part, barImage.fillAmount + Stage.Current.Time.RealDelta * BarSpeed);

    /// <summary>Steps without words of their own belong to those before them.</summary>
    public void Show(JGameStarterStepBase p_Step, float p_Part)
    {
        Node.SetActive(true);
        _part = p_Part;
        string? words = p_Step switch
        {
            JGameStarterStep_Doza_Init => Str_System_Title_SignIn,
            JGameStarterStep_GlobalAccount => Str_System_Title_Server,
            JGameStarterStep_ServerTable => Str_System_Title_Table,
            JGameStarterStep_LogIn => Str_System_Title_LogIn,
            _ => null,
        };
        if (words != null) wordsText.text = JTableManager.Get_String(words);
    }

    public void End() => Node.SetActive(false);
}
