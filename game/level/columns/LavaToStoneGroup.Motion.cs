// The column's movement in and out, the progress of its states, and the frost that runs up it.
public partial class LavaToStoneGroup
{
    public float animationTime { get; set; }                    // progress of the current state, from 0 to 1; while the column sinks, from 1 to 0
    public float animationSpeed { get; set; }                   // progress a second
    public float animationTimeWhenExitMove { get; set; }        // `animationTime` when the column last stopped moving; 1 if it was fully out
    public Vector2 currentTarget { get; private set; }
    public Vector2 startPosition { get; set; }
    public Vector2 finalPosition { get; set; }
    public int stoningID { get; set; }                          // the next block to freeze

    float animationEvent;
    bool isUse;

    /// A state with a duration of 0 lasts until something else ends it.
    public void StartAnimation(float duration) => (animationTime, animationSpeed) = (0, duration > 0 ? 1 / duration : 0);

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

    /// Stops the column where it is. It will sink back from there.
    public void Halt()
    {
        mainRigidbody2D.Velocity = Vector2.Zero;
        (animationTimeWhenExitMove, finalPosition) = (animationTime, currentTarget);
    }

    /// Freezes one block after another. However short the time is, it leaves none out, because heroes would fall through hot blocks.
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

    /// Returns true once, as soon as the progress has reached the time given to `SetEvent`.
    public bool IsAnimatioTimeEventTime()
    {
        if (isUse || animationTime < animationEvent) return false;
        return isUse = true;
    }
}
