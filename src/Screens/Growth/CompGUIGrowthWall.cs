namespace ROzuredura;

/// <summary>A wall on which a dragon is measured. It is as high as it has marks, and the dragon's head reaches the player's level.</summary>
public sealed class CompGUIGrowthWall : Component, ISet<DataGrowthRewardGroup>
{
    public const float MarkHeight = 78, FloorHeight = 226;

    /// <summary>Half folded, so that the wall has room for them.</summary>
    private const float Wingspan = 0.36f;

    private const float LeastHeight = 1.9f, Fill = 0.655f, LargestSize = 550, Middle = 192, CushionHeight = 58, Headroom = 220;

    private static readonly Color[] _cloths = [Color.White, Color.Of(0x9AB4FF), Color.Of(0xFFE07A)];
    private static readonly string[] _dragons = ["dragon_tree_rare_clover", "dragon_neutral_epic_moth"];

    public required ModelView dragon;

    /// <summary>Between the ruler and the gifts there is no room for a dragon that is as tall as the wall: it stands on them.</summary>
    public required CompElementGroup cushions;
    public required Node line;
    public required Text levelText;
    public required ScrollView scroll;

    private SubPlayerData_Basic _subPlayerData_Basic = null!;
    private DataGrowthRewardGroup? _group;

    protected override void WhenCreated()
    {
        _subPlayerData_Basic = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Basic>();
        _subPlayerData_Basic.OnApplied_Level += Measure;
    }

    protected override void WhenDestroyed() => _subPlayerData_Basic.OnApplied_Level -= Measure;

    public void Set(DataGrowthRewardGroup p_T)
    {
        _group = p_T;
        Measure();
        Node.SettleLayout();
        float head = line.Rect!.Position.Y, seen = scroll.Node.Rect!.Size.Y;
        scroll.normalizedPosition = new(0, Math.Clamp((head + Headroom - seen) / Math.Max(1, Node.Rect!.Size.Y - seen), 0, 1));
    }

    /// <summary>The battle goes on beneath the wall, and the player grows.</summary>
    private void Measure()
    {
        if (_group == null) return;
        int[] levels = [.. _group.DataItem_List.Select(static item => item.SubTableItem.playerLevel)];
        float outgrown = Get_Outgrown(levels, JPlayerDataManager.MyPlayerData.level);
        float head = FloorHeight + Math.Max(LeastHeight, outgrown) * MarkHeight, size = Math.Min(LargestSize, (head - FloorHeight) / Fill);
        Node.Rect!.SizeDelta = new(0, levels.Length * MarkHeight + FloorHeight + Headroom);
        string name = $"{_dragons[_group.SubTableItem.index % _dragons.Length]}_{1 + (int)(outgrown / (levels.Length + 1) * 4)}";
        dragon.look = (DragonLook)ModelLook.FromName(name) with { Wingspan = Wingspan };
        float feet = head - size * Fill;
        (dragon.Node.Rect!.SizeDelta, dragon.Node.Rect.Position) = (new(size), new(Middle - size / 2, feet - size * 0.115f));
        Pile_Up(feet - FloorHeight);
        line.Rect!.Position = new(6, head - 4);
        levelText.text = $"Lv.{JPlayerDataManager.MyPlayerData.level}";
    }

    private void Pile_Up(float p_Height)
    {
        List<Node> pile = cushions.Get_Element_List((int)MathF.Ceiling(p_Height / CushionHeight));
        for (int i = 0; i < pile.Count; i++)
        {
            pile[i].Rect!.Position = new(Middle - pile[i].Rect!.Size.X / 2 + (i % 2 == 0 ? -7 : 7), FloorHeight - 36 + p_Height * i / pile.Count);
            pile[i].Get<Image>()!.color = _cloths[i % _cloths.Length];
        }
    }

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
