namespace Brondelix.Engine;

/// What the buttons, keys and sticks of one kind of device do for a player.
public sealed class InputMap(DeviceKind kind, IEnumerable<Binding> bindings)
{
    public DeviceKind Kind => kind;

    /// If an action has several bindings, players are shown the first one.
    public List<Binding> Bindings { get; } = new(bindings);

    public Binding? First(int action)
    {
        foreach (var binding in Bindings)
            if (binding.Action == action) return binding;
        return null;
    }

    /// The action's first binding for this direction. A stick that works both ways counts as positive.
    public Binding? First(int action, AxisPole pole)
    {
        foreach (var binding in Bindings)
            if (binding.Action == action && binding.Pole == pole) return binding;
        return null;
    }

    /// Whether this key, button or stick does anything.
    public bool Binds(int element)
    {
        foreach (var binding in Bindings)
            if (binding.Element == element) return true;
        return false;
    }

    public InputMap Copy() => new(kind, Bindings);
}
