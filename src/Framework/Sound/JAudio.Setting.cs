/*
 * Keeps the player's volumes and switches in one object, stored as XML under a single key. Loading
 * and saving both go through Apply_JAudioSetting, which carries the values to the stage's sound,
 * so a changed field is not heard until that has run.
 */
namespace ROzuredura;

public sealed partial class JAudio
{
    public const float VolumeMin = -80, VolumeMax = 0;

    private const string SettingKey = "JAudioSetting";

    private static readonly HostStatic<JAudioSetting> _jAudioSetting = new(static () => new());

    /// <summary>The settings screen changes its fields and then saves.</summary>
    public static JAudioSetting JAudioSettingInstance => _jAudioSetting.Value;

    public static void Apply_JAudioSetting()
    {
        JAudioSetting setting = JAudioSettingInstance;
        Sound sound = Stage.Current.Sound;
        // A switched-off group gets the lowest volume, while the chosen one stays in the setting
        // and comes back with the switch.
        sound.MusicVolume = setting.master_BGM_On ? setting.master_BGM_Volume : VolumeMin;
        sound.EffectVolume = setting.master_Effect_On ? setting.master_Effect_Volume : VolumeMin;
    }

    public static void Set_JAudioSetting_to_PlayerPrefs()
    {
        // Applied before writing, so the new values are heard even when the conversion yields no
        // text.
        Apply_JAudioSetting();
        string xml = XmlUtil.Serialize(JAudioSettingInstance, out _);
        if (xml.Length == 0) RulesLog.Error("JAudioSetting을 Xml로 변환 중에 에러 발생!");
        else Stage.Current.Store.SetString(SettingKey, xml);
    }

    /// <summary>What cannot be read counts as never saved.</summary>
    private static void Load_JAudioSetting()
    {
        string xml = Stage.Current.Store.GetString(SettingKey);
        _jAudioSetting.Value = xml.Length == 0 ? new() : XmlUtil.Deserialize<JAudioSetting>(xml, out _) ?? new();
        Apply_JAudioSetting();
    }

    public sealed class JAudioSetting
    {
        /// <summary>Decibels from -80 to 0.</summary>
        public float master_BGM_Volume;
        public bool master_BGM_On = true;
        public float master_Effect_Volume;
        public bool master_Effect_On = true;
    }
}
