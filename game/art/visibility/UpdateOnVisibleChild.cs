namespace Tavik.Visual;

/// Tells an `UpdateOnVisible` when a renderer of this object comes into view, and when it leaves.
public class UpdateOnVisibleChild : Behaviour, IExcludes_UpdateOnVisibleComponents
{
    public UpdateOnVisible upvis;

    public override void OnSeen()
    {
        if (upvis != null) upvis.visibleRendererCounter++;
    }

    public override void OnUnseen()
    {
        if (upvis != null) upvis.visibleRendererCounter--;
    }
}
