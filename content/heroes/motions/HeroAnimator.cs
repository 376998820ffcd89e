/*
 * Builds the whole animator graph of one hero by code: For runs the constructor, which declares
 * the parameters, creates the single layer and then lets one method after another add states and
 * transitions. The states get their clips from the hero's Repertoire, and AddReturnToMovement
 * gives many of them the same way back to flying, falling, sliding, running or standing.
 * Transitions name their target by string, and where several could apply, the narrower one is
 * added first. StateClipEvents adds the method calls that clips make while they play.
 */
namespace Brondelix.Content.Puppets;

/// The animator of a hero: all states, tags and parameters that the game knows by name,
/// the methods that each state calls, and the transitions between states.
public partial class HeroAnimator
{
    /// <summary>
    /// Starting takes more than stopping, so he doesn't flicker between the two: at a share of
    /// 0.15, a standing hero stays where he is and a walking one walks on.
    /// </summary>
    const float StartSpeedShare = 0.2f, StopSpeedShare = 0.1f, StandstillSpeedShare = 0.001f, RunSpeedShare = 0.55f; // how much of the run speed the player wants when he starts, stops, stands, runs
    const float RunStickTilt = 0.5f;
    const float MinStepSpeed = 1;                               // units a second below which nobody takes a step
    const float TurnTime = 0.15f;                               // seconds until a skidding hero faces the other way: by then, his body already moves that way
    const float ThudFallTime = 0.42f;                           // seconds of falling after which he lands with a thud
    const int WallJumpIndex = 2;                                // value of "JumpIndex" for a jump off a wall

    readonly AnimatorGraph graph;
    readonly AnimatorLayer layer;
    readonly Repertoire motions;
    /// <summary>
    /// Filled by AddGroundStates and read by AddGrabs; null until then.
    /// </summary>
    AnimatorState[] grounded;                                   // states on the ground in which he is free to do something else

    public static AnimatorGraph For(string hero) => new HeroAnimator(hero).graph;

    HeroAnimator(string hero)
    {
        motions = Repertoire.Of(hero);
        // IsGrounded starts as true, or the states on the ground could lead to Fall before the
        // game sets it for the first time.
        graph = new AnimatorGraph { Name = hero }.Bool("IsGrounded", true);
        AddParameters(
            floats: ["SpeedX", "SpeedY", "DesiredSpeedX", "Horizontal", "Vertical", "IdleType", "IdleWaitingIndex", "JumpIndex"],
            switches: ["AlwaysGrounded", "IsJumping", "Jumped", "Gliding", "Slide", "WallFront", "WallBack", "WallGrab", "NearCliff", "NearCliffBack",
                "UturnRun",
                "Pushed", "Fly", "FlyMode", "BackwardWalk", "IsElasticJump", "IsElasticJumpReady", "TransitionTransformIn", "TransitionTransformOut"],
            triggers: ["PerformJump", "DoubleJump", "Uturn", "Landing"]);
        layer = graph.Layer("Base");
        // The order counts. AddDandelionFlight and AddSoulSlingActions pick states by name from
        // those already in the layer, and AddGrabs reads `grounded`, so the ground and air states
        // must exist before them. A state added too late is passed over without an error.
        AddGroundStates();
        AddAirStates();
        AddDandelionFlight();
        AddBlows();
        AddDodges();
        AddPowers();
        AddFormChange();
        AddSoulSlingActions();
        AddHurtStates();
        AddDeathAndHeroSwap();
        AddGrabs();
        AddBeingGrabbed();
        AddClimbing();
        AddMounting();
        AddActionsAtStatues();
    }

    void AddParameters(string[] floats = null, string[] switches = null, string[] triggers = null)
    {
        foreach (string name in floats ?? []) graph.Float(name);
        foreach (string name in switches ?? []) graph.Bool(name);
        foreach (string name in triggers ?? []) graph.Trigger(name);
    }

    void AddGroundStates()
    {
        var idle = State("Idle");
        var birth = State("Birth", "Birth").Calls("FootStep_Land_Hvy", SharedMotions.DropTime).Calls("SpawnGroundFX", SharedMotions.DropTime, "Land").CallsAtEnd("EnableInput");
        State("GodMode", clip: "Glide");
        var landing = State("Landing", "Landing").Calls("FootStep_Land_Lgt").Calls("ResetLanding");
        AnimatorState thud = Thudding(State("LandingHeavy", "Landing", "Landing")), stride = State("LandRunning").Calls("FootStep_Land_Lgt")
            .Calls("ResetLanding"),
            heavyStride = Thudding(State("LandRunningHeavy", clip: "LandRunning"));
        AnimatorState[] waiting = [State("IdleWaiting").CallsAtEnd("StopIdleWaitingAnim"), State("IdleWaiting_1").CallsAtEnd("StopIdleWaitingAnim")];
        AnimatorState front = State("PushedFront"), back = State("PushedBack"), cliff = State("CliffFront"), cliffBehind = State("CliffBack"),
            slide = State("Slide").CallsTwice("SpawnGroundFX", "Slide"), wall = State("WallFront_Grounded"), refuses = State("NoPowerUp");
        AnimatorState walk = Striding("Walk"), run = Striding("Run").CallsTwice("SpawnGroundFX", "Run");
        AnimatorState skid = State("Uturn", "Uturn").Calls("SpawnGroundFX", 0, "Run"), turn = State("Turn", "Uturn");

        // The skid plays at the speed that brings its FlipCharacter call to TurnTime. If the call
        // lies at 0.3 seconds, the speed is 0.3 / 0.15 = 2, and he flips after 0.15 seconds. The
        // clip must contain such a call.
        skid.speed = skid.clips[0].clip.events.Find(call => call.name == "FlipCharacter").time / TurnTime;
        // The groups overlap on purpose: a landing is `resting`, so he can set off from it at
        // once, and also `passing`, so it ends in Idle by itself.
        AnimatorState[] resting = [idle, landing, thud, .. waiting, front, back, cliff, cliffBehind, wall, refuses], moving = [walk, run],
            turning = [skid, turn],
            passing = [birth, landing, thud, .. waiting, refuses], touching = [stride, heavyStride];
        grounded = [.. resting, .. moving, .. turning, .. touching, slide];
        // The turning states are left out because they answer a new Uturn in their own way below.
        // The skid asks for one condition more than the plain turn, so it comes first.
        foreach (var standing in grounded.Except(turning))
        {
            standing.To("Uturn").When("Uturn").When("UturnRun");
            standing.To("Turn").When("Uturn");
        }
        // IsJumping must be off, or a hero who leaves the ground by jumping would drop into Fall.
        foreach (var standing in grounded) standing.To("Fall").When("IsGrounded", false).When("IsJumping", false);
        foreach (var standing in resting.Concat(moving)) standing.To("Slide").When("Slide");
        foreach (var standing in resting.Append(birth))
        {
            // For Birth this is the share of the clip at which he touches the ground, for example
            // 0.5 if he drops for 0.4 of 0.8 seconds. The others get -1, which asks for no wait.
            float from = standing == birth ? SharedMotions.DropTime / birth.clips[0].clip.length : -1; // nobody runs before he has landed
            // Whatever fulfils these conditions also fulfils those for Walk, so Run has to be
            // added before it.
            standing.To("Run").When("Horizontal", Compare.Above, RunStickTilt).When("DesiredSpeedX", Compare.Above, StartSpeedShare)
                .When("SpeedX", Compare.Above, MinStepSpeed).AtEnd(from);
            standing.To("Walk").When("DesiredSpeedX", Compare.Above, StartSpeedShare).When("SpeedX", Compare.Above, MinStepSpeed).AtEnd(from);
        }
        // Run doesn't begin at the start of its clip here but at LandingStrideShare, as the
        // landing has already shown part of a stride.
        foreach (var step in touching) step.To("Run").AtEnd().start = SharedMotions.LandingStrideShare;
        foreach (var brief in passing) brief.To("Idle").AtEnd();

        idle.To("PushedFront").When("IdleType", Compare.Equal, (int)IdleType.pushedFront);
        idle.To("PushedBack").When("IdleType", Compare.Equal, (int)IdleType.pushedBack);
        // The next transition takes any index, so the one for index 1 must stand before it.
        idle.To("IdleWaiting_1").When("IdleType", Compare.Equal, (int)IdleType.waiting).When("IdleWaitingIndex", Compare.Equal, 1);
        idle.To("IdleWaiting").When("IdleType", Compare.Equal, (int)IdleType.waiting);
        idle.To("WallFront_Grounded").When("WallFront").When("DesiredSpeedX", Compare.Above, RunSpeedShare);
        idle.To("CliffFront").When("NearCliff");
        idle.To("CliffBack").When("NearCliffBack");
        front.To("Idle").When("IdleType", Compare.Unequal, (int)IdleType.pushedFront);
        back.To("Idle").When("IdleType", Compare.Unequal, (int)IdleType.pushedBack);
        foreach (var bored in waiting) bored.To("Idle").When("IdleType", Compare.Unequal, (int)IdleType.waiting);
        wall.To("Idle").When("WallFront", false);
        wall.To("Idle").When("DesiredSpeedX", Compare.Below, RunSpeedShare);
        cliff.To("Idle").When("NearCliff", false);
        cliffBehind.To("Idle").When("NearCliffBack", false);
        // Two things can make him slide, the Slide switch and the idle type for ice, and he stops
        // only when neither holds.
        slide.To("Idle").When("Slide", false).When("IdleType", Compare.Unequal, (int)IdleType.sliding);

        // on ice, heroes slide while the player doesn't want to move
        foreach (var standing in moving.Append(idle))
            standing.To("Slide").When("IdleType", Compare.Equal, (int)IdleType.sliding).When("Horizontal", Compare.Below, StartSpeedShare);
        // He slides on ice below this same tilt, so a stick at 0.3 already gets him running again,
        // though it is below RunStickTilt.
        slide.To("Run").When("Slide", false).When("Horizontal", Compare.Above, StartSpeedShare);

        walk.To("Run").When("DesiredSpeedX", Compare.Above, RunSpeedShare);
        // Below StopSpeedShare he should stop rather than walk, so the walk covers only 0.1 to
        // 0.55, and only with the stick tilted less than half.
        run.To("Walk").When("DesiredSpeedX", Compare.Below, RunSpeedShare).When("DesiredSpeedX", Compare.Above, StopSpeedShare).When("Horizontal", Compare.Below, RunStickTilt);
        foreach (var going in moving)
        {
            going.To("Idle").When("DesiredSpeedX", Compare.Below, StopSpeedShare).When("SpeedX", Compare.Below, MinStepSpeed);
            going.To("Idle").When("DesiredSpeedX", Compare.Below, StandstillSpeedShare); // the player has let go of the stick: only wind or the ground still moves the hero
            // Stops him even while the player pushes the stick, for instance when something blocks
            // his way.
            going.To("Idle").When("SpeedX", Compare.Below, MinStepSpeed / 2);
        }
        foreach (var round in turning)
        {
            round.To("Turn").When("Uturn");                     // turns back again
            // A turn ends in Run only if the player wants that speed; a slower hero passes through
            // Idle, which leads on to Walk.
            round.To("Run").When("DesiredSpeedX", Compare.Above, RunSpeedShare).AtEnd();
            round.To("Idle").AtEnd();
        }
    }

    void AddAirStates()
    {
        var jump = State("Jump", "Jump").Calls("Sound", 0, "PC_Jump").Calls("SpawnGroundFX", 0, "Jump").Calls("ResetPerformJump");
        var second = State("DoubleJump", "Jump").Calls("Sound", 0, "PC_Jump_Double").Calls("SpawnFX", 0, "DoubleJump");
        var kick = State("WallJump", "Jump").Calls("Sound", 0, "PC_Jump_Wall").Calls("ResetPerformJump");
        AnimatorState crest = State("Crest"), fall = State("Fall"), plunge = State("FallDeep", clip: "Fall"), glide = State("Glide"),
            turn = State("AirTurn", "Uturn"), cling = State("Wall_GrabIdle", clip: "StickOnWall");
        // The jump off a wall must come before the plain jump, which accepts any JumpIndex.
        layer.FromAny("WallJump").When("PerformJump").When("JumpIndex", Compare.Equal, WallJumpIndex);
        layer.FromAny("Jump").When("PerformJump");
        layer.FromAny("DoubleJump").When("DoubleJump");

        foreach (var rising in new[] { jump, second, kick })
        {
            rising.To("Glide").When("Gliding").When("IsJumping", false);
            // Both are needed: he sinks faster than 2 and 70 percent of the clip has played, so a
            // jump isn't broken off at its start.
            rising.To("Crest").When("SpeedY", Compare.Below, -2).AtEnd(0.7f);
        }
        foreach (var falling in new[] { crest, fall, plunge }) falling.To("Glide").When("Gliding").When("IsJumping", false);
        glide.To("Fall").When("Gliding", false);
        cling.To("Fall").When("WallGrab", false);
        foreach (var flying in new[] { jump, second, kick, crest, fall, plunge, glide, turn, cling })
        {
            // The suffix completes the names of two landing states. A hero in FallDeep who wants
            // 0.7 of his run speed and moves at 3 lands in LandRunningHeavy; if he wants only 0.3,
            // he lands in LandingHeavy. Idle catches what is left once he is on the ground.
            string weight = flying == plunge ? "Heavy" : "";
            flying.To("Landing" + weight).When("Landing").When("DesiredSpeedX", Compare.Below, RunSpeedShare);
            flying.To("LandRunning" + weight).When("IsGrounded").When("IsJumping", false).When("DesiredSpeedX", Compare.Above, RunSpeedShare)
                .When("SpeedX", Compare.Above, MinStepSpeed);
            flying.To("Idle").When("IsGrounded").When("IsJumping", false);
            if (flying != turn && flying != cling) flying.To("AirTurn").When("Uturn");
        }
        foreach (var brief in new[] { crest, turn }) brief.To("Fall").AtEnd();
        // The fall clip may play more than once before the thud is due. With a clip of 0.3
        // seconds, 0.42 seconds are 1.4 passes, so FallDeep takes over the same clip at 0.4 and
        // the change doesn't show.
        float passes = ThudFallTime / fall.clips[0].clip.length;
        fall.To("FallDeep").AtEnd(passes).start = passes % 1;
    }

    // on a dandelion clock
    void AddDandelionFlight()
    {
        var ride = State("FlyMode");
        foreach (var flying in new[] { ride, AddTurn(ride, "Uturn") }) flying.To("Fall").When("FlyMode", false);
        // Other states reach the flight through AddReturnToMovement, which tests FlyMode first.
        foreach (var passing in layer.states.Where(state => state.name is "Fall" or "Landing" or "Idle")) passing.To("FlyMode").When("FlyMode");
    }

    static AnimatorState Thudding(AnimatorState landing) => landing.Calls("FootStep_Land_Hvy").Calls("SpawnGroundFX", 0, HeroEffects.Thud)
        .Calls("ResetLanding");

    /// When the state is over, the hero flies, falls, slides, runs or stands still.
    /// To run or fly, he can leave the state earlier: once the share `from` of its clip has played.
    static AnimatorState AddReturnToMovement(AnimatorState state, float from = BlowEndShare)
    {
        // With the default of 0.9, he can run or fly from 90 percent on, while falling, sliding
        // and standing wait for the whole clip. A share above 1 delays all five exits. Idle has no
        // condition and must stay last.
        float end = MathF.Max(from, 1);
        state.To("FlyMode").When("FlyMode").AtEnd(from);
        state.To("Fall").When("IsGrounded", false).AtEnd(end);
        state.To("Slide").When("Slide").AtEnd(end);
        state.To("Run").When("IsGrounded").When("Horizontal", Compare.Above, RunStickTilt).When("DesiredSpeedX", Compare.Above, RunSpeedShare)
            .When("SpeedX", Compare.Above, MinStepSpeed).AtEnd(from);
        state.To("Idle").AtEnd(end);
        return state;
    }

    Clip Clip(string name) => motions.Clip(name);

    /// Adds a state. If its motion travels, the hero's body moves along with it.
    AnimatorState State(string name, string tag = "", string clip = null)
    {
        // Without a clip name, the state's own name is used, so the repertoire must know a clip by
        // that name.
        var state = layer.State(name, Clip(clip ?? name), tag);
        return motions.HasRootMotion(clip ?? name) ? WithRootMotion(state) : state;
    }

    /// <summary>
    /// The calls form a pair: leaving the state, even early, takes back what entering it allowed.
    /// </summary>
    static AnimatorState WithRootMotion(AnimatorState state) =>
        state.With<EnterExitCall>(calls => (calls.OnEnterCalls, calls.OnExitCalls) = (["SetCanMoveTavikBox"], ["SetCannotMoveTavikBox"]));

    // the clip plays as fast as the hero moves, so that his feet don't slide, and calls a method at each step
    AnimatorState Striding(string name, string tag = "")
    {
        // SpeedX multiplies the speed: with a clip made for 4 units a second, a hero at 6 plays it
        // 1.5 times as fast. The clip needs a walkingSpeed above 0.
        var state = State(name, tag).CallsTwice(name == "Walk" ? "FootStep_Walk" : "FootStep_Run");
        (state.speed, state.speedParameter) = (1 / state.clips[0].clip.walkingSpeed, "SpeedX");
        return state;
    }
}

/// Adds calls to the clip of a state.
static class StateClipEvents
{
    public static AnimatorState Calls(this AnimatorState state, string method, float seconds = 0, string text = null)
    {
        // Only the first clip of the state gets the call. The time counts in seconds of the clip,
        // so a faster state makes the call sooner.
        var clip = state.clips[0].clip;
        clip.events = [.. clip.events];            // a copy, in case another clip uses the same list
        if (text == null) clip.Call(seconds, method);
        else clip.Call(seconds, method, text);
        return state;
    }

    public static AnimatorState CallsAtEnd(this AnimatorState state, string method) => state.Calls(method, state.clips[0].clip.length);

    /// Calls the method as each foot comes down.
    public static AnimatorState CallsTwice(this AnimatorState state, string method, string text = null) =>
        state.Calls(method, 0, text).Calls(method, state.clips[0].clip.length / 2, text);
}
