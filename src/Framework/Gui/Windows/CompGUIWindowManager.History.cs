/*
 * Keeps the ids of screens left behind as a stack without doubles, from which Back_Window takes
 * its next target.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindowManager
{
    /// <summary>The way back, oldest first. No screen is in it twice.</summary>
    public sealed class History
    {
        private readonly List<WindowId> _historyItem_List = [];

        public int ItemCount => _historyItem_List.Count;

        public void Add(WindowId p_WindowId)
        {
            if (p_WindowId == WindowId.Empty) return;
            // Moves a known id to the end: A, B, C and then A again gives B, C, A.
            _historyItem_List.Remove(p_WindowId);
            _historyItem_List.Add(p_WindowId);
        }

        public WindowId Pop()
        {
            // Empty stands for the plain battle, so going back with nothing left ends there.
            if (_historyItem_List.Count == 0) return WindowId.Empty;
            WindowId last = _historyItem_List[^1];
            _historyItem_List.RemoveAt(_historyItem_List.Count - 1);
            return last;
        }

        public void Clear() => _historyItem_List.Clear();
    }
}
