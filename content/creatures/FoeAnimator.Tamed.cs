namespace Brondelix.Content.Puppets;

// Animations of a foe that is won over: it offers itself, gets up under a hero and obeys him, or follows other tame foes.
public partial class FoeAnimator
{
    void AddTameStates()
    {
        graph.Float("WalkAnimationSpeed").Bools("NearlyDead", EnemyAwaitsHero.TakeOverTag);
        var offers = State("NearlyDead", "", "Wag", "Stunned");
        AnimatorState sinks = State("PreNearlyDead", "", "Beaten", "Stunned"), falls = State("FallingPreNearlyDead", "", "Tumble");
        foreach (var state in new[] { sinks, falls }) state.To(EnemyAwaitsHero.TakeOverTag).When(EnemyAwaitsHero.TakeOverTag);
        sinks.To("FallingPreNearlyDead").When("IsGrounded", false);         // a foe beaten in the air comes down first
        falls.To("PreNearlyDead").When("IsGrounded");
        PlayOnce(sinks, "NearlyDead");
        offers.To(EnemyAwaitsHero.TakeOverTag).When(EnemyAwaitsHero.TakeOverTag);
        var yields = State(EnemyAwaitsHero.TakeOverTag, EnemyAwaitsHero.TakeOverTag, "Mount", "Landing");
        yields.To("Idle").When("NearlyDead", false);                        // its hero has mounted
        yields.To("NearlyDead").When(EnemyAwaitsHero.TakeOverTag, false);   // the hero was taken away during his leap
        State("EndOfControl", "EndOfControl", "EndOfControl", "Stunned");
        PlayOnce(State("SpecialJump", "", "SpecialJump", "Dash", "Jump"));
        State("GodMode", "", "Hover", "Falling", "Idle");
        PlayOnce(State("Surprise", "", "Surprise", "Waking", "Taunt"));
    }
}
