namespace Brondelix.Engine;

/// The fingers on a touch screen. Every touch is seen to begin and to end, however short it is.
/// If the game plays several frames before it draws again, each frame gets its share of the movement.
internal sealed class Fingers
{
    sealed class Finger
    {
        public long Id;
        public Vector2 Position, Before;
        public bool Touches, Seen, IsCancelled;
    }

    readonly List<Finger> fingers = new();

    public List<Touch> Touches { get; } = new();

    public void Set(long id, Vector2 position, bool touches, bool cancelled)
    {
        var finger = fingers.Find(known => known.Id == id && known.Touches);
        if (finger is null)
        {
            if (!touches) return;
            fingers.Add(finger = new Finger { Id = id, Before = position });
        }
        (finger.Position, finger.Touches, finger.IsCancelled) = (position, touches, cancelled);
    }

    public void Sample()
    {
        Touches.Clear();
        for (int i = 0; i < fingers.Count; i++)
        {
            var finger = fingers[i];
            var at = finger.Touches && GameLoop.FramesLeft > 1 ? Vector2.Lerp(finger.Before, finger.Position, 1f / GameLoop.FramesLeft) : finger.Position;
            var moved = at - finger.Before;
            var phase = !finger.Seen ? TouchPhase.Began
                : finger.IsCancelled ? TouchPhase.Cancelled
                : !finger.Touches ? TouchPhase.Ended
                : moved.LengthSquared() > 0 ? TouchPhase.Moved : TouchPhase.Stationary;
            Touches.Add(new(finger.Id, phase, at, finger.Seen ? moved : default));
            (finger.Seen, finger.Before) = (true, at);
            if (phase is TouchPhase.Ended or TouchPhase.Cancelled) fingers.RemoveAt(i--);
        }
    }
}
