namespace Brondelix.Content.Sounding;

/// What it sounds like under the roots when nothing happens: a deep breath from far off, and drops that fall into still water, near and far.
public sealed class Cave() : Surroundings(47)
{
    const int Drops = 46, Breaths = 5;

    readonly Dice dice = new(4);

    public override string Name => "CaveUnderRoots";

    protected override void Sound()
    {
        foreach (int side in new[] { -1, 1 }) Put(Take.Noise(LoopDuration + 1, 20 + side).BandPass(160, 160, 0.8f).Loop(1), 0, side, 0.07f); // the air
        for (int i = 0; i < Breaths; i++)
            Put(Take.Noise(8, 30 + i).BandPass(220, 340, 1.4f).FadeInOut(4, 4).Reverb(1.5f, 0.5f), LoopDuration * i / Breaths, dice.Float(-0.4f, 0.4f), 0.09f);
        for (int i = 0; i < Drops; i++)
            Put(Drop(dice.Float(700, 1900)), LoopDuration * (i + dice.Float(0, 0.9f)) / Drops, dice.Float(-1, 1), dice.Float(0.015f, 0.07f));
    }

    // A drop's pitch rises at its end, as a bubble's does.
    static Take Drop(float pitch) => Take.Tone(0.07f, pitch, pitch * 1.6f, 0.05f, 0.01f).FadeInOut(0.004f, 0.05f).Reverb(1.8f, 0.6f);
}
