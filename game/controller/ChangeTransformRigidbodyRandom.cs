/// Makes copies of an object differ, with random size, rotation, side, weight and animation speed.
public partial class ChangeTransformRigidbodyRandom : Behaviour
{
    public bool changeTransform;
    // Overridden in content/effects/PowerEffects.cs.
    public float minScaleRatio = 1, maxScaleRatio = 1;
    public float minRotation, maxRotation;                  // degrees
    public bool changeRigidbody;
    public float minGravityRatio = 1, maxGravityRatio = 1;
    public bool changeAnimator;
    public float minAnimatorSpeed = 1, maxAnimatorSpeed = 1;
    public bool randomFlip;                                 // mirrors about half of the copies

    Vector3 initialLocalScale;
    Quaternion initialLocalRotation;

    public override void OnWake()
    {
        (initialLocalScale, initialLocalRotation) = (Transform.LocalScale, Transform.LocalRotation);
        if (changeTransform)
        {
            Transform.LocalScale *= Dice.Shared.Float(minScaleRatio, maxScaleRatio);
            Transform.LocalRotation = initialLocalRotation * Angles.PlaneRotation(Dice.Shared.Float(minRotation, maxRotation));
        }
        if (changeRigidbody && Get<RigidBody>().Is(out var body)) body.GravityScale *= Dice.Shared.Float(minGravityRatio, maxGravityRatio);
        if (changeAnimator && Get<Animator>().Is(out var animator)) animator.speed = Dice.Shared.Float(minAnimatorSpeed, maxAnimatorSpeed);
        FlipByChance();
    }

    void FlipByChance()
    {
        if (randomFlip && Dice.Shared.Float() < 0.5f) Transform.LocalScale *= new Vector3(-1, 1, 1);
    }

    /// For an object that comes back from the pool: picks a random size and side again.
    public void RandomlyChangeTransformWithOverrideScale(float overrideMinScaleRatio, float overrideMaxScaleRatio)
    {
        Transform.LocalScale = initialLocalScale;
        if (changeTransform) Transform.LocalScale *= Dice.Shared.Float(overrideMinScaleRatio, overrideMaxScaleRatio);
        FlipByChance();
    }
}
