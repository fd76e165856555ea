/*
 * Feeds randomly damaged messages to the XML reader, the unpacker and the decoder. The constructor
 * makes one valid state, each test turns it into bytes in its own format, and Damage spoils a copy
 * on every round.
 */
using System.Text;

namespace ROzuredura.Tests.Rules.Net;

/// <summary>Whatever happens to a message on its way, the reader answers with a record or an error text.</summary>
public class DamagedMessageTests : PlayerTest
{
    /// <summary>
    /// The seed is fixed and xUnit builds a new instance for each test, so every test sees the same
    /// damage on each run, whichever tests run before it.
    /// </summary>
    private readonly Random _random = new(20260302);
    private readonly string _state;

    public DamagedMessageTests()
    {
        Start();
        _state = Player.Create_PlayerDataXmlString();
    }

    [Fact]
    public void Damaged_state()
    {
        byte[] xml = Encoding.UTF8.GetBytes(_state);
        int readCount = 0;
        for (int i = 0; i < 200; i++)
        {
            PlayerData? read = XmlUtil.Deserialize<PlayerData>(Encoding.UTF8.GetString(Damage(xml)), out string error);
            // A missing record must come with an error text and a record must come without one.
            Assert.Equal(read == null, error.Length > 0);
            if (read != null) readCount++;
        }
        // Some messages must survive and some must fail, otherwise one side of the check above
        // would never have been tried.
        Assert.InRange(readCount, 1, 199);
        TakeErrors();
    }

    [Fact]
    public void Damaged_packed_state()
    {
        byte[] packed = EncodeUtil.Compress(_state);
        // Plain XML may come back altered, but packed text has only two permitted answers:
        // nothing, or exactly the state that was packed.
        for (int i = 0; i < 1000; i++) Assert.Contains(EncodeUtil.Decompress(Damage(packed)), new[] { "", _state });
        TakeErrors();
    }

    [Fact]
    public void Damaged_envelope()
    {
        byte[] envelope = Encoding.ASCII.GetBytes(EncodeUtil.Encode(_state, "phrase", 1, true));
        for (int i = 0; i < 1000; i++)
            Assert.Contains(EncodeUtil.Decode(Encoding.Latin1.GetString(Damage(envelope)), "phrase", 1, true), new[] { "", _state });
        TakeErrors();
    }

    private byte[] Damage(byte[] message)
    {
        List<byte> bytes = [.. message];
        // One to three injuries are made, and the loop ends early once nothing is left to pick
        // from.
        for (int i = _random.Next(1, 4); i > 0 && bytes.Count > 0; i--)
        {
            // The upper bound of Next is exclusive, hence the + 1. At position 10 of 12 bytes the
            // length is 1 or 2, so a range never passes the end.
            int at = _random.Next(bytes.Count), length = _random.Next(1, Math.Min(bytes.Count - at, 200) + 1);
            switch (_random.Next(4))
            {
                case 0: bytes[at] ^= (byte)(1 << _random.Next(8)); break;
                case 1: bytes.RemoveRange(at, length); break;
                case 2: bytes.RemoveRange(at, bytes.Count - at); break;
                // The piece is inserted before itself, which repeats it and lengthens the message.
                default: bytes.InsertRange(at, bytes.GetRange(at, length)); break;
            }
        }
        return [.. bytes];
    }
}
