/// Rotates and scales objects to new values. Deactivating it stops the change where it is.
/// Over time, it can change only one object: the last in the list. With `instant`, it changes all of them.
public class ChangeTransformOverTimeActivable : ReferenceActivable, IChecked
{
    public bool changeRotation;
    public Vector3 newRot;                          // degrees, in world space
    public bool useCurrentRotationForStart = true;
    public Vector3 startRotation;
    public float timeToChangeRot;                   // seconds
    public bool changeScale;
    public Vector3 newScale;
    public bool useCurrentScaleForStart = true;
    public Vector3 startScale;
    public float timeToChangeScale;
    public Curve scaleChangeCurve;                  // ignored if it has no keys
    public bool instant;

    public override Type[] CompatibleTypes => ObjectOrComponent<Transform>();

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (!instant && references.Length > 1) yield return new(nameof(references), $"are {references.Length}, but over time only the last of them keeps changing: give each its own {nameof(ChangeTransformOverTimeActivable)}");
    }

    public override void OnEnabled()
    {
        ActsOnComponent<Transform>(ActivateTransform);
        base.OnEnabled();
    }

    public void ActivateTransform(bool activated, Transform toChange)
    {
        StopCoroutines();
        if (activated && changeRotation) Rotate(toChange);
        if (activated && changeScale) Scale(toChange);
    }

    public void StopCoroutines() => StopRoutines();

    void Rotate(Transform toChange)
    {
        var end = Angles.ToRotation(newRot);
        if (instant) toChange.Rotation = end;
        else Run(TavikAnimation.ChangeRotationTo(toChange, end, timeToChangeRot, useCurrentRotationForStart ? toChange.Rotation : Angles.ToRotation(startRotation)));
    }

    void Scale(Transform toChange)
    {
        var curve = scaleChangeCurve is { Count: > 0 } && timeToChangeScale > 0 ? scaleChangeCurve : null;
        if (instant) toChange.LocalScale = newScale;
        else Run(TavikAnimation.ChangeScaleTo(toChange, newScale, timeToChangeScale, useCurrentScaleForStart ? toChange.LocalScale : startScale, curve));
    }

    /// Gives the objects their new values at once.
    public override void Load()
    {
        bool wasInstant = instant;
        instant = true;
        Activate();
        instant = wasInstant;
    }
}
