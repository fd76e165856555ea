/*
 * Finds and calls the components that handle pointer events by walking the node tree upwards. The
 * event system picks a node with Nearest, then hands it to Call, which looks for the handlers
 * there anew.
 */
namespace ROzuredura.Engine;

internal static class Handlers
{
    /// <summary>The object itself or the first above it that has a running handler.</summary>
    public static Node? Nearest<T>(Node? from) where T : class
    {
        for (Node? node = from; node != null; node = node.Parent)
            foreach (Component component in node.OwnComponents)
                if (component.IsRunning && component is T) return node;
        return null;
    }

    public static void Call<T>(Stage stage, Node node, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        for (int i = 0; i < node.OwnComponents.Length; i++)
        {
            // Checked right before each call, since an earlier handler may have stopped this
            // component.
            if (node.OwnComponents[i] is not { IsRunning: true } component || component is not T handler) continue;
            try
            {
                call(handler, e);
            }
            catch (Exception exception)
            {
                // A handler that throws is reported, and the remaining ones still get their call.
                stage.Report(component, exception);
            }
        }
    }

    public static bool IsWithin(Node? node, Node ancestor)
    {
        for (; node != null; node = node.Parent)
            if (node == ancestor) return true;
        return false;
    }
}
