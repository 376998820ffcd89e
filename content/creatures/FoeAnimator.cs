namespace Brondelix.Content.Puppets;

/// The animator of every foe: the same states, tags and parameters for all, filled with the clips of one creature.
public partial class FoeAnimator
{
    const float StartSpeed = 1, StopSpeed = 0.5f;  // units a second at which it starts and stops walking
    const float MinWantedSpeed = 0.01f;            // share of its speed that a foe must want in order to walk; a foe that is only pushed wants none
    const float RoundsUntilBored = 3;              // rounds of the idle clip before it plays a joke
    const float WaitingThreshold = 0.5f, BackwardThreshold = -0.5f;

    readonly AnimatorGraph graph;
    readonly AnimatorLayer layer;
    readonly Repertoire motions;
    readonly bool flies;
    AnimatorState[] free;                          // states in which it stands or walks, ready to do something else

    readonly bool isRidden;

    public static AnimatorGraph For(string creature, bool isRidden = false) => new FoeAnimator(creature, isRidden).graph;

    FoeAnimator(string creature, bool isRidden)
    {
        this.isRidden = isRidden;
        (motions, flies) = (Repertoire.Of(creature), ((Creature)Cast.Make(creature)).Flies);
        graph = new AnimatorGraph { Name = creature }.Bool("IsGrounded", true);
        layer = graph.Layer("Base");
        AddGroundStates();
        AddAirStates();
        AddArrivalStates();
        AddAttackStates();
        AddChargeStates();
        AddDefenceStates();
        AddHitStates();
        AddGrabbedStates();
        AddBurstStates();
        AddDiveClips();
        AddTameStates();
    }

    void AddGroundStates()
    {
        graph.Floats("SpeedX", "SpeedY", "DesiredSpeedX", "BackwardWalk", "WaitingInCombatLine", "WaitingInCombatLineIndex")
            .Bools("AlwaysGrounded", "NoUturn").Trigger("Uturn");
        AnimatorState idle = State("Idle", "Idle"), joke = PlayOnce(State("Joke", "Idle")), taunt = PlayOnce(State("Taunt", "Idle"));
        AnimatorState walk = Striding("Walk"), run = Striding("Run"), back = Striding("WalkBack"), turn = State("Uturn", "Uturn", "Turn");
        float runs = walk.speedParameter == "" ? 9 : (walk.clips[0].clip.walkingSpeed + run.clips[0].clip.walkingSpeed) / 2;

        free = [idle, joke, taunt, walk, run, back];
        foreach (var state in free) state.To("Uturn").When("Uturn");
        foreach (var standing in new[] { idle, joke, taunt, turn })
        {
            float from = standing == turn ? 0.75f : -1;
            Going(standing.To("WalkBack")).When("BackwardWalk", Compare.Below, BackwardThreshold).AtEnd(from);
            Going(standing.To("Walk")).AtEnd(from);
        }
        PlayOnce(turn);
        foreach (var going in new[] { walk, run, back }) going.To("Idle").When("SpeedX", Compare.Below, StopSpeed);
        foreach (var going in new[] { walk, run }) going.To("WalkBack").When("BackwardWalk", Compare.Below, BackwardThreshold);
        back.To("Walk").When("BackwardWalk", Compare.Above, BackwardThreshold);
        walk.To("Run").When("SpeedX", Compare.Above, runs * 1.05f);
        run.To("Walk").When("SpeedX", Compare.Below, runs * 0.95f);

        // a foe that waits for its turn in a fight taunts the heroes, plays its joke, or just stands there
        idle.To("Taunt").When("WaitingInCombatLine", Compare.Above, WaitingThreshold).When("WaitingInCombatLineIndex", Compare.Equal, 1).AtEnd();
        idle.To("Joke").When("WaitingInCombatLine", Compare.Above, WaitingThreshold).When("WaitingInCombatLineIndex", Compare.Equal, 2).AtEnd(2);
        idle.To("Joke").AtEnd(RoundsUntilBored);

        static AnimatorTransition Going(AnimatorTransition away) => away.When("SpeedX", Compare.Above, StartSpeed).When("DesiredSpeedX", Compare.Above, MinWantedSpeed);
    }

    void AddAirStates()
    {
        graph.Float("JumpIndex").Bools("IsJumping", "Jumped", "JumpAnticipation");
        AnimatorState jump = State("Jump", "Jump"), falling = State("Falling"), landing = PlayOnce(State("Landing", "Landing"));
        foreach (var state in flies ? [] : free.Append(landing))
        {
            state.To("Jump").When("IsJumping");
            state.To("Falling").When("IsGrounded", false).When("AlwaysGrounded", false).When("SpeedY", Compare.Below, -8);
        }
        jump.To("Falling").When("SpeedY", Compare.Below, 0).AtEnd();
        foreach (var flying in new[] { jump, falling })
        {
            if (flies) flying.To("Idle");
            flying.To("Idle").When("AlwaysGrounded");
            flying.To("Landing").When("IsGrounded").When("IsJumping", false);
        }
    }

    void AddArrivalStates()
    {
        graph.Float("AliveAnimIndex").Trigger("Alive");
        PlayOnce(State("Spawning", "Spawning"), "Ball");
        State("Ball", "Spawning");
        PlayOnce(State("Ready", "Ready"));
        State("WaitToAlive", "", "Asleep", "Idle").To("Alive").When("Alive");
        PlayOnce(State("Alive", "", "Waking", "Taunt"));
        PlayOnce(State("Call_Allies", "", "Howl", "Taunt"));
        layer.State("Empty");
    }

    /// A state that plays the first of these motions that the creature has. Without a choice, it plays the motion of its own name.
    AnimatorState State(string name, string tag = "", params string[] choice) => layer.State(name, Clip(choice.Length > 0 ? choice : [name]), tag);

    Clip Clip(params string[] choice) =>
        motions.Clip(choice.SelectMany(name => new[] { (isRidden ? Creature.RiddenPrefix : "") + name, name }).FirstOrDefault(motions.Has)
            ?? throw new ContentException($"{graph.Name} has no motion \"{choice[^1]}\", but needs one: add it to its OwnMotions"));

    static AnimatorState PlayOnce(AnimatorState state, string next = "Idle")
    {
        state.To(next).AtEnd();
        return state;
    }

    // feet move as fast as the foe goes
    AnimatorState Striding(string name)
    {
        var state = State(name);
        if (state.clips[0].clip.walkingSpeed is var pace and not 0) (state.speed, state.speedParameter) = (1 / MathF.Abs(pace), "SpeedX");
        return state;
    }
}

static class GraphParameters
{
    public static AnimatorGraph Floats(this AnimatorGraph graph, params string[] names) => names.Aggregate(graph, (_, name) => graph.Float(name));
    public static AnimatorGraph Bools(this AnimatorGraph graph, params string[] names) => names.Aggregate(graph, (_, name) => graph.Bool(name));
}
