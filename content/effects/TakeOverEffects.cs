/*
 * Builds the templates for the moments when a foe is won over, offered, tamed or lost again, each
 * paired in All with a count of ready copies. The souls are bodies that steer to a target by
 * GoToTargetObject and drag a tail behind them. Burst throws its sparks once, while Rising lets
 * them climb in a steady stream. Both shape their sparks with PowerEffects.ComesAndGoes.
 */
namespace Brondelix.Content;

/// Effects for winning over a beaten foe, and for losing it again.
public static class TakeOverEffects
{
    /// <summary>
    /// Offer and Tamed are the steady streams; the other three are single bursts.
    /// </summary>
    public const string WonOver = "WonOver", Offer = "Offer", CalledOver = "CalledOver", Tamed = "Tamed", Angry = "Angry";

    /// <summary>
    /// The place in this array picks the speed in All: 62, 50 and 74. A fourth name needs a fourth
    /// speed there, or reading All fails with an index out of range. The different speeds keep the
    /// souls from flying as one clump.
    /// </summary>
    public static readonly string[] Souls = ["TakeOverSoul1", "TakeOverSoul2", "TakeOverSoul3"];

    /// All take-over effects, each with the number of copies that are kept ready.
    public static (SceneObject Effect, int Ready)[] All =>
    [
        .. Souls.Select((name, i) => (Soul(name, new[] { 62f, 50f, 74f }[i]), 4)),
        (Burst(WonOver, "souls/spark", 18, speed: new(10, 28)), 4),
        (Burst(CalledOver, "souls/spark", 12, speed: new(6, 16)), 4),
        (Burst(Angry, "creatures/common/alarm", 1, speed: new(3, 4), size: 2.2f), 6),
        (Rising(Offer, 3), 4),
        (Rising(Tamed, 1.5f), 6),
    ];

    /// <summary>
    /// The top speed is four times the given one, so 62 allows 248. No gravity pulls on a soul, and
    /// its collider is a trigger, so it passes through things. The tail is looked up in a last
    /// step, because it must exist first. On arrival it is disabled, and the soul itself goes 0.6
    /// seconds later.
    /// </summary>
    static SceneObject Soul(string name, float speed) => Template(name).OnLayer(Layers.Art)
        .With<RigidBody>(b => (b.GravityScale, b.Drag, b.AngularDrag, b.Interpolated) = (0, 4, 6, true))
        .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (0.8f, true))
        .With<GoToTargetObject>(g =>
        {
            (g.maxSpeed, g.maxTorque, g.minimumTimeCannotReachTarget) = (speed * 4, 220, 0.1f);
            (g.movementSpeed_DependingOnDistanceToTarget, g.torqueSpeed_DependingOnDistanceToTarget) = (Curve.Line(0, 0.7f, 1, 1), Curve.Line(0, 1, 1, 0.6f));
            (g.timeToTouchExactTargetAtEnd, g.destroyOnReachDelay) = (0.08f, 0.6f);
        })
        .Child("Tail", o => o.At(0, 0, -1).With<ParticleSystem>(p => HeroSpawnLights.MakeTrail(p, 30, 1.2f)))
        .Tuned<GoToTargetObject>(g => g.toDisableOnReach = [g.GetBelow<ParticleSystem>(true)]);

    /// <summary>
    /// Sizes spread from 70% of the given size to the whole: the default gives 0.98 to 1.4, and the
    /// single sign of Angry gets 1.54 to 2.2.
    /// </summary>
    static SceneObject Burst(string name, string art, int number, ValueRange speed, float size = 1.4f) => Template(name).With<StopAndDestroyParticuleEmit>()
        .Child("Sparks", o => o.At(0, 3, -0.5f).With<ParticleSystem>(p =>
        {
            (p.loops, p.duration, p.rate) = (false, 0.1f, 0);
            (p.bursts, p.sprites) = ([new(0, number)], [Drawings.Art(art)]);
            (p.shape, p.radius, p.startSpeed, p.drag) = (ParticleShape.Circle, 1, speed, 5);
            (p.lifetime, p.startSize, p.sizeOverLife) = (new(0.4f, 0.8f), new(0.7f * size, size), PowerEffects.ComesAndGoes);
        }));

    /// <summary>
    /// `wide` is half the width of the box from which the sparks rise, so Offer spreads over 6
    /// units and Tamed over 3. Positive gravity carries them up.
    /// </summary>
    static SceneObject Rising(string name, float wide) => Template(name).Child("Sparks", o => o.At(0, 1, -0.5f).With<ParticleSystem>(p =>
    {
        (p.inWorldSpace, p.rate, p.sprites) = (true, 5, [Drawings.Art("souls/spark")]);
        (p.shape, p.shapeSize, p.startSpeed, p.gravity) = (ParticleShape.Box, new(2 * wide, 1, 0), new(0.5f, 1.5f), new(0, 6, 0));
        (p.lifetime, p.startSize, p.sizeOverLife) = (new(0.7f, 1.1f), new(0.7f, 1.3f), PowerEffects.ComesAndGoes);
    }));
}
