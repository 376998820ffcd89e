// How the hero stands: pushed by wind, sliding on ice, or tired of waiting.
public partial class PlayerControllerCustom
{
    Transform pushingOrigin;
    float idleTypeAnimParam, returnToNormalObjective;

    public IdleType IdleType { get; set; }

    public float IdleTypeAnimParam
    {
        get => idleTypeAnimParam;
        set
        {
            if (value != idleTypeAnimParam && Animator != null) Animator.SetFloat(AnimToHashCode.idleType, value);
            idleTypeAnimParam = value;
        }
    }

    public void SetIdle(IdleType type)
    {
        IdleType = type;
        IdleTypeAnimParam = (float)type;
    }

    /// A hero can always be steered, whatever the wind.
    public override void SetPushed(bool isPushed, Transform origin, bool disableInputs)
    {
        base.SetPushed(isPushed, null, false);
        pushingOrigin = origin;
    }

    void UpdatePushed()
    {
        if (Pushed && pushingOrigin != null)
        {
            bool fromBehind = Facing == Sign(GetPosition().X - pushingOrigin.Position.X);
            SetIdle(fromBehind ? IdleType.pushedBack : IdleType.pushedFront);
            return;
        }
        switch (IdleType)
        {
            case IdleType.pushedFront or IdleType.pushedBack:
                returnToNormalObjective = (float)IdleType - 0.99f;          // the animator gets this value for one frame, then 0
                IdleType = IdleType.normal;
                break;
            case IdleType.waiting or IdleType.sliding:
                IdleTypeAnimParam = (float)IdleType;
                return;
        }
        if (IdleTypeAnimParam != 0) IdleTypeAnimParam = MathF.Abs(IdleTypeAnimParam - returnToNormalObjective) < 1e-4f ? 0 : returnToNormalObjective;
    }
}
