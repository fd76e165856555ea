using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Combat;

/// <summary>A field with its cameras and the game's own dragons and monsters, who stand where the test puts them.</summary>
public abstract class CombatTest : GameTest
{
    protected const string Dragon = "dragon_common_00", Monster = "monster_neutral_dustling";

    protected CombatTest()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Stage.Current.Random = new Random(7);
        Skirmish = new Skirmish("Neutral_Isle");
    }

    protected Skirmish Skirmish { get; }

    protected static double Now => Stage.Current.Time.Game;

    /// <summary>Alive after the next frame, but without weapons in hand.</summary>
    protected CompActor Place(string p_CharacterId, AllyFlagsType p_Side, float p_X = 0, float p_Z = 0)
    {
        CompActor actor = Skirmish.Add(p_CharacterId, p_Side, new Vector3(p_X, 0, p_Z));
        actor.EnableWeapon = false;
        return actor;
    }

    /// <summary>A shot of the attacker that nobody fired, with this damage before any defense.</summary>
    protected internal static CompShot Shoot(CompActor p_Attacker, float p_Damage, string p_Arms = "Neutral_Spit_0", Vector3 p_Place = default)
    {
        JPoolObject template = new TemplateRef<JPoolObject>($"Shot/{p_Arms}_Prefab").Prototype;
        JPool.Create_Pool(template, 1);
        CompShot shot = JPool.Spawn(template, p_Place, Quaternion.Identity, Vector3.One)!.Node.Get<CompShot>()!;
        PartyMember member = p_Attacker.PartyMember!;
        shot.targetAlly = member.enemyAlly;
        shot.attackInfo = new()
        {
            compActor = p_Attacker, partyMember = member, assignedDamageRatioPerShot = 1,
            damageInfo = new(p_Damage, member.level, "Neutral", new Stat()),
        };
        return shot;
    }

    protected static CompBeHittable PartOf(CompActor p_Actor) => p_Actor.compBeHittable_List[0];
}
