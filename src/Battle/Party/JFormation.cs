/*
 * Hands out the places of formationItem_list one at a time. Enter takes the next free place,
 * starts the way that leads to it and gives the arrival that way's target to follow. A place stays
 * taken until Clear_Occupied frees them all.
 */
namespace ROzuredura;

/// <summary>Places handed out one by one to whoever arrives, each with a way to it.</summary>
public sealed class JFormation : Component
{
    public Node? enterance;
    public bool ascendingOrder = true;
    public List<FormationItem> formationItem_list = [];

    /// <summary>Where all go for whom no place is left.</summary>
    public JTargetTransform? _for_FormationIndexOverflow;

    public sealed class FormationItem
    {
        public int index;
        public required Node positionDummy;
        public required JTransNormalTimeTwoPts enter_DynamicDummy;
        public bool isOccupied;
    }

    public void Clear_Occupied()
    {
        foreach (FormationItem item in formationItem_list) item.isOccupied = false;
    }

    /// <summary>-1 when all places are taken.</summary>
    public int Assign_FormationIndex()
    {
        // With places 0 and 1 of 24 taken, ascending order gives 2 and descending order gives 23.
        int index = ascendingOrder
            ? formationItem_list.FindIndex(static item => !item.isOccupied)
            : formationItem_list.FindLastIndex(static item => !item.isOccupied);
        if (index < 0) RulesLog.Info("더이상 자리가 없습니다.");
        else formationItem_list[index].isOccupied = true;
        return index;
    }

    public void Enter(JTargetTransform p_JTargetTransform)
    {
        if (Take_Place() is { } place) p_JTargetTransform.TossTo(place);
    }

    /// <summary>
    /// When all is full and no overflow target is set, this passes null on, while the other
    /// overload does nothing.
    /// </summary>
    public void Enter(JTargetTransformFollower p_JTargetTransformFollower) => p_JTargetTransformFollower.Set_JTargetTransform(Take_Place(), false);

    private JTargetTransform? Take_Place()
    {
        int index = Assign_FormationIndex();
        // Late arrivals share this one target, and its way is not started again for them.
        if (index < 0) return _for_FormationIndexOverflow;
        JTransNormalTimeTwoPts way = formationItem_list[index].enter_DynamicDummy;
        way.Play();
        return way.Node.Get<JTargetTransform>();
    }
}
