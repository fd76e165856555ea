namespace ROzuredura;

/// <summary>The kind of owner an ability belongs to.</summary>
public enum AbilityGroupType
{
    Skill,
    GoddessShopItem,
    Artifact,
    HoldEffect,
    Length,
}
