namespace Brondelix.Content.Sounding;

// Turns the score into sound: the notes are played into a room, and the whole is made as loud as other tunes.
public abstract partial class Tune
{
    const float Clear = 1.6f;                   // everything above 1.8 kHz is added once more, this many times as loud, to make the tune clearer
    const int BlockSize = Take.SampleRate / 4;  // samples that are mixed at once

    readonly Dice dice = new(5);

    /// Seconds until the room's echoes have died away.
    protected virtual float ReverbTime => 2.2f;

    /// In LUFS. A level's tune has -16; tunes that play on top of another have less.
    protected virtual float Loudness => -16;

    public override float[] Play() => Master(Mixed());

    float[] Mixed()
    {
        int whole = Length + (Repeats ? (int)(ReverbTime * 2 * Take.SampleRate) : 0);
        var notes = Score.Select((note, i) => Render(note, i)).ToArray();
        var both = new float[Length * 2];
        var room = new RoomReverb(ReverbTime);
        for (int first = 0; first < whole; first += BlockSize) Mix(notes, first, Math.Min(BlockSize, whole - first), room, both);
        foreach (var note in Score) note.Instrument.ForgetNotes();
        return both;
    }

    (float[] Sound, int Start, float Left, float Right, float Far) Render(Note note, int i)
    {
        var sound = note.Instrument.Play(note.Pitch, MathF.Round(TimeOf(note.StartBeat + note.Beats) - TimeOf(note.StartBeat), 2), i);
        int start = Math.Max(0, (int)((TimeOf(Swing(note.StartBeat)) + dice.Float(-0.004f, 0.004f)) * Take.SampleRate));
        float loud = note.Volume * dice.Float(0.92f, 1.04f);
        return (sound, start, loud * MathF.Sqrt(0.5f - note.Instrument.Pan * 0.5f), loud * MathF.Sqrt(0.5f + note.Instrument.Pan * 0.5f), note.Instrument.ReverbShare);
    }

    // Mixes a short block of the tune. Whole tunes would take too much memory, because several are made at once.
    static void Mix((float[] Sound, int Start, float Left, float Right, float Far)[] notes, int first, int count, RoomReverb room, float[] both)
    {
        float[] left = new float[count], right = new float[count], wetLeft = new float[count], wetRight = new float[count];
        foreach (var (sound, start, atLeft, atRight, far) in notes)
        {
            int end = Math.Min(start + sound.Length, first + count);
            for (int i = Math.Max(start, first); i < end; i++)
            {
                float sample = sound[i - start];
                left[i - first] += sample * atLeft;
                right[i - first] += sample * atRight;
                wetLeft[i - first] += sample * atLeft * far;
                wetRight[i - first] += sample * atRight * far;
            }
        }
        float[] dryLeft = (float[])wetLeft.Clone(), dryRight = (float[])wetRight.Clone();
        room.AddEchoes(wetLeft, wetRight, 0.8f);
        for (int i = 0; i < count; i++)
        {
            int at = (first + i) * 2 % both.Length;
            both[at] += left[i] + wetLeft[i] - dryLeft[i];
            both[at + 1] += right[i] + wetRight[i] - dryRight[i];
        }
    }

    float Swing(float beats)
    {
        float within = beats - MathF.Floor(beats);
        return swing > 0 && within is > 0.2f and < 0.9f ? beats + swing * (within is > 0.4f and < 0.6f ? 1 : 0.5f) : beats;
    }

    // Lifts soft parts so that they can be heard beside the game, makes high notes clearer, and gives the tune its loudness.
    float[] Master(float[] both)
    {
        EvenOutVolume(both);
        float[] dull = [0, 0];
        float share = Take.FilterFactor(1800);
        for (int i = -2000; i < both.Length; i++)                    // begins with the end of the tune, so that the loop doesn't click
        {
            float sample = both[(i + both.Length) % both.Length];
            dull[i & 1] += (sample - dull[i & 1]) * share;
            if (i >= 0) both[i] += (sample - dull[i & 1]) * Clear;
        }
        return AsLoudAs(Loudness, both);
    }

    // Slowly turns soft parts up and loud parts down. It goes through the tune twice, so that the beginning follows smoothly on the end.
    static void EvenOutVolume(float[] both)
    {
        float usual = both.Sum(sample => sample * sample) / both.Length, now = usual, lift = 1, share = Take.FilterFactor(0.06f) / 2;
        for (int i = 0; i < both.Length * 2; i++)
        {
            float sample = both[i % both.Length];
            now += (sample * sample - now) * share;
            if (i % 256 == 0) lift = MathF.Pow(usual / (now + usual * 0.02f), 0.15f);
            if (i >= both.Length) both[i - both.Length] = sample * lift;
        }
    }
}
