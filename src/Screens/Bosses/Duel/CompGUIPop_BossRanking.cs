namespace ROzuredura;

/// <summary>A ranking says whose it is by the boss's element.</summary>
public sealed class CompGUIPop_BossRanking : Component
{
    public required Image attributeIconImage;
}
