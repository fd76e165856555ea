namespace ROzuredura;

public sealed partial class CompGUIJPopWindowItem_Reward
{
    [Template("GUI/Prefab/GUIJPopWindowItem_Reward/GUIJPopWindowItem_Reward_Prefab")]
    private static Node Reward() => Template(p_IsGiven: false);

    /// <summary>For what the player has just been given: with light behind it.</summary>
    [Template("GUI/Prefab/GUIJPopWindowItem_Reward/GUIJPopWindowItem_GetReward_Prefab")]
    private static Node GetReward() => Template(p_IsGiven: true);

    private static Node Template(bool p_IsGiven)
    {
        var item = new JPopWindowItem();
        Node main = Kit.AssetCards("Main", 528, out CompGUIAssetGroup mainGroup, 94);
        Node sub = Kit.AssetCards("Sub", 528, out CompGUIAssetGroup subGroup, 94);
        var words = new Node("Words", RectShape.Of(528, 34))
        {
            (item.subText = new Text { style = Kit.BodyStyle with { Size = 23 }, fitsHeight = true }),
        };
        var reward = new CompGUIJPopWindowItem_Reward { jPopWindowItem = item, mainAssetGroup = mainGroup, subAssetGroup = subGroup };
        Node root = Kit.PopItem(reward, item, "", Kit.PopMessage(item), main, sub, words);
        if (!p_IsGiven) return root;
        reward.enableTitleEffect = reward.enableAssetEffect = true;
        item.titleText!.Node.Add(reward.titleAnimator = Kit.JumpMotion());
        Node canvas = root.Children[0], rays = Kit.Rays(RectShape.Of(1100, 1100));
        canvas.Add(rays);
        rays.SiblingIndex = 0;
        return root;
    }
}
