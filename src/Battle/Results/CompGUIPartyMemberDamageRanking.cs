namespace ROzuredura;

/// <summary>Who did how much: everybody stands on a pillar as high as his share, the best in the middle.</summary>
public sealed partial class CompGUIPartyMemberDamageRanking : Component
{
    public List<PartyMember> partyMember_List = [];
    public required CompElementGroup dealGroup;

    /// <summary>Before the first pillar rises, and how long each takes.</summary>
    public float delay = 0.4f, duration = 0.9f;

    public void Refresh()
    {
        List<PartyMember> ranking = [.. partyMember_List.OrderByDescending(static member => member.totalRealDamage)];
        float sum = 0;
        foreach (PartyMember member in ranking) sum += member.totalRealDamage;
        float width = Math.Min(WidestPillar, dealGroup.Node.Rect!.SizeDelta.X / Math.Max(1, ranking.Count));
        List<Node> elements = dealGroup.Get_Element_List(ranking.Count);
        for (int i = 0; i < elements.Count; i++)
        {
            float share = Get_Share(ranking[i], sum), height = share / Math.Max(Get_Share(ranking[0], sum), float.Epsilon);
            elements[i].SiblingIndex = 0; // the higher one stands, the farther in front, where no neighbour's wing hides his share
            elements[i].Rect!.Position = new((i % 2 == 0 ? i / 2 : -(i + 1) / 2) * width + (ranking.Count % 2 == 0 ? width / 2 : 0), 0);
            elements[i].Get<CompGUIDealRankItem>()!.Show(
                ranking[i].subTableItem, share, height, i == 0 && share > 0, width, delay + (elements.Count - 1 - i) * 0.25f, duration);
        }
    }

    /// <summary>Where nobody has hurt anybody, everybody's share is nothing.</summary>
    private static float Get_Share(PartyMember p_Member, float p_Sum) => p_Sum > 0 ? p_Member.totalRealDamage / p_Sum : 0;
}
