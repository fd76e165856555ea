using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Play;

/// <summary>Whatever can happen between a game and its server. It lasts until it is ended or was used up.</summary>
internal sealed class TouchTrouble(OnlineGame p_Online, Random p_Random)
{
    private static readonly string[] _words = ["JWWW", "RequestExecutor", "The archive entry", "The padding is wrong", "Base-64", "The packed text"];

    private bool _hasServer = true, _wasOn;

    private Wire Wire => p_Online.Wire;

    public bool IsOn => !_hasServer || Wire.IsSilent || Wire.SpoilCount > 0;

    /// <summary>Lost and damaged answers are told of; nothing else may go wrong for want of a server.</summary>
    public bool Explains(string p_Error) => _wasOn && _words.Any(word => p_Error.Contains(word, StringComparison.Ordinal));

    public string Begin()
    {
        if (IsOn)
        {
            End();
            return "has the server again";
        }
        _wasOn = true;
        switch (p_Random.Next(7))
        {
            case 0:
                p_Online.KillServer();
                _hasServer = false;
                return "loses the server";
            case 1:
                Wire.IsSilent = true;
                return "hears nothing from the server any more";
            case 2:
                Wire.Refuse();
                return "will be refused";
            case 3:
                Wire.Cut(p_Random.NextDouble());
                return "will get half an answer";
            case 4:
                Wire.Damage(p_Random.NextDouble());
                return "will get a damaged answer";
            case 5:
                Wire.Lose();
                return "will lose an answer";
            default:
                Wire.Fail(500);
                return "will find the server at fault";
        }
    }

    public void End()
    {
        Wire.IsSilent = false;
        if (_hasServer) return;
        p_Online.StartServer();
        _hasServer = true;
    }
}
