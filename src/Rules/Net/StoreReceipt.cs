using System.Diagnostics.CodeAnalysis;

namespace ROzuredura;

/// <summary>What the game's own store writes for the game server. Nobody without the keys of this installation can write one.</summary>
public sealed record StoreReceipt(string ProductId, string TransactionId)
{
    private const char Separator = '|';

    public override string ToString() => string.Join(Separator, ProductId, TransactionId, Get_Seal());

    public static bool TryRead(string p_Text, [NotNullWhen(true)] out StoreReceipt? o_Receipt)
    {
        string[] parts = p_Text.Split(Separator);
        o_Receipt = parts.Length == 3 ? new(parts[0], parts[1]) : null;
        return o_Receipt?.Get_Seal() == parts[^1];
    }

    private string Get_Seal() => EnvelopeCode.Hash($"{ProductId}{Separator}{TransactionId}");
}
