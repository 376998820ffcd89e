/// Fits the reference size of a canvas to the shape of the screen, and checks again every few seconds.
public class CanvasRatioChange : Behaviour
{
    public CanvasScaler scaler;
    public Camera targetCam;

    public override void OnStart()
    {
        if (scaler == null) scaler = Get<CanvasScaler>();
        if (targetCam == null) targetCam = Camera.Main;
        Run(Follow(Wait.Seconds(Dice.Shared.Float(3, 5))));
    }

    IEnumerator<Wait> Follow(Wait wait)
    {
        while (true)
        {
            if (scaler != null && targetCam != null) scaler.referenceSize = SizeFor(targetCam.Aspect);
            yield return wait;
        }
    }

    static Vector2 SizeFor(float aspect) => aspect switch
    {
        >= 1.7f => new(1280, 720),
        > 1.6f => new(1280, 768),
        1.6f => new(1280, 800),
        >= 1.5f => new(960, 640),
        _ => new(1024, 768),
    };
}
