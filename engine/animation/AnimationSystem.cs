namespace Brondelix.Engine;

/// Moves all animators, clip players and live skeletons along, seen or not.
internal sealed class AnimationSystem : EngineSystem
{
    public static readonly List<Animator> Animators = new();
    public static readonly List<ClipPlayer> Players = new();
    public static readonly List<SkeletonRenderer> Skeletons = new();

    readonly List<Animator> animators = new();
    readonly List<ClipPlayer> players = new();

    // Clips and callbacks may switch anything: newcomers wait for the next frame, and who has left is passed over.
    public override void Animate()
    {
        animators.AddRange(Animators);
        foreach (var animator in animators)
            if (animator.IsOn && !animator.Object.Rests) Advance(animator);
        animators.Clear();

        players.AddRange(Players);
        foreach (var player in players)
            if (player.IsOn && !player.Object.Rests) Advance(player);
        players.Clear();
    }

    // A clip may write a property that throws: the others go on.
    static void Advance(Behaviour moved)
    {
        try
        {
            if (moved is Animator animator) animator.AdvanceFrame();
            else ((ClipPlayer)moved).AdvanceFrame();
        }
        catch (Exception error) { Log.Exception(error, moved); }
    }

    public override void Look()
    {
        foreach (var skeleton in Skeletons) skeleton.Refresh();
    }
}
