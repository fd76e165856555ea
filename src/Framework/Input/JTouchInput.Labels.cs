/*
 * Decides by labels whether the interface and the world may be touched. The label sets are given
 * callbacks: those for the interface switch blockUI, and the one for the world raises
 * _isSkipThisFrame. A label is taken back under the name it was added with, as JDisallowUIInput
 * and JDisallowRayInput do with their node's name.
 */
namespace ROzuredura;

/// <summary>Who holds touches back. In a sequence: `using var hold = JTouchInput.DisallowUIInput.Hold("Taming");`</summary>
public sealed partial class JTouchInput
{
    private readonly LabelSet _disallowUIInput, _forceAllowUIInput, _disallowRayInput;

    private JTouchInput()
    {
        // Made in the constructor, since a field initializer cannot refer to the instance's own
        // members.
        _disallowUIInput = new(Refresh_UIInput);
        _forceAllowUIInput = new(Refresh_UIInput);
        _disallowRayInput = new(() => _isSkipThisFrame = true);
    }

    public static LabelSet DisallowUIInput => Instance._disallowUIInput;

    /// <summary>Any label here lets the interface be touched, whoever else holds it.</summary>
    public static LabelSet ForceAllowUIInput => Instance._forceAllowUIInput;

    public static LabelSet DisallowRayInput => Instance._disallowRayInput;

    /// <summary>
    /// With one disallowing label it is false; a forcing label added to that makes it true, however
    /// many disallow.
    /// </summary>
    public static bool AllowUIInput => DisallowUIInput.IsEmpty || !ForceAllowUIInput.IsEmpty;

    /// <summary>
    /// Forcing labels have no say here.
    /// </summary>
    public static bool AllowRayInput => DisallowRayInput.IsEmpty;

    public static void Add_DisallowUIInputLabel(string p_ContentId) => DisallowUIInput.Add(p_ContentId);

    public static void Remove_DisallowUIInputLabel(string p_ContentId)
    {
        // A holder's WhenDisabled may call this when IsNull holds; the label is then left alone
        // and Instance is not asked for.
        if (!IsNull) DisallowUIInput.Remove(p_ContentId);
    }

    public static void ClearAll_DisallowUIInputLabel() => DisallowUIInput.Clear();

    public static void Add_ForceAllowUIInputLabel(string p_ContentId) => ForceAllowUIInput.Add(p_ContentId);

    public static void Remove_ForceAllowUIInputLabel(string p_ContentId)
    {
        if (!IsNull) ForceAllowUIInput.Remove(p_ContentId);
    }

    public static void ClearAll_ForceAllowUIInputLabel() => ForceAllowUIInput.Clear();

    public static void Add_DisallowRayInputLabel(string p_ContentId) => DisallowRayInput.Add(p_ContentId);

    public static void Remove_DisallowRayInputLabel(string p_ContentId)
    {
        if (!IsNull) DisallowRayInput.Remove(p_ContentId);
    }

    public static void ClearAll_DisallowRayInputLabel() => DisallowRayInput.Clear();

    public static void LogDisallowInputs()
    {
        RulesLog.Warning("_disallowUIInput_HashSet");
        foreach (string label in DisallowUIInput.Labels) RulesLog.Info(label);
        RulesLog.Warning("_disallowRayInput_HashSet");
        foreach (string label in DisallowRayInput.Labels) RulesLog.Info(label);
    }

    /// <summary>
    /// The exact opposite of AllowUIInput, from the same two sets. Change both rules together, or
    /// the blocker and the answer to callers will disagree.
    /// </summary>
    private void Refresh_UIInput() => blockUI.SetActive(!_disallowUIInput.IsEmpty && _forceAllowUIInput.IsEmpty);
}
