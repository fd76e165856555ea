/*
 * Raises events one subscriber at a time, in the order of subscription, so that an exception ends
 * only the call that threw it. Each failure is logged and the loop goes on; the caller learns
 * nothing of it.
 */
using System.Diagnostics.CodeAnalysis;

namespace ROzuredura;

/// <summary>Calls every subscriber, whatever the others do.</summary>
[SuppressMessage("Design", "CA1031", Justification = "A subscriber that fails must not keep the event from the next one.")]
public static class EventUtil
{
    public static void TryInvoke(Action? p_Action)
    {
        int failures = 0;
        // A null action, an event without subscribers, has an empty list, so no check is needed.
        foreach (Action subscriber in Delegate.EnumerateInvocationList(p_Action))
        {
            try
            {
                subscriber();
            }
            catch (Exception error)
            {
                // Counted up before logging, so the first failure of this call is number 1.
                // Subscribers that succeed are not counted.
                LogFailure(subscriber, error, ++failures);
            }
        }
    }

    public static void TryInvoke<T>(Action<T>? p_Action, T p_T)
    {
        int failures = 0;
        foreach (Action<T> subscriber in Delegate.EnumerateInvocationList(p_Action))
        {
            try
            {
                subscriber(p_T);
            }
            catch (Exception error)
            {
                LogFailure(subscriber, error, ++failures);
            }
        }
    }

    /// <summary>
    /// Names the method and its target, because the exception alone may not show which subscriber
    /// was called.
    /// </summary>
    private static void LogFailure(Delegate p_Subscriber, Exception p_Error, int p_Count) =>
        RulesLog.Error($"Error. MethodName : {p_Subscriber.Method.Name}, Target : {p_Subscriber.Target}, Exception : {p_Error}, count : {p_Count}");
}
