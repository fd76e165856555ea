/*
 * Books a won daily boss battle and pays its reward. The step is the one that
 * ActionItem_DailyBoss_Start made current; the caller gives only the clear time. Run spends the
 * ticket, applies the success, takes the reward, and then adds the guild reward and the stack
 * bonus.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The step of the daily boss that was entered is cleared.</summary>
public sealed class ActionItem_DailyBoss_Success : ContentActionItem
{
    /// <summary>In tenths of a second.</summary>
    public short multipliedClearDuration;
    [XmlIgnore] public List<Asset> assetList = [];
    [XmlIgnore] public bool isFirstClear;
    [XmlIgnore] public bool isNewRecord;

    public static ActionItem_DailyBoss_Success Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, short p_MultipliedClearDuration) =>
        Start(new ActionItem_DailyBoss_Success { multipliedClearDuration = p_MultipliedClearDuration }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var dailyBoss = Get<SubPlayerData_DailyBoss>();
        // Spending the ticket doubles as the last check: when it cannot be paid, the action ends
        // before the success or a reward is applied.
        if (!Assets.Apply_Consume_Asset(dailyBoss.Get_ChallengeTicket().assetId, 1, out _)) return Error();
        // Has to precede Apply_Take_Reward, and it fills both flags that the caller and the log
        // read.
        dailyBoss.Apply_Success(multipliedClearDuration, out isNewRecord, out isFirstClear);
        assetList = dailyBoss.Apply_Take_Reward()!;
        Apply_GuildReward("DailyBossClear");
        Apply_StackBonus(StackBonusTermsType.DailyBossClear);
        actionLog = new Log
        {
            worldId = dailyBoss._currentWorldId,
            stageIndex = dailyBoss.CurrentStepIndex,
            isFirstClear = isFirstClear,
            isNewRecord = isNewRecord,
        };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int stageIndex;
        public bool isFirstClear;
        public bool isNewRecord;
    }
}
