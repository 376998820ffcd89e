/// Puts an object at a point of the screen, and can keep it there. Of several objects, only the last one is kept there.
public class SetToScreenPosActivable : ReferenceActivable
{
    public bool follow;                             // keeps it there until deactivated; if off, it is placed once
    public Vector2 screenPos;                       // 0 to 1, from the lower left corner
    public Vector3 offset;                          // units

    Routine run;

    public override Type[] CompatibleTypes => ObjectOrComponent<Transform>();

    public override void OnEnabled()
    {
        ActsOnComponent<Transform>(ActivateTransform);
        base.OnEnabled();
    }

    public void ActivateTransform(bool activated, Transform toMove)
    {
        run.Stop();
        if (!activated) return;
        if (follow) run = Run(MoveOverTime(toMove));
        else Pin(toMove);
    }

    IEnumerator<Wait> MoveOverTime(Transform toMove)
    {
        while (toMove != null)
        {
            Pin(toMove);
            yield return Wait.NextFrame;
        }
    }

    void Pin(Transform toMove)
    {
        if (!Camera.Main.Is(out var view) || !PlayerCamera.singleton.Is(out var rig)) return;
        toMove.Position = view.ViewToWorld(screenPos.WithZ(-rig.GetCameraCompPosition().Z)).Flat().WithZ(0) + offset;
    }
}
