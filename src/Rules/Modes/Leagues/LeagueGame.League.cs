/*
 * Seats the players of one league in its groups and takes them out again, as one step in the
 * seasons that LeagueGame runs. The table row sets how many groups there are and how many fit in
 * each, while group_List holds who is really there. Each uid_List runs from best to worst, and the
 * reads and moves from top or bottom rest on that order. A loaded league needs Contract before its
 * capacity can be read.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class LeagueGame
{
    public sealed class League
    {
        public string id = "";
        public List<Group> group_List = [];
        [XmlIgnore] public SubTableItem_RankingPVPLeague subTableItem = null!;

        /// <summary>
        /// The XML serializer needs this constructor. It creates no groups, because the serializer
        /// adds the loaded ones to the list it finds.
        /// </summary>
        public League() { }

        public League(SubTableItem_RankingPVPLeague p_SubTableItem)
        {
            id = p_SubTableItem.id;
            subTableItem = p_SubTableItem;
            for (int i = 0; i < p_SubTableItem.groupCount; i++) group_List.Add(new());
        }

        public int GroupCount => group_List.Count;
        public int MaxPlayerCount => subTableItem.groupCount * subTableItem.countPerGroup;
        public int PlayerCount => group_List.Sum(static group => group.PlayerCount);
        public int BlankCount => MaxPlayerCount - PlayerCount;
        public bool IsFullCount => PlayerCount >= MaxPlayerCount;
        /// <summary>
        /// Is also false while subTableItem is null, so it has to be asked before IsFullCount,
        /// which reads the row.
        /// </summary>
        private bool HasRoomByTable => subTableItem is { groupCount: > 0, countPerGroup: > 0 };

        public void Contract(Table p_Table) => subTableItem = p_Table.Get_SubTable<SubTable_RankingPVPLeague>().Get_Item(id)!;

        /// <summary>Deals users round the groups, so that no two groups differ by more than one.</summary>
        public bool AddUserToEachGroupInOrder(string p_Uid)
        {
            if (!HasRoomByTable || GroupCount == 0 || IsFullCount) return false;
            // Picks the first group that is behind the first one, or the first group when none is.
            // Counts of 2, 1, 1 become 2, 2, 1, then 2, 2, 2, and then 3, 2, 2.
            Group target = group_List.Find(group => group.PlayerCount < group_List[0].PlayerCount) ?? group_List[0];
            // IsFullCount goes by the table, which can ask for more groups than group_List holds.
            // With two full groups of 10 and a row for three groups, 20 of 30 seats are taken, yet
            // nobody fits.
            if (target.PlayerCount >= subTableItem.countPerGroup) return false;
            target.uid_List.Add(p_Uid);
            return true;
        }

        public bool RemoveUser(string p_Uid) => group_List.Exists(group => group.uid_List.Remove(p_Uid));

        /// <summary>Takes back what <see cref="AddUserToEachGroupInOrder"/> dealt last.</summary>
        public bool RemoveUserToEachGroupInOrder()
        {
            // PlayerCount is also 0 when there are no groups, so group_List[^1] exists below.
            if (!HasRoomByTable || PlayerCount == 0) return false;
            Group target = group_List.Find(group => group.PlayerCount > group_List[^1].PlayerCount) ?? group_List[^1];
            target.uid_List.RemoveAt(target.PlayerCount - 1);
            return true;
        }

        public void Clear()
        {
            foreach (Group group in group_List) group.Clear();
        }

        /// <summary>The best of every group, then the second ones, and so on.</summary>
        public List<string> GetUserListFromTop(int p_Count) => Read_Rows(static (group, row) => group.uid_List[row], p_Count);

        public List<string> GetUserListFromBottom(int p_Count) => Read_Rows(static (group, row) => group.uid_List[^(row + 1)], p_Count);

        /// <summary>Takes the best of one group after the other, from the last group on; none when there are too few users.</summary>
        public List<string>? Promotion(int p_Count) => Take(static group => group.Promotion(1)!, p_Count);

        public List<string>? Demotion(int p_Count) => Take(static group => group.Demotion(1)!, p_Count);

        /// <summary>Leaves the league without a group.</summary>
        public List<string> DemotionAll()
        {
            // The uids are copied before the groups go. With no groups left,
            // AddUserToEachGroupInOrder refuses everybody, whereas Clear keeps the groups ready
            // for use.
            List<string> all = [.. group_List.SelectMany(static group => group.uid_List)];
            group_List.Clear();
            return all;
        }

        private List<string> Read_Rows(Func<Group, int, string> p_Read, int p_Count)
        {
            List<string> users = [];
            // Max throws on an empty list, hence the separate case for no groups.
            int rows = group_List.Count == 0 ? 0 : group_List.Max(static group => group.PlayerCount);
            for (int row = 0; row < rows; row++)
                foreach (Group group in group_List)
                    if (users.Count < p_Count && row < group.PlayerCount) users.Add(p_Read(group, row));
            return users;
        }

        /// <summary>
        /// Goes from the last group to the first and round again, skipping empty groups. With 1, 0
        /// and 2 players and a count of 3, it takes from the third, the first and the third again.
        /// The loop ends only because p_TakeOne yields a user for a group that has one.
        /// </summary>
        private List<string>? Take(Func<Group, List<string>> p_TakeOne, int p_Count)
        {
            if (PlayerCount < p_Count) return null;
            List<string> taken = [];
            for (int i = GroupCount - 1; taken.Count < p_Count; i = i == 0 ? GroupCount - 1 : i - 1)
                if (group_List[i].PlayerCount > 0) taken.AddRange(p_TakeOne(group_List[i]));
            return taken;
        }
    }
}
