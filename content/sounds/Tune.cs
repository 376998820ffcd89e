using System.Globalization;

namespace Brondelix.Content.Sounding;

/// A piece of music: instruments play their parts bar by bar into one room. Its end runs over into its beginning.
public abstract class Tune
{
    const float Echo = 2.2f;             // seconds that the room rings on

    readonly float beat;                 // seconds
    readonly int beatsInBar, bars;
    readonly float lilt;                 // how much later the second half of a beat comes, in beats
    float[] left, right, wetLeft, wetRight;
    readonly Dice dice = new(5);
    int touch;

    protected Tune(float beatsInMinute, int beatsInBar, int bars, float lilt = 0) =>
        (beat, this.beatsInBar, this.bars, this.lilt) = (60 / beatsInMinute, beatsInBar, bars, lilt);

    public string Name => GetType().Name;

    /// In samples of each channel.
    public int Length => (int)(bars * beatsInBar * beat * Take.Rate);

    /// Every instrument plays its part.
    protected abstract void Perform();

    /// Notes with their beats, "A4:1 F#4:.5 -:2 |". A bar that doesn't add up is an error. Returns the bar after the last.
    internal int Sing(Instrument who, int bar, string notes, float loud, float loudAtEnd = -1)
    {
        if (loudAtEnd < 0) loudAtEnd = loud;
        var measures = notes.Split('|', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < measures.Length; i++)
        {
            float at = 0;
            foreach (var note in measures[i].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                int colon = note.IndexOf(':');
                float beats = float.Parse(note[(colon + 1)..], CultureInfo.InvariantCulture);
                float way = (i + at / beatsInBar) / measures.Length;
                if (note[0] != '-') Add(who, (bar + i) * beatsInBar + at, Notes.Pitch(note[..colon]), beats, loud + (loudAtEnd - loud) * way);
                at += beats;
            }
            if (MathF.Abs(at - beatsInBar) > 0.01f) throw new FormatException($"{Name}: '{measures[i]}' has {at} beats");
        }
        return bar + measures.Length;
    }

    /// One note for several bars.
    internal void Hold(Instrument who, int bar, int count, string note, float loud) =>
        Add(who, bar * beatsInBar, Notes.Pitch(note), count * beatsInBar, loud);

    /// Goes through chords, one a bar, "D G Bm A/C#". The pattern divides the bar: 0 is the lowest tone, 1 the next, a dot rests.
    internal void Pluck(Instrument who, int bar, string chords, string pattern, int octave, float loud, float loudAtEnd = -1)
    {
        if (loudAtEnd < 0) loudAtEnd = loud;
        var names = chords.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        float each = (float)beatsInBar / pattern.Length;
        for (int i = 0; i < names.Length; i++)
            for (int k = 0; k < pattern.Length; k++)
                if (pattern[k] != '.')
                    Add(who, (bar + i) * beatsInBar + k * each, Tone(names[i], pattern[k] - '0', octave), each * 1.5f, loud + (loudAtEnd - loud) * i / names.Length);
    }

    /// The lowest note of each chord, where the pattern has an x; a 5 plays the fifth above it.
    internal void Walk(Instrument who, int bar, string chords, string pattern, float loud, float loudAtEnd = -1)
    {
        if (loudAtEnd < 0) loudAtEnd = loud;
        var names = chords.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        float each = (float)beatsInBar / pattern.Length;
        for (int i = 0; i < names.Length; i++)
            for (int k = 0; k < pattern.Length; k++)
            {
                if (pattern[k] == '.') continue;
                int rests = 1;
                while (k + rests < pattern.Length && pattern[k + rests] == '.') rests++;
                int slash = names[i].IndexOf('/');
                float root = Notes.Pitch((slash < 0 ? RootOf(names[i]) : names[i][(slash + 1)..]) + "2");
                if (root > 82) root /= 2;
                Add(who, (bar + i) * beatsInBar + k * each, pattern[k] == '5' ? root * 1.4983f : root, rests * each * 0.95f, loud + (loudAtEnd - loud) * i / names.Length);
            }
    }

    /// Drums and leaves: X is loud, x plain, o soft.
    internal void Beat(Instrument who, int bar, int count, string pattern, float loud, float loudAtEnd = -1, float pitch = 900)
    {
        if (loudAtEnd < 0) loudAtEnd = loud;
        float each = (float)beatsInBar / pattern.Length;
        for (int i = 0; i < count; i++)
            for (int k = 0; k < pattern.Length; k++)
            {
                float accent = pattern[k] switch { 'X' => 1, 'x' => 0.65f, 'o' => 0.35f, _ => 0 };
                if (accent > 0) Add(who, (bar + i) * beatsInBar + k * each, pitch, each, accent * (loud + (loudAtEnd - loud) * (i + k * 1f / pattern.Length) / count));
            }
    }

    static string RootOf(string chord) => chord.Length > 1 && chord[1] is '#' or 'b' ? chord[..2] : chord[..1];

    static float Tone(string chord, int step, int octave)
    {
        string root = RootOf(chord), kind = chord.Split('/')[0][root.Length..];
        int third = kind.StartsWith('m') ? 3 : 4;
        int[] tones = kind.EndsWith('7') ? [0, third, 7, 10] : [0, third, 7];
        float lowest = Notes.Pitch(root + octave);
        if (root[0] is 'G' or 'A' or 'B') lowest /= 2;           // chords stay near each other
        return lowest * MathF.Pow(2, (tones[step % tones.Length] + step / tones.Length * 12) / 12f);
    }

    void Add(Instrument who, float beats, float pitch, float held, float loud)
    {
        if (loud <= 0) return;
        float within = beats - MathF.Floor(beats);
        if (lilt > 0 && within is > 0.2f and < 0.9f) beats += lilt * (within is > 0.4f and < 0.6f ? 1 : 0.5f);
        var note = who.Play(pitch, MathF.Round(held * beat, 3), touch++);
        int start = Math.Max(0, (int)((beats * beat + dice.Float(-0.004f, 0.004f)) * Take.Rate));
        loud *= dice.Float(0.9f, 1.05f);
        float atLeft = loud * MathF.Sqrt(0.5f - who.Place * 0.5f), atRight = loud * MathF.Sqrt(0.5f + who.Place * 0.5f);
        int count = Math.Min(note.Length, left.Length - start);
        for (int i = 0; i < count; i++)
        {
            left[start + i] += note[i] * atLeft;
            right[start + i] += note[i] * atRight;
            wetLeft[start + i] += note[i] * atLeft * who.Far;
            wetRight[start + i] += note[i] * atRight * who.Far;
        }
    }

    /// Left and right in turn.
    public float[] Play()
    {
        int whole = Length + (int)(Echo * 2 * Take.Rate);
        (left, right, wetLeft, wetRight) = (new float[whole], new float[whole], new float[whole], new float[whole]);
        Perform();
        float[] dryLeft = (float[])wetLeft.Clone(), dryRight = (float[])wetRight.Clone();
        new Room(Echo).Fill(wetLeft, wetRight, 0.8f);
        var both = new float[Length * 2];
        for (int i = 0; i < left.Length; i++)
        {
            both[i % Length * 2] += left[i] + wetLeft[i] - dryLeft[i];
            both[i % Length * 2 + 1] += right[i] + wetRight[i] - dryRight[i];
        }
        return Master(both);
    }

    // Clearer above, and the loudest moments pressed a little, so that the soft ones can be heard beside the game.
    static float[] Master(float[] both)
    {
        float share = 1 - MathF.Exp(-MathF.Tau * 1600 / Take.Rate);
        for (int side = 0; side < 2; side++)
        {
            float dull = 0;
            for (int i = side; i < both.Length; i += 2)
            {
                dull += (both[i] - dull) * share;
                both[i] += (both[i] - dull) * 1.2f;
            }
        }
        float usual = MathF.Sqrt(both.Sum(sample => sample * sample) / both.Length);
        for (int i = 0; i < both.Length; i++) both[i] = MathF.Tanh(both[i] * 0.16f / usual);
        float loudest = both.Max(MathF.Abs);
        for (int i = 0; i < both.Length; i++) both[i] *= 0.84f / loudest;
        return both;
    }
}
