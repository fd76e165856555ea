/*
 * Follows one tutorial reward from the claim on the quest bar through the reward window to an
 * enabled actor that carries the rewarded dragon's id.
 */
using ROzuredura.Tests.Battle;

namespace ROzuredura.Tests.Screens.Quests;

public sealed class DragonRewardTests : CampaignTest
{
    [Fact]
    public void A_dragon_that_a_quest_brings_fights_at_once()
    {
        const string thimble = "dragon_neutral_rare_thimble_0";
        // The campaign preset is emptied first, so the dragon cannot already be part of it when
        // the reward arrives.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign)!.Apply_Set([]);
        var quests = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        quests.currentTutorialGroupIndex = 0;
        quests.Get_DataTutorial(0)!.progress = 4;
        CompGUITutorialQuest.SetActive(true);
        CompGUITutorialQuest.Instance.Refresh();
        Game.Wait(1);
        Game.Click("GUITutorialQuest/Claim");
        Game.Wait(0.7);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
        Game.Until(() => CompActor.enabledCompActor_Dic.Values.Any(actor => actor.PartyMember?.characterId == thimble), 10);
    }
}
