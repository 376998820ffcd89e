namespace Brondelix.Engine;

/// Waits for the next key, button or stick that the player moves, and binds it to an action. Nobody else hears of presses meanwhile.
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

    /// Told the new binding and each other one of the same element. The element does all of it when the answers are yes; otherwise nothing changes.
    public Func<Binding, Binding, bool>? MayClash { get; set; }

    /// Told at the end, whatever came of it.
    public event Action? Stopped;

    public BindingListener(InputPlayer player) => this.player = player;

    public bool IsListening => listening.Contains(this);
    public static bool IsAnyListening => listening.Count > 0;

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
                if (device is Keyboard && (KeyCode)element is KeyCode.Escape or KeyCode.F11)           // these lead out of menus and of the full screen, everywhere
                {
                    Stop();
                    return;
                }
                var range = device.Level(element) < 0 ? AxisRange.Negative : AxisRange.Positive;
                Bind(wanted with { Element = element, Range = range });
                return;
            }
        }
        if (Clock.RealNow >= until) Stop();
    }

    void Bind(Binding binding)
    {
        if (MayClash is null || map.Bindings.TrueForAll(other => !Clash(other, binding) || MayClash(binding, other)))
        {
            int at = replaced is null ? -1 : map.Bindings.IndexOf(replaced);
            if (at >= 0) map.Bindings[at] = binding;
            else map.Bindings.Add(binding);
            if (replaced is { Range: AxisRange.Full } stick && Input.Action(stick.Action) is { IsAxis: true }) KeepOtherHalf(stick, binding.Pole);
            Bound?.Invoke(binding);
        }
        Stop();
    }

    bool Clash(Binding other, Binding binding) => other != replaced && other.Element == binding.Element && (other.Action, other.Pole) != (binding.Action, binding.Pole)
        && (other.Range == binding.Range || other.Range == AxisRange.Full || binding.Range == AxisRange.Full);

    // Who puts one way of a stick elsewhere still goes the other way by it.
    void KeepOtherHalf(Binding stick, Pole bound)
    {
        bool isForth = bound == Pole.Negative;
        map.Bindings.Add(stick with { Pole = isForth ? Pole.Positive : Pole.Negative, Range = isForth ? AxisRange.Positive : AxisRange.Negative });
    }

    /// After the devices were read.
    internal static void HearAll()
    {
        if (!IsAnyListening) return;
        for (int i = listening.Count - 1; i >= 0; i--)
        {
            if (i >= listening.Count) continue;
            try { listening[i].Hear(); }
            catch (Exception error) { Log.Exception(error, null); }
        }
        Input.SpendPresses();
    }
}
