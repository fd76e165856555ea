/*
 * Hangs an element icon on the stage for party members that come alive and lets it follow their
 * shadows. The alive event makes the badge and files it under the actor's uid, and the late frame
 * looks the actor up again by that uid to place or hide it. Stage stop and destruction both empty
 * the dictionary.
 */
namespace ROzuredura;

/// <summary>Every fighter has its element at its feet, so that one sees who should meet whom.</summary>
public sealed class MatchBadges : Component, IBattleControllerEvent_OnCompActorAlive, IBattleControllerEvent_OnStageStop
{
    /// <summary>Nearer to the player than any wing.</summary>
    private const float BeforeOthers = 3;

    private static readonly Vector3 _beside = new(-0.95f, 0.1f, 0);

    private readonly Dictionary<long, Node> _badge_Dic = [];

    public int OrderOfIBattleController => 1000;

    protected override void WhenDestroyed() => Clear();

    /// <summary>They would shine through the result.</summary>
    void IBattleControllerEvent_OnStageStop.Run() => Clear();

    void IBattleControllerEvent_OnCompActorAlive.Run(long p_CompActorUid)
    {
        if (CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is not { } member) return;
        var badge = new Node("Badge")
        {
            new WorldSprite { Sprite = ResourceManager.GetSprite_AttributeIcon(member.subTableItem.mainAttributeId)!, Size = new(0.62f) },
        };
        Node.Stage.Add(badge);
        _badge_Dic[p_CompActorUid] = badge;
    }

    protected override void EachLateFrame()
    {
        foreach ((long uid, Node badge) in _badge_Dic)
        {
            CompActor? actor = CompActor.Get_CompActor(uid);
            bool isAlive = actor?.AliveStatus == AliveStatus.Alive;
            // An actor that is gone gives null and so counts as not alive: its badge is hidden,
            // but stays in the dictionary until Clear.
            badge.SetActive(isAlive);
            if (!isAlive) continue;
            Vector3 place = actor!.shadow!.Position + _beside;
            // Three units along the line to the eye: from 10 units away it comes to 7, yet seen
            // from there it keeps its spot.
            badge.Position = place + Vector3.Normalize(BattleView.FieldEye - place) * BeforeOthers;
        }
    }

    private void Clear()
    {
        // The badges hang on the stage and not under this component's node, so each has to be
        // destroyed here.
        foreach (Node badge in _badge_Dic.Values) badge.Destroy();
        _badge_Dic.Clear();
    }
}
