/*
 * Checks the guild's plain data records without a player. One test changes a copied emblem layer
 * by layer to see what equality looks at, one draws a thousand random emblems and checks their
 * colours, and one feeds CheckValue with names, member limits and a missing emblem. All work on
 * objects made in the test itself, and the random test also moves the shared test clock.
 */
namespace ROzuredura.Tests.Rules.Modes.Guild;

public class GuildRecordTests : RulesTest
{
    [Fact]
    public void A_copied_emblem_is_equal_and_shares_no_layer()
    {
        DataGuildEmblem emblem = new();
        emblem.RandomInit(["Outline", "Symbol"]);
        DataGuildEmblem copy = emblem.Duplicate();
        // Equality right after copying is the base for the steps below, where each difference
        // comes from one deliberate change.
        Assert.True(emblem.Compare(copy));

        // Only the whole numbers count.
        copy.symbol1.position.x = 3;
        copy.symbol2.scale.y = 3;
        copy.outline.rotation = 3;
        Assert.True(emblem.Compare(copy));

        foreach (GuildSymbolType type in Enum.GetValues<GuildSymbolType>())
        {
            // The layer is duplicated before the change, so the copy differs only once Set has put
            // it back.
            DataGuildSymbol changed = copy.Get(type)!.Duplicate();
            changed.position.yInt++;
            copy.Set(changed);
            Assert.False(emblem.Compare(copy));
            // Putting the emblem's own layer back makes the two equal again, so the next pass
            // tests its layer alone.
            copy.Set(emblem.Get(type)!);
        }
        Assert.True(emblem.Compare(copy));
    }

    [Fact]
    public void A_random_emblem_can_be_read_keeps_its_plain_background_and_uses_ten_shades()
    {
        HashSet<byte> shades = [];
        for (int i = 0; i < 1000; i++)
        {
            // Each pass gets a time of its own, one millisecond after the last.
            Surroundings.UtcNow = Surroundings.UtcNow.AddMilliseconds(1);
            DataGuildEmblem emblem = new();
            emblem.RandomInit(["Outline", "Symbol"]);
            Assert.Equal(
                ("Outline", "GuildSymbol_Background_0_0", "Symbol", 255),
                (emblem.outline.id, emblem.background.id, emblem.symbol1.id, emblem.outline.color.r));
            // Neighbouring layers must differ by more than 60 in brightness. Greys of 100 and 150
            // would be too close, 100 and 175 are far enough apart.
            Assert.True(Contrast(emblem.symbol1.color, emblem.background.color) > 60 && Contrast(emblem.background.color, emblem.outline.color) > 60);
            shades.UnionWith([emblem.background.color.r, emblem.background.color.g, emblem.symbol1.color.b]);
        }
        // The ten shades are 0, 25 and so on up to 225. The outline's red of 255 lies outside this
        // scale and is checked apart.
        Assert.Equal(Enumerable.Range(0, 10).Select(i => (byte)(i * 25)), shades.Order());

        // The three weights add up to 1, so the result stays between 0 and 255, like a single
        // channel.
        static double Contrast(DataGuildSymbol.Color one, DataGuildSymbol.Color other) =>
            Math.Abs((one.r - other.r) * 0.299 + (one.g - other.g) * 0.587 + (one.b - other.b) * 0.114);
    }

    [Theory]
    [InlineData("a", 10, true, false)]
    [InlineData("ab", 10, true, true)]
    [InlineData("abcdefghij", 10, true, true)]
    [InlineData("abcdefghijk", 10, true, false)]
    [InlineData(null, 10, true, false)]
    [InlineData("ab", 0, true, false)]
    [InlineData("ab", 10, false, false)]
    public void A_guild_needs_a_name_room_and_an_emblem(string? p_Name, int p_MemberMaxCount, bool p_HasEmblem, bool p_IsValid)
    {
        // Init has to leave an emblem in place, since the valid rows set none themselves. Valid
        // names have 2 to 10 characters, both ends included, and null counts as invalid instead of
        // throwing.
        DataGuild guild = new();
        guild.Init();
        (guild.name, guild.memberMaxCount) = (p_Name!, p_MemberMaxCount);
        if (!p_HasEmblem) guild.emblem = null!;
        Assert.Equal(p_IsValid, guild.CheckValue());
    }
}
