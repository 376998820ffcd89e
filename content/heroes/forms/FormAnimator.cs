namespace Brondelix.Content.Puppets;

/// The animator of a hero's form. Changing into it and back works alike for all forms; each form adds its own states.
public sealed class FormAnimator
{
    readonly AnimatorGraph graph;
    readonly AnimatorLayer layer;
    readonly Repertoire motions;

    public static AnimatorGraph For(HeroForm form) => new FormAnimator(form).graph;

    FormAnimator(HeroForm form)
    {
        motions = Repertoire.Of(form.Name);
        graph = new AnimatorGraph { Name = form.Name }.Bool("IsGrounded", true);
        graph.Floats("SpeedX", "SpeedY", "DesiredSpeedX", "Horizontal", "JumpIndex")
            .Bools("IsJumping", "Jumped", "Slide", "Dead", "Dashing", "TransitionTransformIn", "TransitionTransformOut")
            .Trigger("PerformJump").Trigger("DoubleJump").Trigger("Landing").Trigger("Uturn").Trigger("PerformAttack");
        layer = graph.Layer("Base");
        form.AddStates(this);
        if (HasClip("TransformIn")) State("TransformIn", "Transformation").Calls("EndTransitionTransformIN", Length("TransformIn")).To(DefaultStateName).AtEnd();
        if (HasClip("TransformOut")) State("TransformOut", "Transformation").Calls("EndTransitionTransformOut", Length("TransformOut"));
        if (HasClip("Death")) State("Death", "Death");
    }

    /// The form's default state. The form goes there once the change into it is over.
    string DefaultStateName => layer.states[0].name;

    bool HasClip(string clip) => motions.Has(clip);
    float Length(string clip) => motions.Clip(clip).length;

    public AnimatorState State(string name, string tag = "", string clip = null) => layer.State(name, motions.Clip(clip ?? name), tag);

    /// Adds a state whose clip plays as fast as the ground goes by.
    public AnimatorState Striding(string name, string tag = "", string clip = null)
    {
        var state = State(name, tag, clip);
        (state.speed, state.speedParameter) = (1 / state.clips[0].clip.walkingSpeed, "SpeedX");
        return state;
    }

    /// Adds the state that the attack button starts.
    public AnimatorState AttackState(string name)
    {
        graph.Floats("AttackSet_Index", "AttackIndex", "AttackDirectionIndex", "DirectionChoosableAttackIndex").Trigger("PerformAttack");
        FromAny(name).When("PerformAttack").canRestartState = true;
        return State(name, "Attack").With<EnterExitCall>(calls => calls.OnExitCalls = ["AttackColOff"]);
    }

    public AnimatorTransition FromAny(string state) => layer.FromAny(state).When("Dead", false).When("TransitionTransformIn", false)
        .When("TransitionTransformOut", false);
}
