namespace ROzuredura;

/// <summary>The rising messages that the battle shows again and again.</summary>
internal static class BattleMessage
{
    /// <summary>Over a screen it waits for its turn, so that it takes no answer away.</summary>
    public static void Show_Asset(
        AssetCountable p_Asset, string p_Title, JPopMessage.SizeType p_SizeType, float p_LifeTime = 2, bool p_Queue = false) =>
        JPop.PopMessageRise(
            $"{p_Asset.AssetName} {p_Asset.StrCountAndUnit}", p_Title, p_SizeType, JPopMessage.BgType.Success,
            ResourceManager.GetSprite_AssetIcon(p_Asset.assetId), p_LifeTime, p_Queue || FieldSight.IsCovered);
}
