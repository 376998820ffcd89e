namespace Brondelix.Engine;

/// Waits for the next key or button that the player presses, or stick that they move, and binds it to an action. Meanwhile, nothing else reacts to presses.
public sealed class BindingListener
{
    static readonly List<BindingListener> listening = new();

    readonly InputPlayer player;
    InputMap map = null!;
    Binding wanted = null!;
    Binding? replaced;
    double deadline;

    /// Real seconds after which it stops waiting.
    public float Timeout { get; set; } = 3;

    /// Raised with the new binding, which is already in the player's map.
    public event Action<Binding>? Bound;

    /// Called for each binding that already uses the same element. Gets the new binding first, then the existing one.
    /// If it returns false even once, nothing changes.
    public Func<Binding, Binding, bool>? AllowsClash { get; set; }

    /// Raised at the end, whether anything was bound or not.
    public event Action? Stopped;

    public BindingListener(InputPlayer player) => this.player = player;

    public bool IsListening => listening.Contains(this);
    public static bool IsAnyListening => listening.Count > 0;

    /// Listens to the player's devices of that kind. For an axis, the pole says which half is being bound.
    public void Listen(DeviceKind kind, int action, AxisPole pole = AxisPole.Positive, Binding? replaces = null)
    {
        (map, wanted, replaced) = (player.Map(kind), new(action, 0, pole), replaces);
        deadline = Clock.RealNow + Timeout;
        if (!IsListening) listening.Add(this);
    }

    public void Stop()
    {
        if (listening.Remove(this)) Stopped?.Invoke();
    }

    void Poll()
    {
        foreach (var device in player.Devices)
        {
            if (device.Kind != map.Kind) continue;
            for (int element = 0; element < device.ElementCount; element++)
            {
                if (!device.Pressed(element) || device is Mouse && element <= (int)MouseElement.Wheel) continue;
                if (device is Keyboard && (KeyCode)element is KeyCode.Escape or KeyCode.F11)           // everywhere, these two leave menus and full screen, so they can't be bound
                {
                    Stop();
                    return;
                }
                var range = device.Level(element) < 0 ? AxisRange.Negative : AxisRange.Positive;
                Bind(wanted with { Element = element, Range = range });
                return;
            }
        }
        if (Clock.RealNow >= deadline) Stop();
    }

    void Bind(Binding binding)
    {
        if (AllowsClash is null || map.Bindings.TrueForAll(other => !IsClash(other, binding) || AllowsClash(binding, other)))
        {
            int at = replaced is null ? -1 : map.Bindings.IndexOf(replaced);
            if (at >= 0) map.Bindings[at] = binding;
            else map.Bindings.Add(binding);
            if (replaced is { Range: AxisRange.Full } stick && Input.Action(stick.Action) is { IsAxis: true }) KeepOtherDirection(stick, binding.Pole);
            player.IgnoreHeld(binding.Action);
            Bound?.Invoke(binding);
        }
        Stop();
    }

    bool IsClash(Binding other, Binding binding) => other != replaced && other.Element == binding.Element && (other.Action, other.Pole) != (binding.Action, binding.Pole)
        && (other.Range == binding.Range || other.Range == AxisRange.Full || binding.Range == AxisRange.Full);

    // If a player binds one direction of a stick's action to something else, the stick keeps the other direction.
    void KeepOtherDirection(Binding stick, AxisPole bound)
    {
        bool isForth = bound == AxisPole.Negative;
        map.Bindings.Add(stick with { Pole = isForth ? AxisPole.Positive : AxisPole.Negative, Range = isForth ? AxisRange.Positive : AxisRange.Negative });
    }

    /// Called after the devices have been read.
    internal static void PollAll()
    {
        if (!IsAnyListening) return;
        for (int i = listening.Count - 1; i >= 0; i--)
        {
            if (i >= listening.Count) continue;
            try { listening[i].Poll(); }
            catch (Exception error) { Log.Exception(error, null); }
        }
        Input.ConsumePresses();
    }
}
