namespace Tavik.Visual;

/// Lets its parts sway in the wind while it is seen. They lean to the side that it blows to.
public class VisWindAnimator : UpdateOnVisible
{
    public Curve rotationAnim;
    public float windDirection;                 // to the one side or the other, and how strongly

    VisWindAnimatorParam[] nodes = [];

    // Its own renderer alone counts.
    public VisWindAnimator() => (getAllRenderer, cullingRadius) = (false, 0);

    public override void StartVisible()
    {
        nodes = Object.GetAllBelow<VisWindAnimatorParam>();
        foreach (var node in nodes) node.Initialize();
        if (Get<Renderer>() == null) TavikDebug.LogArtSettingsWarning("VisWindAnimator must have a Renderer", this);
    }

    public override void UpdateVisible()
    {
        foreach (var node in nodes)
            if (node != null) RotateTrans(node);
    }

    public void RotateTrans(VisWindAnimatorParam n)
    {
        float sway = rotationAnim.Looped(Clock.Now * n.speed) * MathF.Abs(windDirection);
        n.Transform.LocalAngles = n.origin + n.amplitude * new Vector3(sway, sway, sway + windDirection);
    }
}
