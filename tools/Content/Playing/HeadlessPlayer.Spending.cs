/*
 * Turns what the player has gathered into strength. One pass first grows dragons, then settles the
 * team, then spends on levels, skills, artifacts and dresses. The steps share the same purse and
 * copies, so an earlier step has first claim on them. Scarce goods are held back by sets of saved
 * asset ids, which live for one call. Loops over levels are capped or end at the first refusal.
 */
namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>
    /// The cap bounds each run of level-ups in a single pass; what is left waits for the next pass.
    /// Six dragons stand for two league teams of three.
    /// </summary>
    private const int MaxStepsAtOnce = 200, LeagueDragons = 6;

    private IEnumerable<DataEvolutionSet> UncommonLines =>
        Dragons.dataEvolSet_Dic.Values.Where(line => line is { CharacterType: CharacterType.Uncommon, HasCharacter: true });

    /// <summary>
    /// The order matters. Copies are taken apart after evolving and awakening have had their use of
    /// them, and the team is arranged before levelling, which reads the campaign preset.
    /// </summary>
    private void SpendAll()
    {
        Evolve();
        Awaken();
        TakeApart();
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
        // The campaign team and up to three common dragons, taken from the end of the id order
        // among those held.
        List<DataCharacter> students =
        [
            .. Dragons.Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List.Select(id => Dragons.Get_DataCharacter(id)!),
            .. CommonDragonsHeld.Reverse().Take(3),
        ];
        for (int i = 0; i < MaxStepsAtOnce; i++)
        {
            // Chosen anew after each level, so the students rise together: from levels 12, 14 and
            // 15, the first is taught twice before the second can get a turn.
            if (students.Where(dragon => !dragon.IsLimitLevel && !dragon.IsMaxLevel).MinBy(dragon => dragon.Level) is not { } next) return;
            // If the one furthest behind cannot be taught, nobody ahead of him is taught instead.
            if (ActionItem_Character_LevelUp.Run(Player, Now, next.characterId).actionResultType != ActionResultType.Success) return;
        }
    }

    /// <summary>Six dragons make the two teams of a league; those who stay at home learn the basics.</summary>
    private void TeachReserve()
    {
        // Covers the ranks after the team's places up to the sixth. Each learns until he has half
        // the level of the best: with the best at 40, lessons stop at 20.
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
            // An empty message means that no condition stands in the way of the next level.
            for (int i = 0; i < MaxStepsAtOnce && !item.IsMaxLevel && item.Get_TermsMessage() == ""; i++)
            {
                AssetMoney price = item.Get_PriceToNextLevel();
                // Gold may go up to a third of the purse, so a price of 100 needs 300; other
                // assets may be spent to the last. Too high a price ends this item, not the visit.
                if (price.Count * (price.assetId == AssetId.Asset_Gold ? 3 : 1) > CountOf(price.assetId)) break;
                if (ActionItem_Goddess_ShopItemLevelUp.Run(Player, Now, item.id).actionResultType != ActionResultType.Success) break;
                Meet($"lab {item.subTableItem.StrName}");
            }
        }
    }

    /// <summary>As far as each line goes. Later copies are kept for its awakening.</summary>
    private void Evolve()
    {
        // The last entry of a line is its final form. While none of it is held, lower stages may
        // evolve; once it is, they are left alone.
        IEnumerable<DataCharacter> stages = Dragons.dataCharacter_Dic.Values.Where(
            stage => stage is { count: > 0, CharSubTableItem.characterType: CharacterType.Uncommon }
                && stage.DataEvolSet.DataCharacter_List[^1].count == 0);
        foreach (DataCharacter stage in stages.Where(stage => stage.IsPossibleEvolutionUp(Now)).ToList())
            if (ActionItem_Character_EvolutionUp.Run(Player, Now, stage.characterId).createdDataCharacter is { } grown)
            {
                Meet(grown);
                Meet("evolution");
            }
    }

    /// <summary>Whoever is fully grown wakes up further, and takes the first skill that is offered.</summary>
    private void Awaken()
    {
        if (!Knows("Awakening")) return;
        foreach (DataEvolutionSet line in UncommonLines)
        {
            while (line is { RarityId: RarityId.Epic or RarityId.Legendary, IsMaxAwakeningLevel: false }
                && ActionItem_Character_AwakeningLevelUp.Run(Player, Now, line.evolSetId).actionResultType == ActionResultType.Success)
                Meet($"awakening {line.evolSetId} {line.awakeningLevel}");
            // One skill slot for each level awakened, so level 3 looks at slots 0 to 2. A negative
            // index marks a slot without a choice, and skills already chosen are not touched.
            for (int i = 0; i < line.awakeningLevel; i++)
                if (line.awakeningSKillIndexList[i] < 0) ActionItem_Character_SelectAwakeningSkill.Run(Player, Now, line.evolSetId, i, 0);
        }
    }

    /// <summary>Copies that can help nobody to grow become dreams.</summary>
    private void TakeApart()
    {
        foreach (DataEvolutionSet line in UncommonLines)
        {
            DataCharacter last = line.DataCharacter_List[^1];
            // Copies are still needed while the final form is missing, or while an epic or
            // legendary line can awaken further.
            if (last.count == 0 || line is { RarityId: RarityId.Epic or RarityId.Legendary, IsMaxAwakeningLevel: false }) continue;
            // One copy of the final form stays: with 3 of it and 2 of an earlier stage, 2 + 2 = 4
            // are spare.
            List<string> spare = [.. line.DataCharacter_List.SelectMany(stage =>
                Enumerable.Repeat(stage.characterId, stage == last ? stage.count - 1 : stage.count))];
            if (spare.Count > 0) ActionItem_Character_Extraction.Run(Player, Now, spare);
        }
    }

    /// <summary>Stones that the team has no use for are good for the others, who fight in leagues and lairs or lend a master their strength.</summary>
    private void LearnSkills()
    {
        // Stones reserved for the team during this call. Dragons come in order of rank with
        // companions last, so a reservation binds those further down.
        HashSet<string> saved = [];
        IEnumerable<DataCharacter> companions = UncommonLines.Where(static line => line.HasMaster).Select(static line => line.Get_BestDataCharacter()!);
        foreach ((int rank, DataCharacter dragon) in GetBestDragons().Concat(companions).Index())
        {
            string stone = dragon.CharSubTableItem.mainAttributeId;
            if (saved.Contains(stone)) continue;
            // A refused level ends that skill alone; the other skills and stages of the line still
            // get their turn.
            foreach (DataCharacter stage in dragon.DataEvolSet.DataCharacter_List)
                for (int i = 0; i < stage.dataSkill_List.Count; i++)
                    for (int n = 0; n < MaxStepsAtOnce && stage.dataSkill_List[i].isEnableLevelUp; n++)
                        if (ActionItem_Character_SkillLevelUp.Run(Player, Now, stage.characterId, i).actionResultType != ActionResultType.Success)
                            break;
            // Reserves the stone if a team dragon has a skill that could still rise but cannot be
            // paid for. Skills at their maximum or present limit reserve nothing, as saving would
            // not help them now.
            if (rank < Dragons.UncommonCapacity && dragon.DataEvolSet.DataCharacter_List.Exists(static stage => stage.count > 0
                && stage.dataSkill_List.Exists(static skill => skill is { IsMaxLevel: false, IsLimitLevel: false } && !skill.IsEnoughLevelUpCost())))
                saved.Add(stone);
        }
    }

    /// <summary>
    /// Raises each artifact held by one level at most in a pass, and just when both kinds of cost
    /// are covered.
    /// </summary>
    private void Polish()
    {
        foreach (DataArtifact artifact in Player.Get_SubPlayerData<SubPlayerData_Artifact>().dataArtifact_Dic.Values.Where(artifact => artifact.Has))
        {
            Meet($"artifact {artifact.SubTableItem.StrName}");
            if (artifact.IsEnough_LevelUpCostCount() && artifact.IsEnough_LevelUpCostAsset())
                ActionItem_Artifact_LevelUp.Run(Player, Now, artifact.artifactId);
        }
    }

    /// <summary>A new dress goes before a better one.</summary>
    private void Dress()
    {
        if (!Knows("GoddessCloth")) return;
        HashSet<string> saved = [];
        var wardrobe = Player.Get_SubPlayerData<SubPlayerData_GoddessCloth>();
        // False sorts before true, so dresses at level 0 come first. The order is fixed when the
        // loop begins and does not shift as levels rise.
        foreach (DataGoddessCloth cloth in wardrobe.dataCloth_Dic.Values.OrderBy(cloth => cloth.level > 0))
        {
            List<Asset> price = cloth.Get_CostAsset_List(cloth.level);
            if (cloth.level >= cloth.SubTableItem.maxLevel || price.Exists(part => saved.Contains(part.assetId))) continue;
            // A new dress reserves its assets before it is known whether he can pay. If it costs
            // an asset that he is short of, a later dress needing the same asset waits, even if it
            // is cheaper.
            if (cloth.level == 0) saved.UnionWith(price.Select(part => part.assetId));
            if (!Wallet.IsEnough_Asset(price, out _)) continue;
            if (ActionItem_GoddessCloth_LevelUp.Run(Player, Now, cloth.id).actionResultType == ActionResultType.Success)
                Meet($"cloth {cloth.id}");
        }
    }
}
