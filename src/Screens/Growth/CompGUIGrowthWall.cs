namespace ROzuredura;

/// <summary>A wall on which a dragon is measured. It is as high as it has marks, and the dragon's head reaches the player's level.</summary>
public sealed class CompGUIGrowthWall : Component, ISet<DataGrowthRewardGroup>
{
    public const float MarkHeight = 78, FloorHeight = 226;

    /// <summary>Room for wings at the left, which is seen in a broad window only.</summary>
    public const float Aside = 640;

    /// <summary>Half folded, so that the wall has room for them.</summary>
    private const float Wingspan = 0.62f;

    private const float LeastHeight = 1.9f, Fill = 0.655f;

    private static readonly string[] _dragons = ["dragon_tree_rare_clover", "dragon_fire_epic_saffron"];

    public required ModelView dragon;
    public required Node line;
    public required Text levelText;
    public required ScrollView scroll;

    public void Set(DataGrowthRewardGroup p_T)
    {
        int[] levels = [.. p_T.DataItem_List.Select(static item => item.SubTableItem.playerLevel)];
        float outgrown = Get_Outgrown(levels, JPlayerDataManager.MyPlayerData.level);
        float head = FloorHeight + Math.Max(LeastHeight, outgrown) * MarkHeight, size = (head - FloorHeight) / Fill;
        Node.Rect!.SizeDelta = new(0, levels.Length * MarkHeight + FloorHeight + 120);
        string name = $"{_dragons[p_T.SubTableItem.index % _dragons.Length]}_{1 + (int)(outgrown / (levels.Length + 1) * 4)}";
        dragon.look = (DragonLook)ModelLook.FromName(name) with { Wingspan = Wingspan };
        (dragon.Node.Rect!.SizeDelta, dragon.Node.Rect.Position) = (new(size), new(204 - size / 2 - Get_StepAside(size), FloorHeight - size * 0.115f));
        line.Rect!.Position = new(6, head - 4);
        levelText.text = $"Lv.{JPlayerDataManager.MyPlayerData.level}";
        Node.SettleLayout();
        float seen = scroll.Node.Rect!.Size.Y;
        scroll.normalizedPosition = new(0, Math.Clamp((head + 110 - seen) / Math.Max(1, Node.Rect.Size.Y - seen), 0, 1));
    }

    /// <summary>A tall dragon would hide its face behind the gifts.</summary>
    private static float Get_StepAside(float p_Size) => Math.Max(0, p_Size - 600) * 0.16f;

    /// <summary>How many marks, and how much of the way to the next one.</summary>
    private static float Get_Outgrown(int[] p_Levels, int p_Level)
    {
        int count = p_Levels.Count(level => level <= p_Level);
        if (count == p_Levels.Length) return count + 0.2f;
        int before = count == 0 ? 0 : p_Levels[count - 1];
        return count + (float)(p_Level - before) / (p_Levels[count] - before);
    }
}

/// <summary>The gifts come in the order in which they can be taken, but each hangs at its own height.</summary>
public sealed class CompGUIGrowthMark : Component, ISet<DataGrowthRewardItem>
{
    public void Set(DataGrowthRewardItem p_T) => Node.Rect!.Position = new(
        Node.Rect.Position.X, CompGUIGrowthWall.FloorHeight + (p_T.DataGroup!.DataItem_List.IndexOf(p_T) + 1) * CompGUIGrowthWall.MarkHeight - 35);
}
