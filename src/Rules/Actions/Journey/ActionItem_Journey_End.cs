/*
 * Run settles the dungeon that ActionItem_Journey_Start made current. It stores the result and the
 * dragons that took part, clears their lines from the other dungeons' teams, and adds the box for
 * the step reached. Then it updates the number of rating rewards, the guild and stack bonuses and
 * the notification.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Settles a dungeon. Its dragons leave the teams of the other dungeons.</summary>
public sealed class ActionItem_Journey_End : ContentActionItem
{
    /// <summary>The highest step cleared; -1 when none was.</summary>
    public int clearStepIndex;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAssets = [];

    public enum FailType { NotEnoughTicket, NotEnoughTeamPreset }

    public static ActionItem_Journey_End Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_ClearStepIndex) =>
        Start(new ActionItem_Journey_End { clearStepIndex = p_ClearStepIndex }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var journey = Get<SubPlayerData_Journey>();
        if (journey.CurrentDataDungeon is not { IsEnterable: true, DataTeamPreset: { } team } dungeon) return Error();
        // A clearStepIndex of -1 means no reward, yet the dungeon is still settled. From 0 on a
        // box must exist, or the run ends in Error before anything is stored.
        AssetCountable? reward = clearStepIndex < 0 ? null : Value(journey.Get_DungeonRandomBoxId(dungeon.SubTableItem.worldId, clearStepIndex), 1);
        if (reward == null && clearStepIndex >= 0) return Error();

        dungeon.clearStepIndex = clearStepIndex;
        // ActionItem_Journey_Start reads these ids to keep the same lines out of other dungeons.
        dungeon.enteredCharId_Array = [.. team.CharacterId_List];
        // Removal goes by line and not by dragon; the set keeps each line once, however many
        // members share it.
        HashSet<string> lines = [.. team.Get_DataCharacter_List().Select(static member => member.DataEvolSet.evolSetId)];
        foreach (DataJourneyDungeon other in journey.dataDungeon_Dic.Values)
            if (other != dungeon) foreach (string line in lines) other.DataTeamPreset.Apply_RemoveForEvolSet(line);
        if (reward != null) addedAssets = Apply_Add(reward);
        dungeon.enterCount++;
        // The count is replaced and not added to. Without a rating it keeps its old value.
        if (journey.Get_CurrentRatingSubTableItem() is { } rating) journey.gettableRewardCount = rating.rewardCount;
        Apply_GuildReward("JourneyClear");
        Apply_StackBonus(StackBonusTermsType.JourneyClear);
        journey.Apply_Refresh_Noti();
        actionLog = new Log { dungeonId = dungeon.id, clearStepIndex = clearStepIndex };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string dungeonId = "";
        public int clearStepIndex;
    }
}
