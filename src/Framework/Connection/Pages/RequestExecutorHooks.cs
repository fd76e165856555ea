/*
 * Keeps the callbacks that run around a request: one list for before sending, one for after an
 * answer is applied, and handlers sorted by the type of the answer. The lists live on the JWWW
 * Instance, and the nested static classes are the way in to add, remove and run them. The Run
 * methods walk over a copy and hand each callback to EventUtil.TryInvoke.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    private readonly List<Action> _onRequestBeforeSendAction = [], _onResponseAfterApplyAction = [];
    /// <summary>
    /// The key is typeof(T), and each delegate under it is an Action&lt;T&gt;. The cast in
    /// Run_OnResponseByType relies on that.
    /// </summary>
    private readonly Dictionary<Type, List<Delegate>> _onResponseByTypeDic = [];

    /// <summary>Told before each request that carries actions, so that they may still add some.</summary>
    public static class RequestExecutorOnRequest
    {
        public static void Init() => Instance._onRequestBeforeSendAction.Clear();

        public static void Add_OnRequestBeforeSendAction(Action p_Action) => Instance._onRequestBeforeSendAction.Add(p_Action);

        public static void Remove_OnRequestBeforeSendAction(Action p_Action) => Instance._onRequestBeforeSendAction.Remove(p_Action);

        internal static void Run_OnRequestBeforeSendAction() => Run(Instance._onRequestBeforeSendAction);
    }

    public static class RequestExecutorOnResponse
    {
        /// <summary>
        /// Empties the plain list alone. Handlers by type stay until Clear_OnResponseByType.
        /// </summary>
        public static void Init() => Instance._onResponseAfterApplyAction.Clear();

        public static void Add_OnResponseAfterApplyAction(Action p_Action) => Instance._onResponseAfterApplyAction.Add(p_Action);

        public static void Remove_OnResponseAfterApplyAction(Action p_Action) => Instance._onResponseAfterApplyAction.Remove(p_Action);

        internal static void Run_OnResponseAfterApplyAction() => Run(Instance._onResponseAfterApplyAction);

        public static void Add_OnResponseByType<T>(Action<T> p_Handler)
        {
            if (!Instance._onResponseByTypeDic.TryGetValue(typeof(T), out List<Delegate>? handlers))
                Instance._onResponseByTypeDic[typeof(T)] = handlers = [];
            handlers.Add(p_Handler);
        }

        /// <summary>
        /// Delegates are equal when method and target are, so a lambda written anew does not match.
        /// A handler added twice goes entirely, and an unknown type is passed over.
        /// </summary>
        public static void Remove_OnResponseByType<T>(Action<T> p_Handler) =>
            Instance._onResponseByTypeDic.GetValueOrDefault(typeof(T))?.RemoveAll(handler => handler.Equals(p_Handler));

        public static void Clear_OnResponseByType() => Instance._onResponseByTypeDic.Clear();

        internal static void Run_OnResponseByType<T>(T p_Response)
        {
            if (!Instance._onResponseByTypeDic.TryGetValue(typeof(T), out List<Delegate>? handlers)) return;
            // The copy lets a handler add or remove handlers while it runs; the change counts from
            // the next answer.
            foreach (Delegate handler in handlers.ToArray()) EventUtil.TryInvoke((Action<T>)handler, p_Response);
        }
    }

    private static void Run(List<Action> p_Actions)
    {
        foreach (Action action in p_Actions.ToArray()) EventUtil.TryInvoke(action);
    }
}
