/*
 * Gives fixed template paths, and for some templates the pool name that belongs to them. Nothing
 * here loads or checks anything: a wrong path shows only when a caller hands it to a loader such
 * as JResources.Load, which logs an error and returns null. Each pool name in this part of the
 * class equals the last segment of its path, so the two must be changed together.
 */
namespace ROzuredura;

/// <summary>Where the templates lie that code asks for by name. A pooled one names its pool.</summary>
public sealed partial class ResourceManager
{
    /// <summary>
    /// Paths are written without an extension, in the same form as the path in a Template
    /// attribute.
    /// </summary>
    public static string GetPrefabPath_GUIInGameHpBar() => "GUI/Prefab/GUIInGameHpBar_Prefab";
    public static string GetPrefabPath_GUIInGameMessage() => "GUI/Prefab/GUIInGameMessage_Prefab";
    public static string GetPrefabPath_GUIInGameCombinedTarget() => "GUI/Prefab/GUIInGameCombinedTarget_Prefab";
    public static string GetPrefabPath_GUIInGameDragonDetail() => "GUI/Prefab/GUIInGameDragonDetail_Prefab";
    /// <summary>
    /// The damage templates lie one folder deeper, in Damage. That folder is part of the path but
    /// not of the pool name: this one is pooled as GUIInGameDamageMasterNormal_Prefab.
    /// </summary>
    public static string GetPrefabPath_GUIInGameDamageMasterNormal() => "GUI/Prefab/Damage/GUIInGameDamageMasterNormal_Prefab";
    public static string GetPrefabPath_GUIInGameDamageMasterCritical() => "GUI/Prefab/Damage/GUIInGameDamageMasterCritical_Prefab";
    public static string GetPrefabPath_GUIInGameDamageServantNormal() => "GUI/Prefab/Damage/GUIInGameDamageServantNormal_Prefab";
    public static string GetPrefabPath_GUIInGameDamageServantCritical() => "GUI/Prefab/Damage/GUIInGameDamageServantCritical_Prefab";
    public static string GetPrefabPath_GUIInGameDamage() => "GUI/Prefab/Damage/GUIInGameDamage_Prefab";
    public static string GetPrefabPath_GUIWorldSelector() => "GUI/Prefab/GUIWorldSelector/GUIWorldSelector_Prefab";
    /// <summary>
    /// The clear and the fail result share the folder GUIStageResult, so the folder cannot be
    /// derived from the template's name.
    /// </summary>
    public static string GetPrefabPath_GUIStageClearResult() => "GUI/Prefab/GUIStageResult/GUIStageClearResult_Prefab";
    public static string GetPrefabPath_GUIStageFailResult() => "GUI/Prefab/GUIStageResult/GUIStageFailResult_Prefab";
    public static string GetPrefabPath_GUIStageHurryUp() => "GUI/Prefab/GUIStageHurryUp/GUIStageHurryUp_Prefab";
    public static string GetPrefabPath_GUIStageRush() => "GUI/Prefab/GUIStageRush/GUIStageRush_Prefab";
    /// <summary>
    /// Lies under Camera and not under GUI/Prefab, so no common prefix may be assumed for the
    /// paths.
    /// </summary>
    public static string GetPrefabPath_CompSkyFieldCamera() => "Camera/CompSkyFieldCamera_Prefab";
    /// <summary>
    /// Must stay equal to the path in the Template attribute of ShadowTemplate.Round, or the round
    /// shadow is no longer found under it.
    /// </summary>
    public static string GetPrefabPath_ShadowRound() => "Common/Shadow_Round/Shadow_Round_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_GooglePlay() =>
        "GUI/Prefab/GUIJPopWindowItem_GooglePlay/GUIJPopWindowItem_GooglePlay_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_Reward() => "GUI/Prefab/GUIJPopWindowItem_Reward/GUIJPopWindowItem_Reward_Prefab";
    /// <summary>
    /// Shares the folder of GUIJPopWindowItem_Reward; only the last segment tells the two apart.
    /// </summary>
    public static string GetPrefabPath_GUIJPopWindowItem_GetReward() => "GUI/Prefab/GUIJPopWindowItem_Reward/GUIJPopWindowItem_GetReward_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_WorldSelectConfirm() =>
        "GUI/Prefab/GUIJPopWindowItem_WorldSelectConfirm/GUIJPopWindowItem_WorldSelectConfirm_Prefab";
    public static string GetPrefabPath_GUIPlayerLevelUp_Prefab() => "GUI/Prefab/GUIPlayerLevelUp/GUIPlayerLevelUp_Prefab";
    /// <summary>
    /// This template and the two for evolved and changed characters lie together in the folder
    /// GUIJPopWindowItem_GetCharacter. Moving that folder means changing all three paths.
    /// </summary>
    public static string GetPrefabPath_GUIJPopWindowItem_GetCharacter() =>
        "GUI/Prefab/GUIJPopWindowItem_GetCharacter/GUIJPopWindowItem_GetCharacter_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_GetEvolutionCharacter() =>
        "GUI/Prefab/GUIJPopWindowItem_GetCharacter/GUIJPopWindowItem_GetEvolutionCharacter_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_GetChangeCharacter() =>
        "GUI/Prefab/GUIJPopWindowItem_GetCharacter/GUIJPopWindowItem_GetChangeCharacter_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_OfflineReward() =>
        "GUI/Prefab/GUIJPopWindowItem_OfflineReward/GUIJPopWindowItem_OfflineReward_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_ComebackReward() =>
        "GUI/Prefab/GUIJPopWindowItem_ComebackReward/GUIJPopWindowItem_ComebackReward_Prefab";
    public static string GetPrefabPath_GUIJPopWindowItem_EggBoost() => "GUI/Prefab/GUIJPopWindowItem_EggBoost/GUIJPopWindowItem_EggBoost_Prefab";
    public static string GetPrefabPath_CinematicEffect_RushEffect() => "CinematicEffect/RushEffect/RushEffect_Prefab";

    /// <summary>
    /// The last segment of GetPrefabPath_GUIInGameHpBar. The pool names below follow the same rule,
    /// for example GUI/Prefab/Damage/GUIInGameDamage_Prefab gives GUIInGameDamage_Prefab.
    /// </summary>
    public static string GetPoolName_GUIInGameHpBar() => "GUIInGameHpBar_Prefab";
    public static string GetPoolName_GUIInGameMessage() => "GUIInGameMessage_Prefab";
    public static string GetPoolName_GUIInGameCombinedTarget() => "GUIInGameCombinedTarget_Prefab";
    public static string GetPoolName_GUIInGameDragonDetail() => "GUIInGameDragonDetail_Prefab";
    public static string GetPoolName_GUIInGameDamageMasterNormal() => "GUIInGameDamageMasterNormal_Prefab";
    public static string GetPoolName_GUIInGameDamageMasterCritical() => "GUIInGameDamageMasterCritical_Prefab";
    public static string GetPoolName_GUIInGameDamageServantNormal() => "GUIInGameDamageServantNormal_Prefab";
    public static string GetPoolName_GUIInGameDamageServantCritical() => "GUIInGameDamageServantCritical_Prefab";
    public static string GetPoolName_GUIInGameDamage() => "GUIInGameDamage_Prefab";
}
