/// Rotates objects until it is deactivated. Each further activation makes them faster by `rotationSpeed`.
public class RotationActivable : ReferenceActivable
{
    public Vector3 rotationSpeed = new(0, 0, 10);   // degrees a second

    public override Type[] CompatibleTypes => ObjectOrComponent<Transform>();

    public override void OnEnabled()
    {
        ActsOnComponent<Transform>(ActivateTransform);
        base.OnEnabled();
    }

    public void ActivateTransform(bool activated, Transform toRotate)
    {
        if (activated) Run(RotateOverTime(toRotate));
        else StopRoutines();
    }

    IEnumerator<Wait> RotateOverTime(Transform toRotate)
    {
        while (toRotate != null)
        {
            toRotate.WorldAngles += rotationSpeed * Clock.Delta;
            yield return Wait.NextFrame;
        }
    }
}
