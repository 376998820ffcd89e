namespace Brondelix.Engine;

/// Waits for the next key, button or stick that the player moves, and binds it to an action.
public sealed class BindingListener
{
    static readonly List<BindingListener> listening = new();

    readonly InputPlayer player;
    InputMap map = null!;
    Binding wanted = null!;
    Binding? replaced;
    double until;

    /// Real seconds after which it gives up.
    public float Patience { get; set; } = 3;

    /// Told the new binding, which already stands in the player's map.
    public event Action<Binding>? Bound;

    /// Told the new binding and one of the same element. The element does both when the answer is yes; otherwise nothing changes.
    public Func<Binding, Binding, bool>? MayClash { get; set; }

    /// Told at the end, whatever came of it.
    public event Action? Stopped;

    public BindingListener(InputPlayer player) => this.player = player;

    public bool IsListening => listening.Contains(this);

    /// Listens to the player's devices of that kind. For an axis, the pole says which half is being bound.
    public void Listen(DeviceKind kind, int action, Pole pole = Pole.Positive, Binding? replaces = null)
    {
        (map, wanted, replaced) = (player.Map(kind), new(action, 0, pole), replaces);
        until = Clock.RealNow + Patience;
        if (!IsListening) listening.Add(this);
    }

    public void Stop()
    {
        if (listening.Remove(this)) Stopped?.Invoke();
    }

    void Hear()
    {
        foreach (var device in player.Devices)
        {
            if (device.Kind != map.Kind) continue;
            for (int element = 0; element < device.ElementCount; element++)
            {
                if (!device.Pressed(element) || device is Mouse && element <= (int)MouseElement.Wheel) continue;
                var range = device.Level(element) < 0 ? AxisRange.Negative : AxisRange.Positive;
                Bind(wanted with { Element = element, Range = range });
                return;
            }
        }
        if (Clock.RealNow >= until) Stop();
    }

    void Bind(Binding binding)
    {
        var clash = map.Bindings.Find(other => other.Element == binding.Element && other != replaced && other.Action != binding.Action);
        if (clash is null || MayClash is null || MayClash(binding, clash))
        {
            int at = replaced is null ? -1 : map.Bindings.IndexOf(replaced);
            if (at >= 0) map.Bindings[at] = binding;
            else map.Bindings.Add(binding);
            Bound?.Invoke(binding);
        }
        Stop();
    }

    /// After the devices were read.
    internal static void HearAll()
    {
        for (int i = listening.Count - 1; i >= 0; i--)
        {
            if (i >= listening.Count) continue;
            try { listening[i].Hear(); }
            catch (Exception error) { Log.Exception(error, null); }
        }
    }
}
