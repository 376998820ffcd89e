namespace Brondelix.Content.Sounding;

/// The Centipede's deep, reedy voice, and the sounds of his boots and shears.
sealed class CentipedeVoice() : CreatureVoice("centipede", pitch: 96)
{
    protected override Take Throat(float seconds, float from, float to) => Take.Tone(1.2f * seconds, from, to, 1).Saturate(4).Tremolo(26, 0.35f)
        .LowPass(1900).Mix(Take.Tone(1.2f * seconds, from * 2, to * 2, 0.4f).Saturate(3).LowPass(2400), 0.01f, 0.4f).Reverb();

    public override IEnumerable<Effect> Noises =>
    [
        new Effect("March", 3, seed => Enumerable.Range(0, 5)
            .Aggregate(new Take(0), (steps, i) => steps.Mix(Footsteps.Thump(seed + i, 90 + 22 * ((seed + i) % 3), 0.12f), 0.11f * i, 0.7f)))
            .On("Centipede_March").WithVolume(0.3f),
        new Effect("Snap", 2, seed => Material.Wood.Strike(210, seed, 1.3f, 0.5f).Mix(Material.Wood.Strike(260, seed + 1), 0.03f)
            .Mix(Footsteps.Thump(seed, 62, 0.3f), 0.02f))
            .On("Centipede_Snap").WithVolume(0.6f),
        new Effect("Stamp", 2, seed => Footsteps.Thump(seed, 46, 0.5f).Mix(Footsteps.Thump(seed + 1, 58, 0.3f), 0.03f)
            .Mix(Material.Wood.Strike(120, seed), 0.01f, 0.5f))
            .On("Centipede_Stamp").WithVolume(0.75f),
        new Effect("Whistle", 1,
            _ => Voices.Say([new(0, 0.3f, 1, 1.5f), new(0.34f, 0.5f, 1.5f, 1.1f)], 1300,
                (seconds, from, to) => Take.Tone(seconds, from, to, 0.15f, 0.01f).FadeInOut(0.03f, 0.1f)))
            .On("Centipede_Whistle").WithVolume(0.4f),
        new Effect("Clap", 2, seed => Material.Wood.Strike(330, seed, 0.8f).Mix(Material.Wood.Strike(300, seed + 3, 0.8f), 0.14f))
            .On("Centipede_Clap").WithVolume(0.4f),
        new Effect("Lash", 2, seed => MovementSounds.Rush(seed, 0.25f, 300, 1500)).On("Centipede_Lash").WithVolume(0.6f),
        new Effect("Tangle", 1, seed => Voices.Say([new(0, 0.16f, 1.9f, 1.3f), new(0.2f, 0.3f, 1.5f, 0.8f)], 96, Throat)).On("Centipede_Hurt").WithVolume(0.5f),
        new Effect("Leaves", 3, seed => Footsteps.Leaves(seed, 0.3f, 30)).On("Centipede_Leaves").WithVolume(0.5f),
    ];
}
