/*
 * Holds the fixed settings of the build: its versions and the three lists of launch steps.
 * JGameStarter reads the lists from ROzureduraConfig.Instance and turns each name into a step
 * through JResources.
 */
namespace ROzuredura;

/// <summary>What this build ships. Its only server is the one that the game starts itself.</summary>
public static class ShippedConfig
{
    /// <summary>
    /// An entry in the lists is a class name and also the name of that step's template, so a new
    /// step needs a template named after its class. The order in a list is the order of running, so
    /// moving an entry changes what has been done before it.
    /// </summary>
    [Template(nameof(ROzureduraConfig))]
    private static Node Template() => new(nameof(ROzureduraConfig))
    {
        new ROzureduraConfig
        {
            ignoreServerClose = false,
            tableVersion = "1.0",
            clientVersion = "1.0.0",
            bundleVersionCode = "1",
            jGameStarterStepLogoSplash_Prefab_List =
            [
                nameof(JGameStarterStep_JResources), nameof(JGameStarterStep_TitleMusicStart), nameof(JGameStarterStep_OwnServer),
            ],
            jGameStarterStep_Prefab_List =
            [
                nameof(JGameStarterStep_Doza_Init), nameof(JGameStarterStep_Doza_GetCountry), nameof(JGameStarterStep_DozaIAP_Init),
                nameof(JGameStarterStep_CountrySelectionForTester), nameof(JGameStarterStep_ServerSelectionForTester),
                nameof(JGameStarterStep_ROzureduraXmlInit), nameof(JGameStarterStep_TitleLogoShow), nameof(JGameStarterStep_Agreement),
                nameof(JGameStarterStep_GlobalAccount), nameof(JGameStarterStep_ServerInfo), nameof(JGameStarterStep_ServerTable),
                nameof(JGameStarterStep_LinkOldAccountToDoza), nameof(JGameStarterStep_LogIn), nameof(JGameStarterStep_PlatformLogIn_GooglePlay),
            ],
            jGameStarterStepAfterButton_Prefab_List = [nameof(JGameStarterStep_InitChat), nameof(JGameStarterStep_AfterLogIn)],
        },
    };
}
