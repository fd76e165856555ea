namespace ROzuredura;

/// <summary>Objects that a template's events switch on and off together.</summary>
public sealed class CompSetActiveObject : Component
{
    public Node[] i_SetActiveTarget_GoArray = [];

    public void Active_TargetArray() => Set_Active(true);

    public void Deactive_TargetArray() => Set_Active(false);

    private void Set_Active(bool p_IsActive)
    {
        foreach (Node target in i_SetActiveTarget_GoArray) target.SetActive(p_IsActive);
    }
}
