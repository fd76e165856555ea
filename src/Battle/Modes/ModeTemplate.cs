namespace ROzuredura;

/// <summary>What every battle beside the campaign is made of. A mode lists the counters that it wants over the field.</summary>
internal static class ModeTemplate
{
    /// <summary>Nobody is dropped below the screen or into the sky.</summary>
    private const float FootMargin = 2.5f, SkyMargin = 11.5f;

    /// <summary>The team of the mode against the waves of its stage; common dragons stay at home.</summary>
    public static Node Create_ForWaves(CompBattleController_Mode p_Controller, string p_Music, params ReadOnlySpan<Action<Node, Node>> p_Widgets)
    {
        Node root = Create(p_Controller, p_Music, [.. p_Widgets, CompBattleUITeamPower.Add, CompBattleUIBossHpBar.Add]);
        root.Get<CompBattleGameCamera_SkyAndGround>()!.tilt = BattleView.BossTilt;
        return root.With(
            new CompBattleGoodPartySpawn { useCommonDragon = false }, new CompBattleEvilPartySpawn(),
            new CompBattleDrag { topMargin = SkyMargin, bottomMargin = FootMargin }, new CompBattleStature(), new CompBattleUIBossEntrance { musicName = null });
    }

    /// <summary>Without anybody in it: the mode itself leads both sides onto the field.</summary>
    public static Node Create(CompBattleController_Mode p_Controller, string p_Music, params ReadOnlySpan<Action<Node, Node>> p_Widgets)
    {
        var canvas = new Canvas { order = -10 };
        var ui = new Node("UI", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UI) { canvas };
        p_Controller.uiCanvas = canvas;
        var root = new Node(p_Controller.GetType().Name)
        {
            p_Controller, new JUI_AssignCameraToCanvasByLayer(), new CompBattleGameCamera_SkyAndGround(), new CompBattleBlows(), new CompBattleCheer(),
            new CompBattleBoundingBox(), new CompBattleShotParticleMaterialAlpha(),
            new JAudio_ClipHolder { jAudioClip_List = [new() { name = p_Music, audioType = JAudio.AudioType.BGM, loop = true, playOnEnable = true }] },
            new CompBattleUIHurryUp(), ui,
        };
        CompBattleUIBackButton.Add(root, ui);
        foreach (Action<Node, Node> add in p_Widgets) add(root, ui);
        return root;
    }
}
