using Tavik.Visual;

/// Makes the picture tremble or sway while a level asks for it, as much as the option "Screen shake" allows.
/// The camera is moved only for drawing, so what counts as on screen doesn't change. In a pause, the picture stands still.
public class CameraTremble : Behaviour
{
    Wobble wobble = new(new(0, 100, 200)), roll = new(new(300, 400, 500));      // each axis starts elsewhere in the noise, or all would move alike
    CameraDrift drift;

    /// How the picture moves; empty if it stands still.
    public CameraDrift Drift
    {
        get => drift;
        set => (drift, Enabled) = (value, value.Move is not null);
    }

    public override void OnPhysicsStep() => PutBack();
    public override void OnFrame() => PutBack();
    public override void OnDisabled() => PutBack();

    public override void OnLateFrame()
    {
        float share = Clock.Delta > 0 ? GameOption.CameraShake : 0;
        if (share == 0) return;
        var (move, rotate) = (drift.Move, drift.Rotate);
        Transform.LocalPosition = move._enablePositionNoise ? wobble.Next(move, move._positionScale) * share : Vector3.Zero;
        Transform.LocalRotation = rotate._enableRotationNoise ? Quaternion.Slerp(Quaternion.Identity, roll.Next(rotate), share) : Quaternion.Identity;
    }

    void PutBack() => Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
}
