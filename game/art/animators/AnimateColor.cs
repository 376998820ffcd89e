namespace Tavik.Visual;

/// Runs a thing's colour along a gradient, over and over.
public class AnimateColor : UpdateOnVisible
{
    public float speed = 1;                     // times a second that it runs through the gradient
    public float amplitude = 1;                 // multiplies the colour, alpha too
    public Gradient gradient = new();

    SpriteRenderer spriteRenderer;
    IColor iColor;
    float localTime;

    public override void StartVisible() => (spriteRenderer, iColor, localTime) = (Get<SpriteRenderer>(), Get<IColor>(), Dice.Shared.Float());

    public override void UpdateVisible()
    {
        localTime += Clock.Delta * speed;
        var color = gradient.At(localTime % 1) * amplitude;
        if (!IsMissing(iColor)) iColor.myColor = color;
        else if (spriteRenderer != null) spriteRenderer.color = color;
    }
}
