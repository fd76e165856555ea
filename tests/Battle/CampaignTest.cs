/*
 * Builds the battlefield before a test runs: logs the player in, creates the campaign's controller
 * from its prefab and lets frames pass until the stage plays.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle;

/// <summary>A rich player in the middle of a stage that nothing ends, without helping hands.</summary>
public abstract class CampaignTest : GameTest
{
    protected CampaignTest()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay)!.Apply_Set(0);
        CompGUIWindowManager.Create();
        Campaign = JResources.Load(ResourceManager.GetPrefabPath_BattleController("Campaign"))!.Create().Get<CompBattleController_Campaign>()!;
        Campaign.stageTimeLimit = 3600;
        // Both holds carry this class's name, and a derived test can lift the first one by the
        // same label.
        Campaign.AddHoldSuccessAndFailStage(nameof(CampaignTest));
        Campaign.Add_HoldAutoCombineLabel(nameof(CampaignTest));
        Game.Until(() => Campaign.IsPlaying);
    }

    protected CompBattleController_Campaign Campaign { get; }

    protected T Part<T>() where T : Component => Campaign.Node.Get<T>()!;
}
