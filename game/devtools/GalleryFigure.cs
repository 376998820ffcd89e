/// One of the characters in the gallery.
public class GalleryFigure : Behaviour
{
    Animator animator;
    string playing = "";

    public override void OnWake() => animator = Get<Animator>();

    /// Plays a clip. If the character doesn't have this clip, it carries on with its last one.
    public void Play(string clip)
    {
        if (!animator.HasState(clip)) return;
        playing = clip;
        Face(1);
        animator.Play(clip);
    }

    public void RepeatClip(float rest)
    {
        var state = animator.State();
        if (!state.Loops && (state.NormalizedTime - 1) * state.Length > rest) Play(playing);
    }

    /// Called by clips in which the character turns round.
    public void FlipCharacter() => Face(-1);

    void Face(float side)
    {
        var scale = Transform.LocalScale;
        Transform.LocalScale = scale with { X = MathF.Abs(scale.X) * side };
    }
}
