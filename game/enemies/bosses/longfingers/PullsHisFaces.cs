/// A mask that copies somebody's face, a little later.
public class PullsHisFaces : Behaviour
{
    public Animator whom;
    [Needed] public SceneObject glad, angry, sad;   // one is shown at a time
    public float late;                              // seconds that it lags behind

    SceneObject shown, next;
    float since;

    public override void OnFrame()
    {
        if (whom == null) return;
        var pulled = Pulled(whom.State());
        since = pulled == next ? since + Clock.Delta : 0;
        next = pulled;
        if (next == shown || since < late) return;
        shown = next;
        (glad.Active, angry.Active, sad.Active) = (shown == glad, shown == angry, shown == sad);
    }

    SceneObject Pulled(StateInfo his) => his.IsName("Attack") || his.IsName("Spawn Enemies") ? angry : his.IsName("Idle") ? glad : sad;
}
