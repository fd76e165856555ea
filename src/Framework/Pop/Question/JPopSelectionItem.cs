/*
 * Holds one row of the choice list: its name, the action run on confirming, and its selection
 * mark.
 */
namespace ROzuredura;

public sealed class JPopSelectionItem : Component
{
    public required Text nameText;
    public required Animator animator;
    public Action? action;

    public void Set(JPopSelectionList.DataItem p_DataItem)
    {
        nameText.text = p_DataItem.name;
        action = p_DataItem.action;
    }

    public void Mark(bool p_Bool) => animator.SetBool("IsSelect", p_Bool);
}
