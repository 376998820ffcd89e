namespace Tavik.Visual;

/// Drifts and sways by noise.
public interface IWobbles
{
    BrownianMotion.PositionMoveParams Move { get; }
    BrownianMotion.RotationMoveParams Rotate { get; }
}

/// Its tuning, one value at a time.
public static class WobbleTuning
{
    extension(IWobbles it)
    {
        public bool enablePositionNoise { get => it.Move._enablePositionNoise; set => it.Move._enablePositionNoise = value; }
        public float positionFrequency { get => it.Move._positionFrequency; set => it.Move._positionFrequency = value; }
        public float positionAmplitude { get => it.Move._positionAmplitude; set => it.Move._positionAmplitude = value; }
        public Vector3 positionScale { get => it.Move._positionScale; set => it.Move._positionScale = value; }
        public int positionFractalLevel { get => it.Move._positionFractalLevel; set => it.Move._positionFractalLevel = value; }
        public bool enableRotationNoise { get => it.Rotate._enableRotationNoise; set => it.Rotate._enableRotationNoise = value; }
        public float rotationFrequency { get => it.Rotate._rotationFrequency; set => it.Rotate._rotationFrequency = value; }
        public float rotationAmplitude { get => it.Rotate._rotationAmplitude; set => it.Rotate._rotationAmplitude = value; }
        public Vector3 rotationScale { get => it.Rotate._rotationScale; set => it.Rotate._rotationScale = value; }
        public int rotationFractalLevel { get => it.Rotate._rotationFractalLevel; set => it.Rotate._rotationFractalLevel = value; }
    }
}
