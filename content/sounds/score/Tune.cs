namespace Brondelix.Content.Sounding;

/// A piece of music: instruments play their parts over its chords, bar by bar, and sound as if they stood in the same room.
/// Its end runs over into its beginning, so that it can play on without a gap.
public abstract partial class Tune : Recording
{
    readonly float beatLength;           // seconds
    protected readonly int beatsInBar;
    readonly Chord[][] chords;           // the chords of each bar, which share it equally
    readonly float swing;                // how much later the second half of a beat comes, in beats
    readonly List<Note> score = new();

    /// Bars are separated by spaces, "D G/B A7"; chords that share a bar by commas, "D,A7".
    protected Tune(float beatsInMinute, int beatsInBar, string chords, float lilt = 0)
    {
        (beatLength, this.beatsInBar, this.swing) = (60 / beatsInMinute, beatsInBar, lilt);
        this.chords = [.. SplitWords(chords).Select(bar => Array.ConvertAll(bar.Split(','), name => new Chord(name)))];
    }

    /// A tune that plays on top of another: as fast and as long, with the same chords.
    protected Tune(Tune below) => (beatLength, beatsInBar, chords, swing) = (below.beatLength, below.beatsInBar, below.chords, below.swing);

    /// In seconds.
    public float BeatLength => beatLength;

    public int Bars => chords.Length;

    public override int Length => (int)(TimeOf(Bars * beatsInBar) * Take.SampleRate) + (Repeats ? 0 : (int)(ReverbTime * Take.SampleRate));

    /// All notes, in the order in which they were written.
    internal IReadOnlyList<Note> Score
    {
        get
        {
            if (score.Count == 0) Perform();
            return score;
        }
    }

    public override object[] Dependencies =>
        [beatLength, swing, Length, ReverbTime, Loudness, string.Join('\n', Score), Project.PathOf("sounds/score/Tune.Playing.cs"),
            Project.PathOf("sounds/score/Instrument.cs")];

    /// Every instrument plays its part.
    protected abstract void Perform();

    protected virtual bool Repeats => true;

    /// When a beat comes, in seconds.
    protected virtual float TimeOf(float beats) => beats * beatLength;

    internal Chord ChordAt(float beats)
    {
        var bar = chords[(int)(beats / beatsInBar + 0.001f) % Bars];
        float within = (beats + 0.001f) % beatsInBar / beatsInBar;
        return bar[(int)(within * bar.Length)];
    }

    void Add(Instrument who, float beats, float pitch, float held, float loud)
    {
        if (loud > 0) score.Add(new(who, beats, pitch, held, loud));
    }

    static string[] SplitWords(string text) => text.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries);
}

/// A note begins at `StartBeat` and lasts for `Beats`.
readonly record struct Note(Instrument Instrument, float StartBeat, float Pitch, float Beats, float Volume);
