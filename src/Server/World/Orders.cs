namespace ROzuredura.Server;

/// <summary>Server actions by hand: a refund that a store reports, a closed feature, a name that had to go.</summary>
internal static class Orders
{
    private const string Start = "<ActionItem xmlns:xsi=\"http://www.w3.org/2001/XMLSchema-instance\" xsi:type=\"", End = "</ActionItem>";

    /// <param name="p_Order">
    /// The player, the action without its prefix, its inputs: "10001 Shop_Refund &lt;shopItemId&gt;shop_item_gem_1&lt;/shopItemId&gt;".
    /// </param>
    /// <returns>What is wrong with it; empty when it was taken.</returns>
    public static string Take(GameWorld p_World, string p_Order)
    {
        if (p_Order.Split(' ', 3) is not [var player, var action, .. var inputs] || !long.TryParse(player, out long uid))
            return "Expected: PLAYER ACTION INPUTS";
        if (!p_World.Players.Has(uid)) return $"There is no player {uid}.";
        string xml = $"{Start}{nameof(ServerActionItem)}_{action}\">{string.Concat(inputs)}{End}";
        if (XmlUtil.Deserialize<ActionItem>(xml, out string error) is not ServerActionItem) return error;
        p_World.Orders.Add(uid, xml);
        return "";
    }

    public static void Run(Session p_Session)
    {
        foreach (string order in p_Session.World.Orders.Take(p_Session.Account.Uid))
        {
            if (XmlUtil.Deserialize<ActionItem>(order, out _) is not { } action) continue;
            action.Init(p_Session.PlayerData, p_Session.ActionTime);
            action.Execute();
            if (action.actionResultType != ActionResultType.Success)
                p_Session.World.Options.LogError($"{p_Session.Account.Uid}: {action.actionResultType} of {order}");
        }
    }
}
