using Brondelix.Content.Puppets;

namespace Brondelix.Content.Sounding;

/// The voice of one kind of creature. Each cry has the same tune for all kinds, so that any warning is understood; only the throat differs.
/// Derive from this class in the creature's folder, and its sounds are in the game.
abstract class CreatureVoice(string kind, float pitch) : SoundBook
{
    static readonly (Cry cry, float volume, Voices.Syllable[] tune)[] cries =
    [
        (Cry.Arrival, 0.42f, [new(0, 0.09f, 0.9f, 1.1f), new(0.13f, 0.2f, 1.2f, 1.7f)]),
        (Cry.Jeer, 0.36f, [new(0, 0.09f, 1.5f, 1.4f), new(0.15f, 0.09f, 1.35f, 1.25f), new(0.3f, 0.14f, 1.2f, 1)]),
        (Cry.Warning, 0.8f, [new(0, 0.38f, 0.8f, 1.9f)]),
        (Cry.Effort, 0.45f, [new(0, 0.17f, 1.8f, 1.1f)]),
        (Cry.Ouch, 0.42f, [new(0.02f, 0.05f, 1.4f, 2.1f), new(0.06f, 0.12f, 2.1f, 1.3f)]),
        (Cry.Beaten, 0.5f, [new(0, 0.14f, 2, 1.7f), new(0.17f, 0.14f, 1.6f, 1.35f), new(0.34f, 0.4f, 1.3f, 0.65f)]),
        (Cry.Snore, 0.15f, [new(0, 0.6f, 0.45f, 0.6f), new(1.1f, 0.5f, 1.6f, 1.1f)]),
    ];

    const int TakeCount = 3;

    /// The kind of creature, named as its drawings are.
    public string Kind => kind;

    /// One syllable, gliding from one pitch to another.
    protected abstract Take Throat(float seconds, float from, float to);

    /// The creature's other sounds.
    public virtual IEnumerable<Effect> Noises => [];

    // Varies the pace of each take and the pitch of each syllable.
    static Voices.Syllable[] Vary(Voices.Syllable[] tune, int take)
    {
        var dice = new Dice(take);
        float pace = dice.Float(0.9f, 1.1f);
        return Array.ConvertAll(tune,
            each => new Voices.Syllable(each.At * pace, each.Seconds * pace, each.StartPitchFactor * dice.Float(0.94f, 1.06f),
                each.EndPitchFactor * dice.Float(0.94f, 1.06f)));
    }

    public sealed override IEnumerable<Effect> Effects =>
    [
        .. cries.Select(each => new Effect(kind + each.cry, TakeCount, take => Voices.Say(Vary(each.tune, take), pitch, Throat))
            .On(Creature.SoundOf(kind, each.cry)).WithVolume(each.volume) with { PitchSpread = 0.06f }),
        .. Noises.Select(noise => noise with { Name = kind + noise.Name }),             // the name begins with the kind, because two kinds may have a noise of the same name
    ];
}
