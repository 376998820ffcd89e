/// One of those who stand in the gallery.
public class GalleryFigure : Behaviour
{
    Animator animator;
    string playing = "";

    public override void OnWake() => animator = Get<Animator>();

    /// Whoever can't do it goes on with what it does.
    public void Play(string clip)
    {
        if (!animator.HasState(clip)) return;
        playing = clip;
        Face(1);
        animator.Play(clip);
    }

    public void Repeat(float rest)
    {
        var state = animator.State();
        if (!state.Loops && (state.NormalizedTime - 1) * state.Length > rest) Play(playing);
    }

    /// Clips that turn round call it.
    public void FlipCharacter() => Face(-1);

    void Face(float side)
    {
        var scale = Transform.LocalScale;
        Transform.LocalScale = scale with { X = MathF.Abs(scale.X) * side };
    }
}
