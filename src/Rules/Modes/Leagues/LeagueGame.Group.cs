/*
 * Keeps a ranked list of user ids and splits it into those who rise, stay and fall. The Get
 * methods read without changing the group, while Promotion and Demotion also remove the users they
 * return. A later call therefore counts against those who remain.
 */
namespace ROzuredura;

public sealed partial class LeagueGame
{
    /// <summary>Users in the order of their rank, best first.</summary>
    public sealed class Group
    {
        public List<string> uid_List = [];

        public int PlayerCount => uid_List.Count;

        /// <summary>None when there are fewer.</summary>
        public List<string>? GetPromotionList(int p_Count)
        {
            // GetRange makes a new list, which Remove can use safely while it shortens uid_List. A
            // negative count gives an empty list.
            if (p_Count <= uid_List.Count) return uid_List.GetRange(0, Math.Max(0, p_Count));
            RulesLog.Error("승격인원이 인원 수 보다 많습니다.");
            return null;
        }

        /// <summary>The last one first; none when there are fewer.</summary>
        public List<string>? GetDemotionList(int p_Count)
        {
            // With A, B, C and D in rank order, a count of 2 gives D, then C.
            if (p_Count <= uid_List.Count) return [.. uid_List.AsEnumerable().Reverse().Take(p_Count)];
            RulesLog.Error("강등인원이 인원 수 보다 많습니다.");
            return null;
        }

        public List<string>? Promotion(int p_Count) => Remove(GetPromotionList(p_Count));

        public List<string>? Demotion(int p_Count) => Remove(GetDemotionList(p_Count));

        /// <summary>
        /// All three keys are present even when their lists are empty, and each list runs best
        /// first. Promotion wins where the spans overlap: of 3 users with 2 up and 2 down, the
        /// first two rise and just the last falls. Too large a count is no error here.
        /// </summary>
        public Dictionary<ChangeResultType, List<string>> GetChangeDic(int p_PromotionCount, int p_DemotionCount)
        {
            Dictionary<ChangeResultType, List<string>> changes = new()
            {
                [ChangeResultType.Promotion] = [],
                [ChangeResultType.Stay] = [],
                [ChangeResultType.Demotion] = [],
            };
            for (int i = 0; i < uid_List.Count; i++)
            {
                ChangeResultType type = i < p_PromotionCount
                    ? ChangeResultType.Promotion
                    : i >= uid_List.Count - p_DemotionCount ? ChangeResultType.Demotion : ChangeResultType.Stay;
                changes[type].Add(uid_List[i]);
            }
            return changes;
        }

        public void Clear() => uid_List.Clear();

        /// <summary>
        /// Null, the sign of too few users, passes through and leaves the group as it was.
        /// </summary>
        private List<string>? Remove(List<string>? p_Uids)
        {
            if (p_Uids != null) uid_List.RemoveAll(p_Uids.Contains);
            return p_Uids;
        }
    }
}
