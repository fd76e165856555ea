/*
 * Stages the hatching of a dragon that the rules have already granted. Hatch swaps the waiting egg
 * for a new one, sends a carrier along a spline and lets the new actor ride on it. The spline's
 * arrival event then calls Land, which sets the actor on the ground, frees it from the carrier and
 * ends the aliveDelay that Hatch gave it.
 */
namespace ROzuredura;

public sealed partial class CompBattleEggSpawn
{
    /// <summary>Keeps a flying dragon out of the fight until it has landed.</summary>
    private const float FlyingAliveDelay = 100000;

    private void Hatch(ActionItem_Character_AddCommon p_Action)
    {
        _compBattleGameCamera_SkyAndGround.compSkyFieldCamera!.Shake(UserSettings.cameraShakeAmount.Value * 0.5f);
        JAudio.Play(eggBreakSound);
        if (IsEggReadySpawned) JPool.Despawn(_jpoEggReadyId);
        // With both fields cleared IsEggReadySpawned is false, so Spawn_EggReady puts up a new egg
        // instead of only replaying the old one.
        _jpoEggReady = null;
        _jpoEggReadyId = -1;
        Spawn_EggReady();

        Vector3 landing = Choose_Landing();
        if (JPool.Spawn(eggFlight.Prototype, Vector3.Zero, Quaternion.Identity, Vector3.One)?.Node.Get<CompEggSpawnPath>() is not { } flight) return;
        flight.startPosition.Position = _eggCrackPosition;
        flight.endPosition.Position = landing;
        flight.finalPositionDummy.Position = landing;
        flight.finalPositionDummy.Rotation = Quaternion.Identity;
        flight.Play();
        JTargetTransform carrier = flight.Node.GetInChildren<JTargetTransform>()!;
        Follow(JPool.Spawn(eggTrail.Prototype, Vector3.Zero, Quaternion.Identity, Vector3.One)?.Node, carrier);
        JPool.Spawn(eggBurst.Prototype, _eggCrackPosition, Quaternion.Identity, Vector3.One);
        JPool.Spawn(eggBreak.Prototype, _eggReadyPosition, Turn.FromDegrees(new(0, Node.Stage.Random.NextSingle() * 360, 0)), Vector3.One);

        if (_compBattleController.Add_NewGoodAllyCharacter(
            p_Action.addedDataCharacter!, landing, true, false, false, FlyingAliveDelay, false, true) is not { } actor)
            return;
        CompActorBody body = actor.Node.Get<CompActorBody>()!;
        body.Begin_Small();
        // The mark hangs under finalPositionDummy, which stands unturned on the landing point, so
        // a Step of 0.3 moves it 0.3 towards negative Z.
        flight.landingMark.LocalPosition = new(0, 0, -body.Step);
        Follow(actor.Node, carrier);
        if (p_Action.isJump)
        {
            CompInGameGUIMessage.Create(
                JTableManager.Get_String(Str_UI_Etc_DragonTextDoubleEvolution), actor.Node, new(0, 0, 1.5f), InGameGUILayerType.InGameGUI,
                CompInGameGUIMessage.ColorType.Success, 3);
        }
        // Actors are pooled: on arrival this one may already serve as another, which Land notices
        // by comparing the id.
        long spawnId = actor.Node.Get<JPoolObject>()!.id;
        flight.jTrans_JSplineBezier.onArrive_OrbelEvent.AddListener(() => Land(actor, spawnId));
    }

    private void Land(CompActor p_CompActor, long p_SpawnId)
    {
        if (!p_CompActor.Exists() || p_CompActor.Node.Get<JPoolObject>()!.id != p_SpawnId) return;
        Vector3 position = p_CompActor.Node.Position with { Y = 0 };
        p_CompActor.Node.Position = position;
        p_CompActor.Node.Rotation = Quaternion.Identity;
        p_CompActor.PartyMember?.position = position;
        p_CompActor.jTargetTransformFollower?.Set_JTargetTransform(null, false);
        p_CompActor.jTargetTransformFollower?.Stop();
        p_CompActor.aliveDelay = 0;
        CompBattleBlows.Instance?.Raise_Dust(p_CompActor.shadow!.Position);
        JAudio.Play(dragonSpawnSound);
    }

    /// <summary>
    /// The trail keeps the follower and offset of its template; a node without a follower gets a
    /// plain new one. A null node, from a failed spawn, is passed over.
    /// </summary>
    private static void Follow(Node? p_Node, JTargetTransform p_Carrier)
    {
        if (p_Node == null) return;
        if (p_Node.Get<JTargetTransformFollower>() is not { } follower) p_Node.Add(follower = new());
        follower.Set_JTargetTransform(p_Carrier, false);
        follower.Play();
    }

    /// <summary>
    /// With the default fields X falls between -4.5 and 4.5 and Z between -8 and -3, or -7 and -2
    /// where the safe area differs from the screen.
    /// </summary>
    private Vector3 Choose_Landing() => BattleField.Choose_Landing(
        Node.Stage.Random, spawnCenter, spawnRandomRangeX, spawnRandomRangeZ, _compBattleGameCamera_SkyAndGround.compSkyFieldCamera!.skyFieldY);
}
