/*
 * Checks what is kept between sessions: user settings in the store, the language choice, version
 * numbers in the config and saved texts. The tests write through one side, such as a setting's
 * Value, and read the other, such as the raw store entry, so that the stored format is fixed as
 * well.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework;

public sealed class SettingsTests : GameTest
{
    private Store Store => Game.Stage.Store;

    [Fact]
    public void Only_a_changed_value_is_stored_and_told()
    {
        int changes = 0;
        UserSettings.useShadow.OnValueChanged += () => changes++;
        // Already the value in force, so nothing is stored and no change is told.
        UserSettings.useShadow.Value = true;
        Assert.False(Store.Has("UserSettings_UseShadow"));
        UserSettings.useShadow.Value = false;
        UserSettings.useShadow.Value = false;
        // The fallback 9 tells a missing entry from a stored 0.
        Assert.Equal((1, 0), (changes, Store.GetInt("UserSettings_UseShadow", 9)));
        Store.SetInt("UseVibration", 2);
        // A stored 2 reads as false, so not every number other than 0 means on.
        Assert.False(UserSettings.useVibration.Value);
    }

    /// <summary>
    /// Names and numbers are both understood, with 4 standing for Fire. Wrong case or an unknown
    /// name falls back to All, and writing always stores the name.
    /// </summary>
    [Theory]
    [InlineData("Fire", EvolSetFilterType.Fire)]
    [InlineData("4", EvolSetFilterType.Fire)]
    [InlineData("fire", EvolSetFilterType.All)]
    [InlineData("Ice", EvolSetFilterType.All)]
    public void A_choice_is_stored_by_name(string p_Stored, EvolSetFilterType p_Read)
    {
        Store.SetString("evolSetFilterType", p_Stored);
        Assert.Equal(p_Read, UserSettings.evolSetFilterType.Value);
        UserSettings.evolSetFilterType.Value = EvolSetFilterType.Water;
        Assert.Equal("Water", Store.GetString("evolSetFilterType"));
    }

    [Fact]
    public void The_chosen_language_goes_before_the_devices()
    {
        Assert.Contains(ROzureduraConfig.Language, ROzureduraConfig.Instance.supportLanguages_For_TableCreation);
        ROzureduraConfig.Set_Language("Korean");
        Assert.Equal("확인", JTableManager.Get_String("Str_System_Confirm"));
    }

    [Fact]
    public void Versions_count_up_in_their_last_part()
    {
        var config = new ROzureduraConfig { tableVersion = "1.9", clientVersion = "1.0.9" };
        config.VersionUp_TableVersion();
        config.VersionUp_ClientVersion();
        // The last part counts as a whole number, not as a decimal: 1.9 becomes 1.10. A version
        // without a dot stays unchanged and logs an error.
        Assert.Equal(("1.10", "1.0.10"), (config.tableVersion, config.clientVersion));
        config.tableVersion = "1";
        config.VersionUp_TableVersion();
        Assert.Equal("1", config.tableVersion);
        Assert.Single(Game.TakeErrors());
    }

    [Theory]
    [InlineData("Korean", false)]
    [InlineData("ChineseSimplified", false)]
    [InlineData("Korea", true)]
    public void A_misspelt_language_is_found(string p_Language, bool p_IsError) =>
        Assert.Equal(p_IsError, new ROzureduraConfig { supportLanguages_For_TableCreation = ["English", p_Language] }.IsErrorLanguageType());

    [Fact]
    public void A_saved_text_comes_back_and_hides_what_it_says()
    {
        PersistentDataPath.Save_Text("actions", "dragon", true);
        // Reads the raw file past Load_Text, to see that the words are not stored as they are.
        Assert.DoesNotContain("dragon", Store.Files.Load("actions")!, StringComparison.Ordinal);
        Assert.Equal("dragon", PersistentDataPath.Load_Text("actions", true));
        PersistentDataPath.Save_Text("empty", null, false);
        // A null text is saved and comes back as an empty one, as does a deleted text below.
        Assert.Equal("", PersistentDataPath.Load_Text("empty", false));
        PersistentDataPath.Delete("actions");
        Assert.Equal("", PersistentDataPath.Load_Text("actions", true));
        Assert.Single(Game.TakeErrors());
    }
}
