namespace Tavik.StateMachine;

/// The messages to which the states of one machine are listening.
sealed class StateListeners
{
    sealed class Listener(State state, CustomMessage message, Action<object> callback, bool outlivesExit)
    {
        public readonly State State = state;
        public readonly CustomMessage Message = message;
        public readonly Action<object> Callback = callback;
        public readonly bool OutlivesExit = outlivesExit;
        public bool HasEnded;

        // A message that is just being sent still arrives after the listener was removed: ignore it.
        public void Hear(object sender)
        {
            if (!HasEnded) Callback(sender);
        }
    }

    readonly List<Listener> all = new();

    public void Add(State state, CustomMessage message, Action<object> callback, bool outlivesExit)
    {
        foreach (var each in all)
            if (each.State == state && each.Message == message && each.Callback == callback) return;
        var listener = new Listener(state, message, callback, outlivesExit);
        all.Add(listener);
        EventManager.AddListener(message, listener.Hear);
    }

    public void EndOnExitOf(State state) => EndWhere(state, static (each, state) => each.State == state && !each.OutlivesExit);
    public void EndAllOf(State state) => EndWhere(state, static (each, state) => each.State == state);
    public void EndAll() => EndWhere(0, static (_, _) => true);

    void EndWhere<T>(T wanted, Func<Listener, T, bool> matches)
    {
        for (int i = all.Count - 1; i >= 0; i--)
        {
            var listener = all[i];
            if (!matches(listener, wanted)) continue;
            all.RemoveAt(i);
            listener.HasEnded = true;
            EventManager.RemoveListener(listener.Message, listener.Hear);
        }
    }
}
