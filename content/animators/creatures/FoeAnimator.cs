namespace Brondelix.Content.Puppets;

/// The states in which a foe shows that it was hit, by the names that the fight knows.
public static class FoeAnimator
{
    /// Adds them to a graph that has "Idle" and "IsGrounded". The puppet needs the motions "Hit", "LightHit", "Tumble", "GetUp" and "Death".
    public static AnimatorGraph TakesHits(this AnimatorGraph graph, string creature)
    {
        var layer = graph.Float("HitDirection").Float("HitType").layers[0];
        State("Hit").To("Idle").AtEnd();
        State("LightHit").To("Idle").AtEnd();
        State("JumpHit", "Tumble").To("GetUp").When("IsGrounded").AtEnd(0.4f);          // it takes some steps to leave the ground
        State("AirHit", "Tumble").To("GetUp").When("IsGrounded");
        State("GetUp").To("Idle").AtEnd();
        layer.State("Death", ClipOf(creature, "Death"), "Death");
        return graph;

        AnimatorState State(string name, string clip = null) => layer.State(name, ClipOf(creature, clip ?? name), "Hit");
    }

    public static Clip ClipOf(string creature, string motion) => Characters.SkeletonOf(creature).clips.First(clip => clip.Name == motion).Bare();
}
