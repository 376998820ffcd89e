namespace Brondelix.Engine;

/// Something on the screen that a finger can hold. Once touched, it reacts only to that finger until the finger is lifted, even outside the control.
public abstract class TouchControl : Behaviour
{
    static readonly List<TouchControl> all = new();

    CanvasRect? box;
    long finger;

    internal static bool IsAnyShown => all.Count > 0;
    internal static bool IsAnyHeld => all.Exists(static control => control.IsPressed);

    public bool IsPressed { get; private set; }

    public event Action? Pressed, Released;

    /// Raised after `Pressed` and `Released`, with whether a finger holds the control now.
    public event Action<bool>? PressedChanged;

    public CanvasRect Box => box != null ? box : box = Object.GetOrAdd<CanvasRect>();

    private protected virtual void Grab() { }
    private protected abstract void Hold(Vector2 onScreen);
    private protected abstract void Release();

    void ReadTouches()
    {
        foreach (var touch in Input.Touches)
        {
            bool hasLeft = touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled;
            if (!IsPressed && touch.Phase == TouchPhase.Began && Box.Area.Contains(Box.PointFromScreen(touch.Position))) BeginTouch(touch);
            else if (IsPressed && touch.FingerId == finger && hasLeft) EndTouch();
            else if (IsPressed && touch.FingerId == finger) Hold(touch.Position);
        }
    }

    void BeginTouch(Touch touch)
    {
        (finger, IsPressed) = (touch.FingerId, true);
        Grab();
        Pressed?.Invoke();
        PressedChanged?.Invoke(true);
        Hold(touch.Position);
    }

    void EndTouch()
    {
        if (!IsPressed) return;
        IsPressed = false;
        Release();
        Released?.Invoke();
        PressedChanged?.Invoke(false);
    }

    internal override void JoinPlay() => all.Add(this);

    internal override void LeavePlay()
    {
        all.Remove(this);
        EndTouch();
    }

    /// Lets all touch controls read the fingers. Called before the players' inputs are read, so that a touch counts in the same frame.
    internal static void ReadAllTouches()
    {
        for (int i = all.Count - 1; i >= 0; i--)
        {
            if (i >= all.Count) continue;                // a listener has switched others off
            try { all[i].ReadTouches(); }
            catch (Exception error) { Log.Exception(error, all[i]); }
        }
    }
}
