namespace Brondelix.Content.Puppets;

// With his light on a thread: he hangs from it, slings it, and tugs at it to make it shoot.
public partial class HeroAnimator
{
    void Dangling()
    {
        AnimatorState hanging = State("Suspended"), slinging = State("Slinging");
        foreach (var falling in layer.states.Where(state => state.name is "Crest" or "Fall" or "FallDeep" or "Glide")) falling.To("Suspended").When("IsElasticJump").When("IsJumping", false);
        hanging.To("Slinging").When("IsElasticJumpReady");
        hanging.To("Idle").When("IsGrounded");
        hanging.To("Fall").When("IsElasticJump", false);
        slinging.To("Suspended").When("IsElasticJumpReady", false);

        State("IdleToShoot", "Shoot", "Shoot");
        State("FallingToShoot", "Shoot", "AirShoot");
        State("SuspendedToAirShoot", "Shoot", "AirShoot");
        State("ShootToIdle", clip: "Idle").To("Idle").AtEnd(0);
        State("AirShootToFalling", clip: "Fall").To("Fall").AtEnd(0);
        State("AirShootToSuspended", clip: "Suspended").To("Suspended").AtEnd(0);
    }
}
