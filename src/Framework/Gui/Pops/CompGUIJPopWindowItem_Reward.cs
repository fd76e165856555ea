/*
 * Opens the reward window from a prefab and fills it with main and sub assets. The shorter
 * creating methods choose the prefab and the missing arguments and end in Create, which
 * instantiates the prefab, hands over the lists, runs Init and then passes the window to JPop.
 * Init decides first whether the cards stand large with names, because Show depends on the
 * template and cell size chosen there.
 */
namespace ROzuredura;

/// <summary>Shows what the player was given: the one way in which every screen does.</summary>
public sealed partial class CompGUIJPopWindowItem_Reward : Component
{
    public const float DefaultLifeTime = 15;

    private const int MostNamed = 3, NamedSpacing = 44;

    public required JPopWindowItem jPopWindowItem;
    public required CompGUIAssetGroup mainAssetGroup;
    public CompGUIAssetGroup? subAssetGroup;

    /// <summary>Where few cards may stand large.</summary>
    public HorizontalList? cardRow;
    public List<Asset>? mainAsset_List, subAsset_List;

    /// <summary>The title jumps, and the assets with it.</summary>
    public bool enableTitleEffect, enableAssetEffect;
    public Animator? titleAnimator;

    public static Node? Create_GetReward(
        string p_Title, List<Asset> p_Main_Asset_List, List<Asset>? p_Sub_Asset_List = null, Action? p_OnConfirm = null,
        float p_LifeTime = DefaultLifeTime) =>
        Create(
            p_Title, "", p_Main_Asset_List, p_Sub_Asset_List, p_OnConfirm,
            ResourceManager.GetPrefabPath_GUIJPopWindowItem_GetReward(), p_LifeTime);

    public static Node? Create_GetReward(
        string p_Title, string p_Desc, List<Asset> p_Main_Asset_List, List<Asset>? p_Sub_Asset_List = null,
        Action? p_OnConfirm = null) =>
        Create(p_Title, p_Desc, p_Main_Asset_List, p_Sub_Asset_List, p_OnConfirm, ResourceManager.GetPrefabPath_GUIJPopWindowItem_GetReward());

    public static Node? Create_Reward(
        string p_Title, List<Asset> p_Main_Asset_List, List<Asset>? p_Sub_Asset_List = null, Action? p_OnConfirm = null) =>
        Create_Reward(p_Title, "", p_Main_Asset_List, p_Sub_Asset_List, p_OnConfirm);

    public static Node? Create_Reward(
        string p_Title, string p_Desc, List<Asset> p_Main_Asset_List, List<Asset>? p_Sub_Asset_List = null,
        Action? p_OnConfirm = null) =>
        Create(p_Title, p_Desc, p_Main_Asset_List, p_Sub_Asset_List, p_OnConfirm, ResourceManager.GetPrefabPath_GUIJPopWindowItem_Reward());

    public static Node? Create(
        string p_Title, string p_Desc, List<Asset> p_Main_Asset_List, List<Asset>? p_Sub_Asset_List,
        Action? p_OnConfirm, string p_PrefabPath, float p_LifeTime = DefaultLifeTime)
    {
        // When the prefab does not load or has no reward component, nothing is popped, p_OnConfirm
        // is not handed on and the caller gets null.
        if (JResources.Load(p_PrefabPath)?.Create().Get<CompGUIJPopWindowItem_Reward>() is not { } reward) return null;
        reward.mainAsset_List = p_Main_Asset_List;
        // A null sub list keeps what the component already holds; an empty one replaces it.
        reward.subAsset_List = p_Sub_Asset_List ?? reward.subAsset_List;
        reward.Init();
        JPop.PopWindow(reward.jPopWindowItem, p_Title, p_Desc, JTableManager.Get_String(Str_Word_Confirm), p_OnConfirm, p_LifeTime: p_LifeTime);
        return reward.Node;
    }

    public void Init()
    {
        // Both lists count together: 2 main and 1 sub make 3 and get large named cards, 2 and 2
        // make 4 and keep the usual ones. A null list counts as zero.
        if (cardRow != null && (mainAsset_List?.Count ?? 0) + (subAsset_List?.Count ?? 0) <= MostNamed) Name_Cards(cardRow);
        Show(mainAssetGroup, mainAsset_List);
        Show(subAssetGroup, subAsset_List);
        if (enableTitleEffect) titleAnimator?.Play("Show");
    }

    /// <summary>Few gifts are seen from near, each with its name.</summary>
    private void Name_Cards(HorizontalList p_Row)
    {
        p_Row.spacing = NamedSpacing;
        p_Row.padding = new(0, 0, 0, 38);
        foreach (CompGUIAssetGroup? group in (ReadOnlySpan<CompGUIAssetGroup?>)[mainAssetGroup, subAssetGroup])
        {
            // The sub group may be null. A group without a GridList still gets the named template,
            // but its cell size and spacing stay as they are.
            group?.assetIconGroup.template = NamedCard;
            if (group?.Node.Get<GridList>() is not { } grid) continue;
            grid.cellSize = new(LargeCard);
            grid.spacing = new(NamedSpacing);
        }
    }

    private void Show(CompGUIAssetGroup? p_Group, List<Asset>? p_Assets)
    {
        if (p_Group == null) return;
        // A null or empty list hides the whole group, though Set is still called with it.
        p_Group.Node.SetActive(p_Assets is { Count: > 0 });
        p_Group.Set(p_Assets);
        // One column for each asset, up to what the width holds: large cells give (int)(528 / 136)
        // = 3, the same as MostNamed. The gaps are not in this sum, yet three large cells with two
        // gaps of 44 take 496 and still fit.
        if (p_Group.Node.Get<GridList>() is { } grid) grid.columns = Math.Min(p_Assets?.Count ?? 0, (int)(Width / grid.cellSize.X));
        if (!enableAssetEffect || p_Assets == null) return;
        // The elements are asked for after Set, so that the animation plays on those that show the
        // new assets.
        foreach (Node element in p_Group.Get_AssetElement_List()) element.Get<Animator>()?.Play("Show");
    }
}
