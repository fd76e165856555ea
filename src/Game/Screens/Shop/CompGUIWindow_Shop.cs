namespace ROzuredura;

public sealed partial class CompGUIWindow_Shop : CompGUIWindow
{
    /// <summary>The tab that the shop shows when it opens.</summary>
    public TabType tabType;
    public CompGUITab_Shop[] shopTabs = [];

    public enum TabType { Package, General, Special, Charge, Length }

    public CompGUITab_Shop? CurrentShopTab => shopTabs.ElementAtOrDefault((int)tabType);

    public override void Enter() { }

    public override void Exit() { }
}
