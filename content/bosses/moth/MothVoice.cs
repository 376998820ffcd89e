namespace Brondelix.Content.Sounding;

/// The Lamp Moth's voice: a tenor who has only ever sung to chairs.
sealed class MothVoice() : CreatureVoice("moth", pitch: 176)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(seconds * 1.2f, from, to, 0.7f, 0.06f).Saturate(3).Tremolo(6.5f, 0.4f)
        .BandPass(from * 3, to * 3, 1);

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("Hat", 2, seed => Take.Noise(0.3f, seed).BandPass(500, 1500, 1.4f)).On("Moth_Hat").WithVolume(0.5f),
        new Effect("Gone", 1, seed => Take.Noise(0.35f, seed).BandPass(1800, 400, 1.3f).Mix(Material.Glass.Strike(1500, seed, 0.4f), 0.02f))
            .On("Moth_Gone").WithVolume(0.5f),
        new Effect("Stamp", 2, seed => Material.Wood.Strike(95, seed, 1)).On("Moth_Stamp").WithVolume(0.6f),
        new Effect("Snap", 1, seed => Material.Wood.Strike(1300, seed, 0.4f).Mix(Material.Wood.Strike(1500, seed, 0.4f), 0.14f)).On("Moth_Snap").WithVolume(0.5f),
        new Effect("Tin", 1, seed => Claps(seed, 12, 0.1f, 900)).On("Theatre_Tin").WithVolume(0.3f),
        new Effect("Tomato", 2, seed => Take.Noise(0.16f, seed).BandPass(700, 260, 1).Mix(Take.Noise(0.2f, seed + 5).BandPass(260, 140, 1.2f), 0.02f))
            .On("Tomato_Splash").WithVolume(0.6f),
        new Effect("Curtain", 1, seed => Take.Noise(1.1f, seed).BandPass(300, 900, 1).Tremolo(13, 0.5f)).On("Theatre_Curtain").WithVolume(0.4f),
        new Effect("Clap", 1, seed => Claps(seed, 3, 0.26f, 420)).On("Theatre_Clap").WithVolume(0.5f),
        new Effect("Applause", 1, seed => Claps(seed, 60, 0.035f, 480)).On("Theatre_Applause").WithVolume(0.6f),
        new Effect("Creak", 1, seed => Take.Tone(0.9f, 190, 260, 0.8f, 0.03f).Tremolo(31, 0.9f).BandPass(700, 900, 1.4f)).On("Moth_Creak").WithVolume(0.3f),
    ];

    static Take Claps(int seed, int number, float apart, float pitch) => Enumerable.Range(0, number).Aggregate(Take.Noise(0.04f, seed), (all, i) =>
        all.Mix(Take.Noise(0.07f, seed + i).BandPass(pitch * (1 + 0.07f * (i % 5)), 0.8f * pitch, 1.2f), apart * i + 0.013f * (i * 7 % 5), 0.8f));
}
