namespace ROzuredura;

/// <summary>Offers to link the game to an account that the player has with the store's game services, until he has done so.</summary>
public sealed class CompGUISettingAccountLink : Component
{
    public required Button button;
    public required MarketPlatformType market;

    private static JMarketPlatform Platform => JMarketPlatform.Instance;

    private bool IsApple => market == MarketPlatformType.Apple;

    /// <summary>A program that was not bought in a store has nothing to link to.</summary>
    private bool IsOffered => ROzureduraConfig.Instance.hasPlatformPages && Platform.authPlatformType == AuthPlatformType.Market
        && Platform.marketPlatformType == market && !(IsApple ? JMarketPlatform.IsGameCenterLogIned : JMarketPlatform.IsGoogleLogIned);

    protected override void WhenCreated()
    {
        button.onClick.Add(OnConnectButtonClicked);
        Node.SetActive(IsOffered);
    }

    public void OnConnectButtonClicked()
    {
        if (IsApple) Platform.DozaConnectGameCenter(OnDone);
        else Platform.DozaConnectGoogle(OnDone);
    }

    private void OnDone(bool p_IsConnected)
    {
        if (p_IsConnected)
        {
            Node.SetActive(false);
            JPop.PopMessageRise(
                JTableManager.Get_String(IsApple ? Str_UI_Setting_iOSGameCenterLoginComplete : Str_UI_Setting_GooglePlayLoginComplete),
                p_BgType: JPopMessage.BgType.Success);
            return;
        }
        JPop.PopWindow(
            JTableManager.Get_String(Str_Word_Confirm),
            JTableManager.Get_String(IsApple ? Str_UI_Setting_iOSGameCenterLoginFail : Str_UI_Setting_GooglePlayLoginFail),
            JTableManager.Get_String(Str_Word_Confirm));
    }
}
