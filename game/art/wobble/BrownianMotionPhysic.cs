namespace Tavik.Visual;

/// A body that drifts and sways around its place, and pushes what is in its way. It begins gently, and doesn't stop while it is off screen.
public class BrownianMotionPhysic : Behaviour
{
    public class PositionMoveParams : BrownianMotion.PositionMoveParams
    {
        public PositionMoveParams() => (_enablePositionNoise, _positionFrequency, _positionAmplitude, _positionScale, _positionFractalLevel) = (false, 0, 0, Vector3.Zero, 0);

        public Vector3 currentPositionScale { get; set; }
    }

    public class RotationMoveParams : BrownianMotion.RotationMoveParams;

    public PositionMoveParams move = new();
    public RotationMoveParams rotate = new();
    public float timeInitScale = 2;             // seconds until it drifts at its full reach

    Vector3 _initialPosition;
    Quaternion _initialRotation;
    Wobble drift, sway;
    RigidBody rigid;
    bool init;
    Routine fadeScale;

    // Scripts and presets find the values by these names.
    public bool enablePositionNoise { get => move._enablePositionNoise; set => move._enablePositionNoise = value; }
    public float positionFrequency { get => move._positionFrequency; set => move._positionFrequency = value; }
    public float positionAmplitude { get => move._positionAmplitude; set => move._positionAmplitude = value; }
    public Vector3 positionScale { get => move._positionScale; set => move._positionScale = value; }
    public int positionFractalLevel { get => move._positionFractalLevel; set => move._positionFractalLevel = value; }
    public bool enableRotationNoise { get => rotate._enableRotationNoise; set => rotate._enableRotationNoise = value; }
    public float rotationFrequency { get => rotate._rotationFrequency; set => rotate._rotationFrequency = value; }
    public float rotationAmplitude { get => rotate._rotationAmplitude; set => rotate._rotationAmplitude = value; }
    public Vector3 rotationScale { get => rotate._rotationScale; set => rotate._rotationScale = value; }
    public int rotationFractalLevel { get => rotate._rotationFractalLevel; set => rotate._rotationFractalLevel = value; }

    public override void OnWake() => _initialRotation = Transform.Rotation;

    public override void OnEnabled()
    {
        (rigid, init) = (Get<RigidBody>(), false);
        Rehash();
    }

    public void Rehash() => (drift, sway) = (Wobble.Random(), Wobble.Random());

    public override void OnPhysicsStep()
    {
        bool begins = move._enablePositionNoise && !init;
        init = move._enablePositionNoise;
        if (begins)
        {
            GetInitPos();
            return;
        }
        if (move._enablePositionNoise) MoveTo(_initialPosition + drift.Next(move, move.currentPositionScale));
        if (rotate._enableRotationNoise) TurnTo(sway.Next(rotate) * _initialRotation);
    }

    void MoveTo(Vector3 place)
    {
        if (rigid != null) rigid.MoveTo(place.Flat());
        else Transform.Position = place;
    }

    // After some turns, a body's angle is more than 360 degrees. This turns the body the short way from there, not all the way back.
    void TurnTo(Quaternion rotation)
    {
        if (rigid != null) rigid.TurnTo(BlendAngle(rigid.Angle, Angles.Of(rotation).Z, 1));
        else Transform.Rotation = rotation;
    }

    /// Drifts around its present place from now on.
    public void GetInitPos()
    {
        (_initialPosition, _initialRotation) = (Transform.Position, Transform.Rotation);
        fadeScale.Stop();
        fadeScale = Run(FadeScale());
    }

    public IEnumerator<Wait> FadeScale()
    {
        for (float elapsed = 0; elapsed < timeInitScale; elapsed += Clock.Delta)
        {
            move.currentPositionScale = move._positionScale * (elapsed / timeInitScale);
            yield return Wait.NextFrame;
        }
        move.currentPositionScale = move._positionScale;
    }
}
