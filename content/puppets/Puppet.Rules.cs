namespace Brondelix.Content.Puppets;

// What hangs on a body and is moved by rules that read the pose.
public abstract partial class Puppet
{
    readonly List<Action<Pose>> rules = [];

    /// Rules are followed in the order in which they were given.
    protected void Rule(Action<Pose> rule) => rules.Add(rule);

    /// A stiff drawing that goes along with its parent, turned by so many degrees against the clock.
    protected Joint Hinge(string drawing, Joint on, Vector2 at, float order, Func<Pose, float> turn, string name = null)
    {
        var joint = Add(name ?? drawing, on, at, Read(drawing).Pivot);
        Draw(drawing, joint, joint.Origin, 0, order, name);
        Rule(pose =>
        {
            joint.Follow();
            joint.Turn += turn(pose);
        });
        return joint;
    }

    /// What only this puppet has.
    protected virtual void Adjust(Pose pose)
    {
        foreach (var rule in rules) rule(pose);
    }
}
