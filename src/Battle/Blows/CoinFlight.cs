/*
 * Drop adds coins to one list, EachFrame ages them and removes those that have arrived, and Draw
 * works out each place from the coin's age alone. The purse is scaled here too, although it is a
 * node of its own.
 */
namespace ROzuredura;

/// <summary>Coins hop out of the fallen and fly to the purse, which swells under each of them. One picture draws them all.</summary>
public sealed class CoinFlight : Graphic
{
    private const float HopSeconds = 0.42f, FlySeconds = 0.5f, Size = 15;
    private const int MostCoins = 70;

    public required Node purse;

    private readonly List<Coin> _coins = [];

    /// <summary>Of its own, so that the fight's chances do not depend on what is seen.</summary>
    private readonly Random _random = new(7);
    private readonly Sprite _sprite = SpriteCatalog.Find("Coin");
    /// <summary>
    /// Set to 1 by each arrival and lost at 5 a second, so a swelling fades within 0.2 seconds.
    /// </summary>
    private float _swelling;

    private record struct Coin(Vector2 From, Vector2 Landing, float Time, float Turn);

    protected override void WhenDisabled() => _coins.Clear();

    protected override void EachFrame()
    {
        float passed = Node.Stage.Time.Delta;
        // Backwards, so that a removal does not shift coins still to be visited.
        for (int i = _coins.Count - 1; i >= 0; i--)
        {
            Coin coin = _coins[i] with { Time = _coins[i].Time + passed };
            _coins[i] = coin;
            if (coin.Time < HopSeconds + FlySeconds) continue;
            _coins.RemoveAt(i);
            _swelling = 1;
        }
        if (_swelling <= 0) return;
        _swelling = Math.Max(0, _swelling - passed * 5);
        purse.LocalScale = new(1 + 0.3f * _swelling * _swelling);
    }

    public void Drop(Vector3 p_Position, int p_Count)
    {
        if (!Node.IsActive || JCamera.CachedMainCamera is not { } camera) return;
        Vector3 screen = camera.ToScreen(p_Position + new Vector3(0, 0.5f, 0));
        Vector2 from = Node.FromScreen(new(screen.X, screen.Y));
        for (int i = 0; i < p_Count && _coins.Count < MostCoins; i++)
        {
            // More coins scatter wider: 3 reach up to 59 sideways, 18 up to 134.
            var way = new Vector2(_random.NextSingle() * 2 - 1, _random.NextSingle() - 0.75f) * (44 + p_Count * 5);
            // A negative age holds each coin back 0.03 seconds longer than the one before; Draw
            // skips it until 0.
            _coins.Add(new(from, from + way, -0.03f * i, _random.NextSingle() * 6));
        }
    }

    protected override void Draw(Painter painter, Vector2 min, Vector2 size, Color tint)
    {
        if (_coins.Count == 0) return;
        Vector2 goal = Node.FromScreen(purse.CenterOnScreen());
        foreach (Coin coin in _coins)
        {
            if (coin.Time < 0) continue;
            float hop = Math.Min(1, coin.Time / HopSeconds), fly = Math.Clamp((coin.Time - HopSeconds) / FlySeconds, 0, 1);
            // One and a half arcs: the coin touches down at two thirds of the hop and ends it 84 *
            // 0.25 = 21 above its landing, where the flight takes over.
            Vector2 place = Vector2.Lerp(coin.From, coin.Landing, hop) + new Vector2(0, 84 * MathF.Abs(MathF.Sin(hop * MathF.PI * 1.5f)) * (1 - hop * 0.75f));
            // Starts slowly, with 0.325 of the way at half time, and comes to exactly 1 at the
            // end.
            place = Vector2.Lerp(place, goal, fly * fly * (1.6f - 0.6f * fly));
            painter.DrawTurned(_sprite, place, new(Size), coin.Turn + coin.Time * 7, tint);
        }
    }
}
