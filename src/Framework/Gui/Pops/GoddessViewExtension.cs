namespace ROzuredura;

public static class GoddessViewExtension
{
    /// <summary>The goddess in the cloth that the player gave her.</summary>
    public static void Show_DressedCloth(this ModelView p_ModelView)
    {
        var wardrobe = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>();
        if (wardrobe.DressedDataCloth is { } cloth) p_ModelView.Show_Prefab(cloth.SubTableItem.prefabPath);
        else RulesLog.Error($"착용한 여신의상이 없습니다. clothId : {wardrobe.dressedClothId}");
    }
}
