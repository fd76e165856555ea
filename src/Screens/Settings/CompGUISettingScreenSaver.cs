/*
 * Keeps the switch and the chosen number of minutes in the local store, and wires the toggles for
 * both on the first frame. Both setters go through Store, which writes the value and then calls
 * JPop.PopScreenSaverSet, so that JPop is told only after the new value can be read.
 */
namespace ROzuredura;

/// <summary>Whether the picture goes dark when nobody touches the game, and after how many minutes.</summary>
public sealed class CompGUISettingScreenSaver : CompGUISettingChoice
{
    public required Toggle onToggle, offToggle;
    public GUIState onState = new(), offState = new();

    /// <summary>One toggle for each number of minutes.</summary>
    public required CompElementGroup toggleGroup;

    public bool IsOn
    {
        // A missing key reads as 1, so the screen saver counts as on until someone switches it
        // off.
        get => Stage.Current.Store.GetInt(JPop.ScreenSaverOnKey, 1) == 1;
        set => Store(JPop.ScreenSaverOnKey, value ? 1 : 0);
    }

    /// <summary>
    /// Holds a position in JPop.ScreenSaverMinuteArray and not the minutes themselves; reordering
    /// that array would change what an index already stored means.
    /// </summary>
    public int TimeIndex
    {
        get => JPop.Get_PlayerPrefs_ScreenSaverMinuteIndex;
        set => Store(JPop.ScreenSaverTimeIndexKey, value);
    }

    protected override void WhenFirstFrame()
    {
        Bind(onToggle, offToggle, IsOn, isOn =>
        {
            IsOn = isOn;
            Apply_State();
        });
        Apply_State();
        List<CompGUIToggleItem> choices = toggleGroup.Get_Element_List<CompGUIToggleItem>(JPop.ScreenSaverMinuteArray.Length);
        for (int i = 0; i < choices.Count; i++)
        {
            // The handler runs after the loop has ended, when i equals choices.Count; the copy
            // keeps the position this toggle had.
            int index = i;
            choices[i].toggleName = $"{JPop.ScreenSaverMinuteArray[i]}{JTableManager.Get_String(Str_Word_Minute)}";
            choices[i].IsOn = i == TimeIndex;
            choices[i].onValueChanged.Add(choice =>
            {
                if (choice.IsOn) OnToggleSelected(index);
            });
        }
    }

    public void OnToggleSelected(int p_Index) => TimeIndex = p_Index;

    private void Apply_State() => (IsOn ? onState : offState).Apply();

    private static void Store(string p_Key, int p_Value)
    {
        Stage.Current.Store.SetInt(p_Key, p_Value);
        JPop.PopScreenSaverSet();
    }
}
