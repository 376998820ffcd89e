namespace Brondelix.Content.Puppets;

/// How a hero shows what he does: the states and parameters that his controller and his states know by name, and what leads where.
public static class HeroAnimator
{
    static readonly string[] floats = ["SpeedX", "SpeedY", "DesiredSpeedX", "Horizontal", "Vertical", "IdleType", "IdleWaitingIndex", "JumpIndex", "HitDirection"];
    static readonly string[] switches = ["AlwaysGrounded", "IsJumping", "Jumped", "Gliding", "Slide", "WallFront", "WallBack", "WallGrab", "NearCliff",
        "NearCliffBack", "UturnRun", "Pushed", "EjectedHit", "Dead", "Ghost"];
    static readonly string[] triggers = ["PerformJump", "DoubleJump", "Uturn", "Landing"];

    const float Moves = 0.05f, Runs = 0.55f;        // of the run speed, as he wants it
    const float Steps = 1;                          // units a second below which nobody takes a step

    public static AnimatorGraph For(string hero)
    {
        var clips = Characters.SkeletonOf(hero).clips.ToDictionary(clip => clip.Name, clip => clip.Bare());
        var graph = new AnimatorGraph { Name = hero }.Bool("IsGrounded", true);
        foreach (string name in floats) graph.Float(name);
        foreach (string name in switches) graph.Bool(name);
        foreach (string name in triggers) graph.Trigger(name);
        var layer = graph.Layer("Base");

        AnimatorState State(string name, string clip = null, string tag = "") => layer.State(name, clips[clip ?? name], tag);
        AnimatorState Striding(string name)
        {
            var state = State(name);
            (state.speed, state.speedParameter) = (1 / clips[name].pace, "SpeedX");      // his feet don't slide
            return state;
        }

        AnimatorState idle = State("Idle"), birth = State("Birth", "Landing"), waiting = State("IdleWaiting"), landing = State("Landing"),
            walk = Striding("Walk"), run = Striding("Run"), turn = State("Uturn", tag: "Uturn"),
            jump = State("Jump", tag: "Jump"), second = State("DoubleJump", tag: "Jump"), fall = State("Fall"), glide = State("Glide"),
            wall = State("Wall_GrabIdle", "StickOnWall"), hit = State("Hit", tag: "Hit");

        layer.FromAny("Jump").When("PerformJump");
        layer.FromAny("DoubleJump").When("DoubleJump");

        foreach (var standing in new[] { idle, birth, waiting, walk, run, landing, turn })
        {
            if (standing != turn) standing.To("Uturn").When("Uturn");
            standing.To("Fall").When("IsGrounded", false).When("IsJumping", false);
        }
        foreach (var resting in new[] { idle, birth, waiting, landing })
        {
            resting.To("Run").When("DesiredSpeedX", Compare.Above, Runs).When("SpeedX", Compare.Above, Steps);
            resting.To("Walk").When("DesiredSpeedX", Compare.Above, Moves).When("SpeedX", Compare.Above, Steps);
        }
        idle.To("IdleWaiting").When("IdleType", Compare.Equal, (int)IdleType.waiting);
        foreach (var passing in new[] { birth, waiting, landing, hit }) passing.To("Idle").AtEnd();
        waiting.To("Idle").When("IdleType", Compare.Unequal, (int)IdleType.waiting);

        walk.To("Run").When("DesiredSpeedX", Compare.Above, Runs);
        run.To("Walk").When("DesiredSpeedX", Compare.Below, Runs).When("DesiredSpeedX", Compare.Above, Moves * 4);
        foreach (var moving in new[] { walk, run })
        {
            moving.To("Idle").When("DesiredSpeedX", Compare.Below, Moves * 4);
            moving.To("Idle").When("SpeedX", Compare.Below, Steps / 2);
        }
        turn.To("Run").When("DesiredSpeedX", Compare.Above, Runs).AtEnd();
        turn.To("Idle").AtEnd();

        foreach (var rising in new[] { jump, second })
        {
            rising.To("Glide").When("Gliding").When("IsJumping", false);
            rising.To("Fall").When("SpeedY", Compare.Below, -2).AtEnd(0.7f);
        }
        fall.To("Glide").When("Gliding").When("IsJumping", false);
        glide.To("Fall").When("Gliding", false);
        wall.To("Fall").When("WallGrab", false);
        foreach (var flying in new[] { jump, second, fall, glide, wall })
        {
            flying.To("Landing").When("Landing").When("DesiredSpeedX", Compare.Below, Runs);
            flying.To("Run").When("IsGrounded").When("IsJumping", false).When("DesiredSpeedX", Compare.Above, Runs);
            flying.To("Idle").When("IsGrounded").When("IsJumping", false);
        }
        return graph;
    }
}
