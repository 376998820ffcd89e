namespace Brondelix.Engine;

/// The fingers on a touch screen. Every touch is seen to begin and to end, however short it is.
/// If the game plays several frames before it draws again, each frame gets its share of the movement.
internal sealed class Fingers
{
    sealed class Finger
    {
        public long Id;
        public Vector2 Position, PositionBefore;
        public bool IsTouching, WasReported, IsCancelled;
    }

    readonly List<Finger> fingers = new();

    public List<Touch> Touches { get; } = new();

    public void Set(long id, Vector2 position, bool touches, bool cancelled)
    {
        var finger = fingers.Find(known => known.Id == id && known.IsTouching);
        if (finger is null)
        {
            if (!touches) return;
            fingers.Add(finger = new Finger { Id = id, PositionBefore = position });
        }
        (finger.Position, finger.IsTouching, finger.IsCancelled) = (position, touches, cancelled);
    }

    public void Sample()
    {
        Touches.Clear();
        for (int i = 0; i < fingers.Count; i++)
        {
            var finger = fingers[i];
            var at = finger.IsTouching && GameLoop.FramesLeft > 1 ? Vector2.Lerp(finger.PositionBefore, finger.Position, 1f / GameLoop.FramesLeft) : finger.Position;
            var moved = at - finger.PositionBefore;
            var phase = !finger.WasReported ? TouchPhase.Began
                : finger.IsCancelled ? TouchPhase.Cancelled
                : !finger.IsTouching ? TouchPhase.Ended
                : moved.LengthSquared() > 0 ? TouchPhase.Moved : TouchPhase.Stationary;
            Touches.Add(new(finger.Id, phase, at, finger.WasReported ? moved : default));
            (finger.WasReported, finger.PositionBefore) = (true, at);
            if (phase is TouchPhase.Ended or TouchPhase.Cancelled) fingers.RemoveAt(i--);
        }
    }
}
