namespace Brondelix.Engine;

// Objects can rest while nobody needs them, which saves time.
public sealed partial class SceneObject
{
    bool rests;

    /// While the object rests, nothing on it or below it gets step, frame or late hooks or news of lasting contacts, and its animators stand still.
    /// Everything else stays as it is, and no hook announces the change. Whatever joins the object in the meantime doesn't rest.
    public bool Rests
    {
        get => rests;
        set
        {
            if (rests != value) Rest(value);
        }
    }

    void Rest(bool now)
    {
        rests = now;
        ComponentHooksVersion++;
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn) continue;
            if (now) Phases.Leave(components[i]);
            else Phases.Join(components[i]);
        }
        foreach (var child in Transform.children) child.Object.Rest(now);
    }
}
