/*
 * Keeps the world boss button and the warning of his coming in step with whether the player can
 * fight him. Update_WorldBoss works out one answer from the window, the tutorial, the time and the
 * player's level, and applies it to both. The button follows at once, while the warning may have
 * to wait, so the update must be called repeatedly for it to appear.
 */
namespace ROzuredura;

/// <summary>Tells of the world boss while it is there and the player may fight it.</summary>
public sealed partial class CompBattleUIMenu
{
    /// <summary>
    /// Measured against the state time of the warning's animator, so it counts from the start of
    /// that animation state.
    /// </summary>
    private const float NewsSeconds = 8;

    public required Node worldBossWarning, worldBossButtonSwitch;
    public required Text worldBossWarningMessageText, worldBossButtonTitle;

    /// <summary>One for each attribute, by its id.</summary>
    public Node[] worldBossButtonEffects = [];
    public Timer worldBossWarningUpdateTimer = new(0, 1);

    /// <summary>That he has come is still being read.</summary>
    public static bool IsTellingNews =>
        CompBattleController.Instance?.Node.Get<CompBattleUIMenu>() is { worldBossWarning: { IsActive: true } news }
            && news.Get<Animator>()!.StateTime < NewsSeconds;

    /// <summary>
    /// Forcing rewrites the title even if the button stays as it is, for instance when the boss or
    /// the language is another.
    /// </summary>
    private void Update_WorldBoss(bool p_Force)
    {
        var part = Player.Get_SubPlayerData<SubPlayerData_WorldBoss>();
        SubPlayerData_WorldBoss.WorldBossInfo boss = part.GetWorldBossInfo(part.worldBossId);
        // The order matters: the level is compared with the first stage only after that stage was
        // found. A boss without table entry or stages is not active, and a level equal to the
        // required one is enough.
        bool isActive = CompGUIWindowManager.Exists(WindowId.WorldBoss)
            && Player.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorial()
            && part.IsActiveWorldBoss(UtcNow)
            && boss.worldBossConfigSubTableItem?.stageList.FirstOrDefault() is { } first
            && Player.Get_SubPlayerData<SubPlayerData_Basic>().Level >= first.needPlayerLevel;
        // Stands before the early return below, because the warning must also be hidden when the
        // boss goes.
        Refresh_Warning(isActive, boss);
        if (p_Force || worldBossButtonSwitch.ActiveSelf != isActive)
        {
            worldBossButtonSwitch.SetActive(isActive);
            worldBossButtonTitle.text = JTableManager.Get_StringFormat(Str_UI_WorldBossSubInfor_Title, boss.worldBossConfigSubTableItem?.StrName);
        }
        if (!isActive) return;
        // Lights the effect whose node is named like the boss's main attribute and puts out the
        // others. The node names must therefore equal the attribute ids.
        foreach (Node effect in worldBossButtonEffects) effect.SetActive(effect.Name == boss.worldSubTableItem?.mainAttributeId);
    }

    /// <summary>It waits until nothing else is open.</summary>
    private void Refresh_Warning(bool p_IsActive, SubPlayerData_WorldBoss.WorldBossInfo p_Boss)
    {
        // Only showing is put off by an open pop; hiding happens at once. A warning put off stays
        // inactive, so the next update tries again.
        if (worldBossWarning.ActiveSelf == p_IsActive || (p_IsActive && (CompGUIPop.IsActivePop || JPop.IsPopWindowShow))) return;
        worldBossWarning.SetActive(p_IsActive);
        worldBossWarningMessageText.text = p_Boss.worldBossConfigSubTableItem?.StrDesc ?? "";
    }
}
