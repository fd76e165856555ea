/*
 * Chooses who fights for the headless player and who accompanies whom. GetFighters turns the saved
 * campaign team and the held common dragons into Fighter values, which PlayStage hands to the
 * battle estimate. ArrangeTeam, Form and FindCompanions start from the ranking of GetBestDragons
 * and change the player's state only by running action items. FindCompanions takes its masters
 * from that ranking and not from the saved team, so the two agree only while the saved team
 * matches the ranking.
 */
namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>All who fight in the campaign now.</summary>
    public List<Fighter> GetFighters() => [.. GetTeam(TeamPresetId.Campaign), .. GetCommonDragons()];

    private List<Fighter> GetTeam(string presetId) =>
        [.. Dragons.Get_DataTeamPreset(presetId)!.CharacterId_List.Select(id => ToFighter(Dragons.Get_DataCharacter(id)!, presetId, 1))];

    /// <summary>Only as many common dragons fight as there is room for.</summary>
    private List<Fighter> GetCommonDragons()
    {
        // The room is shared by all held kinds, which are served from the end of
        // CommonDragonsHeld. With room for 10 and counts of 4 and 9 from the end, the fighters are
        // 4 and then 6.
        int room = Dragons.GetCommonCapacity(Now);
        List<Fighter> fighters = [];
        foreach (DataCharacter dragon in CommonDragonsHeld.Reverse())
        {
            int count = Math.Min(room, dragon.count);
            if (count <= 0) break;
            fighters.Add(ToFighter(dragon, TeamPresetId.Campaign, count));
            room -= count;
        }
        return fighters;
    }

    private static Fighter ToFighter(DataCharacter dragon, string presetId, int count) =>
        new(StatRevisionManager.Instance.ToRevisionStat(dragon.Get_Stat(presetId)), dragon.Level, dragon.CharSubTableItem.mainAttributeId, count);

    /// <summary>The strongest stages of different lines, best first.</summary>
    public List<DataCharacter> GetBestDragons() => [.. Dragons.dataEvolSet_Dic.Values
        .Where(line => line is { CharacterType: CharacterType.Uncommon, HasCharacter: true, HasMaster: false })
        .Select(line => line.Get_BestDataCharacter()!)
        .OrderByDescending(dragon => dragon.Get_Stat(TeamPresetId.Campaign).Get_PowerAmount(_table))];

    /// <summary>Whoever has no place in the team accompanies somebody who has.</summary>
    private void FindCompanions()
    {
        if (!Knows("Servant")) return;
        // Skipping the first UncommonCapacity dragons keeps the masters below out of the queue.
        // The best free dragon comes out first, and it is gone from the queue even when the
        // binding fails.
        Queue<DataCharacter> free = new(GetBestDragons().Skip(Dragons.UncommonCapacity).Where(dragon =>
            !dragon.DataEvolSet.HasServant && dragon.CharSubTableItem.starCount >= _table.Get_ConfigInt(ConfigId.ServantNeedStar)));
        foreach (DataEvolutionSet master in GetBestDragons().Take(Dragons.UncommonCapacity).Select(dragon => dragon.DataEvolSet))
        {
            foreach (DataServantSlot slot in master.dataServantSlot_Array.Where(slot => slot.isOpen))
            {
                if (!slot.IsEquiped && free.TryDequeue(out DataCharacter? companion)
                    && ActionItem_Character_Bind.Run(Player, Now, master.evolSetId, companion.DataEvolSet.evolSetId, slot.Index).actionResultType == ActionResultType.Success)
                    Meet("companion");
                // A slot is enhanced only once all skills of its master are at their highest
                // level, with one attempt for each open slot in a call.
                if (master.IsMaxLevelAllSkill() && !slot.IsMaxLevel)
                    ActionItem_Character_EnhanceServantSlot.Run(Player, Now, master.evolSetId, slot.Index);
            }
        }
    }

    /// <summary>The best who may come along. Two teams of a league share nobody.</summary>
    private void Form(string presetId, int skip = 0)
    {
        int size = Dragons.Get_UncommonEnterMaxCount(TeamPresetId.ToModeId(presetId));
        List<string> best = [.. GetBestDragons().Skip(skip).Take(size).Select(dragon => dragon.characterId)];
        // The order counts here, so the same dragons in another order are saved again.
        if (!best.SequenceEqual(Dragons.Get_DataTeamPreset(presetId)!.CharacterId_List))
            ActionItem_Character_SaveTeam.Run(Player, Now, presetId, best);
    }

    private void ArrangeTeam()
    {
        List<string> best = [.. GetBestDragons().Take(Dragons.UncommonCapacity).Select(dragon => dragon.characterId)];
        // Compared as sets, unlike in Form: a mere change of rank among the same dragons saves
        // nothing.
        if (!best.ToHashSet().SetEquals(Dragons.Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List))
            ActionItem_Character_SaveTeam.Run(Player, Now, TeamPresetId.Campaign, best);
    }
}
