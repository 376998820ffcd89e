/*
 * Keeps delayed calls in one unsorted list, where a host and a method name identify them. `Run`
 * searches the list anew for each call it makes, since the called method may add or cancel entries
 * itself. An exception from a method is logged, and the other due calls still run.
 */
namespace Brondelix.Engine;

/// Calls public methods by name after a delay, on inactive objects too. Destroying an object cancels its calls.
internal static class DelayedCalls
{
    record struct WaitingCall(Component Host, string Method, double Due, float RepeatInterval, long Number);

    static readonly List<WaitingCall> calls = new();
    static long lastNumber;

    public static void Add(Component host, string method, float delay, float repeat) =>
        calls.Add(new(host, method, Clock.ExactNow + delay, repeat, ++lastNumber));

    /// <summary>
    /// Without a method name, this drops all calls of the host. The loop runs backwards so that
    /// `RemoveAt` shifts only entries already checked.
    /// </summary>
    public static void Cancel(Component host, string? method)
    {
        for (int i = calls.Count - 1; i >= 0; i--)
            if (ReferenceEquals(calls[i].Host, host) && (method is null || calls[i].Method == method)) calls.RemoveAt(i);
    }

    public static bool IsWaiting(Component host, string? method)
    {
        foreach (var call in calls)
            if (ReferenceEquals(call.Host, host) && (method is null || call.Method == method)) return true;
        return false;
    }

    /// Makes the calls that are due, earliest first. Calls added meanwhile wait for the next frame.
    public static void Run()
    {
        long newest = lastNumber;
        while (NextDueIndex(newest) is var at and >= 0)
        {
            var call = calls[at];
            // Done before the call, so that the method can cancel its own repetition. The next
            // time counts from `Due`, and the new number exceeds `newest`: a call due at 1.0 and
            // every 0.5 that runs late at 1.7 is due again for 1.5, but only in the next `Run`.
            if (call.RepeatInterval > 0) calls[at] = call with { Due = call.Due + call.RepeatInterval, Number = ++lastNumber };
            else calls.RemoveAt(at);
            var before = HookContext.Enter(call.Host);
            try { Members.TryCall(call.Host, call.Method); }
            catch (Exception error) { Log.Exception(error, call.Host); }
            finally { HookContext.Leave(before); }
        }
    }

    static int NextDueIndex(long newest)
    {
        int found = -1;
        for (int i = 0; i < calls.Count; i++)
        {
            var call = calls[i];
            if (call.Number > newest || call.Due > Clock.ExactNow + Clock.Tolerance) continue;
            if (found < 0 || call.Due < calls[found].Due || call.Due == calls[found].Due && call.Number < calls[found].Number) found = i;
        }
        return found;
    }
}
