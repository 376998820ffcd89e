namespace Brondelix.Content.Puppets;

// In the Underworld, a hero and his light are tied by a thread: he hangs from the light, pulls back the thread like a sling, and tugs at it to shoot.
public partial class HeroAnimator
{
    void AddSoulSlingActions()
    {
        AnimatorState hanging = State("Suspended"), slinging = State("Slinging");
        AddParameters(switches: ["SoulCarries"]);
        foreach (var falling in layer.states.Where(state => state.name is "Jump" or "DoubleJump" or "Crest" or "Fall" or "FallDeep" or "Glide"))
            foreach (string held in new[] { "IsElasticJump", "SoulCarries" }) falling.To("Suspended").When(held).When("IsJumping", false);
        hanging.To("Slinging").When("IsElasticJumpReady");
        hanging.To("Idle").When("IsGrounded");
        hanging.To("Fall").When("IsElasticJump", false).When("SoulCarries", false).When("IsJumping", false).When("SpeedY", Compare.Below, -2);
        slinging.To("Suspended").When("IsElasticJumpReady", false);

        State("IdleToShoot", "Shoot", "Shoot");
        State("FallingToShoot", "Shoot", "AirShoot");
        State("SuspendedToAirShoot", "Shoot", "AirShoot");
        State("ShootToIdle", clip: "Idle").To("Idle").AtEnd(0);
        State("AirShootToFalling", clip: "Fall").To("Fall").AtEnd(0);
        State("AirShootToSuspended", clip: "Suspended").To("Suspended").AtEnd(0);
    }
}
