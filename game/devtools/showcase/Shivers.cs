/// Shakes its object again and again: one bone of a figure, or the whole thing.
public class Shivers : Behaviour
{
    const float ShiverTime = 0.9f, Pause = 0.7f;

    public float speed = 90;                    // how fast and how strongly the object shakes
    public string bone = "";

    Transform bones;

    public override void OnEnabled() => Run(Shiver());
    public override void OnDisabled() => StopRoutines();

    IEnumerator<Wait> Shiver()
    {
        while (true)
        {
            yield return Wait.Seconds(Pause);
            yield return Wait.For(Get<SkeletonRenderer>().Is(out var figure) ? ShakeBone(figure) : ObjectCurveMover.MoveObject(Transform, ShiverTime, speed, false));
        }
    }

    Routine ShakeBone(SkeletonRenderer figure)
    {
        if (bones == null) bones = BoneObject.MakeAll(figure);
        var tied = Array.Find(bones.Object.GetAllBelow<BoneObject>(), each => each.bone == bone);
        return tied == null ? default : ObjectCurveMover.MoveBone(Transform, tied, tied.Bone, ShiverTime, speed, false);
    }
}
