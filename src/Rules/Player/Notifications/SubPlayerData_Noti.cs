/*
 * Builds the dots of the game, first those with fixed ids and then those that table rows call for.
 * A new player starts from an empty dictionary, while AddDataFromTable runs the same steps over
 * existing dots. That works because creating and linking skip what is already there, so lit keys
 * survive and new rows merely add their dots.
 */
namespace ROzuredura;

/// <summary>The red dots of the game's menus.</summary>
public sealed class SubPlayerData_Noti : SubPlayerData_Abstract_Noti
{
    public override void SetInitialData()
    {
        // Drops old dots together with their keys and listeners.
        notiInfo_Dic = [];
        Apply_Add_Noti(playerData.table);
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        Apply_Add_Noti(p_Table);
        return true;
    }

    /// <summary>Makes the dots and links that are still missing.</summary>
    public void Apply_Add_Noti(Table p_Table)
    {
        // Must come before linking, since Apply_AddChildren gives up on an id that has no dot.
        foreach (string id in NotiInfoId.All) Apply_Create(id);
        Link_Menus();
        foreach (SubTableItem_Character character in p_Table.Get_SubTable<SubTable_Character>().tableItem_Dic.Values) Add_Character(character);
        foreach (SubTableItem_Artifact artifact in p_Table.Get_SubTable<SubTable_Artifact>().tableItem_Dic.Values)
            Add_Under(NotiInfoId.MainMenu_Artifact_EnableUpgrade, artifact.EnableUpgradeNotiId);
        foreach (SubTableItem_GrowthRewardGroup group in p_Table.Get_SubTable<SubTable_GrowthRewardGroup>().tableItem_Dic.Values)
            Add_Under(NotiInfoId.MainMenu_GrowthReward, group.id);
        // Comes after the groups, because an item hangs under the dot named by its groupId.
        foreach (SubTableItem_GrowthRewardItem item in p_Table.Get_SubTable<SubTable_GrowthRewardItem>().tableItem_Dic.Values)
            Add_Under(item.groupId, item.id);
    }

    /// <summary>
    /// Links the fixed dots into two trees, one under MainMenu and one under MainMenu_Playable.
    /// Dots named in neither, such as MainMenu_Attendance, stand alone.
    /// </summary>
    private void Link_Menus()
    {
        Apply_AddChildren(
            NotiInfoId.MainMenu,
            NotiInfoId.MainMenu_Inbox, NotiInfoId.MainMenu_SecretMarket, NotiInfoId.MainMenu_ParentNotice, NotiInfoId.MainMenu_RecaptureMission,
            NotiInfoId.MainMenu_Dragon, NotiInfoId.MainMenu_Achievement, NotiInfoId.MainMenu_DailyQuest, NotiInfoId.MainMenu_Artifact,
            NotiInfoId.MainMenu_Search, NotiInfoId.MainMenu_Shop, NotiInfoId.MainMenu_JourneyReward, NotiInfoId.MainMenu_RankingPVPReward,
            NotiInfoId.MainMenu_Guild);
        // A key on MainMenu_Notice thus lights MainMenu_ParentNotice and through it MainMenu, if
        // none of them is disabled.
        Apply_AddChildren(NotiInfoId.MainMenu_ParentNotice, NotiInfoId.MainMenu_Notice, NotiInfoId.MainMenu_NoticeEvent);
        Apply_AddChildren(NotiInfoId.MainMenu_Dragon, NotiInfoId.HudTab_Dragon_Common, NotiInfoId.HudTab_Dragon_Uncommon);
        Apply_AddChildren(NotiInfoId.MainMenu_Search, NotiInfoId.HudTab_Search_Dragon, NotiInfoId.HudTab_Search_Artifact);
        Apply_AddChildren(NotiInfoId.MainMenu_Shop, NotiInfoId.HudTab_Shop_Product, NotiInfoId.HudTab_Shop_Charge);
        Apply_AddChildren(NotiInfoId.MainMenu_Guild, NotiInfoId.HudTab_GuildMain, NotiInfoId.HudTab_GuildBoss);
        Apply_AddChildren(
            NotiInfoId.MainMenu_Playable,
            NotiInfoId.MainMenu_DailyBoss, NotiInfoId.MainMenu_DealBoss, NotiInfoId.MainMenu_JourneyStage, NotiInfoId.MainMenu_RankingPVPStage,
            NotiInfoId.MainMenu_GuildPlayble);
        Apply_AddChildren(NotiInfoId.MainMenu_GuildPlayble, NotiInfoId.HudTab_GuildBossPlayble);
    }

    /// <summary>
    /// Characters of other types get no dot.
    /// </summary>
    private void Add_Character(SubTableItem_Character p_Character)
    {
        switch (p_Character.characterType)
        {
            case CharacterType.Common:
                // A common dragon uses its plain id as dot id.
                Add_Under(NotiInfoId.HudTab_Dragon_Common, p_Character.id);
                // Created without a parent, so it lights nothing above it, unlike the evolution
                // dot of an uncommon dragon.
                Apply_Create(p_Character.EnoughCharForEvolNotiId);
                break;
            case CharacterType.Uncommon:
                Add_Under(NotiInfoId.HudTab_Dragon_Uncommon, p_Character.NewCharacterNotiId);
                Add_Under(NotiInfoId.MainMenu_Dragon_EnableUpgrade, p_Character.EnableUpgradeNotiId);
                Add_Under(NotiInfoId.MainMenu_Dragon_EnableUpgrade, p_Character.EnoughCharForEvolNotiId);
                break;
        }
    }

    private void Add_Under(string p_ParentNotiInfoId, string p_NotiInfoId)
    {
        // The result is ignored on purpose: false just says that the dot exists, and the link may
        // still be missing.
        Apply_Create(p_NotiInfoId);
        Apply_AddChildren(p_ParentNotiInfoId, p_NotiInfoId);
    }
}
