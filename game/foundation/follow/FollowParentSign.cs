/// Mirrors an object together with its parent.
public class FollowParentSign : Behaviour
{
    public bool changeYSignToX;             // mirrors x when the parent's y is mirrored

    public override void OnLateFrame()
    {
        if (Transform.Parent == null) return;
        Vector3 above = Transform.Parent.LocalScale, own = Transform.LocalScale;
        Transform.LocalScale = new(
            TavikMath.SetSign(own.X, changeYSignToX ? above.Y : above.X),
            TavikMath.SetSign(own.Y, above.Y),
            TavikMath.SetSign(own.Z, above.Z));
    }
}
