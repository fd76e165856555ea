/*
 * Treats a group of on/off items as one such item, so that a mark deep in a tree shows at its top.
 * Nothing is cached or announced: each read of IsNotied asks the children again, down through
 * nested groups, until one is on. Groups must therefore not contain one another in a circle.
 */
namespace ROzuredura;

public interface INotiItem
{
    bool IsNotied { get; }
}

public interface INotiItemHolder
{
    List<INotiItem>? INotiItem_List { get; set; }
    bool Is_AtLeastOneChild_Notied { get; }
    bool Add_to_iNotiItem_List(INotiItem p_INotiItem);
    bool Remove_from_iNotiItem_List(INotiItem p_INotiItem);
}

/// <summary>On while any of its items is on. Groups may hold groups.</summary>
public sealed class NotiGroup : INotiItem, INotiItemHolder
{
    public List<INotiItem>? INotiItem_List { get; set; } = [];

    public bool IsNotied => Is_AtLeastOneChild_Notied;

    public bool Is_AtLeastOneChild_Notied => INotiItem_List?.Exists(static item => item.IsNotied) == true;

    public bool Add_to_iNotiItem_List(INotiItem p_INotiItem)
    {
        // The list can be set to null from outside, so it is made anew here before use.
        INotiItem_List ??= [];
        if (INotiItem_List.Contains(p_INotiItem)) return false;
        INotiItem_List.Add(p_INotiItem);
        return true;
    }

    public bool Remove_from_iNotiItem_List(INotiItem p_INotiItem) => INotiItem_List?.Remove(p_INotiItem) == true;

    public bool RemoveAll_iNotiItem_List()
    {
        INotiItem_List?.Clear();
        // Tells whether a list exists, not whether something was removed: an empty list gives
        // true, null gives false.
        return INotiItem_List != null;
    }
}
