using System.Globalization;

namespace Brondelix.Desktop;

/// Plays keys by itself, "D:0.5-2 Space:0.9-1.3": each with the seconds from when until when it is held. With steady frames
/// the same presses always lead to the same place; only what drifts in the air differs.
sealed class Presses
{
    readonly record struct Press(KeyCode Key, float From, float To);

    readonly List<Press> presses = [];

    public Presses(string written)
    {
        foreach (string word in written.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = word.Split(':', '-');
            if (parts.Length != 3 || !Enum.TryParse<KeyCode>(parts[0], out var key) || !TryRead(parts[1], out float from) || !TryRead(parts[2], out float to))
                throw new ArgumentException($"\"{word}\" is no press: write a key and when it is held, like Space:0.9-1.3");
            presses.Add(new(key, from, to));
        }
    }

    static bool TryRead(string text, out float seconds) => float.TryParse(text, CultureInfo.InvariantCulture, out seconds);

    /// Before each frame.
    public void Play(float now)
    {
        foreach (var press in presses)
            if (!IsHeld(press.Key, now)) Input.Keyboard.Release(press.Key);
            else Input.Keyboard.Press(press.Key);
    }

    // The same key may be pressed several times.
    bool IsHeld(KeyCode key, float now) => presses.Exists(press => press.Key == key && now >= press.From && now < press.To);
}
