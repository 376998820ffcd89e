/*
 * Adds the states for blows, dodges, powers and the change of form to the hero's graph, with the
 * transitions between them. AddBlows enters a blow from any state through the PerformAttack
 * trigger and two index parameters; Crush and Special build the blows that consist of several
 * states and hand back the one that comes first. Some transitions name a state that is added only
 * later, such as AirRecovery, so whoever renames a state must look for its name here too.
 */
namespace Brondelix.Content.Puppets;

// Blows, dodges and powers.
public partial class HeroAnimator
{
    const string Attack = "Attack";
    const float NextPartShare = 0.8f;   // share of a clip after which the next part of a blow follows: at 0.9 the game would already end the blow
    const float BlowEndShare = 0.9f;

    void AddBlows()
    {
        AddParameters(floats: ["AttackSet_Index", "AttackIndex", "AttackDirectionIndex", "DirectionChoosableAttackIndex"],
            triggers: ["PerformAttack", "ReleaseSpecialAttack"]);
        var first = new Dictionary<string, AnimatorState> { ["Crush"] = Crush(), ["Special"] = Special() };
        foreach (var blow in Blow.All)
        {
            // Entries of Blow.All with the same name share one state, but each entry gets its own
            // transition for its set and index.
            if (!first.TryGetValue(blow.Name, out var state)) first[blow.Name] = state = BlowState(blow);
            TransitionOnAttack(state).When("AttackSet_Index", Compare.Equal, (int)blow.Set).When("AttackIndex", Compare.Equal, blow.IndexInSet);
        }
        // With no condition on set or index, this one matches any PerformAttack, so it has to come
        // after the transitions of the loop.
        TransitionOnAttack(first[Blow.All[0].Name]); // if the hero lacks a set of blows, he does his first blow instead
    }

    AnimatorTransition TransitionOnAttack(AnimatorState blow)
    {
        // Dead keeps a beaten hero from striking, and canRestartState lets a blow begin again
        // while its own state still plays.
        var transition = layer.FromAny(blow.name).When("PerformAttack").When("Dead", false);
        transition.canRestartState = true;
        return transition;
    }

    AnimatorState BlowState(Blow blow)
    {
        var state = AttackState(blow.Name);
        // The ground cuts an air blow short at any moment (0), while other airborne blows first
        // play 60 percent of their clip.
        if (blow.IsAirborne) WithRootMotion(state).To("Landing").When("IsGrounded").AtEnd(blow.Set == PlayerAttackSetType.Air ? 0 : 0.6f);
        return AddReturnToMovement(state);
    }

    /// <summary>
    /// AttackColOff hangs on leaving the state, not on a time in the clip, so it is also called
    /// when a hit or a new blow cuts the state short.
    /// </summary>
    AnimatorState AttackState(string name, string clip = null) => State(name, Attack, clip).With<EnterExitCall>(calls => calls.OnExitCalls = ["AttackColOff"]);

    AnimatorState Crush()
    {
        AnimatorState poised = State(Attack, Attack, "Poise"), diving = WithRootMotion(AttackState("CrushIdle", "Dive"));
        AddReturnToMovement(AttackState("CrushLanding", "Crush"));
        diving.To("CrushLanding").When("IsGrounded");
        diving.To("AirRecovery").When("Perform_AirRecovery");
        // The dive leads back into itself at 80 percent of its clip, so it lasts until the ground
        // or a recovery ends it.
        foreach (var state in new[] { poised, diving }) state.To("CrushIdle").AtEnd(NextPartShare);
        return poised;
    }

    AnimatorState Special()
    {
        const string Release = "ReleaseSpecialAttack";
        AnimatorState winding = State("ChargeSpecialAttack", Attack, "WindUp"), holding = State("HoldSpecialAttack", Attack, "Wound");
        // A release during the wind-up waits until 80 percent of the clip; without one he goes on
        // to the hold, which restarts itself until the release comes.
        winding.To(Release).When(Release).AtEnd(NextPartShare);
        holding.To(Release).When(Release);
        foreach (var state in new[] { winding, holding }) state.To(holding.name).AtEnd(NextPartShare);
        AddReturnToMovement(AttackState(Release, "Special"));
        return winding;
    }

    void AddDodges()
    {
        AddParameters(floats: ["DashType"], switches: ["Dashing"]);
        var dash = layer.State("Dash", tag: "Dash").Mix("DashType", (0, Clip("Dash")), (1, Clip("AirDash")), (2, Clip("MiniDash")));
        // No exit waits for the clip: the dash lasts as long as Dashing is on. Idle asks for
        // nothing else, so it stays last.
        dash.To("Fall").When("Dashing", false).When("IsGrounded", false);
        dash.To("Run").When("Dashing", false).When("Horizontal", Compare.Above, RunStickTilt);
        dash.To("Idle").When("Dashing", false);
    }

    void AddPowers()
    {
        AddParameters(floats: ["PowerUpIndex"], switches: ["PowerUp"]);
        AddReturnToMovement(State("PowerUp", "PowerUp").With<EnterExitCall>(calls => calls.OnExitCalls = ["AttackColOff"]), from: 1);
        State("PowerUpOn", "PowerUpOn").To("PowerUpLoop").AtEnd();
        State("PowerUpLoop", "PowerUp").To("PowerUpOff").When("PowerUp", false);
        AddReturnToMovement(State("PowerUpOff", "PowerUpOff"), from: 1);
    }

    // The change into another form, if the hero has one, and back.
    void AddFormChange()
    {
        const string Change = "Transformation", Into = "TransformIn", Back = "TransformOut", Other = "TransformInSpecial";
        if (!motions.Has(Into)) return;
        AddParameters(triggers: ["GoToIdle"]);
        // The end of the clip only calls the method; he stays in this state until GoToIdle is
        // triggered.
        State(Into, Change).Calls("EndTransitionTransformIN", Clip(Into).length).To("Idle").When("GoToIdle");
        if (motions.Has(Other))
        {
            State(Other, Change).To("Idle").When("GoToIdle");
            AddReturnToMovement(State("TransformOutSpecial"), from: 0.8f);
        }
        AddReturnToMovement(State(Back), from: 0.5f);
        State("Falling", clip: "Fall").To("Fall").AtEnd();
    }
}
