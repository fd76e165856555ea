/*
 * Decides whether the world boss's button and warning are seen. The menu calls Update_WorldBoss
 * once by force on its first frame and then whenever the timer is on time, as long as the battle
 * shows its interface. The button follows the result at once, while the warning goes through
 * Refresh_Warning, which may put it off to a later call.
 */
namespace ROzuredura;

/// <summary>Tells of the world boss while it is there and the player may fight it.</summary>
public sealed partial class CompBattleUIMenu
{
    public required Node worldBossWarning, worldBossButtonSwitch;
    public required Text worldBossWarningMessageText, worldBossButtonTitle;

    /// <summary>One for each attribute, by its id.</summary>
    public Node[] worldBossButtonEffects = [];
    public Timer worldBossWarningUpdateTimer = new(0, 1);

    private void Update_WorldBoss(bool p_Force)
    {
        var part = Player.Get_SubPlayerData<SubPlayerData_WorldBoss>();
        SubPlayerData_WorldBoss.WorldBossInfo boss = part.GetWorldBossInfo(part.worldBossId);
        // The player's level must reach that of the first stage: if it asks for 30, level 29 sees
        // nothing and 30 sees the button. A missing table row or an empty stage list counts as
        // inactive.
        bool isActive = CompGUIWindowManager.Exists(WindowId.WorldBoss)
            && Player.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorial()
            && part.IsActiveWorldBoss(UtcNow)
            && boss.worldBossConfigSubTableItem?.stageList.FirstOrDefault() is { } first
            && Player.Get_SubPlayerData<SubPlayerData_Basic>().Level >= first.needPlayerLevel;
        // Called each time and before the early return, so a delayed warning gets another try and
        // an outdated one is taken away.
        Refresh_Warning(isActive, boss);
        if (p_Force || worldBossButtonSwitch.ActiveSelf != isActive)
        {
            worldBossButtonSwitch.SetActive(isActive);
            worldBossButtonTitle.text = JTableManager.Get_StringFormat(Str_UI_WorldBossSubInfor_Title, boss.worldBossConfigSubTableItem?.StrName);
        }
        if (!isActive) return;
        // With no main attribute known, no name matches and all icons are off.
        foreach (Node effect in worldBossButtonEffects) effect.SetActive(effect.Name == boss.worldSubTableItem?.mainAttributeId);
    }

    /// <summary>It waits until nothing else is open.</summary>
    private void Refresh_Warning(bool p_IsActive, SubPlayerData_WorldBoss.WorldBossInfo p_Boss)
    {
        // Nothing to do if it already stands as wanted. A covered field holds back the showing but
        // not the hiding.
        if (worldBossWarning.ActiveSelf == p_IsActive || (p_IsActive && FieldSight.IsCovered)) return;
        worldBossWarningMessageText.text = p_Boss.worldBossConfigSubTableItem?.StrDesc ?? "";
        worldBossWarning.SetActive(p_IsActive);
    }
}
