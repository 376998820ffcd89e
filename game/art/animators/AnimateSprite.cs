/*
 * Leaves the choice of picture to a `FlipBook`, which `StartVisible` opens and `UpdateVisible`
 * asks for the picture that is due.
 */
namespace Tavik.Visual;

/// Shows pictures one after the other while it is on screen.
public class AnimateSprite : UpdateOnVisible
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
        (always, frameDuration) = (false, 1 / targetFps);
        OnEnableVisible += OnEnableVisibleAction;
    }

    public override void StartVisible()
    {
        spriteRenderer = Get<SpriteRenderer>();
        book.Open(frames, isRandomFrameStart);
    }

    public void OnEnableVisibleAction()
    {
        StartVisible();
        // `Open` resets picture and time but not the end mark; without this, a finished series
        // that doesn't loop would stay on its last picture.
        book.Restart();
    }

    public void SetToFrame(int frame) => book.CurrentFrame = frame;

    public override void UpdateVisible() => book.ShowFrame(spriteRenderer, frames, frameDuration, isLoop);
}
