namespace Brondelix.Content.Puppets;

/// The animator of a seedling. Its states and parameters have the same names as those of heroes.
public static class SeedlingAnimator
{
    const float RunSpeedShare = 0.55f, MinStepSpeed = 1; // a seedling runs if the player wants more than this share of the run speed; units a second below which it takes no step

    public static AnimatorGraph For(string seedling)
    {
        var motions = Repertoire.Of(seedling);
        var graph = new AnimatorGraph { Name = seedling }.Bool("IsGrounded", true);
        graph.Floats("SpeedX", "SpeedY", "DesiredSpeedX", "Horizontal", "IdleType", "JumpIndex", "DashType", "HitDirection")
            .Bools("IsJumping", "Jumped", "Slide", "Dashing", "PowerUp", "Dead", "Grabbed", "Thrown").Trigger("PerformJump").Trigger("DoubleJump").Trigger("Landing")
            .Trigger("Uturn").Trigger("Perform_AirRecovery").Trigger("Grabbed_Loose");
        var layer = graph.Layer("Base");
        AnimatorState State(string name, string tag = "", string clip = null) => layer.State(name, motions.Clip(clip ?? name), tag);
        AnimatorState Striding(string name)
        {
            var state = State(name).CallsTwice("FootStep_" + name);
            (state.speed, state.speedParameter) = (1 / state.clips[0].clip.walkingSpeed, "SpeedX");
            return state;
        }

        AnimatorState idle = State("Idle"), waiting = State("IdleWaiting").CallsAtEnd("StopIdleWaitingAnim"), walk = Striding("Walk"),
            run = Striding("Run"), fall = State("Fall"),
            jump = State("Jump", "Jump").Calls("Sound", 0, "PC_Jump").Calls("SpawnGroundFX", 0, "Jump").Calls("ResetPerformJump"),
            landing = State("Landing", "Landing").Calls("FootStep_Land_Lgt").Calls("ResetLanding"), turn = State("Turn", "Uturn"),
            birth = State("Birth", "Birth").Calls("SpawnGroundFX", 0.25f, "Land").CallsAtEnd("EnableInput"), dash = State("Dash", "Dash"),
            humming = State("PowerUpLoop", "PowerUp");
        AnimatorState[] standing = [idle, waiting, walk, run, landing];
        AnimatorState[] brief =
            [landing, turn, birth, waiting, State("Hit", "Hit"), State("NoPowerUp"), State("CallNewPlayer", "CallNewPlayer"),
                State("PowerUpOff", "PowerUpOff")];

        layer.FromAny("Jump").When("PerformJump").When("Dead", false);
        layer.FromAny("Jump").When("DoubleJump").When("Dead", false);
        foreach (var state in standing)
        {
            state.To("Turn").When("Uturn");
            state.To("Fall").When("IsGrounded", false).When("IsJumping", false);
            if (state != run) state.To("Run").When("DesiredSpeedX", Compare.Above, RunSpeedShare).When("SpeedX", Compare.Above, MinStepSpeed);
            if (state != walk && state != run) state.To("Walk").When("DesiredSpeedX", Compare.Above, 0.1f).When("SpeedX", Compare.Above, MinStepSpeed);
        }
        run.To("Walk").When("DesiredSpeedX", Compare.Below, RunSpeedShare).When("SpeedX", Compare.Above, MinStepSpeed);
        foreach (var going in new[] { walk, run }) going.To("Idle").When("SpeedX", Compare.Below, MinStepSpeed);
        idle.To("IdleWaiting").When("IdleType", Compare.Equal, (int)IdleType.waiting);
        foreach (var flying in new[] { jump, fall })
        {
            flying.To("Landing").When("IsGrounded").When("IsJumping", false);
            flying.To("Turn").When("Uturn");
        }
        jump.To("Fall").When("IsJumping", false).AtEnd(0.6f);
        dash.To("Idle").When("Dashing", false);
        State("PowerUpOn", "PowerUpOn").To("PowerUpLoop").AtEnd();
        humming.To("PowerUpOff").When("PowerUp", false);
        State("Grabbed", "Grabbed", clip: "Fall").To("Fall").When("Grabbed", false).When("Thrown", false);
        State("Grabbed_Thrown", "Thrown", clip: "Dash").To("Fall").When("Thrown", false);
        foreach (var state in brief) state.To("Idle").AtEnd();
        State("Death", "Death").To("Idle").When("Dead", false).AtEnd();
        return graph;
    }
}
