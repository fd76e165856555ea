namespace ROzuredura;

/// <summary>Whether a promise runs that still has gifts to give.</summary>
public sealed class CompGUIViewGrowthRewardShowState : CompGUIView, IDataEventGrowthReward_GroupOpened
{
    public GUIState showState = new(), hideState = new();

    public override void Refresh()
    {
        var growth = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_GrowthReward>();
        (!growth.IsAnyOpen() || growth.IsAllTaked() ? hideState : showState).Apply();
    }

    public void OnGroupOpened() => Refresh();
}
