namespace Tavik.Visual;

/// Turns over the pictures of an animated sprite.
struct FlipBook
{
    public int CurrentFrame;

    float nextFrameTime;
    bool isOnceEnded;

    public void Open(Sprite[] frames, bool atRandom) =>
        (CurrentFrame, nextFrameTime) = (atRandom && frames.Length > 0 ? (int)(Dice.Shared.Float() * (frames.Length - 1)) : 0, Clock.Now);

    /// It may run once more.
    public void Reopen() => isOnceEnded = false;

    /// Shows the picture that is due. A slow frame skips some; what is left of its time is lost.
    public void Turn(SpriteRenderer on, Sprite[] frames, float frameDuration, bool isLoop)
    {
        if (isOnceEnded || on == null || frames.Length == 0) return;
        if (Clock.Now > nextFrameTime)
        {
            CurrentFrame += Math.Max(1, (int)MathF.Ceiling((Clock.Now - nextFrameTime) / frameDuration));
            nextFrameTime = Clock.Now + frameDuration;
        }
        if (CurrentFrame >= frames.Length)
        {
            if (isLoop) CurrentFrame = 0;
            else isOnceEnded = true;
        }
        if (!isOnceEnded) on.sprite = frames[CurrentFrame];
    }
}
