namespace Tavik.Visual;

/// Drifts and sways around its place, never twice the same. Out of view it stands still.
public class BrownianMotion : UpdateOnVisible
{
    public class PositionMoveParams
    {
        public bool _enablePositionNoise = true;
        public float _positionFrequency = 0.1f;                 // waves a second
        public float _positionAmplitude = 3;
        public Vector3 _positionScale = new(1, 0.5f, 0);        // share of the amplitude for each axis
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

    public override void OnWake() => (_initialPosition, _initialRotation) = (Transform.LocalPosition, Transform.LocalRotation);

    public override void StartVisible() => Rehash();

    /// Starts at a random moment, so that it moves out of step with all others.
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
