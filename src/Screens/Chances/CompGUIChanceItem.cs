/*
 * Shows a name with its chance and, through childGroup, items of the same kind below it. A caller
 * sets the fields, fills the children it gets from GetChilds, and calls Refresh on the topmost
 * item, which passes it down the tree.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A name and how likely it is, with what it consists of below.</summary>
public sealed class CompGUIChanceItem : Component
{
    public string chanceName = "";
    public float chanceValue;
    public int childCount;

    /// <summary>The children share the chance evenly.</summary>
    public bool controlChild;
    public Text? chanceNameText, chanceValueText;
    public CompElementGroup? childGroup;
    public string chanceFormat = "{0:f1}%";

    /// <summary>
    /// Also stores the count, so that a later Refresh asks for as many children again. Without a
    /// childGroup the list is empty, whatever the count.
    /// </summary>
    public List<CompGUIChanceItem> GetChilds(int p_Count)
    {
        childCount = p_Count;
        return childGroup?.Get_Element_List<CompGUIChanceItem>(p_Count, true) ?? [];
    }

    public void Refresh()
    {
        chanceNameText?.text = chanceName;
        chanceValueText?.text = string.Format(CultureInfo.CurrentCulture, chanceFormat, chanceValue);
        foreach (CompGUIChanceItem child in GetChilds(childCount))
        {
            // Must come before the child's Refresh, which turns the value into text: 12 shared by
            // 4 children shows 3 on each. Without children the loop never gets to the division.
            if (controlChild) child.chanceValue = chanceValue / childCount;
            child.Refresh();
        }
    }
}
