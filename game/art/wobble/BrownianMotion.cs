namespace Tavik.Visual;

/// Drifts and sways around its place, never twice the same. Out of view it stands still.
public class BrownianMotion : UpdateOnVisible, IWobbles
{
    public class PositionMoveParams
    {
        public bool _enablePositionNoise = true;
        public float _positionFrequency = 0.1f;                 // waves a second
        public float _positionAmplitude = 3;
        public Vector3 _positionScale = new(1, 0.5f, 0);        // each axis's share of it
        public int _positionFractalLevel = 1;                   // each level adds waves twice as quick and half as high
    }

    public class RotationMoveParams
    {
        public bool _enableRotationNoise;
        public float _rotationFrequency;
        public float _rotationAmplitude;                        // degrees
        public Vector3 _rotationScale;
        public int _rotationFractalLevel;
    }

    public PositionMoveParams move = new();
    public RotationMoveParams rotate = new();

    Vector3 _initialPosition;
    Quaternion _initialRotation;
    Wobble drift, sway;

    PositionMoveParams IWobbles.Move => move;
    RotationMoveParams IWobbles.Rotate => rotate;

    public override void OnWake() => (_initialPosition, _initialRotation) = (Transform.LocalPosition, Transform.LocalRotation);

    public override void StartVisible() => Rehash();

    /// Puts it out of step with all others.
    public void Rehash() => (drift, sway) = (Wobble.Random(), Wobble.Random());

    public override void UpdateVisible()
    {
        Transform.LocalPosition = move._enablePositionNoise && move._positionAmplitude != 0
            ? _initialPosition + drift.Next(move, move._positionScale)
            : _initialPosition;
        Transform.LocalRotation = rotate._enableRotationNoise && rotate._rotationAmplitude != 0
            ? sway.Next(rotate) * _initialRotation
            : _initialRotation;
    }
}
