namespace Brondelix.Content.Puppets;

// Animations of diving foes; some of them also walk.
public partial class FoeAnimator
{
    void AddDiveClips()
    {
        if (motions.Has("Swoop"))
            foreach (var (state, motion) in new[] { ("EnterLoopAttack", "EnterSwoop"), ("LoopAttackLoop", "Swoop"), ("ExitLoopAttack", "ExitSwoop") })
                layer.states.Find(each => each.name == state).Mix("AttackIndex", (1, Clip(motion)));
        if (motions.Has("Stuck")) PlayOnce(State("Stuck"));
        if (!motions.Has("Hover")) return;
        graph.Float("Fly");
        foreach (var state in free) state.To("Hover").When("Fly", Compare.Above, WaitingThreshold);
        State("Hover", "Idle").To("Falling").When("Fly", Compare.Below, WaitingThreshold);
        PlayOnce(State("GroundToFly"), "Hover");
        PlayOnce(State("FlyToFalling", "", "Falling"), "Falling");
        foreach (string reeling in new[] { "JumpHit", "AirHit", "Falling" })
            layer.states.Find(state => state.name == reeling).To("Hover").When("Fly", Compare.Above, WaitingThreshold).AtEnd();
    }
}
