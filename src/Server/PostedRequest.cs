namespace ROzuredura.Server;

/// <summary>A request as it came over the wire.</summary>
internal sealed record PostedRequest(string Page, string Host, string Envelope, string EnvelopeHash, string Body);

/// <summary>An answer as it goes over the wire: both parts follow each other, and the headers tell where the first one ends.</summary>
internal sealed record PackedAnswer(string Envelope, string Body)
{
    public string EncodedLength { get; } = EnvelopeCode.Encode(Envelope.Length.ToString(System.Globalization.CultureInfo.InvariantCulture));
    public string LengthHash { get; } = EnvelopeCode.Hash(Envelope.Length);
}
