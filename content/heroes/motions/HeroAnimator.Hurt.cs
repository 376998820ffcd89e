/*
 * Adds the states for hits, death and the pauses in which the hero can't act. Light hits return to
 * movement when their clip is over, while a hero who is thrown into the air goes through
 * FallingHit or LandingHit first, unless AirRecovery catches him. The Dead switch declared here is
 * also a condition of the blows.
 */
namespace Brondelix.Content.Puppets;

// The animation states of a hero who is hit, is beaten, or calls the next hero.
public partial class HeroAnimator
{
    void AddHurtStates()
    {
        AddParameters(floats: ["HitDirection", "HitType"], switches: ["EjectedHit", "AirFallingAnimAfterAirHit"], triggers: ["Perform_AirRecovery"]);
        AnimatorState hit = layer.State("Hit", tag: "Hit").Mix("HitDirection", (-1, Clip("HitBehind")), (0, Clip("Hit"))),
            wall = State("WallHit", "Hit"), pushed = State("EjectHitX", "Hit"), inAir = State("JumpHit", "Hit"),
            lifted = State("EjectHit", "Hit"), again = State("EjectedHit", "Hit"), falling = State("FallingHit", "Hit"),
            landing = State("LandingHit", "Hit").Calls("FootStep_Land_Hvy").Calls("SpawnGroundFX", 0, "Land"), recovery = State("AirRecovery");
        foreach (var hurt in new[] { hit, wall, pushed, inAir, lifted, again, falling })
            hurt.To("AirRecovery").When("Perform_AirRecovery").When("IsGrounded", false);
        // A plain hit turns into a fall only from half of its clip on, and only in the air.
        foreach (var hurt in new[] { hit, wall }) hurt.To("FallingHit").When("EjectedHit").When("IsGrounded", false).AtEnd(0.5f);
        foreach (var thrown in new[] { lifted, again })
        {
            // From 40 percent on, the ground ends the flight; if the clip runs out first, he keeps
            // falling.
            thrown.To("LandingHit").When("IsGrounded").AtEnd(0.4f);
            thrown.To("FallingHit").AtEnd();
        }
        falling.To("LandingHit").When("IsGrounded");
        foreach (var airborne in new[] { inAir, recovery }) airborne.To("Landing").When("IsGrounded").AtEnd(0.4f);
        // The two eject states and the fall are missing here, so their way back leads through the
        // landing or the recovery.
        foreach (var hurt in new[] { hit, wall, pushed, inAir, landing, recovery }) AddReturnToMovement(hurt, from: 1);
        AddReturnToMovement(State("BreakAttack", clip: "EjectHitX"), from: 0.6f); // his blow was stopped by a shield
    }

    void AddDeathAndHeroSwap()
    {
        AddParameters(switches: ["Dead", "Ghost"]);
        // Above 1, the share holds for each exit, so even Idle waits for 1.2 times the clip.
        AddReturnToMovement(State("CallNewPlayer", "CallNewPlayer"), from: 1.2f);
        AddReturnToMovement(State("NoAction", "NoAction"), from: 1);
        AddReturnToMovement(State("EndOfFight", "EndOfFight"), from: 1);
        State("Death", "Death").To("Idle").When("Dead", false).AtEnd();
    }
}
