using System.Text;

namespace ROzuredura.Tests.Rules.Net;

/// <summary>Whatever happens to a message on its way, the reader answers with a record or an error text.</summary>
public class DamagedMessageTests : RulesTest
{
    private const int Rounds = 3000;

    private readonly Random _random = new(20260302);

    [Fact]
    public void Damaged_xml()
    {
        byte[] xml = Encoding.UTF8.GetBytes(XmlUtil.Serialize(Message.Create(), out _));
        for (int i = 0; i < Rounds; i++)
        {
            Message? message = XmlUtil.Deserialize<Message>(Encoding.UTF8.GetString(Damage(xml)), out string error);
            Assert.Equal(message == null, error.Length > 0);
        }
        TakeErrors();
    }

    [Fact]
    public void Damaged_packed_bytes()
    {
        string xml = XmlUtil.Serialize(Message.Create(), out _);
        byte[] packed = EncodeUtil.Compress(xml);
        for (int i = 0; i < Rounds; i++)
        {
            string text = EncodeUtil.Decompress(Damage(packed));
            if (text.Length > 0) Assert.Equal(xml, text);
        }
        TakeErrors();
    }

    [Fact]
    public void Damaged_envelopes()
    {
        string xml = XmlUtil.Serialize(Message.Create(), out _);
        byte[] envelope = Encoding.ASCII.GetBytes(EncodeUtil.Encode(xml, "phrase", 1, true));
        for (int i = 0; i < Rounds; i++)
        {
            string text = EncodeUtil.Decode(Encoding.Latin1.GetString(Damage(envelope)), "phrase", 1, true);
            if (text.Length > 0) Assert.Equal(xml, text);
        }
        TakeErrors();
    }

    private byte[] Damage(byte[] message)
    {
        List<byte> bytes = [.. message];
        for (int i = _random.Next(1, 4); i > 0 && bytes.Count > 0; i--)
        {
            int at = _random.Next(bytes.Count), length = _random.Next(1, Math.Min(bytes.Count - at, 200) + 1);
            switch (_random.Next(4))
            {
                case 0: bytes[at] ^= (byte)(1 << _random.Next(8)); break;
                case 1: bytes.RemoveRange(at, length); break;
                case 2: bytes.RemoveRange(at, bytes.Count - at); break;
                default: bytes.InsertRange(at, bytes.GetRange(at, length)); break;
            }
        }
        return [.. bytes];
    }

    public class Message
    {
        public string text = "";
        public LongFloat amount;
        public DateTime time;
        public Stat stat = new();
        public List<ModeId> modes = [];
        public SortedSerializableDictionary<string, PairStat?> bonus_Dic = [];
        public Message? inner;

        public static Message Create() => new()
        {
            text = "용 <&>",
            amount = 12,
            time = new DateTime(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc),
            stat = new Stat(0.5f),
            modes = [ModeId.Journey, ModeId.GuildBoss],
            bonus_Dic = new() { ["a"] = new PairStat(), ["b"] = null },
            inner = new Message(),
        };
    }
}
