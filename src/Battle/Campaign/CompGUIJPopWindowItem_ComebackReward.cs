/*
 * Fills the comeback reward window and keeps its button in step with the comeback ticket. Init
 * reads the campaign and the tables, sets the progress bar, percentage and gem price, and passes
 * the reward dictionary to Show_Reward. It also subscribes Refresh_CoolTime to the ticket, so a
 * change of count swaps the button and the cool-time panel. WhenDestroyed ends that subscription.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>What the player would carry home from here.</summary>
public sealed partial class CompGUIJPopWindowItem_ComebackReward : Component
{
    public required JPopWindowItem jPopWindowItem;
    public required Node coolTimePanel;
    public Node? comebackButtonPanel;
    public required Text reward_Gold_Text, reward_Main_Text, efficiencyText;
    public required Image reward_Main_Icon, efficiencyBar;
    public Text[] reward_Sub_Text_Array = [];
    public Image[] reward_Sub_Icon_Array = [];
    public Text? gemCost_Text;
    public Node? normalReward, doubleReward;
    public ModelView? modelView;

    /// <summary>
    /// Stays null until Init finds the ticket. Keeping it lets WhenDestroyed unsubscribe from the
    /// same object, which would otherwise go on calling a destroyed window.
    /// </summary>
    private AssetEnergy? _comebackTicket;

    protected override void WhenDestroyed() => _comebackTicket?.OnApplied_CountChanged -= Refresh_CoolTime;

    /// <summary>A world that was never cleared has nothing to tell.</summary>
    public void Init(
        Dictionary<SubTable_WorldDesignComebackReward.RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> p_RewardInfo_Dic,
        int p_GemCost)
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        var campaign = player.Get_SubPlayerData<SubPlayerData_Campaign>();
        // The pattern rejects a missing world as well as a never cleared one. Returning here
        // leaves the template's values in place and subscribes to nothing.
        if (campaign.Get_DataWorldSuccess() is not { IsNeverCleared: false } world) return;
        LongFloat multiply = player.table.Get_SubTable<SubTable_ComebackMultiply>()
            .Get_Multiply(campaign.CurrentStageIndex - 1, world.farthestSuccessStageIndex);
        // The farthest index counts from zero, so one is added to get a number of stages: a
        // current index of 30 against a farthest index of 39 gives 30 / 40, or 0.75. The cast
        // comes first to avoid integer division.
        efficiencyBar.fillAmount = (LongFloat)campaign.CurrentStageIndex / (world.farthestSuccessStageIndex + 1);
        // The cast drops the fraction, so 0.756 is shown as 75%.
        efficiencyText.text = $"{(int)(multiply * 100)}%";

        _comebackTicket = player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(campaign.ComebackTicketId);
        if (_comebackTicket != null)
        {
            coolTimePanel.Set<Asset>(_comebackTicket);
            _comebackTicket.OnApplied_CountChanged += Refresh_CoolTime;
            // The event reports only later changes, so the first state has to be set by hand.
            Refresh_CoolTime();
        }
        modelView?.Show_DressedCloth();
        gemCost_Text?.text = Grouped(p_GemCost);
        // Having exactly the price is enough for white text.
        gemCost_Text?.color = player.SubPlayerData_Asset.Get_Asset<AssetMoney>(AssetId.Asset_Gem)!.Count >= p_GemCost ? Color.White : Kit.TooDear;
        Show_Reward(p_RewardInfo_Dic);
    }

    private void Show_Reward(
        Dictionary<SubTable_WorldDesignComebackReward.RewardType, SubPlayerData_Campaign.ComebackRewardItemInfo> p_RewardInfo_Dic)
    {
        // All three reward types must be keys, and gold and main need at least one asset each. A
        // missing key or an empty list throws.
        var gold = p_RewardInfo_Dic[SubTable_WorldDesignComebackReward.RewardType.Gold];
        AssetMoney main = p_RewardInfo_Dic[SubTable_WorldDesignComebackReward.RewardType.Main].assetMoneyList[0];
        List<AssetMoney> subs = p_RewardInfo_Dic[SubTable_WorldDesignComebackReward.RewardType.Sub].assetMoneyList;
        // The multiplier of the gold entry alone decides which line is shown; those of main and
        // sub are not looked at.
        normalReward?.SetActive(gold.multiply == 1);
        doubleReward?.SetActive(gold.multiply != 1);
        reward_Gold_Text.text = Grouped(gold.assetMoneyList[0].Count);
        reward_Main_Text.text = Grouped(main.Count);
        reward_Main_Icon.sprite = ResourceManager.GetSprite_AssetIcon(main.assetId);
        if (subs.Count != reward_Sub_Text_Array.Length) RulesLog.Error("Sub reward의 Asset카운트가 안맞습니다!");
        // Stops at the shorter side, so with two sub rewards and one pill the first is shown and
        // the second left out.
        for (int i = 0; i < Math.Min(subs.Count, reward_Sub_Text_Array.Length); i++)
        {
            reward_Sub_Text_Array[i].text = Grouped(subs[i].Count);
            reward_Sub_Icon_Array[i].sprite = ResourceManager.GetSprite_AssetIcon(subs[i].assetId);
        }
    }

    /// <summary>
    /// Needs a ticket, which holds because Init calls and subscribes it only after the null check.
    /// A count of 0 shows the cool time, and 1 or more shows the button panel.
    /// </summary>
    private void Refresh_CoolTime()
    {
        bool isReady = _comebackTicket!.Count >= 1;
        comebackButtonPanel?.SetActive(isReady);
        coolTimePanel.SetActive(!isReady);
    }

    private static string Grouped(long p_Value) => p_Value.ToString("N0", CultureInfo.CurrentCulture);
}
