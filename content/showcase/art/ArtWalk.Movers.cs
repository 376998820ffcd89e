/*
 * Shows small visual components beside a plain copy of the same thing, so that the effect can be
 * compared. Each station builds its things first and then hands the components, or a whole object,
 * to AddBellFor, whose bell switches them. This is why effects are attached with Add, which gives
 * back the component, while fixed parts use With, which gives back the object. Row does this for a
 * line of equal copies, and Tile builds the flat mesh for the flowing surfaces.
 */
using Tavik.Visual;

namespace Brondelix.Content;

// Small components that move, turn or recolour the thing they are on, or page through its pictures.
public sealed partial class ArtWalk
{
    const string SliceArt = "orchard/things/star-slice", LanternArt = "orchard/things/lantern";

    Action[] MoverStations => [Animated, Paged, Flowing, Headings, Shaken, Dissolving, Dented];

    /// <summary>
    /// Starts and ends at 0, so a repeated swing has no jump; a negative reach swings the other way
    /// first.
    /// </summary>
    static Curve SwingCurve(float reach) => Curve.Through(new(0, 0), new(0.25f, reach), new(0.75f, -reach), new(1, 0));

    // A plain thing, then a bell, and then a row of copies with one effect each, which the bell switches.
    void Row(float x, float y, string art, float apart, params Func<SceneObject, Behaviour>[] effects)
    {
        At("Plain", x, y, 0.3f).Drawn(art);
        // Slot 0 is the plain thing and slot 1 the bell, so copies begin at slot 2: with x = 6 and
        // apart = 10 they stand at 26, 36, 46 and so on.
        AddBellFor(x + apart, [.. effects.Select((effect, i) => effect(At("Effect", x + apart * (2 + i), y, 0.3f).Drawn(art)))]);
    }

    void Animated()
    {
        float x = Station(86, "Animators", "all that a slice can do");
        // The path's x must match the copy that follows it: the fifth effect stands at 6 + 10 * (2
        // + 4) = 66. Putting another effect before it would move that copy away from the path.
        var way = At("Way", x + 66, 6)
            .With<PolyLine2D>(p =>
                (p.closed, p.smoothingLevel, p.points) = (true, 8, [new(new(0, 0)), new(new(0, 10)), new(new(12, 10)), new(new(12, 0))]))
            .Get<PolyLine2D>();
        Row(x + 6, 9, SliceArt, 10,
            o => o.Add<AnimateColor>(a =>
                (a.gradient, a.speed) =
                    (new(new ColorStop(0, Color.White), new ColorStop(0.33f, Color.Hex("#ff9a8a")), new ColorStop(0.66f, Color.Hex("#8fdcd0")),
                        new ColorStop(1, Color.White)),
                        0.5f)),
            o => o.Add<AnimateMove>(a => (a.x, a.y, a.amplitude) = (SwingCurve(1), SwingCurve(-1), 2)),
            o => o.Add<AnimateRotate>(a => (a.z, a.amplitude) = (SwingCurve(1), 40)),
            o => o.Add<AnimateScale>(a => (a.x, a.amplitude, a.homothetic) = (SwingCurve(1), 0.4f, true)),
            o => o.Add<AnimateFollowPolyline2D>(a => (a.pathPolyline2D, a.speed) = (way, 0.25f)));
    }

    void Paged()
    {
        float x = Station(64, "Pictures", "one after the other");
        // Yawning comes twice, so a loop passes through it on the way back to sleep instead of
        // jumping there from awake.
        Sprite[] waking = [.. new[] { "asleep", "yawning", "awake", "yawning" }.Select(look => Drawings.Art("finds/lantern-" + look))];
        SceneObject Lantern(float at) => At("Lantern", at, 10, 0.3f).Drawn("finds/lantern-asleep");
        Lantern(x + 6);
        // The first two page through the same four pictures, one looping at 3 a second, the other
        // at 1.5 without a loop. The last lantern stands at depth 9, far behind its neighbours at
        // 0.3, to show a size that is kept by AutoScaleSprite.
        AddBellFor(x + 14,
            Lantern(x + 22).Add<AnimateSprite>(a => (a.frames, a.targetFps) = (waking, 3)),
            Lantern(x + 32).Add<AnimateSpriteNoUpdateOnVisible>(a => (a.frames, a.targetFps, a.isLoop) = (waking, 1.5f, false)),
            Lantern(x + 42).Add<SpriteRandomizer>(r => r.sprites = waking),
            At("Same size", x + 52, 9, 9).Drawn(LanternArt).Add<AutoScaleSprite>(a => a.size = 0.012f));
    }

    // Surfaces that need a material of their own.
    void Flowing()
    {
        float x = Station(72, "Surfaces", "lava, water, pages");
        SceneObject Surface(float at, string art, Vector4 flow)
        {
            // A material for each surface, since it is set as SharedMaterial: with one for both
            // lavas, scrolling the second would also move the plain one.
            var paint = new Material("Flow") { Name = art, Texture = Drawings.Art(art).texture };
            paint.Set("_Flow", flow);
            return At("Surface", at, 5, 0.3f).With<MeshRenderer>(r => (r.SharedMesh, r.SharedMaterial) = (Tile(9, 9), paint));
        }
        Surface(x + 8, "surfaces/lava", default);
        // The sheet has 4 columns and 2 rows, so at half a second a frame one round takes 4
        // seconds.
        AddBellFor(x + 17,
            Surface(x + 27, "surfaces/lava", default).Add<LavaScroller>(l => l.speed = 0.003f),
            Surface(x + 40, "surfaces/water", new(0.3f, 0, 0.12f, 0)).Add<ComplexUVScrollParameters>(c => c.speed = 3),
            Surface(x + 53, "surfaces/apple-sheet", default)
                .Add<SpriteSheetAnimatorByUV>(s => (s.isUVframe, s.xCol, s.yCol, s.frameDuration) = (true, 4, 2, 0.5f)));
    }

    /// <summary>
    /// A flat grid centred on its origin, with UVs from 0 to 1. It needs at least one cell, as the
    /// shares are divided by the number of cells. With 2 cells it has 9 vertices and 24 indices.
    /// </summary>
    static Mesh Tile(float width, float height, int cells = 1)
    {
        var tile = new Mesh { Name = "Tile" };
        tile.Resize((cells + 1) * (cells + 1), 6 * cells * cells);
        tile.Colors.Fill(Color.White);
        for (int i = 0, at = 0; i < tile.VertexCount; i++)
        {
            // Column and row are whole numbers, and only then divided: with 2 cells, vertex 5 is
            // column 2, row 1, which gives (1, 0.5).
            var share = new Vector2(i % (cells + 1), i / (cells + 1)) / cells;
            (tile.Uv[i], tile.Vertices[i]) = (share, new((share.X - 0.5f) * width, (share.Y - 0.5f) * height, 0));
            // Vertices on the right and top edges begin no cell. Without this skip the indices
            // would run past the last vertex and the end of the triangle array.
            if (share.X == 1 || share.Y == 1) continue;
            int above = i + cells + 1;
            // Two triangles with the same winding, which share the edge from above to i + 1. For a
            // single cell they are 0, 2, 1 and 2, 3, 1.
            ReadOnlySpan<int> cell = [i, above, i + 1, above, above + 1, i + 1];
            cell.CopyTo(tile.Triangles[at..]);
            at += cell.Length;
        }
        // Comes last, after colours, UVs, vertices and triangles are all written.
        tile.Changed();
        return tile;
    }

    void Headings()
    {
        float x = Station(90, "Headings", "where they fly");
        SceneObject Bird(float at) => At("Bird", at, 11, 0.3f).Drawn("effects/leaf-2").Scaled(2, 2);
        SceneObject Flying(float at) => Bird(at).With<Flutter>(f => (f.reach, f.seconds) = (new(5, 4, 0), 3));
        Flying(x + 8);
        var turner = Bird(x + 48);
        // Both the turning bird and the beam take this lantern as their reference, so it has to
        // exist before they are set up. With no degrees it only bobs.
        var lift = At("Lift", x + 62, 8, 0.3f).Drawn(LanternArt).With<Sway>(s => (s.bobHeight, s.seconds, s.degrees) = (4, 2, 0));
        var scale = At("Beam", x + 70, 10, 0.3f).Drawn("boughs/twig");
        // Only the turning is handed to the bell. Flutter stays out of it, so the birds keep
        // flying while their headings are switched.
        AddBellFor(x + 17,
            Flying(x + 26).Add<RotateForwardVelocity>(r => r.velocityMul = 6),
            Flying(x + 38).Add<RotateForwardVelocityStay>(r => (r.rotationDrag, r.rd) = (60, r.Get<Renderer>())),
            turner.Add<RotateTarget>(r => r.target = lift.Transform),
            scale.Add<LookAtVelocity>(l => (l.velocityReference, l.rotator, l.rotatePower) = (lift.Transform, scale.Transform, 160)));
    }

    // A thing that shakes as a whole, and a hero who shakes only his head.
    void Shaken()
    {
        float x = Station(66, "Shakes", "all of it, or a head");
        At("Still", x + 8, 9, 0.3f).Drawn(SliceArt);
        Actor(x + 44, "Idle");
        AddBellFor(x + 17, At("Shaken", x + 26, 9, 0.3f).Drawn(SliceArt).Add<Shivers>(), Actor(x + 34, "Idle").Add<Shivers>(s => (s.bone, s.speed) = ("head", 45)));
    }

    // A bell takes away the hook at a thread's end. The thread then fades out and is removed for good, with the hook that it hangs from.
    // The next ring brings back only the hook at the end.
    void Dissolving()
    {
        float x = Station(60, "A thread", "it goes with its end");
        SceneObject Hook(float at, float y) => At("Hook", at, y, 0.3f).Drawn("orchard/things/pulley");
        // The line sits on the hook it starts from, so removing the thread's object takes that
        // hook along. Each thread has its own material.
        void Thread(SceneObject from, SceneObject to, bool fades) =>
            from.With<LineRenderer>(l =>
                (l.width, l.color, l.SharedMaterial) =
                    (0.6f, Gradient.Between(Color.Hex("#fff6b0"), Color.Hex("#ff9240")), new("Dissolve") { Name = "Thread" }))
            .With<AdaptLineRenderer>(a => (a.end, a.fadeOnEnableDisableEnd) = (to.Transform, fades));
        Thread(Hook(x + 6, 15), Hook(x + 14, 8), fades: false);
        // Kept in a variable because the thread needs it as its end and the bell needs it as the
        // thing to switch.
        var end = Hook(x + 40, 8);
        Thread(Hook(x + 30, 15), end, fades: true);
        AddBellFor(x + 22, end);
    }

    void Dented()
    {
        const string sign = "orchard/things/sign", cloth = "cloth/towel";
        float x = Station(76, "Modifiers", "bent, rumpled, papered");
        SceneObject Grid(float at) =>
            AddMesh<MeshCreator_ProceduralGrid>(at, 4, sign, c => (c.sprite, c.resolutionX, c.resolutionY) = (Drawings.Art(sign), 12, 12));
        Grid(x + 6);
        Grid(x + 22)
            .With<CurveDeformer>(d =>
                (d.start, d.end, d.Z, d.curve) = (new(-4, 0, 0), new(4, 0, 0), 9, Curve.Through(new(0, 0), new(0.5f, 1), new(1, 0))));
        Grid(x + 38).With<VerticeNoiseModifier>(n => (n.XY, n.seed) = (0.3f, 3));
        // The dome brings its own mesh, and ApplyUV fits the cloth picture to it.
        AddMesh<MeshCreator_FromMeshParameter>(x + 60, 0, cloth, c => c.meshLinked = Cloud.Dome(6, 6)).With<ApplyUV>(uv => uv.sprite = Drawings.Art(cloth));
    }
}
