/*
 * Builds the stations where blows are given and taken: plain, armoured and shielded dummies, ones
 * that hit back or throw, a winged apple, traps, a beam and a seed blower. Each station's x comes
 * from Station, and targets stand at fixed distances from it. Trap and Sunbeam share the Everybody
 * mask and then narrow or tune their own triggers. WingedApple and Sunbeam make templates whose
 * main component is wired last, since it refers to parts that must exist first.
 */
using static EnemySizeType;

namespace Brondelix.Content;

// The stations of blows and wounds.
public sealed partial class FightYard
{
    /// <summary>
    /// Covers the receivers of heroes and of enemies, so a trigger with this mask can hurt both
    /// sides unless it narrows its targets itself.
    /// </summary>
    static readonly LayerMask Everybody = LayerMask.Of(Layers.PlayerDamageReceiver, Layers.EnemyDamageReceiver);

    void Dummies() => PutDummies(Station(62, "Dummies", "hit them"), dummy => dummy);
    void Armour() => PutDummies(Station(62, "Armour", "four blows"), Dummy.Armoured);

    /// <summary>
    /// Places whatever dress returns, so dress must give back an object: the plain dummies pass
    /// themselves through, the armoured ones come back from Dummy.Armoured. Gaps widen with size,
    /// at 12, 24 and 40.
    /// </summary>
    static void PutDummies(float x, Func<SceneObject, SceneObject> dress)
    {
        Put(dress(Dummy.Make(little)), x + 12);
        Put(dress(Dummy.Make(average)), x + 24);
        Put(dress(Dummy.Make(big)), x + 40);
    }

    void Shield() => Put(Dummy.Make().Defending(), Station(40, "Shield", "a heavy blow") + 14);

    void Brawl()
    {
        float x = Station(76, "Brawl", "they hit back");
        Put(Dummy.Make(little).Ramming(damage: 4), x + 18);
        Put(Dummy.Make().Ramming(), x + 26);
        Put(Dummy.Make().Armoured().Ramming(), x + 34);
        Put(Dummy.Make(big).Ramming(damage: 12, lift: 700), x + 48);
    }

    void Apple()
    {
        float x = Station(56, "Apple", "send it flying");
        Put(WingedApple(), x + 10, 4);
        Put(Dummy.Make(), x + 22);
    }

    static SceneObject WingedApple()
    {
        var apple = Template("Apple").OnLayer(Layers.EnemyDamageReceiver).With<FlyingApple>(a => a.canReceiveDamageCooldown = 0.2f)
            .With<RigidBody>(b =>
            {
                (b.GravityScale, b.Drag) = (0, 2);
                (b.Frozen, b.Interpolated) = (Freeze.Rotation, true);
            })
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (1.6f, true))
            .Child("Art", o => o.Scaled(0.8f, 0.8f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("fight/apple")));
        // The apple's own blow. Its collider starts disabled, so a resting apple strikes nobody,
        // and FlyingApple receives it below as its attack shape.
        var edge = new SceneObject("Edge", apple.Transform).OnLayer(Layers.PlayerFightCollider)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger, c.Enabled) = (1.5f, true, false))
            .With<CheapFightCollider>(f => (f.attackOnlyEnemies, f.overrideDamageValue, f.overrideForceValue) = (true, 6, new(260, 0)));
        var flier = apple.Get<FlyingApple>();
        (flier.attackCollider, flier.attackShape, flier.wings) = (edge.Get<CheapFightCollider>(), edge.Get<Collider>(), [Wing(1), Wing(-1)]);
        return apple;

        // Mirrors one drawing: side 1 gives x -0.9 and scale 0.6, side -1 gives x 0.9 and scale
        // -0.6, which flips it.
        Transform Wing(int side) => new SceneObject("Wing", apple.Transform).At(-0.9f * side, 0.7f, 0.05f).Scaled(0.6f * side, 0.6f)
            .With<SpriteRenderer>(s => s.sprite = Drawings.Art("fight/wing")).Transform;
    }

    /// <summary>
    /// Four stations in one method: every line claims a stretch of its own, so the order of lines
    /// is their order in the yard.
    /// </summary>
    void Throwers()
    {
        Put(Dummy.Make().Throwing(Shots.Berry), Station(56, "Berries", "they seek you") + 22);
        Put(Dummy.Make().Throwing(Shots.Thorn, straight: 36), Station(56, "Thorns", "jump over") + 22);
        Put(Dummy.Make().Throwing(Shots.Apple), Station(56, "Apples", "strike them") + 22);
        Put(Dummy.Make().Throwing(Shots.Burr), Station(56, "Burrs", "they just hang") + 22);
    }

    void Traps()
    {
        float x = Station(60, "Traps", "red hurts, fire kills");
        things.Put("things/thorns", X(x + 15), Y(-0.2f), 0.3f);
        Trap("Brambles", x + 15, 9, t => (t.damage, t.forceApplied, t.forceDependsOnDir) = (8, new(260, 0), true));
        // Kills outright instead of setting a damage number. It keeps the Everybody mask, so an
        // enemy that is driven into the embers is in reach too.
        Trap("Embers", x + 38, 5, t => (t.killInstantly, t.overrideHitFx) = (true, FightEffects.ShotBurst))
            .Child("Heap", o => o.At(0, -1.3f, 0.1f).Scaled(0.7f, 0.7f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("fight/compost")))
            .Child(Flames());
    }

    static SceneObject Trap(string name, float x, float width, Action<DamageTrigger> set) =>
        Zone(name, x, 1.2f, width, 2.4f).OnLayer(Layers.DamageToPlayer).With<DamageTrigger>(t =>
        {
            // Assigned before set runs, so a caller can still replace the mask.
            t.layers = Everybody;
            set(t);
        });

    public static SceneObject Flames() => Template("Flames").With<ParticleSystem>(p =>
    {
        (p.shape, p.shapeSize) = (ParticleShape.Box, new(4.5f, 1, 0));
        (p.rate, p.prewarmed, p.duration) = (40, true, 1);
        p.lifetime = new(0.4f, 0.8f);
        (p.startSpeed, p.startSize, p.stretch) = (new(4, 9), new(0.6f, 1.3f), 0.08f);
        (p.sprites, p.startColor, p.otherColor) = ([Drawings.Art("fight/streak")], Color.Hex("#ffcf4e"), Color.Hex("#ff4a2e"));
        // Runs from full size at birth to nothing at the end of life, so streaks shrink away
        // instead of vanishing at once.
        p.sizeOverLife = Curve.Line(0, 1, 1, 0);
    });

    void Beam()
    {
        float x = Station(60, "Sunbeam", "hold grab");
        back.Band("things/rope", $"M{X(x + 5)} {Y(50)}V{Y(8.5f)}", 0.25f);
        things.Put("things/lantern", X(x + 5), Y(8.5f), 0.42f);
        var lens = World(x + 5, 5);
        // The lamp serves as its own lens: inside the setup, l.Transform is the place just made, 5
        // above the ground and below the hanging lantern.
        Place("Lamp", lens.X, lens.Y, -0.1f).With<BeamLamp>(l => (l.laser, l.lens) = (Sunbeam().Get<LaserWithInput>(), l.Transform));
        Put(Dummy.Make(), x + 24);
        Put(Dummy.Make(big), x + 36);
    }

    static SceneObject Sunbeam()
    {
        var laser = Template("Sunbeam");
        // The mask lets both sides in, and targetType then narrows it to enemies. With a cooldown
        // of 0.3 s, 2 damage comes to at most about 6.7 a second.
        var beam = laser.Ribbon(width: 2, length: 46, Color.Hex("#fff0b0"), heat => heat.OnLayer(Layers.PlayerFightCollider).With<DamageTrigger>(t =>
        {
            (t.layers, t.targetType) = (Everybody, DamageTrigger.TargetType.Enemies);
            (t.damage, t.cooldown, t.forceApplied) = (2, 0.3f, new(40, 0));
        }));
        // Flares the source up to 0.9 at half time, then settles it at 0.6. The name "Source" must
        // match the child added next.
        var opens = new ObjectClip("LaserYestinAtk", 0.12f).Scale("Source", (0, 0.2f, 0.2f), (0.06f, 0.9f, 0.9f), (0.12f, 0.6f, 0.6f));
        // ClipPlayer goes on before LaserWithInput, whose setup fetches it from the same object.
        return laser.Child("Source", o => o.With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("fight/spark"), 3)))
            .With<ClipPlayer>(c => c.clips = [opens])
            .With<LaserWithInput>(l => (l.toRelease, l.throwLaser, l.anim, l.actionNeeded) = (laser, beam, laser.Get<ClipPlayer>(), ActionId.Grab));
    }

    void Seekers()
    {
        float x = Station(50, "Seekers", "stand and watch");
        things.Put("plants/dandelion", X(x + 6), Y(0), 0.5f);
        var mouth = World(x + 6, 6);
        Place("Blower", mouth.X, mouth.Y).With<SeedBlower>(b => b.shot = Shots.Seeker());
        Put(Dummy.Make(), x + 28);
    }
}
