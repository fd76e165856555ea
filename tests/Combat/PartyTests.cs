/*
 * Checks how party members are made from the player's dragons and from stage data, and how parties
 * and sides sum them up. PartyMember.Create and Create_EvilPartyMember turn data into fighters;
 * Party and Ally then answer questions about who lives and how strong they are. The servant test
 * goes the whole way by hand, from binding a servant through pools and spawning to the shot it
 * fires, because the order of those steps matters.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Combat;

public sealed class PartyTests : CombatTest
{
    private static SubPlayerData_Character Dragons => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    [Fact]
    public void A_team_fights_as_the_player_raised_it()
    {
        // An owned dragon at the end of its evolution is taken.
        DataCharacter dragon = Dragons.dataCharacter_Dic.Values.First(
            static dragon => dragon is { count: > 0, CharSubTableItem.characterType: CharacterType.Uncommon }
            && !dragon.IsExistNextEvolution());
        PartyMember plain = PartyMember.Create(dragon);
        Assert.Equal(
            (dragon.Level, dragon.Get_StatForMode().MaxHp, dragon.CharSubTableItem.modelResourceName),
            (plain.level, plain.hp, plain.modelResourceName));

        dragon.DataEvolSet.awakeningLevel = 1;
        PartyMember awakened = PartyMember.Create(dragon);
        // Uids are given out in order, so no other member may be created between these two.
        Assert.Equal((plain.uid + 1, dragon.DataEvolSet.SubTableItem.awakeningModelName), (awakened.uid, awakened.modelResourceName));
        Assert.NotNull(Stage.Current.Templates.Find(awakened.ActorPrefabPath));
    }

    [Fact]
    public void A_servant_fights_beside_its_master_with_its_own_strength()
    {
        // Several dragons can share one evolution line, so Distinct makes sure that master and
        // servant come from two different ones.
        DataEvolutionSet[] lines = [.. Dragons.dataCharacter_Dic.Values.Where(static dragon => dragon is { count: > 0, CharSubTableItem.characterType: CharacterType.Uncommon }).Select(static dragon => dragon.DataEvolSet).Distinct().Take(2)];
        DataServantSlot slot = lines[0].dataServantSlot_Array[1];
        slot.isOpen = true;
        // The slot is opened and bound before the master is created, since the member takes its
        // servants over from the slots.
        slot.Apply_Bind(lines[1]);
        PartyMember master = PartyMember.Create(lines[0].Get_BestDataCharacter()!);
        (master.myAlly, master.enemyAlly) = (AllyFlagsType.Good, AllyFlagsType.Evil);
        // A servant keeps the index of its slot: slot 0 was left unbound and slot 1 was filled.
        Assert.Null(master.servant_Array[0]);
        Servant servant = master.servant_Array[1]!;

        // This actor is not added through the skirmish, so the pools for master and servant have
        // to be made here before anything is spawned from them.
        JPool.Create_Pool(master.ActorPrefabPath, 1);
        JPool.Create_Pool(servant.PrefabPath, 1);
        // A target that cannot be hurt stays until the servant has fired.
        Place(Monster, AllyFlagsType.Evil, 0, 4).ForceNoDamage = true;
        CompActor actor = JPool.Spawn(
            master.ActorPoolName, default, System.Numerics.Quaternion.Identity, System.Numerics.Vector3.One)!.Node.Get<CompActor>()!;
        actor.Init(master);
        Game.Frames(3);
        actor.Play_Weapon();
        Game.Until(static () => CompShot.enabledCompShot_List.Exists(static shot => shot.attackInfo.damageCreateType == DamageCreateType.Servant));
        AttackInfo attack = CompShot.enabledCompShot_List.Find(
            static shot => shot.attackInfo.damageCreateType == DamageCreateType.Servant)!.attackInfo;
        // The damage comes from the servant's own stat and the share of this shot, not from the
        // master's strength.
        Assert.Equal(servant.stat.DamagePerSec * attack.calcDamageRatioPerShotSelf, attack.damageInfo.damage, 0.01f);

        // Fetched before the despawn, as the check below needs the companion after it has left its
        // master.
        JPoolObject companion = actor.servantInfo_Array[1]!.compWeaponSlot.Node.Get<JPoolObject>()!;
        // The layer is changed on purpose: going back to the pool must undo it, or the next master
        // would get a companion on the wrong layer.
        actor.IsDefaultLayer = false;
        JPool.Despawn(actor.Node.Get<JPoolObject>()!.id);
        Assert.Equal((false, LayerType.Default), (companion.isSpawned, companion.Node.Get_LayerType()));
    }

    [Theory]
    [InlineData(1.5f, 15)]
    [InlineData(0.33f, 3)]
    public void Enemies_grow_with_their_stage(float p_LevelMultiply, int p_Level)
    {
        StageTotalInfo stage = JTableManager.RootTable!.Get_StageTotalInfo("Campaign_Neutral", 0)!;
        stage.baseLevel = 10;
        PartyMember enemy = PartyMember.Create_EvilPartyMember(
            new() { characterId = Monster, levelMultiply = LongFloat.Create(p_LevelMultiply) },
            stage);
        Assert.Equal((p_Level, AllyFlagsType.Evil, false), (enemy.level, enemy.myAlly, enemy.isUser));
    }

    [Fact]
    public void Only_the_living_keep_a_party_in_the_fight()
    {
        CompActor comer = Skirmish.Add(Dragon, AllyFlagsType.Good, default, p_AliveDelay: 0.5f);
        Party party = new() { partyMember_List = [comer.partyMember!] };
        var side = new Ally();
        // A side without parties counts as dead, and so does one whose members have not yet
        // arrived.
        Assert.True(side.IsAllDeath);
        side.party_List.Add(party);
        Assert.True(side.IsAllDeath);
        // The list by type already contains the member who is still on the way.
        Assert.Single(side.Get_PartyMemberList_ByCharacterType(CharacterType.Common, true));
        Game.Wait(0.6);
        Assert.False(side.IsAllDeath);
        Assert.Equal([comer.partyMember!], side.Get_PartyMemberList_ByCommonGrade(0));
    }

    /// <summary>Beyond 16777216 a single no longer counts by ones.</summary>
    [Fact]
    public void Power_is_added_as_exactly_as_it_is_shown_over_the_field()
    {
        PartyMember[] team = [.. Enumerable.Range(0, 3).Select(i => Place(Dragon, AllyFlagsType.Good, i).partyMember!)];
        (team[0].powerAmount, team[1].powerAmount, team[2].powerAmount) = (16777216, 1, 1);
        // Added one after another as singles, 16777216 + 1 rounds back to 16777216, and so does
        // the second step. Summing as double would give 16777218, as would adding the two ones
        // first, so both type and order matter.
        Assert.Equal(16777216, new Party { partyMember_List = [.. team] }.PowerAmount);
        // The same three values spread over three parties must round in the same way on the level
        // of the side.
        Assert.Equal(16777216, new Ally { party_List = [.. team.Select(static member => new Party { partyMember_List = [member] })] }.PowerAmount);
    }
}
