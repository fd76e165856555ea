namespace ROzuredura;

/// <summary>The platform's own half of the bridge. It answers at once, and once more by a message for each handler that a request names.</summary>
public abstract class DozaNativePlugin : Component
{
    public const string Path = "com_doza_plugin_DozaPluginOrbel";

    public abstract string callNative(string p_Request);

    /// <summary>Later, on the game's thread.</summary>
    protected void Send(string p_TargetObject, string p_Reply) => StartSequence(CR_Send(p_TargetObject, p_Reply));

    private static IEnumerator<Wait> CR_Send(string p_TargetObject, string p_Reply)
    {
        yield return Wait.NextFrame;
        Stage.Current.FindActive(p_TargetObject)?.Get<DOZAOrbelPlugin>()?.callEngine(p_Reply);
    }
}
