namespace ROzuredura;

/// <summary>Places, handed out one by one to those who arrive. They are never given back.</summary>
public sealed class JFormation : Component
{
    public bool ascendingOrder = true;
    public List<FormationItem> formationItem_list = [];

    /// <summary>Where those go for whom no place is left.</summary>
    public JTargetTransform? _for_FormationIndexOverflow;

    public sealed class FormationItem
    {
        public Node? positionDummy;

        /// <summary>Leads to the place; its object is what the newcomer follows.</summary>
        public JTransNormalTimeTwoPts? enter_DynamicDummy;
        public bool isOccupied;
    }

    public void Enter(JTargetTransform p_Target)
    {
        if (Take_Place() is { } place) p_Target.TossTo(place);
    }

    public void Enter(JTargetTransformFollower p_Follower)
    {
        if (Take_Place() is { } place) p_Follower.Set_JTargetTransform(place, false);
    }

    /// <summary>-1 when all places are taken.</summary>
    public int Assign_FormationIndex()
    {
        int index = ascendingOrder ? formationItem_list.FindIndex(IsFree) : formationItem_list.FindLastIndex(IsFree);
        if (index < 0) RulesLog.Info("더이상 자리가 없습니다.");
        else formationItem_list[index].isOccupied = true;
        return index;

        static bool IsFree(FormationItem item) => !item.isOccupied;
    }

    private JTargetTransform? Take_Place()
    {
        int index = Assign_FormationIndex();
        if (index < 0) return _for_FormationIndexOverflow;
        JTransNormalTimeTwoPts? way = formationItem_list[index].enter_DynamicDummy;
        way?.Play();
        return way?.Node.Get<JTargetTransform>();
    }
}
