/// A mask that copies somebody's face, a little later.
public class CopiesFaces : Behaviour
{
    public Animator copiedAnimator;
    [Needed] public SceneObject glad, angry, sad;   // one is shown at a time
    public float delay;                             // seconds until the mask copies a new face

    SceneObject shown, next;
    float timeSinceChange;

    public override void OnFrame()
    {
        if (copiedAnimator == null) return;
        var pulled = FaceFor(copiedAnimator.State());
        timeSinceChange = pulled == next ? timeSinceChange + Clock.Delta : 0;
        next = pulled;
        if (next == shown || timeSinceChange < delay) return;
        shown = next;
        (glad.Active, angry.Active, sad.Active) = (shown == glad, shown == angry, shown == sad);
    }

    SceneObject FaceFor(StateInfo his) => his.IsName("Attack") || his.IsName("Spawn Enemies") ? angry : his.IsName("Idle") ? glad : sad;
}
