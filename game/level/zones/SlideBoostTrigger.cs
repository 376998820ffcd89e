/// Speeds up characters who slide over it fast enough in its direction.
public class SlideBoostTrigger : Behaviour
{
    public float boostForceAndDirection;                    // above 0, it pushes to the right; below, to the left
    public float boostDuration = 1;                         // seconds
    public float minimumXforceAbsolute = 3;                 // least speed, in units a second, at which a character gets the push
    public bool followGround = true;
    public Vector2 absoluteForceIfNotFollowingGround;

    public override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var character) || !character.IsGrounded || character.stateMachine == null) return;
        float speed = character.RigidB2D.Velocity.X;
        if (Sign(speed) != Sign(boostForceAndDirection) || MathF.Abs(speed) < MathF.Abs(minimumXforceAbsolute)) return;
        character.stateMachine.SendMessageToStateMachine(PlayerStateMachineMessage.SlideBoost, new SlideBoostValues
        {
            boostForceAndDirection = boostForceAndDirection,
            boostDuration = boostDuration,
            followGround = followGround,
            absoluteForceIfNotFollowingGround = absoluteForceIfNotFollowingGround,
        });
    }
}
