/*
 * Creates the windows for guild contribution and for gained stack points from their prefabs and
 * keeps them across scene changes. Each receives its starting values first and is then told to
 * play. The contribution window is made anew for every call, while a stack point window that is
 * still enabled is used again.
 */
namespace ROzuredura;

/// <summary>What is won beside a reward, shown over any screen.</summary>
public static class RewardPops
{
    public static void PopGetGuildContributionReward(
        this CompGUIWindowManager _, int p_Level, long p_Exp, long p_AddedExp, List<Asset> p_Assets, bool p_IsCoinEvent)
    {
        // If the prefab cannot be loaded, the call ends quietly and shows nothing.
        if (JResources.Load(ResourceManager.Instance.popGetGuildContributionRewardPrefabPath)?.Create() is not { } pop) return;
        JKernel.DontDestroyOnLoad(pop);
        CompGUIGuildContributionReward reward = pop.Get<CompGUIGuildContributionReward>()!;
        var levels = JTableManager.RootTable!.Get_SubTable<SubTable_GuildContributionLevelExp>();
        // Only the position in the array tells the levels apart from here on, so the order of the
        // table's rows matters.
        reward.needExpArray = [.. levels.tableItem_Dic.Values.Select(static row => row.requiredExp)];
        (reward.startLevel, reward.startExp) = (p_Level, p_Exp);
        reward.assetGroup.Set(p_Assets);
        reward.coinEventStateGroup.Apply(p_IsCoinEvent ? "Enable" : "Disable");
        reward.Play(p_AddedExp);
    }

    /// <summary>Of all bonuses only the event's has a chest to fill.</summary>
    public static void PopGetStackPoint(
        this CompGUIWindowManager p_Windows, Dictionary<string, (int prevPoint, int addPoint)> p_StackPointChangeInfoDic)
    {
        // The key has to stay equal to CompGUIStackBonus.EventDragon, the id under which the
        // charge box shows the same points.
        if (p_StackPointChangeInfoDic.TryGetValue("StackBonus_EventDragon", out (int prevPoint, int addPoint) change))
            p_Windows.PopGetStackPointForSpecialDragonEvent(change.prevPoint, change.addPoint);
    }

    public static void PopGetStackPointForSpecialDragonEvent(this CompGUIWindowManager _, int p_PrevPoint, int p_AddPoint)
    {
        // A second gain while the window is still up replaces its start and added points and plays
        // it again, so no two windows lie on each other.
        CompGUIGetStackPointDirector? director = CompGUIGetStackPointDirector.enabledList.FirstOrDefault();
        if (director == null)
        {
            if (JResources.Load(ResourceManager.Instance.popGetStackPointPrefabPath)?.Create() is not { } pop) return;
            JKernel.DontDestroyOnLoad(pop);
            director = pop.Get<CompGUIGetStackPointDirector>()!;
        }
        (director.startPoint, director.addPoint) = (p_PrevPoint, p_AddPoint);
        director.Play();
    }
}
