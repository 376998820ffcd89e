using Brondelix.Content.Puppets;
using static Brondelix.Content.Sounding.MovementSounds;
using static Brondelix.Content.Sounding.Footsteps;

namespace Brondelix.Content.Sounding;

/// What a hero's blows sound like before they hit anything. Each blow has a phrase of its own, and each hero plays it on his own things:
/// Rasko on hazel wood, Yestin on paper and thin glass, Borrak on a hollow pumpkin, Pellwin on reed and chimes.
sealed class Swings : SoundBook
{
    /// Rushing air, whose pitch ends at `PitchRise` times its start, and notes from the moment at which the blow lands.
    record SwingSound(string Motion, float Seconds, float PitchRise, string Notes, float HitTime = 0.07f, float Weight = 0);

    static readonly SwingSound[] swingSounds =
    [
        new("Stand1", 0.13f, 2, "D5"), new("Stand2", 0.14f, 0.55f, "E5"), new("Stand3", 0.26f, 2.6f, "F#5 A5"),
        new("Stand4", 0.3f, 0.4f, "A5 D6", Weight: 0.7f),
        new("Moving", 0.32f, 1.6f, "A4 D5 E5"), new("Up", 0.22f, 4, "D5 A5 D6"), new("Air1", 0.15f, 1.4f, "A5"), new("Air2", 0.18f, 0.7f, "B5"),
        new("Poise", 0.36f, 0.25f, "B5 A5", 0.02f), new("Crush", 0.3f, 0.3f, "D4", 0, 1.3f),
        new("WindUp", 0.42f, 5, "A4 B4 D5 E5 F#5 A5", 0.1f), new("Wound", 0.45f, 1, "A5 D6 A5 D6 A5 D6 A5", 0),
        new("Special", 0.6f, 0.3f, "D6 A5 D5", 0.02f, 1.8f),
        new("SlideBlow", 0.18f, 0.8f, "B4 E5"), new("FlyBlow", 0.22f, 1.8f, "A5 E5", 0.12f), new("AirHeavy", 0.42f, 1.2f, "F#5 A5 F#5 A5 B5", Weight: 0.4f),
        new("StandHeavy", 0.4f, 0.5f, "A4 D4", Weight: 1), new("UpHeavy", 0.4f, 4, "D4 A4 E5 A5", Weight: 0.9f),
        new("HeavyDown", 0.36f, 0.25f, "E5 A4 D4", Weight: 1.4f),
        new("AirUp", 0.2f, 3, "E5 B5"), new("Dash", 0.3f, 1.1f, "F#5 E5 D5", 0.1f), new("PowerUp", 1, 3, "D5 E5 F#5 A5 B5 D6 E6", 0.2f, 1),
    ];

    static readonly (string hero, Func<SwingSound, int, Take> voice)[] voices = [("Rasko", Hazel), ("Yestin", Paper), ("Borrak", Pumpkin), ("Pellwin", Reed)];

    public override IEnumerable<Effect> Effects =>
    [
        .. voices.SelectMany(each => swingSounds.Select(phrase =>
            new Effect(each.hero + phrase.Motion, 1, seed => WithThump(each.voice(phrase, seed), phrase, seed))
                .On(Blow.SoundOf(each.hero, phrase.Motion)).WithVolume(0.36f + 0.2f * phrase.Weight))),
        new Effect("Ready", 1, _ => Notes.Run(Material.Glass, "A5 D6 A6", 0.025f)).On(Blow.ReadySound).WithVolume(0.6f),
        new Effect("Reach", 2, seed => Rush(seed, 0.12f, 900, 1700)).On("PC_Grab").WithVolume(0.3f),
        new Effect("Lift", 2, seed => Take.Tone(0.16f, 150, 300, 0.5f).FadeInOut(0.03f, 0.08f).Mix(Material.Wood.Strike(262, seed, 0.6f), 0.18f))
            .On("PC_Grab_Lift").WithVolume(0.45f),
        new Effect("Throw", 2, seed => Rush(seed, 0.3f, 400, 2800).Mix(Take.Tone(0.22f, 280, 760, 0.2f).FadeInOut(0.02f, 0.15f), 0.07f, 0.5f))
            .On("PC_Grab_Throw").WithVolume(0.5f),
        new Effect("Wriggle", 3, seed => Leaves(seed, 0.14f, 9).Mix(Take.Tone(0.1f, 240 + 30 * seed, 340, 0.7f).FadeInOut(0.02f, 0.06f), 0, 0.4f))
            .On("PC_Wriggle").WithVolume(0.4f),
        new Effect("BreakFree", 1, seed => Notes.Run(Material.Bamboo, "A4 D5 A5", 0.03f).Mix(Thump(seed, 96, 0.4f))
            .Mix(Leaves(seed, 0.35f, 20), 0.03f, 0.6f))
            .On("PC_BreakFree").WithVolume(0.6f),
    ];

    static Take WithThump(Take take, SwingSound phrase, int seed) => phrase.Weight == 0 ? take
        : take.Mix(Thump(seed, 70, 0.4f), phrase.HitTime, 0.5f * phrase.Weight);

    static Take Air(SwingSound phrase, int seed, float pitch, float longer = 1) =>
        Rush(seed, phrase.Seconds * longer, pitch / MathF.Sqrt(phrase.PitchRise), pitch * MathF.Sqrt(phrase.PitchRise));

    static Take Play(Take over, SwingSound phrase, float apart, float volume, Func<float, Take> note)
    {
        var notes = phrase.Notes.Split(' ');
        for (int i = 0; i < notes.Length; i++) over.Mix(note(Notes.Pitch(notes[i])), phrase.HitTime + i * apart, volume);
        return over;
    }

    static Take Hazel(SwingSound phrase, int seed) =>
        Play(Air(phrase, seed, 1900, 0.85f), phrase, 0.04f, 0.22f, pitch => Material.Bamboo.Strike(pitch, seed, 0.9f, 0.6f));

    static Take Paper(SwingSound phrase, int seed) =>
        Play(Air(phrase, seed, 4300, 1.2f).Tremolo(46, 0.6f), phrase, 0.05f, 0.1f, pitch => Material.Glass.Strike(pitch * 2, seed, 0.3f, 0.18f));

    static Take Pumpkin(SwingSound phrase, int seed)
    {
        var take = Play(Air(phrase, seed, 520, 1.1f), phrase, 0.055f, 0.25f, pitch => Material.Skin.Strike(pitch / 4, seed, 0.6f, 0.5f, 0.4f));
        return phrase.Motion switch
        {
            "Up" => take.Mix(Throat(0.15f, 105, 160), 0.04f, 0.4f),
            "Special" => take.Mix(Throat(0.42f, 98, 62), 0.02f, 0.7f),
            _ => take,
        };
    }

    static Take Throat(float seconds, float from, float to) => Take.Tone(seconds, from, to, 1, 0.05f).Tremolo(31, 0.8f).Saturate(3).LowPass(1100)
        .FadeInOut(0.015f, seconds * 0.4f);

    // the heaviest blows ring like a bell
    static Take Reed(SwingSound phrase, int seed) => Play(Air(phrase, seed, 1000, 1.3f), phrase, 0.06f, 0.16f, pitch => phrase.Weight >= 0.9f
        ? Material.Glass.Strike(pitch, seed, 0.7f, 0.6f).WithVolume(2)
        : Take.Tone(0.16f, pitch, pitch, 0.15f, 0.012f).FadeInOut(0.03f, 0.1f).Mix(Material.Tine.Strike(pitch * 4, seed, 0.4f, 0.15f), 0.02f, 0.3f));
}
