using ROzuredura.Server;

namespace ROzuredura.Tests.Content;

/// <summary>The shipped world. Any error that it logs fails the test.</summary>
public sealed class GameContentTests : RulesTest
{
    [Theory]
    [InlineData("English")]
    [InlineData("Korean")]
    public void Nothing_in_the_content_points_nowhere(string language)
    {
        GameContent.Load(language).Check();
    }

    [Fact]
    public void A_new_player_can_start()
    {
        PlayerData player = PlayerData.Create(1, Surroundings.UtcNow, Surroundings.UtcNow, 0, 12345, GameContent.Load("English"), "1.0.0", "English", "KR", "KOREA", "Google")!;

        Assert.Equal("Campaign_Neutral", player.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentWorldId);
        Assert.Equal(20, player.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!.Count);
    }
}
