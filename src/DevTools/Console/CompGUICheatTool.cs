/*
 * Fills the labels of the console's first page whenever the component is enabled, taking versions
 * from the game configuration and the root table, country and server codes from the player, the
 * market platform and the web layer. The values are read once per enabling, so a change made while
 * the page stays open shows only after it is closed and opened again.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The console's first page: which game this is, what is tried most, and ways to everything else.</summary>
public sealed partial class CompGUICheatTool : Component
{
    public required Text clientVersionText, tableVersionText, bundleCodeText, StartCountryText, SelectCountryText, SelectServerText, ConnectServerText;

    public required Button showReportButton, refreshActionButton, addTime1minuteButton, addTime1hourButton, addTime1dayButton, addTime10dayButton;
    public required Button invincibleButton, tutorialCompleteButton, contentsUnlockAllButton, dailyBossUnlockAllButton;
    public required Button stageClear1Button, stageClear2500Button, stageClearMoreButton, killAllyButton, killEnemyButton;
    public required Button addGoodsButton, addDraonButton, growDragonButton, essenceButton, skinButton, guildButton, baseSettingButton;
    public required Button commonDragonDeleteAllButton, eggButton, autoPlayButton, serverFunctionButton, etcButton;

    /// <summary>Opens and closes the page.</summary>
    public required Button cheatActiveButton;

    protected override void WhenEnabled()
    {
        ROzureduraConfig config = ROzureduraConfig.Instance;
        // The page can be opened before a login: the player is read only once loaded, and
        // otherwise its country and server labels become empty, which also clears what an earlier
        // enabling had written.
        PlayerData? player = JPlayerDataManager.IsLoadedMyPlayerData ? JPlayerDataManager.MyPlayerData : null;
        clientVersionText.text = config.clientVersion;
        bundleCodeText.text = config.bundleVersionCode.ToString(CultureInfo.InvariantCulture);
        tableVersionText.text = JTableManager.RootTable?.tableVersion ?? "";
        (StartCountryText.text, SelectServerText.text) = (player?.createdCountry ?? "", player?.createdServerCode ?? "");
        SelectCountryText.text = JMarketPlatform.IsNull ? "" : JMarketPlatform.Instance.countryCode;
        ConnectServerText.text = JWWW.Instance.PhysicalServerCode;
    }
}
