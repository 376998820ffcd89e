/// Keeps an object's place, angle and size, or parts of them, whatever its parent does: signs over heroes stay upright and readable.
public class LockGamePosition : Behaviour
{
    public bool keepFromStart;                      // keeps the values found at the start, instead of the ones set here
    public bool OnlyOneTimeOnStart;

    public bool lockX, lockY, lockZ, isWorldPosition;
    public float xValue, yValue, zValue;

    public bool lockXRotation, lockYRotation, lockZRotation, isWorldRotation;
    public float xRotationValue, yRotationValue, zRotationValue;        // degrees

    public bool lockXScale, lockYScale, lockZScale;
    public bool isIgnoringParentLocalScale;         // the locked size is the size in the world
    public float xScaleValue = 1, yScaleValue = 1, zScaleValue = 1;

    public bool lockDirection;                      // the object always faces the same way, whatever its parent does: right if `side` is 1, left if it is -1
    public int side = 1;

    Vector3 InitialPosition, InitialRotation, InitialScale;

    public override void OnEnabled()
    {
        (InitialPosition, InitialRotation, InitialScale) = (Transform.Position, Angles.Of(Transform.Rotation), Transform.LocalScale);
        if (OnlyOneTimeOnStart) Lock();
    }

    public override void OnLateFrame()
    {
        if (!OnlyOneTimeOnStart) Lock();
    }

    void Lock()
    {
        if (lockX || lockY || lockZ) LockPlace();
        if (lockXRotation || lockYRotation || lockZRotation) LockRotation();
        if (lockXScale || lockYScale || lockZScale) LockSize();
        if (lockDirection && Sign(Transform.WorldScale.X) != Sign(side)) Transform.LocalScale *= new Vector3(-1, 1, 1);
    }

    void LockPlace()
    {
        var place = isWorldPosition ? Transform.Position : Transform.LocalPosition;
        place = LockAxes(place, keepFromStart ? InitialPosition : new(xValue, yValue, zValue), lockX, lockY, lockZ);
        if (isWorldPosition) Transform.Position = place;
        else Transform.LocalPosition = place;
    }

    void LockRotation()
    {
        var turn = Angles.Of(isWorldRotation ? Transform.Rotation : Transform.LocalRotation);
        turn = LockAxes(turn, keepFromStart ? InitialRotation : new(xRotationValue, yRotationValue, zRotationValue), lockXRotation, lockYRotation, lockZRotation);
        if (isWorldRotation) Transform.Rotation = Angles.ToRotation(turn);
        else Transform.LocalRotation = Angles.ToRotation(turn);
    }

    void LockSize()
    {
        var wanted = keepFromStart ? InitialScale : new(xScaleValue, yScaleValue, zScaleValue);
        if (isIgnoringParentLocalScale)
            for (var above = Transform.Parent; above != null; above = above.Parent) wanted /= Vector3.Abs(above.LocalScale);
        Transform.LocalScale = LockAxes(Transform.LocalScale, wanted, lockXScale, lockYScale, lockZScale);
    }

    static Vector3 LockAxes(Vector3 now, Vector3 wanted, bool x, bool y, bool z) => new(x ? wanted.X : now.X, y ? wanted.Y : now.Y, z ? wanted.Z : now.Z);
}
