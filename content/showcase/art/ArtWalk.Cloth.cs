/*
 * Builds stations where cloth, tails, threads and reeds move in ways that a bell can stop. Each
 * method first calls `Station`, which claims the next stretch and returns its left end, and then
 * places everything as an offset from that x, so offsets have to stay below the claimed width. The
 * moving parts reach `AddBellFor` as components, so the bell acts on these and not on the objects
 * that carry them.
 */
using Tavik.Visual;

namespace Brondelix.Content;

// Cloth, trails and the wind, each beside a plain copy. A bell at each station stops them and lets them go again.
public sealed partial class ArtWalk
{
    const float LineHeight = 13;

    Action[] ClothStations => [Washing, Banners, Cobwebs, Curtains, Sails, Trails, Gusts];

    /// Adds a bell at `x` that switches these parts off and on again. At the start, they are on.
    void AddBellFor(float x, params EngineObject[] parts) =>
        When(Bell(x)).Tuned(s => s.toggle = true).ThenOff(Place("Effect").Add<EnableActivable>(e => (e.references, e.startActive) = (parts, true)));

    void ClothesLine(float from, float to, float y) => back.Band("things/rope", $"M{X(from)} {Y(y)}H{X(to)}", 0.24f);

    /// <summary>
    /// Hands back the `ClothVerlet`, so that the result can go straight into `AddBellFor`. Cloths
    /// that the bell should leave alone are placed with `Put`.
    /// </summary>
    static ClothVerlet Hang(SceneObject cloth, float x, float y) => Put(cloth, x, y).Get<ClothVerlet>();

    void Washing()
    {
        float x = Station(60, "Washing", "stiff, and in the wind");
        ClothesLine(x + 3, x + 50, LineHeight);
        Put(Cloths.Plain("sheet"), x + 6, LineHeight);
        Put(Cloths.Plain("towel"), x + 16, LineHeight);
        AddBellFor(x + 24, Hang(Cloths.Hung("sheet", new(6.5f, 0), 6), x + 30, LineHeight), Hang(Cloths.Hung("towel", new(3.5f, 0), 5), x + 40, LineHeight));
    }

    void Banners()
    {
        float x = Station(46, "Flags", "they need a wind");
        foreach (float pole in new[] { x + 8, x + 28 }) At("Pole", pole, 0, 0.4f).Rope(17);
        Put(Cloths.Plain("banner").Turned(90), x + 8, 11);
        AddBellFor(x + 20, Hang(Cloths.Flown("banner", 3, 7.5f), x + 28, 15));
    }

    void Cobwebs()
    {
        float x = Station(46, "Cobwebs", "old ones");
        ClothesLine(x + 3, x + 38, LineHeight);
        Put(Cloths.Plain("cobweb"), x + 6, LineHeight);
        AddBellFor(x + 18, Hang(Cloths.Hung("cobweb", new(6, 0), 4.2f, gust: 14), x + 26, LineHeight));
    }

    // A veil that hangs by only two rings, from a rail that moves to and fro.
    void Curtains()
    {
        float x = Station(56, "A veil", "on a moving rail");
        ClothesLine(x + 3, x + 48, LineHeight + 0.4f);
        Put(Cloths.Plain("veil"), x + 8, LineHeight);
        // `WithZ` repeats the rail's own depth of 0.2, so that gliding moves it sideways only.
        var rail = At("Rail", x + 32, LineHeight, 0.2f)
            .With<Glide>(g => (g.from, g.to, g.seconds, g.wait) = (World(x + 28, LineHeight).WithZ(0.2f), World(x + 40, LineHeight).WithZ(0.2f), 1.4f, 0.8f));
        const int columns = 9, rows = 11;
        const float thread = 0.6f;
        // The rings for columns 0 and 8 sit at 0 and 8 × 0.6 = 4.8. They are children of the rail,
        // so they travel with it and take the veil along.
        Transform Ring(int column) => new SceneObject("Ring", rail.Transform).At(column * thread, 0, -0.05f)
            .Child("Art", o => o.At(0, 0.3f).Scaled(0.3f, 0.3f).Drawn("orchard/things/pulley")).Transform;
        // One thread to the side and 11 × 0.6 = 6.6 up: column 0 gives (0.6, 6.6) and column 8
        // gives (5.4, 6.6). The arrays below name the same columns in the same order for rings and
        // marks.
        Transform Mark(int column) => new SceneObject("Mark", rail.Transform).At((column + 1) * thread, rows * thread).Transform;
        // Eleven rows have ten steps between them, so the alpha step below is 0.1 and adds up to 1
        // over the whole veil.
        AddBellFor(x + 20, rail.With<MeshRenderer>(r => r.SharedMaterial = GroundBands.MaterialOf("cloth/veil")).Add<Cloth2D.Cloth2D>(c =>
        {
            (c.globalTransform, c.resolution, c.spacingFactor) = (rail.Transform, new(columns, rows), new(thread));
            (c.controlPointsTrans, c.controlSelectPoints) = ([Ring(0), Ring(columns - 1)], [Mark(0), Mark(columns - 1)]);
            (c.force, c.speedSpacing, c.NumIterations) = (new(0, -9), 0.03f, 10);
            (c.color, c.alphaGradiant) = (Color.White, 1f / (rows - 1));       // more and more transparent towards its hem
        }));
    }

    // The first sail stays still. Two more sails move to and fro, and the second of these flutters less.
    void Sails()
    {
        float x = Station(74, "Sails", "the second is calmer");
        ClothesLine(x + 3, x + 66, LineHeight + 3);
        var paint = new Material("Flow") { Name = "Sail", Texture = Drawings.Art("surfaces/water").texture };
        SceneObject Sail(float at) => At("Sail", at, LineHeight, 0.2f).With<MeshRenderer>(r => (r.SharedMesh, r.SharedMaterial) = (Tile(5, 6, cells: 7), paint));
        // Each carried sail glides 12 units: one from x + 26 to x + 38, the other from x + 48 to x
        // + 60. Their paths don't meet, and both stay under the rope, which ends at x + 66.
        SceneObject Carried(float at) => Sail(at)
            .With<Glide>(g => (g.from, g.to, g.seconds, g.wait) = (World(at, LineHeight).WithZ(0.2f), World(at + 12, LineHeight).WithZ(0.2f), 0.9f, 1));
        Sail(x + 8);
        // Both sails have the same glide and the same `Cloth`, so the clamp alone makes the
        // difference. Its curve falls from 1 to 0 between 0 and 0.3.
        AddBellFor(x + 17, Carried(x + 26).Add<Cloth>(), Carried(x + 48)
            .With<ClampHightVelocityForCloth>(c =>
                (c.slowDownPhysic, c.worldAccelerationScaleMin, c.worldAccelerationScaleMax) = (Curve.Line(0, 1, 0.3f, 0), 0.1f, 1))
            .Add<Cloth>());
    }

    void Trails()
    {
        float x = Station(62, "Trails", "a tail and a thread");
        SceneObject Kite(float at) => At("Kite", at, 16, 0.2f).Child("Head", o => o.Drawn("orchard/things/star-slice"));
        SceneObject Tailed(SceneObject kite)
        {
            // The bows run from y -2 at scale 0.8 down to y -11.6 at scale 0.38. The lambda
            // captures the one `i` of the whole loop, so `Child` has to run it before the next
            // turn.
            for (int i = 0; i < 7; i++)
                kite.Child("Bow " + i, o => o.At(0, -2 - 1.6f * i).Scaled(0.8f - 0.07f * i, 0.8f - 0.07f * i)
                    .Drawn("effects/leaf-1", Color.Hex(i % 2 == 0 ? "#ffcf4e" : "#ee8a2e")));
            return kite;
        }
        Tailed(Kite(x + 8));
        var flying = Tailed(Kite(x + 26)).With<Flutter>(f => (f.reach, f.seconds) = (new(5, 2, 0), 4));
        var trail = flying.Add<SkinnedTrail>(t =>
        {
            // Finds the bows by name, from the head down, so names and count must agree with the
            // loop in `Tailed`. `rotationAdaptation` has seven entries too, one for each bone.
            t.bones = [.. Enumerable.Range(0, 7).Select(i => flying.Transform.Find("Bow " + i))];
            (t.rotationAdaptation, t.windPower) = ([0, 0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1], new(2, -9, 0));
        });
        SceneObject hook = At("Hook", x + 40, 18, 0.3f).Drawn("orchard/things/pulley"), weight = At("Weight", x + 50, 9, 0.2f)
            .Drawn("orchard/things/lantern").With<Flutter>(f => (f.reach, f.seconds) = (new(5, 5, 0), 3));
        var thread = hook.With<LineRenderer>(l => (l.width, l.color) = (0.35f, Gradient.Between(Color.Hex("#fff6ec"), Color.Hex("#c98a7d"))))
            .Add<LineLatency>(l => (l.target, l.pointResolution, l.minLatency, l.latency) = (weight.Transform, 16, 0.2f, 12));
        // The `Flutter` parts are not handed over, so kite and weight keep moving while the bell
        // has stopped the tail and the thread.
        AddBellFor(x + 16, trail, thread);
    }

    void Gusts()
    {
        float x = Station(64, "Wind", "reeds, and a breeze");
        SceneObject Reeds(float at)
        {
            var reeds = At("Reeds", at, 0, 0.4f).Drawn("orchard/plants/grass");
            // Six reeds from -3 to 3, each a little nearer than the last. Their speeds rise from
            // 0.4 to 0.75, so that they don't sway in step.
            for (int i = 0; i < 6; i++)
                reeds.Child("Reed", o => o.At(1.2f * i - 3, 0, -0.02f * i).Drawn("orchard/plants/fiddlehead")
                    .With<VisWindAnimatorParam>(p => (p.speed, p.amplitude) = (0.4f + 0.07f * i, new(0, 0, 9))));
            return reeds;
        }
        Reeds(x + 8);
        // The reeds of both clumps carry wind parameters, but only this clump gets the
        // `VisWindAnimator`, so it is the one the bell can still.
        var sways = Reeds(x + 26).Add<VisWindAnimator>(v => (v.rotationAnim, v.windDirection) = (Tremble.Of(swings: 2, reach: 1, seed: 5, seconds: 4), -1.4f));
        Put(Barriers.Brushwood(), x + 46, 0);
        var zone = At("Breeze", x + 40, 5).Add<WindZone2D>(w => (w.main, w.blend, w.force) = (10, 6, 9));
        AddBellFor(x + 16, sways, zone);
    }
}
