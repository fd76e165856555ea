/*
 * Describes one emblem layer by id, type, colour, position, rotation and scale. Init and
 * RandomInit choose an id and a starting brightness by layer type and hand them to Reset, which
 * puts the rest back to neutral; RandomInit may then draw a colour. Color also measures
 * brightness, which DataGuildEmblem uses to redraw layers too close to their ground.
 */
namespace ROzuredura;

/// <summary>One layer of a guild emblem. Only the integer members count; the float ones are kept because the stored form has them.</summary>
public sealed class DataGuildSymbol
{
    public string id = null!;
    public GuildSymbolType type;
    public Color color = null!;
    public Position position = null!;
    public float rotation;
    public int rotationInt;
    public Scale scale = null!;

    private const string BackgroundId = "GuildSymbol_Background_0_0";

    /// <summary>
    /// An undefined type is stored, but the other members are left as they were, which on a new
    /// object means null.
    /// </summary>
    public void Init(GuildSymbolType p_Type)
    {
        type = p_Type;
        switch (p_Type)
        {
            case GuildSymbolType.Outline: Reset("GuildSymbol_Outline_0_01_1", 255); break;
            case GuildSymbolType.Background: Reset(BackgroundId, 128); break;
            case GuildSymbolType.Symbol1: Reset("GuildSymbol_Symbol_0_3", 240); break;
            case GuildSymbolType.Symbol2 or GuildSymbolType.Symbol3: Reset("GuildSymbol_Symbol_0_0", 240); break;
        }
    }

    public void RandomInit(GuildSymbolType p_Type, string p_Id)
    {
        type = p_Type;
        if (!Enum.IsDefined(p_Type)) return;
        // The background has one fixed shape, so p_Id is passed over for it.
        Reset(p_Type == GuildSymbolType.Background ? BackgroundId : p_Id, 255);
        // The outline stays white (255), the fixed point from which the emblem settles its other
        // colours. The type serves as salt, so two layers drawn in the same millisecond get
        // different seeds.
        if (p_Type != GuildSymbolType.Outline) color = Color.Random((int)p_Type);
    }

    public bool Compare(DataGuildSymbol p_Other) =>
        id == p_Other.id && type == p_Other.type && rotationInt == p_Other.rotationInt
        && color.Compare(p_Other.color) && position.Compare(p_Other.position) && scale.Compare(p_Other.scale);

    /// <summary>
    /// The float members are not carried over: in the copy rotation, x and y are back at their
    /// defaults. Compare doesn't read them either, so a copy still equals its source.
    /// </summary>
    public DataGuildSymbol Duplicate() => new()
    {
        id = id,
        type = type,
        color = color.Duplicate(),
        position = position.Duplicate(),
        rotationInt = rotationInt,
        scale = scale.Duplicate(),
    };

    public override string ToString() =>
        $"{{{{ DataGuildSymbol }}}}\nid: {id}\ntype: {type}\ncolor: {color}\nposition: {position}\nrotationInt: {rotationInt}\nscale: {scale}";

    /// <summary>
    /// Makes new Color, Position and Scale objects instead of changing the old ones, so nothing
    /// else holding those is altered.
    /// </summary>
    private void Reset(string p_Id, byte p_Brightness)
    {
        id = p_Id;
        color = new() { r = p_Brightness, g = p_Brightness, b = p_Brightness };
        position = new();
        rotationInt = 0;
        scale = new();
    }

    public sealed class Color
    {
        public byte r = 255;
        public byte g = 255;
        public byte b = 255;

        public bool Compare(Color p_Other) => r == p_Other.r && g == p_Other.g && b == p_Other.b;

        public Color Duplicate() => new() { r = r, g = g, b = b };

        public override string ToString() => $"{{{{ Color }}}}\nr: {r}\ng: {g}\nb: {b}";

        internal static Color Random(int p_Salt)
        {
            // Seeds that lie far apart, for one moment's colours are not to be like the next one's.
            var random = new RandomUtil.Well512Random(unchecked((uint)(RulesHost.Current.Surroundings.UtcNow.Millisecond + p_Salt) * 2654435761));
            return new() { r = Shade(), g = Shade(), b = Shade() };
            // Draws of 0 to 9 give shades from 0 to 225 in steps of 25, so a drawn colour is never
            // full white.
            byte Shade() => (byte)(random.Next(10) * 25);
        }

        /// <summary>Whether one can be read on the other, by those too who see no colours.</summary>
        internal bool StandsOut(Color p_Ground) => Math.Abs(Brightness - p_Ground.Brightness) > 75;

        /// <summary>
        /// A weighted mean in which green counts most and blue least, as the eye sees them. The
        /// weights add up to 10, so the result stays within 0 to 255.
        /// </summary>
        private int Brightness => (r * 3 + g * 6 + b) / 10;
    }

    public sealed class Position
    {
        public float x;
        public int xInt;
        public float y;
        public int yInt;

        public bool Compare(Position p_Other) => xInt == p_Other.xInt && yInt == p_Other.yInt;

        public Position Duplicate() => new() { xInt = xInt, yInt = yInt };

        public override string ToString() => $"{{{{ Position }}}}\n xInt: {xInt}\n yInt: {yInt}";
    }

    public sealed class Scale
    {
        public float x = 1;
        public int xInt = 100;
        public float y = 1;
        public int yInt = 100;

        public bool Compare(Scale p_Other) => xInt == p_Other.xInt && yInt == p_Other.yInt;

        public Scale Duplicate() => new() { xInt = xInt, yInt = yInt };

        public override string ToString() => $"{{{{ Scale }}}}\n xInt: {xInt}\n yInt: {yInt}";
    }
}
