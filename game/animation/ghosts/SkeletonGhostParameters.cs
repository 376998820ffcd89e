/// How a trail of after-images looks.
public class SkeletonGhostParameters
{
    public float spawnRate = 1;                                   // seconds between two after-images
    public Gradient color = new();
    public int maximumGhosts;
    public float fadeDuration = 1;                                // seconds

    public SkeletonGhostParameters() { }

    public SkeletonGhostParameters(float spawnRate, Gradient color, bool additive, int maximumGhosts, float fadeDuration, float textureFade) =>
        (this.spawnRate, this.color, this.maximumGhosts, this.fadeDuration) = (spawnRate, color, maximumGhosts, fadeDuration);

    public void ApplyNewParam(CustomSkeletonGhost ghost)
    {
        if (ghost != null) (ghost.spawnRate, ghost.color, ghost.maximumGhosts, ghost.fadeDuration) = (spawnRate, color, maximumGhosts, fadeDuration);
    }
}
