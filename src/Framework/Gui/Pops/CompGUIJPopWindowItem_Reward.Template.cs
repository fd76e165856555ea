/*
 * Builds the node trees of the reward window, one plain and one for what was just given, through a
 * single shared method. It wires the asset groups, the card row and the sub text into the
 * component and its pop item, so that Create and Init can fill them later. NamedCard takes no part
 * in that first build; Name_Cards installs it as the card template when there are few assets.
 */
namespace ROzuredura;

public sealed partial class CompGUIJPopWindowItem_Reward
{
    private const float Width = 528, LargeCard = 136;

    [Template("GUI/Prefab/GUIJPopWindowItem_Reward/GUIJPopWindowItem_Reward_Prefab")]
    private static Node Reward() => Template(p_IsGiven: false);

    /// <summary>For what the player has just been given: with light behind it.</summary>
    [Template("GUI/Prefab/GUIJPopWindowItem_Reward/GUIJPopWindowItem_GetReward_Prefab")]
    private static Node GetReward() => Template(p_IsGiven: true);

    private static Node Template(bool p_IsGiven)
    {
        var item = new JPopWindowItem();
        var row = new HorizontalList { spacing = 14, fitsContent = true };
        Node cards = new Node("Cards", RectShape.Of(Width, 94)) { row }.With(
            Kit.AssetCards("Main", Width, out CompGUIAssetGroup mainGroup, 94), Kit.AssetCards("Sub", Width, out CompGUIAssetGroup subGroup, 94));
        var words = new Node("Words", RectShape.Of(528, 34))
        {
            (item.subText = new Text { style = Kit.BodyStyle with { Size = 23 }, fitsHeight = true }),
        };
        var reward = new CompGUIJPopWindowItem_Reward { jPopWindowItem = item, mainAssetGroup = mainGroup, subAssetGroup = subGroup, cardRow = row };
        Node root = Kit.PopItem(reward, item, "", Kit.PopMessage(item), cards, words);
        if (!p_IsGiven) return root;
        reward.enableTitleEffect = reward.enableAssetEffect = true;
        item.titleText!.Node.Add(reward.titleAnimator = Kit.JumpMotion());
        // Index 0 puts the rays before the canvas's other children, so that the light lies behind
        // the cards and not over them.
        Node canvas = root.Children[0], rays = Kit.Rays(RectShape.Of(1100, 1100));
        canvas.Add(rays);
        rays.SiblingIndex = 0;
        return root;
    }

    /// <summary>
    /// The label is 176 wide against a card of 136, but cards stand 136 + 44 = 180 apart, so
    /// neighbouring names do not meet. Name_Cards pads the row below by 38, the label's height.
    /// </summary>
    private static Node NamedCard()
    {
        var name = new CompGUIViewAssetName();
        Node card = Kit.AssetCard(LargeCard).With(Kit.Label(
            "Name", RectShape.At(0.5f, 0, 0, -30, 176, 38), out name.nameText, Kit.BodyStyle with { Size = 27, Wraps = false, SmallestSize = 15 }));
        card.Add(name);
        return card;
    }
}
