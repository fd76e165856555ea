/*
 * Builds the node tree of the campaign: the controller, its battle components, the canvas with the
 * field buttons, the camera and the UI parts. Buttons, icon and canvas are made first, because the
 * same instances are placed under the UI node and handed to the components that use them. The
 * finished root is returned to the template system, which knows it by the path in the attribute.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_Campaign
{
    /// <summary>Nobody is dropped behind the menu or into the sky.</summary>
    private const float MenuMargin = 4.4f, SkyMargin = 11.5f;

    /// <summary>
    /// Shared by the combining of dragons and the spawning of eggs, so that both let dragons land
    /// in the same area around LandingCenter.
    /// </summary>
    private const float LandingBreadth = 3.2f, LandingDepth = 2.8f;

    /// <summary>So far up the road that egg and chest lie before everybody who lands.</summary>
    private static readonly Vector3 LandingCenter = new(0, 0, -0.8f);

    [Template("BattleController/BattleController_Campaign_Prefab")]
    private static Node Template()
    {
        var canvas = new Canvas { order = -10 };
        // Each button is made once and used twice: its node hangs in the UI below, and the button
        // itself is given to the egg or chest component. Replacing only one of the two would leave
        // a visible place without effect.
        Button egg = FieldButton("EggButton", RectShape.At(1, 0, -28, 236, 150, 170)),
            chest = FieldButton("TreasureBoxButton", RectShape.At(0, 0, 50, 236, 122, 130)); // beside the arrow that folds the guild's talk
        Node debuff = Kit.Icon("EggDebuff", RectShape.At(1, 0, -12, 400, 64, 64), "Poison");
        // The icon gets its own button so that it can be tapped; the egg component receives the
        // whole node as its debuff icon.
        debuff.Add(new Button());
        var ui = new Node("UI", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { canvas, egg.Node, chest.Node, debuff };
        // Needs a variable of its own because LateTap, added right after it, takes the controller
        // as its argument.
        var campaign = new CompBattleController_Campaign { uiCanvas = canvas };
        // The components find each other through this common root: the controller looks in it for
        // the menu, the rush display and both result panels. Leaving one of those out makes its
        // field null, and the code then skips that display.
        var root = new Node("BattleController_Campaign")
        {
            campaign, new LateTap(campaign), new JUI_AssignCameraToCanvasByLayer(),
            new CompBattleGoodPartySpawn(), new CompBattleEvilPartySpawn(), new CompBattleDrag { topMargin = SkyMargin, bottomMargin = MenuMargin },
            new CompBattleDragonCombine { spawnCenter = LandingCenter, spawnRandomRangeX = LandingBreadth, spawnRandomRangeZ = LandingDepth },
            new CompBattleDragonDataRefresher(), new CompBattleCommonDragonScaler(), new CompBattleStature(), new CompBattleBlows(),
            new CompBattleCheer(), new CompBattleCloseUp(), new CompBattleFirstWords(), new CompBattleStatistics(),
            new CompBattleBoundingBox(), new CompBattleShotParticleMaterialAlpha(),
            new CompBattleEggSpawn
            {
                eggSpawnButton = egg, debuffInfoIcon_Go = debuff, spawnCenter = LandingCenter, spawnRandomRangeX = LandingBreadth, spawnRandomRangeZ = LandingDepth,
                eggReady = new(EggTemplate.Ready), eggFlight = new(EggTemplate.Flight), eggTrail = new(EggTemplate.Trail),
                eggBurst = new(EggTemplate.Burst), eggBreak = new(EggTemplate.Break),
            },
            new CompBattleTreasureBox
            {
                treasureBoxOpenButton = chest,
                treasureBox = new(TreasureBoxTemplate.Box), openEffect = new(TreasureBoxTemplate.Open), goldEffect = new(TreasureBoxTemplate.Gold),
                gemEffect = new(TreasureBoxTemplate.Gem),
            },
            new JAudio_ClipHolder { jAudioClip_List = [new() { name = "Meadow", audioType = JAudio.AudioType.BGM, loop = true }] },
            new CompBattleUIHurryUp(), new CompBattleUIBossEntrance(), new CompBattleUIRush(), new CompBattleUIResultSuccess_Campaign(), new CompBattleUIResultFail_Campaign(),
            ui,
        };
        root.Add(new CompBattleGameCamera_SkyAndGround());
        // Each of these calls gets both nodes, the root and the UI node that already hangs under
        // it, and so can add to either. They need the finished root, hence their place after the
        // initializer.
        CompBattleUIAsset.Add(root, ui);
        CompBattleUILevelInfo.Add(root, ui);
        CompBattleUIStageInfo.Add(root, ui);
        CompBattleUITeamPower.Add(root, ui);
        CompBattleUICapacity.Add(root, ui);
        CompBattleUISpawnEnergy.Add(root, ui);
        CompBattleUIBossHpBar.Add(root, ui);
        CompBattleUIRecommendComeback.Add(root, ui);
        CompBattleUIEggDebuffMessage.Add(root, ui);
        CompBattleUIMenu.Add(root, ui);
        CompBattleUICombineHint.Add(root, ui);
        return root;
    }

    /// <summary>Nothing to see or to hear: what is touched stands on the field behind it.</summary>
    private static Button FieldButton(string p_Name, RectShape p_Rect)
    {
        var button = new Button();
        // The node is not kept, since it can be reached through button.Node once the button is
        // attached. Its name is also passed to the guide target, so renaming a button changes that
        // as well.
        _ = new Node(p_Name, p_Rect)
        {
            button, new JAudio_ButtonSoundPlayer { useCustom = true }, new Image { color = Color.Clear }, Kit.GuideTarget(p_Name)
        };
        return button;
    }
}
