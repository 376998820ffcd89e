namespace Tavik.Visual;

/// Shows pictures one after the other, even off screen. Only pictures that loop can begin with a random one; all others begin with the first.
public class AnimateSpriteNoUpdateOnVisible : Behaviour
{
    public float targetFps = 60;                // pictures a second
    public bool isLoop = true;
    public bool isRandomFrameStart = true;
    public Sprite[] frames = [];

    SpriteRenderer spriteRenderer;
    FlipBook book;
    float frameDuration;

    public override void OnWake()
    {
        frameDuration = 1 / targetFps;
        isRandomFrameStart &= isLoop;
    }

    public override void OnEnabled() => book.Restart();

    public override void OnStart()
    {
        spriteRenderer = Get<SpriteRenderer>();
        book.Open(frames, isRandomFrameStart);
    }

    public void SetToFrame(int frame) => book.CurrentFrame = frame;

    public override void OnFrame() => book.ShowFrame(spriteRenderer, frames, frameDuration, isLoop);
}
