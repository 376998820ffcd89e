/// The gauge of an attack that the heroes make together.
public class TeamAttackData
{
    public SceneObject handler;
    public CanvasRect resourceBar;

    [NotStored] public float initialResourcesBarWidth;

    public void Init()
    {
        if (resourceBar != null) initialResourcesBarWidth = resourceBar.Width;
    }
}
