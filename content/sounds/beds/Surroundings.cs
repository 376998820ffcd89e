namespace Brondelix.Content.Sounding;

/// What a place sounds like when nothing happens: a loop whose length in seconds fits no tune, so that the two never repeat together.
public abstract class Surroundings(float seconds) : Recording
{
    const float Loudness = -24.5f;           // LUFS; much quieter than a tune, so that it is heard in a calm place, but not in a fight

    float[] both;

    protected float LoopDuration => seconds;

    public override object[] Dependencies => [Name, Project.PathOf($"sounds/beds/{GetType().Name}.cs")];

    public override int Length => (int)(seconds * Take.SampleRate);

    protected abstract void Sound();

    public sealed override float[] Play()
    {
        both = new float[Length * 2];
        Sound();
        return AsLoudAs(Loudness, both);
    }

    /// Adds a sound. What runs past the end goes on at the beginning. `place` is -1 at the left and 1 at the right.
    private protected void Put(Take sound, float at, float place, float loud)
    {
        float left = loud * MathF.Sqrt(0.5f - place * 0.5f), right = loud * MathF.Sqrt(0.5f + place * 0.5f);
        for (int i = 0, first = (int)(at * Take.SampleRate); i < sound.Samples.Length; i++)
        {
            both[(first + i) % Length * 2] += sound.Samples[i] * left;
            both[(first + i) % Length * 2 + 1] += sound.Samples[i] * right;
        }
    }
}
