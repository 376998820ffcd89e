namespace Brondelix.Engine;

/// Advances all animators and clip players in each frame, even off screen, but not those of resting objects.
/// Also updates the meshes of live skeletons.
internal sealed class AnimationSystem : EngineSystem
{
    public static readonly List<Animator> Animators = new();
    public static readonly List<ClipPlayer> Players = new();
    public static readonly List<SkeletonRenderer> Skeletons = new();

    readonly List<Animator> animators = new();
    readonly List<ClipPlayer> players = new();

    // Clips and callbacks may switch objects on and off. New animators wait for the next frame; those that were switched off are skipped.
    public override void Animate()
    {
        animators.AddRange(Animators);
        foreach (var animator in animators)
            if (animator.IsOn && !animator.Object.IsResting) Advance(animator);
        animators.Clear();

        players.AddRange(Players);
        foreach (var player in players)
            if (player.IsOn && !player.Object.IsResting) Advance(player);
        players.Clear();
    }

    // If a clip sets a property that throws, the other clips still play.
    static void Advance(Behaviour moved)
    {
        try
        {
            if (moved is Animator animator) animator.AdvanceFrame();
            else ((ClipPlayer)moved).AdvanceFrame();
        }
        catch (Exception error) { Log.Exception(error, moved); }
    }

    public override void Render()
    {
        foreach (var skeleton in Skeletons) skeleton.Refresh();
    }
}
