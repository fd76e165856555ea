/*
 * Starts an egg boost as the reward for an ad. Check maps the tag of the current boost to a result
 * and can be asked without running the action; the override Run asks it again and stops on
 * anything but Success. The tags of the gem and super boosts come from their own actions, so the
 * three must stay distinct.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The egg refills faster for a while, for an ad that was watched.</summary>
public sealed class ActionItem_Asset_EggBoostAd : ClientActionItem
{
    public const string BoostingAdTag = "Ad";

    /// <summary>
    /// Holds the reason when the run fails. Success is the zero value, so the field reads Success
    /// before Check has run as well.
    /// </summary>
    [XmlIgnore] public ResultType resultType;

    public enum ResultType { Success, Fail_AlreadySuper, Fail_AlreadyGem, Fail_AlreadyAd, Fail_CoolTime }

    public static ActionItem_Asset_EggBoostAd Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Asset_EggBoostAd(), p_PlayerData, p_ActionDateTime);

    /// <summary>Any boost that runs stands in the way.</summary>
    public static ResultType Check(PlayerData p_PlayerData, DateTime p_UtcNow) =>
        p_PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.BoostingTag switch
        {
            ActionItem_Asset_EggBoostGem.BoostingGemTag => ResultType.Fail_AlreadyGem,
            ActionItem_Asset_EggBoostSuper.BoostingSuperTag => ResultType.Fail_AlreadySuper,
            BoostingAdTag => ResultType.Fail_AlreadyAd,
            _ => ResultType.Success,
        };

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        resultType = Check(playerData, actionDateTime);
        if (resultType != ResultType.Success) return Fail();

        int duration = Table.Get_ConfigInt(ConfigId.EggBoostAdTime);
        // The duration is set and not added to a rest, since an ad boost cannot start while
        // another one runs.
        Assets.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.Apply_Boosting(
            Table.Get_ConfigLongFloat(ConfigId.EggBoostAdAccelerate), actionDateTime, duration, BoostingAdTag);
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstEggBoostAd);
        actionLog = new Log { setDuration = duration };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int setDuration;
    }
}
