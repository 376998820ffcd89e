using System.Text;

/// Shows what the hero of a course senses and does.
public class HeroStatePanel : Behaviour
{
    public Course course;
    public Text label;
    public float every = 0.1f;                  // seconds

    readonly StringBuilder text = new();
    float next;

    public override void OnLateFrame()
    {
        if (Clock.UnscaledNow < next || course.Hero == null) return;
        next = Clock.UnscaledNow + every;
        label.text = Describe(course.Hero);
    }

    string Describe(Custom2DController hero)
    {
        var probe = hero.GroundCheckComp;
        var velocity = hero.RigidB2D.Velocity;
        text.Clear();
        text.Append(course.StationName).Append('\n');
        text.Append("ground  ").Append(hero.IsGrounded ? probe.GetGroundType() : "none").Append(hero.UseSecondaryGround ? " (second)" : "").Append(probe.isOnPlatformMover ? " (moves)" : "").Append('\n');
        text.Append($"slope  {(probe.GetBestCol(false) is { } ground ? MathF.Round(-ground.angle) + 0f : 0):0}°\n");
        text.Append($"velocity  {velocity.X:0.0}  {velocity.Y:0.0}\n");
        text.Append("walls  ").Append(hero.GetWallAtLeft() ? "left " : "").Append(hero.GetWallAtRight() ? "right" : "").Append('\n');
        text.Append("ledge  ").Append(hero.nearCliffCheck.CliffLeft ? "left " : "").Append(hero.nearCliffCheck.CliffRight ? "right" : "").Append('\n');
        text.Append("state  ");
        for (var state = hero.stateMachine.rootState.ActiveChildState; state is not null; state = state.ActiveChildState)
            text.Append(state.tags[0]).Append(state.ActiveChildState is null ? "" : " › ");
        text.Append($"\ntime  ×{Clock.Scale:0.##}\n");
        text.Append("pools  ");
        foreach (var (name, pool) in PrefabPool.GetInstance()) text.Append($"{name} {pool.inUse.Count}+{pool.available.Count} ");
        return text.ToString();
    }
}
