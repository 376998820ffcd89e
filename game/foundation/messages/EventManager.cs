namespace Tavik.Helpers;

/// Passes messages between components, so that they can tell each other what happened without knowing each other.
/// Listeners join when they are enabled and leave when they are disabled. Delayed messages are only sent while the scene has an `EventManager`.
public class EventManager : Behaviour
{
    public class DelayedMessage
    {
        public float remainingTime;         // seconds
        public CustomMessage message;
        public object parameter;
        public bool stop;                   // already sent
    }

    static Dictionary<CustomMessage, Action<object>> broadcasters;
    static List<DelayedMessage> delayedMessages;
    static bool isInitialized;

    public static void Initialize()
    {
        delayedMessages = new();
        broadcasters = new(new CustomMessageComparer());
        foreach (var message in Enum.GetValues<CustomMessage>()) broadcasters.Add(message, null);
        isInitialized = true;
    }

    public override void OnWake()
    {
        if (!isInitialized) Initialize();
    }

    public static void AddListener(CustomMessage message, Action<object> callback)
    {
        if (!isInitialized) Initialize();
        broadcasters[message] += callback;
    }

    public static void RemoveListener(CustomMessage message, Action<object> callback)
    {
        try { broadcasters[message] -= callback; }
        catch (Exception error) { TavikDebug.DebugLogError(error); }
    }

    public static void SendMessage(CustomMessage message)
    {
        if (!isInitialized) Initialize();
        SendMessage(null, message);
    }

    /// Calls all listeners before it returns. If one of them throws, those after it don't get the message.
    public static void SendMessage(object sender, CustomMessage message)
    {
        try { broadcasters[message]?.Invoke(sender); }
        catch (Exception error) { TavikDebug.DebugLogError("Send message (" + message + ") error :" + error); }
    }

    public static void SendDelayedMessage(CustomMessage message, float time) => SendDelayedMessage(null, message, time);

    public static void SendDelayedMessage(object sender, CustomMessage message, float time)
    {
        if (!isInitialized) Initialize();
        delayedMessages.Add(new() { remainingTime = time, message = message, parameter = sender });
    }

    /// Each frame shortens every delay by one physics step, however long the frame was.
    public override void OnFrame()
    {
        if (!isInitialized) Initialize();
        for (int i = 0; i < delayedMessages.Count; i++)        // messages that a listener adds meanwhile count down too
        {
            var delayed = delayedMessages[i];
            if (delayed.stop)
            {
                delayedMessages.RemoveAt(i--);
                continue;
            }
            delayed.remainingTime -= Clock.Step;
            if (delayed.remainingTime > 0) continue;
            delayed.stop = true;
            SendMessage(delayed.parameter, delayed.message);
        }
    }
}
