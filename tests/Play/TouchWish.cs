/*
 * Makes one of six campaign moves at random by calling the battle, its menu or a setting directly,
 * and returns words for what it tried. IsPossible has to hold right before Make, which casts the
 * current battle to the campaign unchecked and would throw in another mode.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Play;

/// <summary>What the campaign does only when its stage allows it. A hand alone would seldom find the way to it.</summary>
internal sealed class TouchWish(OnlineGame p_Online, Random p_Random)
{
    public static bool IsPossible => CompBattleController.Instance is CompBattleController_Campaign && !JPop.IsPopWindowShow;

    public string Make()
    {
        var campaign = (CompBattleController_Campaign)CompBattleController.Instance!;
        CompBattleUIMenu menu = campaign.Node.Get<CompBattleUIMenu>()!;
        switch (p_Random.Next(6))
        {
            case 0:
                menu.FromGUI_OnRushButtonClicked();
                return "a rush";
            case 1:
                menu.Prepare_Comeback();
                return "the way home";
            case 2:
                // The argument is evaluated first, so the team is stored for that world before the
                // battle with the boss begins.
                campaign.GoDailyBossMode(Send_Team("DailyBoss_Neutral"), 0);
                return "a boss";
            case 3:
                campaign.GoDealBossMode(Send_Team(CompBattleController_DealBoss.OnlyWorldId));
                return "a duel";
            case 4: // as whoever changes his team
                campaign.Try_StageRestart();
                return "a new start";
            default:
                // Starts nothing by itself: it just switches the setting on.
                UserSettings.useRankingPVPAutoPlay.Value = true;
                return "the arena";
        }
    }

    /// <summary>
    /// Copies the campaign's team to the given world and hands the id back, so that the call can
    /// stand as an argument.
    /// </summary>
    private string Send_Team(string p_WorldId)
    {
        PlayerData player = p_Online.Game.PlayerData;
        List<string> team = player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign)!.CharacterId_List;
        ActionItem_Character_SaveTeam.Run(player, JTimer.Get_UTCNow(), p_WorldId, team);
        return p_WorldId;
    }
}
