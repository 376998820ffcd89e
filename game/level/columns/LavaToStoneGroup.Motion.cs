// How it gets along: its state's progress, its way in and out, and the frost that runs up it.
public partial class LavaToStoneGroup
{
    public float animationTime { get; set; }                    // of the state, 0 to 1
    public float animationSpeed { get; set; }                   // a second
    public float animationTimeWhenExitMove { get; set; }        // how far the last rise or sinking had come
    public Vector2 currentTarget { get; private set; }
    public Vector2 startPosition { get; set; }
    public Vector2 finalPosition { get; set; }
    public int stoningID { get; set; }                          // the next block to freeze

    float animationEvent;
    bool isUse;

    /// A state without a duration waits for somebody to end it.
    public void Begin(float duration) => (animationTime, animationSpeed) = (0, duration > 0 ? 1 / duration : 0);

    public bool IsAnimationEnded()
    {
        animationTime += Clock.Step * animationSpeed;
        return animationTime is >= 1 or < 0;
    }

    public void MoveInAnimation(float dt) => MovingRigidbody(moveInAnimation, dt);
    public void MoveOutAnimation(float dt) => MovingRigidbody(moveOutAnimation, dt);

    void MovingRigidbody(Curve way, float dt)
    {
        float share = way is { Count: > 0 } ? way.At(animationTime) : Math.Clamp(animationTime, 0, 1);
        currentTarget = startPosition + (finalPosition - startPosition) * share;
        mainRigidbody2D.Velocity = (currentTarget - mainRigidbody2D.Position) / dt;
    }

    /// It stands where it has come to, and goes back from there.
    public void Halt()
    {
        mainRigidbody2D.Velocity = Vector2.Zero;
        (animationTimeWhenExitMove, finalPosition) = (animationTime, currentTarget);
    }

    /// However short it lasts, no block is left out: it would carry nobody.
    public void Stoning(float dt)
    {
        int count = lavaToStoneItems.Length, reached = Math.Min((int)(animationTime * count), count - 1);
        if (stoningID == count) return;
        for (; stoningID <= reached; stoningID++) lavaToStoneItems[stoningID].statemachine.SendMessageToStateMachine(LavaToStoneItemMessage.Stoned);
        if (stoningID < count) return;
        RemoveAllCornerTriggers();
        UpdateCornerTriggerPosition();
    }

    public void SetEvent(float time) => (isUse, animationEvent) = (false, time);

    /// Once, as soon as the progress has reached the event.
    public bool IsAnimatioTimeEventTime()
    {
        if (isUse || animationTime < animationEvent) return false;
        return isUse = true;
    }
}
