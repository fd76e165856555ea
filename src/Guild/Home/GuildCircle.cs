/*
 * Seats up to ten guild members around a fire and shows the latest chat line beside whoever said
 * it. The constructor builds seats, name layer and bubble once; Sit then assigns members to the
 * seats and may be called again with a new list. While enabled, the component listens to
 * CompGUIChat: Hear finds the speaker among the seats and places the bubble, and EachFrame hides
 * it when its time is over.
 */
namespace ROzuredura;

/// <summary>The members' dragons around the fire. Whoever is away sleeps, and whoever has spoken last is heard.</summary>
public sealed class GuildCircle : Component
{
    /// <summary>
    /// Middle parts the seats: a bubble reaches to the left from those before it and to the right
    /// from the others.
    /// </summary>
    private const float SecondsHeard = 7, BubbleWidth = 270, Middle = 360;

    /// <summary>Whoever was there so lately is awake.</summary>
    private static readonly TimeSpan _awake = TimeSpan.FromMinutes(30);

    /// <summary>Places from the far side to the near one, so that those in front cover those behind.</summary>
    private static readonly (float X, float Y, float Size, float Turn)[] _places =
    [
        (240, 562, 112, 30), (482, 562, 112, -30), (134, 592, 122, 40), (588, 592, 122, -40), (66, 690, 136, 48), (654, 690, 136, -48),
        (132, 780, 146, 38), (588, 780, 146, -38), (276, 806, 160, 20), (446, 806, 160, -20),
    ];

    /// <summary>
    /// Runs parallel to _places, so index 0 is the farthest seat and the last index the nearest.
    /// </summary>
    private readonly Seat[] _seats = new Seat[_places.Length];
    private readonly Node _bubble, _tail;
    private readonly Text _words;
    private double _heardUntil;

    /// <param name="p_Place">The clearing, in its own measures.</param>
    public GuildCircle(Node p_Place, Action<NetDataGuildMember> p_Look)
    {
        // Names get a layer of their own, added after all the figures, so that no dragon covers
        // the name of another.
        var names = new Node("Names", RectShape.Fill());
        for (int i = 0; i < _places.Length; i++)
        {
            // The first four places lie behind the fire and the other six beside or before it.
            // Added at this point, the fire covers the former and is covered by the latter.
            if (i == 4) p_Place.Add(Fire());
            _seats[i] = new(p_Place, names, _places[i], p_Look);
        }
        _bubble = Kit.Speech("Said", RectShape.At(0, 1, 0, 0, BubbleWidth, 84), out _words);
        _tail = _bubble.Find("Tail")!;
        _words.style = _words.style with { HasTags = false, Size = 19 };
        _bubble.SetActive(false);
        // The bubble follows the names and so lies above them. The component needs a node of its
        // own in the tree to be enabled and to get its frames.
        p_Place.With(names, _bubble, new Node("Circle") { this });
    }

    /// <summary>
    /// Tied to being enabled, so a hidden circle hears nothing and the chat keeps no reference to
    /// it.
    /// </summary>
    protected override void WhenEnabled() => CompGUIChat.Instance?.OnSaid += Hear;

    protected override void WhenDisabled() => CompGUIChat.Instance?.OnSaid -= Hear;

    protected override void EachFrame()
    {
        if (_bubble.ActiveSelf && Node.Stage.Time.Real > _heardUntil) _bubble.SetActive(false);
    }

    /// <summary>The front fills first. Seats that are still free are cushions.</summary>
    public void Sit(IReadOnlyList<NetDataGuildMember> p_Members)
    {
        DateTime awake = JTimer.Get_UTCNow() - _awake;
        // Filled from the end: with ten seats, member 0 takes index 9, member 1 index 8, and so
        // on. Members beyond the tenth get no seat. Seats left over take null, which also clears
        // whoever sat there before.
        for (int i = 0; i < _seats.Length; i++) _seats[^(i + 1)].Take(i < p_Members.Count ? p_Members[i] : null, awake);
    }

    private void Hear(string p_Sender, string p_Words)
    {
        // Only the end of the sender is compared, so anything written before the name does not
        // matter. Words from somebody without a seat are ignored, and a bubble already open stays.
        if (Array.Find(_seats, seat => seat.Member != null && p_Sender.EndsWith(seat.Member.playerName, StringComparison.Ordinal)) is not { } speaker) return;
        // The bubble is kept inside the picture and the tail shifts to make up for it. For the
        // seat at x = 654, the left edge 636 is held at 435; the mouth is at 632, so the tail sits
        // at 632 - 435 = 197, within its limits of 26 and 200.
        _words.text = p_Words;
        (_bubble.Rect!.Position, _tail.Rect!.Position) = (speaker.Words, new(Math.Clamp(speaker.Mouth - speaker.Words.X, 26, 200), -24));
        _bubble.SetActive(true);
        // A new line starts the seven seconds afresh, also when the bubble is already open.
        _heardUntil = Node.Stage.Time.Real + SecondsHeard;
    }

    private static Node Fire() => new("Fire", Kit.Spot(210, 420, 300, 260))
    {
        Kit.Glimmer("Warmth", RectShape.At(0.5f, 0, 0, -120, 620, 440), 0xFF8A3C, 0.5f, 1.3f),
        Flame(-30, 92, 0.9f), Flame(32, 84, 1.1f), Flame(0, 138, 0.7f),
        Kit.Embers("Sparks", RectShape.At(0.5f, 0, 0, 80, 10, 10), 12, 40, 320, 0xFFE08A, 0xFF8A3C),
    };

    private static Node Flame(float p_X, float p_Height, float p_Seconds) => new("Flame", RectShape.At(0.5f, 0, p_X, 8, p_Height * 0.8f, p_Height))
    {
        new Image { spriteName = "Flame", keepsShape = true, catchesTouches = false }, Kit.Flicker(p_Seconds),
    };

    private sealed class Seat
    {
        private static readonly TextStyle _name = Kit.LabelStyle with { Size = 17, Outline = 3, Wraps = false, SmallestSize = 11, HasTags = false };

        private readonly Node _figure, _cushion, _dreams;
        private readonly ModelView _model;
        private readonly Text _nameText;
        private readonly float _x, _y, _size;

        public Seat(Node p_Place, Node p_Names, (float X, float Y, float Size, float Turn) p_Spot, Action<NetDataGuildMember> p_Look)
        {
            (_x, _y, _size, float turn) = p_Spot;
            // The spot marks the ground under the figure: 87% of the picture lies above it. At
            // size 160 and y = 806 it begins at 806 - 139.2 = 666.8.
            _figure = Kit.Figure("Member", Kit.Spot(_x - _size / 2, _y - _size * 0.87f, _size, _size), out _model, 0.6f, turn);
            // The touch area is inset by 16% on each side, since neighbouring pictures overlap.
            // Member may be taken as set, because Take hides the figure, and this button with it,
            // while the seat is free.
            _figure.Add(new Node("Touch", RectShape.Fill(_size * 0.16f)) { new Image { color = Color.Clear }, new Button { onClick = { () => p_Look(Member!) } } });
            _cushion = Kit.Icon("Cushion", Kit.Spot(_x - _size * 0.3f, _y - _size * 0.36f, _size * 0.6f, _size * 0.45f), "Cushion");
            _dreams = Kit.Label("Dreams", Kit.Spot(_x - (_x < Middle ? 70 : 20), _y - _size * 0.95f, 90, 34), "z z Z", _name with { Size = 21, Italic = true })
                .With(Kit.Bounce(new(4, 8)));
            p_Place.With(_cushion, _figure);
            // Held inside the picture at both edges: x = 66 would start at 1 and is moved to 8, x
            // = 654 at 589 and is moved to 582.
            p_Names.With(_dreams, Kit.Label("Name", Kit.Spot(Math.Clamp(_x - 65, 8, 582), _y + 2, 130, 24), out _nameText, _name));
        }

        public NetDataGuildMember? Member { get; private set; }

        public float Mouth => _x - 22;

        /// <summary>Where his words stand: inside the picture, and not before the fire.</summary>
        public Vector2 Words => new(Math.Clamp(_x < Middle ? _x + 18 - BubbleWidth : _x - 18, 15, 705 - BubbleWidth), 104 - _y + _size * 0.7f);

        public void Take(NetDataGuildMember? p_Member, DateTime p_Awake)
        {
            Member = p_Member;
            // For a free seat the left side is null, and a comparison with null gives false.
            bool isAwake = p_Member?.lastUpdateDateTime >= p_Awake;
            _figure.SetActive(p_Member != null);
            _cushion.SetActive(p_Member == null);
            _dreams.SetActive(p_Member != null && !isAwake);
            _nameText.text = p_Member?.playerName ?? "";
            if (p_Member == null) return;
            if (p_Member.netDataTeamPreset.Get_Leader() is { } leader) _model.Show_Prefab(leader.HighModelResourcePath);
            // The pose depends on the player's uid and not on chance, so it stays the same at each
            // visit: 9 is happy, 10 is idle. Play follows Show_Prefab so that it acts on the model
            // just chosen.
            _model.Play(!isAwake ? "Sleep" : p_Member.playerUid % 3 == 0 ? "Happy" : "Idle");
            _model.color = isAwake ? Color.White : Color.Of(0xA8A8DC);
            _nameText.color = Color.Of(isAwake ? 0xFFF0C0u : 0xA8A0D8);
        }
    }
}
