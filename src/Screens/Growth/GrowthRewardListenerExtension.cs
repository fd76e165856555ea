namespace ROzuredura;

public static class GrowthRewardListenerExtension
{
    /// <summary>Follows the gift that a mark shows.</summary>
    public static void Set(this CompDataEventListenerGrowthRewardItem p_Listener, CompGUIViewGrowthRewardItem p_View) =>
        p_Listener.Data = p_View.DataGrowthRewardItem;
}
