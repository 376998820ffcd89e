namespace Brondelix.Engine;

/// What the elements of one kind of device do for a player.
public sealed class InputMap(DeviceKind kind, IEnumerable<Binding> bindings)
{
    public DeviceKind Kind => kind;

    /// In the order in which glyphs look for them: the first is the one that players are told.
    public List<Binding> Bindings { get; } = new(bindings);

    public Binding? First(int action)
    {
        foreach (var binding in Bindings)
            if (binding.Action == action) return binding;
        return null;
    }

    /// The first that pushes the action's axis that way.
    public Binding? First(int action, Pole pole)
    {
        foreach (var binding in Bindings)
            if (binding.Action == action && binding.Pole == pole) return binding;
        return null;
    }

    public InputMap Copy() => new(kind, Bindings);
}
