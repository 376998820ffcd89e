/// A mask that pulls the face of somebody else, a little later.
public class PullsHisFaces : Behaviour
{
    public Animator whom;
    [Needed] public SceneObject glad, angry, sad;   // shown by turns
    public float late;                              // seconds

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
