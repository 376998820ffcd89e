namespace Brondelix.Content.Puppets;

// Being won over: how it offers itself, gets up under a hero, obeys him, and follows others who do.
public partial class FoeAnimator
{
    void Tamed()
    {
        graph.Float("WalkAnimationSpeed").Bools("NearlyDead", EnemyAwaitsHero.Yields);
        var offers = State("NearlyDead", "", "Wag", "Stunned");
        foreach (var falls in new[] { State("PreNearlyDead", "", "Beaten", "Stunned"), State("FallingPreNearlyDead", "", "Tumble") })
        {
            falls.To(EnemyAwaitsHero.Yields).When(EnemyAwaitsHero.Yields);
            Once(falls, "NearlyDead");
        }
        offers.To(EnemyAwaitsHero.Yields).When(EnemyAwaitsHero.Yields);
        State(EnemyAwaitsHero.Yields, EnemyAwaitsHero.Yields, "Mount", "Landing");
        State("EndOfControl", "EndOfControl", "EndOfControl", "Stunned");
        Once(State("SpecialJump", "", "SpecialJump", "Dash", "Jump"));
        Once(State("Surprise", "", "Surprise", "Waking", "Taunt"));
    }
}
