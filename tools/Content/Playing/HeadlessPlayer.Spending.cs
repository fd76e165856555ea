namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    private const int MaxStepsAtOnce = 200, LeagueDragons = 6;

    private void SpendAll()
    {
        Evolve();
        ArrangeTeam();
        FindCompanions();
        VisitLab();
        LevelUp();
        LearnSkills();
        Polish();
        Dress();
    }

    /// <summary>Whoever fights and is furthest behind learns first.</summary>
    private void LevelUp()
    {
        TeachReserve();
        List<DataCharacter> students =
        [
            .. Dragons.Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List.Select(id => Dragons.Get_DataCharacter(id)!),
            .. CommonDragonsHeld.Reverse().Take(3),
        ];
        for (int i = 0; i < MaxStepsAtOnce; i++)
        {
            if (students.Where(dragon => !dragon.IsLimitLevel && !dragon.IsMaxLevel).MinBy(dragon => dragon.Level) is not { } next) return;
            if (ActionItem_Character_LevelUp.Run(Player, Now, next.characterId).actionResultType != ActionResultType.Success) return;
        }
    }

    /// <summary>Six dragons make the two teams of a league; those who stay at home learn the basics.</summary>
    private void TeachReserve()
    {
        foreach (DataCharacter dragon in GetBestDragons().Take(LeagueDragons).Skip(Dragons.UncommonCapacity))
            for (int i = 0; i < MaxStepsAtOnce
                && dragon is { IsLimitLevel: false, IsMaxLevel: false }
                && dragon.Level * 2 < GetBestDragons()[0].Level; i++)
                if (ActionItem_Character_LevelUp.Run(Player, Now, dragon.characterId).actionResultType != ActionResultType.Success) return;
    }

    private void VisitLab()
    {
        if (!Knows("Lab")) return;
        foreach (DataGoddessShopItem item in Player.Get_SubPlayerData<SubPlayerData_GoddessShop>().DataGoddessShopItem_Dic.Values)
        {
            for (int i = 0; i < MaxStepsAtOnce && !item.IsMaxLevel && item.Get_TermsMessage() == ""; i++)
            {
                AssetMoney price = item.Get_PriceToNextLevel();
                if (price.Count * (price.assetId == AssetId.Asset_Gold ? 3 : 1) > CountOf(price.assetId)) break;
                if (ActionItem_Goddess_ShopItemLevelUp.Run(Player, Now, item.id).actionResultType != ActionResultType.Success) break;
                Diary.Tell($"lab {item.subTableItem.StrName}");
            }
        }
    }

    private void Evolve()
    {
        IEnumerable<DataCharacter> stages = Dragons.dataCharacter_Dic.Values
            .Where(stage => stage.count > 0 && stage.CharSubTableItem.characterType == CharacterType.Uncommon);
        foreach (DataCharacter stage in stages.Where(stage => stage.IsPossibleEvolutionUp(Now)).ToList())
            if (ActionItem_Character_EvolutionUp.Run(Player, Now, stage.characterId).createdDataCharacter is { } grown) Meet(grown);
    }

    private void LearnSkills()
    {
        foreach (DataCharacter dragon in GetBestDragons().Take(Dragons.UncommonCapacity))
            foreach (DataCharacter stage in dragon.DataEvolSet.DataCharacter_List)
                for (int i = 0; i < stage.dataSkill_List.Count; i++)
                    for (int n = 0; n < MaxStepsAtOnce && stage.dataSkill_List[i].isEnableLevelUp; n++)
                        if (ActionItem_Character_SkillLevelUp.Run(Player, Now, stage.characterId, i).actionResultType != ActionResultType.Success)
                            break;
    }

    private void Polish()
    {
        foreach (DataArtifact artifact in Player.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic.Values.Where(artifact => artifact.Has))
        {
            Diary.Tell($"artifact {artifact.SubTableItem.StrName}");
            if (artifact.IsEnough_LevelUpCostCount() && artifact.IsEnough_LevelUpCostAsset())
                ActionItem_Artifact_LevelUp.Run(Player, Now, artifact.artifactId);
        }
    }

    private void Dress()
    {
        if (!Knows("GoddessCloth")) return;
        foreach (DataGoddessCloth cloth in Player.Get_SubPlayerData<SubPlayerData_GoddessCloth>().dataCloth_Dic.Values)
        {
            if (cloth.level >= cloth.SubTableItem.maxLevel || !Wallet.IsEnough_Asset(cloth.Get_CostAsset_List(cloth.level), out _)) continue;
            if (ActionItem_GoddessCloth_LevelUp.Run(Player, Now, cloth.id).actionResultType == ActionResultType.Success)
                Diary.Tell($"cloth {cloth.id}");
        }
    }
}
