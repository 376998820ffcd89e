/// Makes things tremble for a while: a body that is hit, a gauge that is empty.
// later: its curves, and the shakes of characters and bones.
public class ObjectCurveMover : SingletonTavik<ObjectCurveMover>
{
    /// Where a shake ends, wherever it began.
    public struct ForceInitialPos
    {
        public bool force;
        public Vector3 pos;
    }

    const float Reach = 0.35f;                          // units
    const float Beat = 4;                               // radians a second for each of the speed

    public static Routine MoveObject(Transform toMove, float duration, float speed, bool moveZ, Action atEnd = null, ForceInitialPos forceInitialPos = default, float reach = Reach) =>
        singleton != null && toMove != null && duration > 0
            ? singleton.Run(Shake(toMove, duration, speed, reach, atEnd, forceInitialPos.force ? forceInitialPos.pos : toMove.LocalPosition))
            : default;

    static IEnumerator<Wait> Shake(Transform toMove, float duration, float speed, float reach, Action atEnd, Vector3 home)
    {
        for (float time = 0; time < duration && toMove != null; time += Clock.Delta)
        {
            toMove.LocalPosition = home + Vector3.UnitX * (reach * (1 - time / duration) * float.Cos(Beat * speed * time));
            yield return Wait.NextFrame;
        }
        if (toMove != null) toMove.LocalPosition = home;
        atEnd?.Invoke();
    }
}
