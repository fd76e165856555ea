/*
 * Keeps the labels by which groups of pools are despawned or deleted together. Labels are a set
 * without duplicates, and a null or empty one is refused with an error in the log. Each successful
 * change also renews the container's name, which shows them.
 */
namespace ROzuredura;

public sealed partial class JPool
{
    public sealed partial class Pool
    {
        /// <summary>
        /// Compared by ordinal, so upper and lower case make different labels.
        /// </summary>
        private readonly HashSet<string> _label_HashSet = new(StringComparer.Ordinal);

        /// <summary>
        /// Delete_PoolByLabelOnly relies on this number: at 1, the label it holds is the last
        /// reason to keep the pool.
        /// </summary>
        public int LabelCount => _label_HashSet.Count;

        public bool Add_Label(string p_Label)
        {
            if (!IsValid(p_Label)) return false;
            if (!_label_HashSet.Add(p_Label))
            {
                RulesLog.Warning($"이미 존재하는 Label입니다. p_Label : {p_Label}");
                return false;
            }
            Refresh_PoolObjectContainerName();
            return true;
        }

        public bool Remove_Label(string p_Label)
        {
            if (!IsValid(p_Label)) return false;
            if (!_label_HashSet.Remove(p_Label))
            {
                RulesLog.Warning($"존재하지 않는 Label입니다. p_Label : {p_Label}");
                return false;
            }
            Refresh_PoolObjectContainerName();
            return true;
        }

        public bool Contains_Label(string p_Label) => IsValid(p_Label) && _label_HashSet.Contains(p_Label);

        public bool Change_Label(string p_Label, string p_NewLabel)
        {
            // Both labels are checked before the old one is removed, so a bad new label costs
            // nothing. A pool without the old label just answers false, with no warning, as
            // JPool.Change_Label asks all pools.
            if (!IsValid(p_Label) || !IsValid(p_NewLabel) || !_label_HashSet.Remove(p_Label)) return false;
            // If the new label is already there the two merge: A and B with A changed to B leaves
            // one label.
            _label_HashSet.Add(p_NewLabel);
            Refresh_PoolObjectContainerName();
            return true;
        }

        /// <summary>A look at the tree tells what the pools hold.</summary>
        public void Refresh_PoolObjectContainerName()
        {
            // A pool Foo with three objects and labels A and B reads "Foo [3] (A,B)".
            string labels = LabelCount == 0 ? "" : $"({string.Join(',', _label_HashSet)})";
            poolObjectContainer.Name = $"{PoolName} [{PoolObjectCount}] {labels}";
        }

        private static bool IsValid(string p_Label)
        {
            if (!string.IsNullOrEmpty(p_Label)) return true;
            RulesLog.Error("p_Label은 null 이거나 empty 일 수 없습니다.");
            return false;
        }
    }
}
