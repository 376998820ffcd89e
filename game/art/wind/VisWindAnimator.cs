namespace Tavik.Visual;

/// Lets its parts sway in the wind while it is on screen. They lean to the side that the wind blows to.
public class VisWindAnimator : UpdateOnVisible
{
    public Curve rotationAnim;
    public float windDirection;                 // the sign gives the side, the size gives the strength

    VisWindAnimatorParam[] nodes = [];

    // Only its own renderer tells whether it is on screen.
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
        float sway = rotationAnim.LoopedAt(Clock.Now * n.speed) * MathF.Abs(windDirection);
        n.Transform.LocalAngles = n.origin + n.amplitude * new Vector3(sway, sway, sway + windDirection);
    }
}
