/*
 * Fills the panel that introduces a round between two parties. Show writes the round's number,
 * then fills the faces and the advantages for each side; for the evil side it swaps the parties,
 * so the same methods serve both. Advantages are pairs of attribute ids, taken from the attribute
 * table, and each pair becomes two icons.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Before a round: who meets whom, and whose element burns, drowns or outgrows whose.</summary>
public sealed partial class MatchUp : Component
{
    public required Text roundNameText, roundNumText;
    public required CompElementGroup goodFaces, evilFaces, goodAdvantages, evilAdvantages;

    /// <summary>
    /// The round number is printed as it comes, so it has to count from 1 already if the first
    /// round is to read 1.
    /// </summary>
    public void Show(int p_RoundNum, Party p_Good, Party p_Evil)
    {
        Node.SetActive(true);
        roundNameText.text = JTableManager.Get_StringFormat(Str_UI_BattleControllerLegnedaryBoss_StepTitle, p_RoundNum);
        roundNumText.text = p_RoundNum.ToString(CultureInfo.CurrentCulture);
        Show_Faces(goodFaces, p_Good);
        Show_Faces(evilFaces, p_Evil);
        Show_Advantages(goodAdvantages, p_Good, p_Evil);
        Show_Advantages(evilAdvantages, p_Evil, p_Good);
    }

    /// <summary>The elements of the first team that hurt one of the other more.</summary>
    internal static IEnumerable<(string Strong, string Weak)> Get_Advantages(Party p_Team, Party p_Other)
    {
        // The table must be loaded before this is called. Each attribute counts once per team: two
        // dragons of A and one of B against two of C leave only A against C and B against C to
        // test. A pair stays if its added damage is above 0, so one strong attribute can appear
        // several times. The pairs are worked out when the result is enumerated.
        SubTable_Attribute attributes = JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>();
        return
            from strong in p_Team.partyMember_List.Select(static member => member.subTableItem.mainAttributeId).Distinct()
            from weak in p_Other.partyMember_List.Select(static member => member.subTableItem.mainAttributeId).Distinct()
            where attributes.Get_Item(strong)!.Get_AttributeAddDamage(weak) > 0
            select (strong, weak);
    }

    /// <summary>
    /// Shows who can still fight: members who were not spawned yet, whatever their status, and
    /// those appearing or alive. A spawned member who has fallen gets no face.
    /// </summary>
    private static void Show_Faces(CompElementGroup p_Faces, Party p_Team) => p_Faces.Fill(
        p_Team.partyMember_List.FindAll(static member => !member.isSpawned || member.aliveStatus is AliveStatus.Appearing or AliveStatus.Alive),
        static (element, member) =>
        {
            // Refresh comes last, after the character and the awakening level are both set.
            CompGUICharIcon icon = element.Get<CompGUICharIcon>()!;
            icon.Set(member.subTableItem);
            icon.awakeningLevel = member.awakeningLevel;
            icon.Refresh();
        });

    /// <summary>
    /// The query is spread into a list here, which runs it once before the signs are filled. Each
    /// sign needs children named "Strong" and "Weak" with an image, or this throws.
    /// </summary>
    private static void Show_Advantages(CompElementGroup p_Signs, Party p_Team, Party p_Other) =>
        p_Signs.Fill([.. Get_Advantages(p_Team, p_Other)], static (element, pair) =>
        {
            element.Find("Strong")!.Get<Image>()!.sprite = ResourceManager.GetSprite_AttributeIcon(pair.Strong);
            element.Find("Weak")!.Get<Image>()!.sprite = ResourceManager.GetSprite_AttributeIcon(pair.Weak);
        });
}
