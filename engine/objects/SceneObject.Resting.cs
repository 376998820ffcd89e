namespace Brondelix.Engine;

// Objects can rest while nobody needs them, which saves time.
public sealed partial class SceneObject
{
    bool isResting;

    /// A resting object and its child objects get no step, frame, late, focus or suspend hooks, and no reports of lasting contacts.
    /// Their animators stand still. Nothing else changes, and no hook tells that they rest. Child objects that are added later don't rest.
    public bool IsResting
    {
        get => isResting;
        set
        {
            if (isResting != value) SetResting(value);
        }
    }

    void SetResting(bool now)
    {
        isResting = now;
        ComponentHooksVersion++;
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn) continue;
            if (now) Phases.Leave(components[i]);
            else Phases.Join(components[i]);
        }
        foreach (var child in Transform.children) child.Object.SetResting(now);
    }
}
