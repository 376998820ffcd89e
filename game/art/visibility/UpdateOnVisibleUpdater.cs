namespace Tavik.Visual;

/// Updates the component in `link` in each frame or physics step, as long as that component is on screen.
public abstract class UpdateOnVisibleUpdater : Behaviour, IExcludes_UpdateOnVisibleComponents
{
    public UpdateOnVisible link;

    public void UpdateLinkedComponent()
    {
        if (link != null && link.Enabled) link.UpdateVisible();
    }
}

public class UpdateOnVisibleUpdate : UpdateOnVisibleUpdater
{
    public override void OnFrame() => UpdateLinkedComponent();
}

public class UpdateOnVisibleLateUpdate : UpdateOnVisibleUpdater
{
    public override void OnLateFrame() => UpdateLinkedComponent();
}

public class UpdateOnVisibleFixedUpdate : UpdateOnVisibleUpdater
{
    public override void OnPhysicsStep() => UpdateLinkedComponent();
}
