/*
 * Consumes two dragons and adds one that is drawn by the kind of pair. Run classifies the pair
 * into addCharacterType first, because the copy check, the bonus and the draw all read it. Only
 * after the draw gives a dragon are copies removed and the result added; then counters, content
 * rewards, team entry and bonus follow. The public fields that aren't serialized carry the outcome
 * to whoever shows it, and OnSuccess subscribers are reached through the holder given to Start.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Two dragons of the field become one of a higher grade.</summary>
public sealed partial class ActionItem_Character_Combine : ContentActionItem
{
    public string worldId = "";
    public string characterId1 = "";
    public string characterId2 = "";
    [XmlIgnore] public EnterBattleCharacterInfo enterBattleInfo = new();
    [XmlIgnore] public bool isJump;
    [XmlIgnore] public ResultAddCharacterType addCharacterType;
    [XmlIgnore] public DataCharacter? addedCharacter;
    [XmlIgnore] public AssetCountable? getAsset;
    [XmlIgnore] public bool isCoinEvent;
    // From these two the field draws the effect that it shows.
    [XmlIgnore] public long effectSeed;
    [XmlIgnore] public long effectPhase;

    private static readonly HostStatic<Action<ActionItem_Character_Combine>?> _onSuccess = new(static () => null);

    public static event Action<ActionItem_Character_Combine> OnSuccess { add => _onSuccess.Value += value; remove => _onSuccess.Value -= value; }

    /// <summary>
    /// The order matters: code compares with &gt;= Uncommon to find the kinds that must have a
    /// bonus and count as uncommon combines. A new kind has to go on the right side of it.
    /// </summary>
    public enum ResultAddCharacterType { Common, Common09_Or_Common10, Uncommon, Uncommon_Special1, Uncommon_Special2 }

    public static ActionItem_Character_Combine Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId, string p_CharacterId1, string p_CharacterId2) =>
        Start(
            new ActionItem_Character_Combine { worldId = p_WorldId, characterId1 = p_CharacterId1, characterId2 = p_CharacterId2 },
            p_PlayerData, p_ActionDateTime, _onSuccess);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        if (Characters.Get_DataCharacter(characterId1) is not { } first || Characters.Get_DataCharacter(characterId2) is not { } second)
            return Error();
        effectSeed = playerData.createdSeed;
        // Taken before Apply_Counts raises the combine count, so it belongs to this combine and
        // not to the next.
        effectPhase = Characters.CommonCombineCount;
        addCharacterType = Get_AddCharacterType(characterId1, characterId2);
        if (!HasCopies(first, second)) return Fail();
        // Built before the draw but given only near the end, so a missing bonus stops the action
        // before anything is drawn.
        AssetCountable? bonus = Create_BonusAsset();
        // Null is normal for the two Common kinds, which have no bonus. From Uncommon on it means
        // that the configured asset couldn't be made.
        if (bonus == null && addCharacterType >= ResultAddCharacterType.Uncommon) return Error();
        if (Pick_Result() is not { } result) return Error();

        // Filled before the copy is added, so it is taken from the dragon as it was before this
        // combine.
        enterBattleInfo.Set(result, actionDateTime);
        addedCharacter = result;
        first.Apply_Remove_Count(1);
        // In a pair of equals first and second are the same dragon, so these two calls take 2
        // copies from it.
        second.Apply_Remove_Count(1);
        // Waits until both copies are gone; the team is then checked against the final counts.
        Characters.Apply_Remove_SurplusTeamMember(first);
        Characters.Apply_Remove_SurplusTeamMember(second);
        result.Apply_Add_Count(1, true);
        Apply_Counts(first, second, result);
        Apply_ContentRewards(result.CharSubTableItem.rarityId);
        // Needs the copy added above. The result joins the team of the world the caller named in
        // worldId.
        enterBattleInfo.toBeEnteredIntoBattle = Characters.Apply_TryEnterBattle(worldId, result);
        if (Get_SingularEventId(result) is { } eventId) playerData.Apply_Satisfy_SingularEvent(eventId);
        if (bonus != null) Apply_Add(bonus);
        getAsset = bonus;
        actionLog = new Log { costCharId1 = characterId1, costCharId2 = characterId2, addedCharId = result.characterId };
        return Success();
    }

    /// <summary>
    /// Only the mix of 09 and 10 is accepted, in either order. Any other mix falls to Common, where
    /// HasCopies turns it down.
    /// </summary>
    private static ResultAddCharacterType Get_AddCharacterType(string p_CharacterId1, string p_CharacterId2) =>
        (p_CharacterId1, p_CharacterId2) switch
    {
        (CharacterId.DragonCommon09, CharacterId.DragonCommon10) or (CharacterId.DragonCommon10, CharacterId.DragonCommon09) =>
            ResultAddCharacterType.Uncommon_Special1,
        (CharacterId.DragonCommon08, CharacterId.DragonCommon08) => ResultAddCharacterType.Common09_Or_Common10,
        (CharacterId.DragonCommon09, CharacterId.DragonCommon09) => ResultAddCharacterType.Uncommon,
        (CharacterId.DragonCommon10, CharacterId.DragonCommon10) => ResultAddCharacterType.Uncommon_Special2,
        _ => ResultAddCharacterType.Common,
    };

    /// <summary>
    /// Equal dragons need 2 copies of the one, the special pair 1 of each. With a single
    /// DragonCommon09, two of them can't be combined, but it can go with a DragonCommon10. A
    /// refusal is logged and Run returns Fail.
    /// </summary>
    private bool HasCopies(DataCharacter p_First, DataCharacter p_Second)
    {
        bool isSpecialPair = addCharacterType == ResultAddCharacterType.Uncommon_Special1;
        if (!isSpecialPair && p_First != p_Second) RulesLog.Error($"서로 다른 드래곤은 합성할 수 없습니다. {characterId1}, {characterId2}");
        else if (isSpecialPair ? p_First.count < 1 || p_Second.count < 1 : p_First.count < 2)
            RulesLog.Error($"합성할 드래곤의 개수가 부족합니다. {characterId1}, {characterId2}");
        else return true;
        return false;
    }

    /// <summary>
    /// Each uncommon kind has its own pair of config entries for asset and amount. Null stands for
    /// no bonus.
    /// </summary>
    private AssetCountable? Create_BonusAsset() => addCharacterType switch
    {
        ResultAddCharacterType.Uncommon => Create_BonusAsset(ConfigId.Combine09And09GetAssetId, ConfigId.Combine09And09GetAssetAmount),
        ResultAddCharacterType.Uncommon_Special1 => Create_BonusAsset(ConfigId.Combine09And10GetAssetId, ConfigId.Combine09And10GetAssetAmount),
        ResultAddCharacterType.Uncommon_Special2 => Create_BonusAsset(ConfigId.Combine10And10GetAssetId, ConfigId.Combine10And10GetAssetAmount),
        _ => null,
    };

    private AssetCountable? Create_BonusAsset(string p_ConfigAssetId, string p_ConfigAmount) =>
        Value(Table.Get_ConfigString(p_ConfigAssetId), Table.Get_ConfigInt(p_ConfigAmount));

    public sealed class Log : ActionLog
    {
        public string costCharId1 = "";
        public string costCharId2 = "";
        public string addedCharId = "";
    }
}
