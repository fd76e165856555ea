/*
 * Gives the rest of the program the player's choices as shared items that are read and written
 * through their Value. Each property forwards to the one Items object in _items, so code that
 * listens to an item and code that changes it meet on the same instance. The Pref items are built
 * from a key and a default, while a plain Item has no key and lives in memory alone.
 */
namespace ROzuredura;

/// <summary>What the player chose in the settings and in some lists.</summary>
public static class UserSettings
{
    private static readonly HostStatic<Items> _items = new(static () => new Items());

    public static PrefItemInt targetFrameRate => _items.Value.TargetFrameRate;
    public static PrefItemBool useCommonDragonAttack => _items.Value.UseCommonDragonAttack;
    public static PrefItemBool use3DBackGround => _items.Value.Use3DBackGround;
    public static PrefItemBool useShadow => _items.Value.UseShadow;
    public static PrefItemBool useServantModel => _items.Value.UseServantModel;
    public static PrefItemBool useVibration => _items.Value.UseVibration;
    public static PrefItemBool useGuildMiniChat => _items.Value.UseGuildMiniChat;
    public static PrefItemBool useBlockDragUncommon => _items.Value.UseBlockDragUncommon;
    public static PrefItemFloat cameraShakeAmount => _items.Value.CameraShakeAmount;
    public static PrefItemEnum<EvolSetFilterType> evolSetFilterType => _items.Value.EvolSetFilterType;
    /// <summary>
    /// Has no key, so it begins as false again whenever Items is built anew.
    /// </summary>
    public static Item<bool> useRankingPVPAutoPlay => _items.Value.UseRankingPVPAutoPlay;

    /// <summary>Forgotten when the program ends.</summary>
    public sealed class Item<T>(T p_Value)
    {
        public event Action? OnValueChanged;

        /// <summary>
        /// The initialiser fills the backing field directly, so the starting value raises no event.
        /// </summary>
        public T Value
        {
            get;
            set
            {
                // An equal value returns before the event, so a listener that writes the same
                // value back does not start a loop. The field is set before the event, so
                // listeners read the new value.
                if (EqualityComparer<T>.Default.Equals(field, value)) return;
                field = value;
                EventUtil.TryInvoke(OnValueChanged);
            }
        } = p_Value;
    }

    // The keys are those of settings that players already have.
    private sealed class Items
    {
        public readonly PrefItemInt TargetFrameRate = new("UserSettings_TargetFrameRate", 30);
        public readonly PrefItemBool UseCommonDragonAttack = new("UserSettings_UseCommonDragonAttack", true);
        public readonly PrefItemBool Use3DBackGround = new("UserSettings_Use3DBackGround", true);
        public readonly PrefItemBool UseShadow = new("UserSettings_UseShadow", true);
        /// <summary>
        /// From here on the keys lack the UserSettings_ prefix, and the last ones begin in lower
        /// case. The spelling has to stay, since a changed key would miss the stored choice and
        /// give the default.
        /// </summary>
        public readonly PrefItemBool UseServantModel = new("UseServantModel", true);
        public readonly PrefItemBool UseVibration = new("UseVibration", true);
        public readonly PrefItemBool UseGuildMiniChat = new("UseGuildMiniChat", true);
        public readonly PrefItemBool UseBlockDragUncommon = new("useBlockDragUncommon", false);
        /// <summary>
        /// CompBattleBlows multiplies the strength of a kick by this: 1 leaves it as it is, 0.5
        /// halves it, and zero or less skips the kick.
        /// </summary>
        public readonly PrefItemFloat CameraShakeAmount = new("cameraShakeAmount", 1);
        /// <summary>
        /// The namespace is needed because within this class the bare name means the field and not
        /// the enum.
        /// </summary>
        public readonly PrefItemEnum<EvolSetFilterType> EvolSetFilterType = new("evolSetFilterType", ROzuredura.EvolSetFilterType.All);
        public readonly Item<bool> UseRankingPVPAutoPlay = new(false);
    }
}
