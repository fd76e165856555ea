/*
 * Prepares the field that the battle tests share and gives them hands and eyes. The constructor
 * clears the field, then tests use Place to add dragons and Press, Move, Release or Drag to touch
 * them. Every touch turns a place on the ground into pixels, is pushed into the stage's input and
 * runs one frame. Fill and Help set energies in the player's data, while IsRead and Seen search
 * the roots of the stage for what is shown.
 */
using System.Numerics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle;

/// <summary>
/// An empty field in the middle of a stage. The test puts the player's
/// dragons where it wants them and touches them as a finger does.
/// </summary>
public abstract class FieldTest : CampaignTest
{
    protected FieldTest()
    {
        // The fixed seed makes chance fall the same way on each run.
        Stage.Current.Random = new Random(7);
        CompBeHittable.noDeathCheat = true;
        // Own builds a new list at each call, so removing actors does not disturb the loop.
        foreach (CompActor actor in Own) Remove(actor);
    }

    /// <summary>
    /// An actor without a party member is left out, since null is not equal to Good.
    /// </summary>
    protected static List<CompActor> Own =>
        [.. CompActor.enabledCompActor_Dic.Values.Where(static actor => actor.PartyMember?.myAlly == AllyFlagsType.Good)];

    protected SubPlayerData_Character Nest => Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>();

    protected AssetEnergy Energy(string p_Id) => Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(p_Id)!;

    /// <summary>So much and no more comes by itself.</summary>
    protected void Fill(string p_Id, float p_Count)
    {
        AssetEnergy energy = Energy(p_Id);
        // The cast cuts off fractions, so 2.5 is set as 2. The exact amount is then written into
        // the field itself, together with the stop of charging.
        energy.Apply_Set((long)p_Count);
        (energy._useStopCharge, energy._longFloatCount) = (true, (LongFloat)p_Count);
    }

    /// <summary>Helping hands for some minutes.</summary>
    protected void Help()
    {
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_AutoHandPlay, 600);
        Energy(AssetId.Asset_AutoHandPlay).Apply_StopCharge(false, Game.DeviceUtcNow);
    }

    /// <summary>
    /// Only a text that matches as a whole counts; the string inside a longer text is not found.
    /// </summary>
    protected bool IsRead(string p_StringId)
    {
        List<Text> texts = [];
        foreach (Node root in Game.Stage.Roots) root.GetAllInChildren(texts);
        return texts.Exists(text => text.text == JTableManager.Get_String(p_StringId));
    }

    /// <summary>
    /// The first match in the order of the roots, or null when there is none.
    /// </summary>
    protected T? Seen<T>() where T : Component =>
        Game.Stage.Roots.Select(static root => root.GetInChildren<T>()).FirstOrDefault(static found => found != null);

    /// <summary>
    /// The grade gets two digits: 1 gives dragon_common_01.
    /// </summary>
    protected static string Common(int p_Grade) => $"dragon_common_{p_Grade:00}";

    /// <summary>Lives and can be dragged from the next frame on.</summary>
    protected CompActor Place(string p_CharacterId, float p_X, float p_Z)
    {
        // The character goes into the player's data first, because the lookup in the next
        // statement relies on finding it there.
        CheatActionItem_Character_Add.Run(Game.PlayerData, Game.DeviceUtcNow, Campaign.worldId, p_CharacterId);
        CompActor actor = Campaign.Add_NewGoodAllyCharacter(
            Nest.Get_DataCharacter(p_CharacterId)!, new(p_X, 0, p_Z), true, false, false, 0, false, false)!;
        Game.Frames(2);
        return actor;
    }

    /// <summary>In pixels, where the player sees a place on the ground.</summary>
    protected static Vector2 OnScreen(Vector3 p_Place)
    {
        Vector3 screen = JCamera.CachedMainCamera!.ToScreen(p_Place);
        return new(screen.X, screen.Y);
    }

    protected void Press(Vector3 p_Place) => Touch(InputRecord.Pressed(OnScreen(p_Place)));

    protected void Move(Vector3 p_Place) => Touch(InputRecord.Moved(OnScreen(p_Place)));

    protected void Release(Vector3 p_Place) => Touch(InputRecord.Released(OnScreen(p_Place)));

    protected void Drag(Vector3 p_From, Vector3 p_To)
    {
        Press(p_From);
        // Moves at a quarter, half, three quarters and the whole way. The last one already reaches
        // the goal, so the release does not jump.
        for (int i = 1; i <= 4; i++) Move(Vector3.Lerp(p_From, p_To, i / 4f));
        Release(p_To);
    }

    private void Touch(InputRecord p_Input)
    {
        Game.Stage.Input.Push(p_Input);
        // One frame for each touch, so that a press and its release do not fall into the same
        // frame.
        Game.Frame();
    }

    protected void Remove(CompActor p_CompActor)
    {
        // The member is taken from the actor before the node goes back to the pool.
        Campaign.Remove_GoodAllyPartyMember(p_CompActor.PartyMember!);
        JPool.Despawn(p_CompActor.Node.Get<JPoolObject>()!.id);
    }
}
