namespace ROzuredura;

/// <summary>What may follow a battle, in the order in which modes take it: the result, the server, the guild's thanks, the reward.</summary>
public abstract partial class CompBattleController_Mode
{
    /// <summary>A panel over the field with who did how much, in the place of clock and bars. It is gone as soon as the player has read it.</summary>
    protected Node Show_Result(Func<Node> p_Template)
    {
        SetActive_UI(false);
        StartSequence(CR_Deliver_Result());
        Node result = p_Template();
        Node.Add(result);
        CompGUIPartyMemberDamageRanking ranking = result.GetInChildren<CompGUIPartyMemberDamageRanking>(true)!;
        ranking.partyMember_List = Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List();
        ranking.Refresh();
        return result;
    }

    /// <summary>
    /// Whoever closes the game over the result has fought all the same. The game's own server is near enough to hear of it at once, unless
    /// it is just taking other actions.
    /// </summary>
    private static IEnumerator<Wait> CR_Deliver_Result()
    {
        if (GameSurroundings.Current.OwnServer == null) yield break;
        while (JWWW.Instance.IsExclusiveChannelBusy) yield return Wait.NextFrame;
        if (PlayerData.SubPlayerData_Action.actionItemResult_List.Count > 0)
            _ = new JWWW.RequestExecutor_RefreshAction(null, null, JWWW.Delivery_Option());
    }

    protected static IEnumerator<Wait> CR_Flush()
    {
        bool isAnswered = false;
        JPop.PopWaiting(null, "", 0.5f);
        new JWWW.RequestExecutor_RefreshAction(null, _ => isAnswered = true);
        yield return Wait.Until(() => isAnswered);
        JPop.PopWaitingClose();
    }

    /// <summary>The guild's thanks, and the points that came with them.</summary>
    internal static void Show_Contribution(ContentActionItem p_Action, string p_ContentId) => Show_Contribution(
        p_ContentId, p_Action.prevGuildContributionLevel, p_Action.prevGuildContributionExp, p_Action.addedGuildContributionExp,
        p_Action.addedGuildRewardAssets ?? [], p_Action.stackPointChangeInfoDic);

    protected static void Show_Contribution(
        string p_ContentId, int p_Level, long p_Exp, long p_AddedExp, List<Asset> p_Assets, Dictionary<string, (int prevPoint, int addPoint)> p_Points)
    {
        if (p_AddedExp > 0)
            CompGUIWindowManager.Instance!.PopGetGuildContributionReward(
                p_Level, p_Exp, p_AddedExp, p_Assets,
                PlayerData.table.Get_SubTable<SubTable_GuildRewardByContent>().Get_Item(p_ContentId)?.isCoinEvent == true);
        if (Knows_StackPoints) CompGUIWindowManager.Instance!.PopGetStackPoint(p_Points);
    }

    /// <summary>The gauges are hidden until the player has learnt the basics.</summary>
    protected static bool Knows_StackPoints => PlayerData.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorialGroup(0);

    /// <summary>Goes on when the reward is closed, by hand or by its own time.</summary>
    protected static IEnumerator<Wait> CR_Reward(string p_TitleId, List<Asset> p_Assets, float p_LifeTime = CompGUIJPopWindowItem_Reward.DefaultLifeTime)
    {
        Node? reward = CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(p_TitleId), p_Assets, p_LifeTime: p_LifeTime);
        yield return Wait.Until(() => !reward.Exists());
    }
}
