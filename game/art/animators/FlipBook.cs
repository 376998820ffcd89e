namespace Tavik.Visual;

/// Chooses which picture of an animated sprite shows now.
struct FlipBook
{
    public int CurrentFrame;

    float nextFrameTime;
    bool isOnceEnded;

    public void Open(Sprite[] frames, bool atRandom) =>
        (CurrentFrame, nextFrameTime) = (atRandom && frames.Length > 0 ? (int)(Dice.Shared.Float() * (frames.Length - 1)) : 0, Clock.Now);

    /// Lets a series that has ended go on from `CurrentFrame`. To show it all once more, call `Open` too.
    public void Restart() => isOnceEnded = false;

    /// Shows the picture that is due. After a slow frame, it skips pictures that were missed.
    public void ShowFrame(SpriteRenderer on, Sprite[] frames, float frameDuration, bool isLoop)
    {
        if (isOnceEnded || on == null || frames.Length == 0) return;
        if (Clock.Now > nextFrameTime)
        {
            CurrentFrame += Math.Max(1, (int)MathF.Ceiling((Clock.Now - nextFrameTime) / frameDuration));
            nextFrameTime = Clock.Now + frameDuration;
        }
        if (CurrentFrame >= frames.Length)
        {
            CurrentFrame = isLoop ? 0 : frames.Length - 1;
            isOnceEnded = !isLoop;              // ends on the last picture, even if a slow frame skipped it
        }
        on.sprite = frames[CurrentFrame];
    }
}
