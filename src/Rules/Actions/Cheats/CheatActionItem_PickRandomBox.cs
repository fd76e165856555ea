/*
 * Draws from one box pickCount times and leaves the merged result in pickedAsset_List for the
 * caller to read. No drawn asset is handed to the player's assets here.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Opens a box many times and shows what was in it. The player gets nothing.</summary>
public sealed class CheatActionItem_PickRandomBox : CheatActionItem
{
    public string randomBoxId = "";
    public int pickCount;
    [XmlIgnore] public List<Asset> pickedAsset_List = [];

    public static CheatActionItem_PickRandomBox Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_RandomBoxId, int p_PickCount) =>
        Start(new CheatActionItem_PickRandomBox { randomBoxId = p_RandomBoxId, pickCount = p_PickCount }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        List<Asset> picked = [];
        // Each draw's assets join one list that is merged once after the loop; a pickCount of 0
        // draws nothing.
        for (int i = 0; i < pickCount; i++) picked.AddRange(Assets.Apply_Pick_Recursively(randomBoxId));
        pickedAsset_List = [.. picked.Merge(false)];
        return Success();
    }
}
