using System.Globalization;

namespace Brondelix.Desktop;

/// Plays a script of presses, such as "D:0.5-2 Space:0.9-1.3": each press is held between the two times, in seconds. With steady frames,
/// the same presses always lead to the same moment.
/// Besides keys there are pads, "Pad.South" and "Pad2.DpadUp", and pointers at pixels from the upper left corner:
/// "Mouse@640,360" only moves there, "Click@640,360" and "Finger@640,360" press, "Finger@640,360>640,200" drags, "Finger2" is a second finger, "Wheel" turns a notch down.
sealed class Presses
{
    /// `Do` is called every frame while the press is held, with the share of its time that has passed, and once after that with null.
    sealed record Press(Action<float?> Do, float StartTime, float EndTime)
    {
        public bool IsHeld;
    }

    readonly List<Press> presses = [];
    readonly Dictionary<string, Pad> pads = [];

    public Presses(string written = "") => Add(written);

    /// Adds presses, with times that count from `start`. A number by itself presses nothing: it only makes the script last at least until then.
    /// Returns the time at which the script ends.
    public float Add(string written, float start = 0)
    {
        float end = start;
        foreach (string word in written.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (TryRead(word, out float pause))
            {
                end = MathF.Max(end, start + pause);
                continue;
            }
            if (word.Split(':', '-') is not [var name, var first, var last] || ActionOf(name) is not { } act || !TryRead(first, out float from) || !TryRead(last, out float to))
                throw new ArgumentException($"\"{word}\" isn't a key press: write a key, and from which second to which it is held, like Space:0.9-1.3");
            presses.Add(new(act, start + from, start + to));
            end = MathF.Max(end, start + to);
        }
        return end;
    }

    Action<float?>? ActionOf(string name) => name.Split('.', '@', ',', '>') switch
    {
        ["Wheel"] => share => Input.Mouse.TurnWheel(share is null ? -1 : 0),
        [var key] when Enum.TryParse<KeyCode>(key, out var code) => share => Input.Keyboard.Set((int)code, share is null ? 0 : 1),
        [var pad, "Plugged"] when pad.StartsWith("Pad") => share => SetPluggedIn(GetPad(pad), share is not null),
        [var pad, var button] when pad.StartsWith("Pad") && Enum.TryParse<PadElement>(button, out var element) => share => GetPad(pad).Set(element, share is null ? 0 : 1),
        [var kind, var x, var y] when TryRead(x, y, out var at) => PointerAction(kind, at, at),
        [var kind, var x, var y, var toX, var toY] when TryRead(x, y, out var at) && TryRead(toX, toY, out var to) => PointerAction(kind, at, to),
        _ => null,
    };

    static Action<float?>? PointerAction(string kind, Vector2 from, Vector2 to)
    {
        if (kind is "Finger" or "Finger2") return share => Input.SetFinger(kind == "Finger" ? 1 : 2, At(share), share is not null);
        if (kind is not ("Mouse" or "Click")) return null;
        return share =>
        {
            Input.Mouse.Position = At(share);
            if (kind == "Click") Input.Mouse.Set((int)MouseElement.LeftButton, share is null ? 0 : 1);
        };

        Vector2 At(float? share) => Vector2.Lerp(from, to, share ?? 1) * new Vector2(1, -1) + new Vector2(0, Screen.Height);
    }

    static void SetPluggedIn(Pad pad, bool isPluggedIn)
    {
        if (isPluggedIn) Input.Plug(pad);
        else Input.Unplug(pad);
    }

    // A pad is plugged in when it is first used. "Pad2.Plugged:1-3" plugs it in at second 1 and unplugs it at second 3.
    Pad GetPad(string name)
    {
        if (!pads.TryGetValue(name, out var pad)) Input.Plug(pads[name] = pad = new Pad(name));
        return pad;
    }

    static bool TryRead(string text, out float number) => float.TryParse(text, CultureInfo.InvariantCulture, out number);

    static bool TryRead(string x, string y, out Vector2 place) => TryRead(x, out place.X) & TryRead(y, out place.Y);

    /// Runs before each frame. Presses that end come first, because another one may go on holding the same key.
    public void Play(float now)
    {
        foreach (var press in presses)
            if (press.IsHeld && now >= press.EndTime) press.Do(null);
        foreach (var press in presses)
            if (press.IsHeld = now >= press.StartTime && now < press.EndTime) press.Do((now - press.StartTime) / (press.EndTime - press.StartTime));
    }
}
