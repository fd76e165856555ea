/*
 * Turns a platform reply into plain fields for a permission screen: one general text and a list
 * with one entry per requested permission. Everything is read once, at construction, so later
 * changes to the fields stay in these objects.
 */
namespace ROzuredura;

/// <summary>What a device asks its user to allow, and why.</summary>
public sealed class PermissionViewData(DozaReply p_Record)
{
    public string contents = p_Record.Text("contents");
    public List<PermissionViewUnitData> permissions = [.. p_Record.Records("permissions").Select(static unit => new PermissionViewUnitData(unit))];
}

public sealed class PermissionViewUnitData(DozaReply p_Record)
{
    public string title = p_Record.Text("title");
    public string contents = p_Record.Text("contents");
    public string nativePermissionName = p_Record.Text("nativePermissionName");
    public PermissionViewPermissionCategory permissionCategory =
        (PermissionViewPermissionCategory)p_Record.Int("permissionCategory", (int)PermissionViewPermissionCategory.Other);
}

/// <summary>
/// The platform sends these as numbers, so the order matters: Contacts is 2 and Storage 8. A new
/// name in the middle would shift those after it.
/// </summary>
public enum PermissionViewPermissionCategory { Camera = 1, Contacts, Location, Microphone, PhoneState, Photo, Push, Storage, Other = 99999 }
