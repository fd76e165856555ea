/*
 * Fills the panel before a round from the two parties. Show keeps the members who can still fight,
 * lists their faces, and works out the element advantages twice, with the teams swapped the second
 * time. MatchVerdict uses Get_Advantages as well to explain a defeat, so a change to its rule
 * alters both the signs here and the sentence there.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Before a round: who meets whom, and whose element burns, drowns or outgrows whose.</summary>
public sealed partial class MatchUp : Component
{
    public required Text roundNameText, roundNumText;
    public required CompElementGroup goodFaces, evilFaces, goodAdvantages, evilAdvantages;

    public void Show(int p_RoundNum, Party p_Good, Party p_Evil)
    {
        Node.SetActive(true);
        roundNameText.text = JTableManager.Get_StringFormat(Str_UI_BattleControllerLegnedaryBoss_StepTitle, p_RoundNum);
        roundNumText.text = p_RoundNum.ToString(CultureInfo.CurrentCulture);
        List<PartyMember> good = Get_Standing(p_Good), evil = Get_Standing(p_Evil);
        Show_Faces(goodFaces, good);
        Show_Faces(evilFaces, evil);
        Show_Advantages(goodAdvantages, good, evil);
        Show_Advantages(evilAdvantages, evil, good);
    }

    /// <summary>The elements of the first team that hurt one of the other more.</summary>
    internal static IEnumerable<(string Strong, string Weak)> Get_Advantages(List<PartyMember> p_Team, List<PartyMember> p_Other)
    {
        SubTable_Attribute attributes = JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>();
        // Elements are made distinct on both sides, so members who share one add no further pairs:
        // two elements against three give six pairs at most. The query is lazy and reads the teams
        // anew whenever it is enumerated.
        return
            from strong in p_Team.Select(static member => member.subTableItem.mainAttributeId).Distinct()
            from weak in p_Other.Select(static member => member.subTableItem.mainAttributeId).Distinct()
            where attributes.Get_Item(strong)!.Get_AttributeAddDamage(weak) > 0
            select (strong, weak);
    }

    /// <summary>
    /// Who has not been spawned yet is kept whatever the alive status says, since he can still
    /// come. Who has been spawned stays only while appearing or alive.
    /// </summary>
    private static List<PartyMember> Get_Standing(Party p_Team) =>
        p_Team.partyMember_List.FindAll(static member => !member.isSpawned || member.aliveStatus is AliveStatus.Appearing or AliveStatus.Alive);

    /// <summary>
    /// Refresh comes last, after both the row and the awakening level are set.
    /// </summary>
    private static void Show_Faces(CompElementGroup p_Faces, List<PartyMember> p_Team) => p_Faces.Fill(p_Team, static (element, member) =>
    {
        CompGUICharIcon icon = element.Get<CompGUICharIcon>()!;
        icon.Set(member.subTableItem);
        icon.awakeningLevel = member.awakeningLevel;
        icon.Refresh();
    });

    /// <summary>
    /// The pairs are collected into a list first, then each sign gets the icon of the stronger
    /// element and of the one it beats.
    /// </summary>
    private static void Show_Advantages(CompElementGroup p_Signs, List<PartyMember> p_Team, List<PartyMember> p_Other) =>
        p_Signs.Fill([.. Get_Advantages(p_Team, p_Other)], static (element, pair) =>
        {
            element.Find("Strong")!.Get<Image>()!.sprite = ResourceManager.GetSprite_AttributeIcon(pair.Strong);
            element.Find("Weak")!.Get<Image>()!.sprite = ResourceManager.GetSprite_AttributeIcon(pair.Weak);
        });
}
