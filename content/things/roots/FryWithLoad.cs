using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// A fry that holds on to something and only wants to keep it. One shot makes it let go.
public static class FryWithLoad
{
    static readonly string[] kinds = ["Fry", "FryStriped", "FryDotted"];

    /// Puts a fry at the coordinates `x` and `y`, which are counted as in `LevelPart`. The fry runs `runs` units to and fro.
    /// The returned `Destructible` breaks when the fry lets go of its load.
    public static Destructible At(int number, float x, float y, float runs = 0, string load = "")
    {
        var fry = Template("FryWithLoad").OnLayer(Layers.EnemyDamageReceiver)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5, 9), new(0, 4), true))
            .Child("Body", body =>
            {
                body.At(0, 0, -0.1f).Shows(kinds[number % kinds.Length], runs > 0 ? "Run" : "Idle");
                if (load != "") body.Child("Load", o => o.At(0, 5.2f, -0.05f).Scaled(0.8f, 0.8f).Drawn(load).Sways(degrees: 8, seconds: 0.8f));
            })
            .With<Destructible>(d => d.toSpawnOnDestruct = FightEffects.FoeGone).With<LuresLights>(l => l.height = 3)
            .With<DestroyOnCollision>(d =>
                (d.collisionType, d.collisionLayer, d.needFightColOrDamageTrigger) = (DestroyOnCollision.CollisionType.Trigger, Hoards.BlowLayers, false));
        var placed = LevelPart.Put(fry, x, y);
        if (runs > 0)
            placed.With<RigidBody>(b => (b.Kind, b.Interpolated) = (BodyKind.Kinematic, true))
                .With<Shuttle>(s => (s.way, s.outwardTime, s.back, s.waitAtEnd, s.waitAtStart) = (new(runs, 0), 1.6f + 0.2f * number, 1.6f, 0.4f, 0.6f));
        return placed.Get<Destructible>();
    }
}
