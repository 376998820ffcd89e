namespace Tavik.Visual;

/// Calls an `UpdateOnVisible` in one phase of the frame, as long as that is on screen.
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
