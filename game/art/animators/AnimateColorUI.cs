namespace Tavik.Visual;

/// Lets a picture or a text of a canvas blink between two colours.
public class AnimateColorUI : Behaviour
{
    public Curve progressionCurve;          // 0 is the start colour, 1 the destination
    public float speed = 1;
    public bool startColorIsCurrentColor;
    public Color startColor, destinationColor;

    public Graphic GraphicElement => Get<Graphic>();

    public override void OnStart()
    {
        if (startColorIsCurrentColor) startColor = GraphicElement.color;
    }

    public override void OnFrame() => GraphicElement.color = Blend(startColor, destinationColor, progressionCurve.LoopedAt(Clock.Now * speed));
}
