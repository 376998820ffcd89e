namespace Brondelix.Engine;

// Lying still.
public sealed partial class SceneObject
{
    bool rests;

    /// While it rests, nothing on it or below it gets a step, frame or late hook or hears that a contact goes on, and its animators stand.
    /// All else stays as it is, and nobody is told. What joins it in the meantime doesn't rest.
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
        HearsChanges++;
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn) continue;
            if (now) Phases.Leave(components[i]);
            else Phases.Join(components[i]);
        }
        foreach (var child in Transform.children) child.Object.Rest(now);
    }
}
