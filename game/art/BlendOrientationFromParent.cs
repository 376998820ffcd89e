/// Turns a tilted object more upright when it appears.
public class BlendOrientationFromParent : Behaviour
{
    public float blend;                         // 0: as it was put, 1: upright

    public override void OnStart() => Transform.Rotation = Quaternion.Lerp(Transform.Rotation, Quaternion.Identity, float.Clamp(blend, 0, 1));
}
