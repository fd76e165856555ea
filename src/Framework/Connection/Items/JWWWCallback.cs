/*
 * Wraps the ways to be told of a finished request in one object with a single Run. Three
 * constructors store a delegate that takes the item, adapting the given callback where its shape
 * differs. The fourth stores a target and a method name, which Run looks up by reflection.
 */
using System.Reflection;

namespace ROzuredura;

public sealed partial class JWWW
{
    public delegate void JWWWDelegateCallback(JWWWItem p_Item);

    public delegate void JWWWDelegateCallbackObject(JWWWItem p_Item, object p_Object);

    /// <summary>Whom a request tells that it is over.</summary>
    public sealed class JWWWCallback
    {
        private readonly EngineObject? _target;
        private readonly string _methodName = "";
        private readonly JWWWDelegateCallback? _callback;

        public JWWWCallback(JWWWDelegateCallbackObject p_Callback, object p_Object) => _callback = item => p_Callback(item, p_Object);

        /// <summary>Calls the method of that name, unless its owner is gone by then.</summary>
        public JWWWCallback(EngineObject p_Target, string p_MethodName) => (_target, _methodName) = (p_Target, p_MethodName);

        public JWWWCallback(JWWWDelegateCallback p_Callback) => _callback = p_Callback;

        public JWWWCallback(Action p_Callback) => _callback = _ => p_Callback();

        public void Run(JWWWItem p_Item)
        {
            // Whether the target still exists is asked now, not when the request was made; if it
            // is gone, an error is logged and nothing is called. DoNotWrapExceptions lets an
            // exception from the method reach the caller as itself, not inside a
            // TargetInvocationException.
            if (_callback != null) _callback(p_Item);
            else if (_target.Exists()) Find_Method(_target).Invoke(_target, BindingFlags.DoNotWrapExceptions, null, [p_Item], null);
            else RulesLog.Error("타겟 instance가 null입니다.");
        }

        /// <summary>
        /// Finds public and non-public instance methods with one JWWWItem parameter, but not the
        /// private methods of a base class. A wrong name shows up when Run gets here, not in the
        /// constructor.
        /// </summary>
        private MethodInfo Find_Method(EngineObject p_Target) =>
            p_Target.GetType().GetMethod(_methodName, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [typeof(JWWWItem)])
            ?? throw new MissingMethodException(p_Target.GetType().Name, _methodName);
    }
}
