/// Gives its object a random tilt and size. Deactivating it undoes the last change.
public class RandomizeTransformActivable : Activable
{
    [Needed] public Curve scaleRandomizer;          // factor on the scale for a random number between 0 and 1
    public float angleRandomizer;                   // degrees to either side

    Vector3 scaleOrign, orientationOrigin;
    bool hasChanged;

    public override void Activate()
    {
        (orientationOrigin, scaleOrign, hasChanged) = (Transform.LocalAngles, Transform.LocalScale, true);
        Transform.LocalAngles = orientationOrigin + new Vector3(0, 0, Dice.Shared.Float(-angleRandomizer, angleRandomizer));
        Transform.LocalScale = scaleOrign * (scaleRandomizer?.At(Dice.Shared.Float()) ?? 1);
    }

    public override void Deactivate()
    {
        if (hasChanged) (Transform.LocalAngles, Transform.LocalScale) = (orientationOrigin, scaleOrign);
    }
}
