using System.Text;

/// Short messages at the lower edge of the screen, one after the other. For example, they tell players that a photo was saved.
public class ToastManager : SingletonNoEdit<ToastManager>
{
    public SceneObject messageStrip;        // inactive between two messages
    public Text text;
    public float showTime = 2, pauseTime = 0.25f;       // real seconds
    public float readingTimePerByte = 0.05f;            // extra real seconds for each byte: one Chinese character has three and says as much as three letters

    readonly Queue<string> waiting = new();
    Routine showing;

    /// Queues a message. Without a HUD, nothing happens.
    public static void Toast(string text)
    {
        if (!singleton.Is(out var toasts)) return;
        toasts.waiting.Enqueue(text);
        if (!toasts.showing.IsRunning) toasts.showing = toasts.Run(toasts.ShowAll());
    }

    // At the title, a message would cover the words that ask for a press, before anybody is there to read it.
    static bool CanBeSeen => !ScenesLoader.LoadingInProgress && !PlayerUI.IsLoadingScreenUp && !(Scenes.FindFirst<MainMenu>().Is(out var title) && title.AwaitsFirstPress);

    IEnumerator<Wait> ShowAll()
    {
        while (waiting.TryDequeue(out string next))
        {
            while (!CanBeSeen) yield return Wait.NextFrame;
            text.text = next;
            messageStrip.Active = true;
            yield return Wait.RealSeconds(showTime + readingTimePerByte * Encoding.UTF8.GetByteCount(next));
            messageStrip.Active = false;
            yield return Wait.RealSeconds(pauseTime);
        }
    }
}
