/*
 * Puts two kinds of cape through a rough life at 30, 60 and 144 frames a second and checks after
 * each active frame that no thread is overstretched. Both capes are built as templates with the
 * same number of points and the same spacing, copied onto a wearer and then watched while he runs,
 * jumps far away, turns round, disappears and stands through a stopped clock. In the end the cloth
 * must have come to rest and must cost no memory. Watch drives the frames, and CheckThreads reads
 * the finished mesh, so neither depends on how a cape is computed.
 */
using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Cloth hangs calmly whatever its wearer goes through, at any frame rate.
public class Cloths : GameTest
{
    const int Strands = 4, Points = 8;

    readonly Transform eye, wearer;
    /// <summary>
    /// Seconds for each frame, set by the test before the first Watch.
    /// </summary>
    double frame;

    public Cloths()
    {
        eye = Place("Camera", 0, 0, -60).Tagged("MainCamera").With<Camera>().Transform;
        wearer = Place("Wearer").Transform;
    }

    /// <summary>
    /// The cape hangs between A and B, with 4 strands of 8 points, half a unit apart.
    /// </summary>
    static SceneObject Verlet()
    {
        var cape = Template("Cape").Child("A", o => o.At(-0.5f, 4)).Child("B", o => o.At(0.4f, 4.2f));
        return cape.With<MeshRenderer>(r => r.SharedMaterial = Material.Default).With<ClothVerlet>(c =>
        {
            (c.attachedA, c.attachedB) = (cape.Transform.Find("A").Object, cape.Transform.Find("B").Object);
            (c.resolutionX, c.resolutionY, c.segmentLength) = (Points, Strands, 0.5f);
            (c.solverIterations, c.iterationBeforeStart) = (8, 60);
            (c.globalForce, c.massGradiant) = (new(0, -40, 0), Curve.Constant(0.95f));
        });
    }

    /// <summary>
    /// The same size of cloth for the other component, which takes its hold points and the marks
    /// that select them as two matching lists.
    /// </summary>
    static SceneObject Flat()
    {
        var cape = Template("Cape").Child("A", o => o.At(0.5f, 4)).Child("B", o => o.At(2, 4)).Child("Mark A", o => o.At(0.5f, 4)).Child("Mark B", o => o.At(2, 4));
        return cape.With<MeshRenderer>(r => r.SharedMaterial = Material.Default).With<Cloth2D.Cloth2D>(c =>
        {
            (c.controlPointsTrans, c.controlSelectPoints) = ([cape.Transform.Find("A"), cape.Transform.Find("B")], [cape.Transform.Find("Mark A"), cape.Transform.Find("Mark B")]);
            (c.globalTransform, c.resolution, c.spacingFactor) = (cape.Transform, new(Strands, Points), new(0.5f));
            (c.NumIterations, c.speedSpacing, c.force, c.alphaGradiant) = (12, 0.05f, new(0, -10), 1);
        });
    }

    [Theory, InlineData(false, 30), InlineData(false, 60), InlineData(false, 144), InlineData(true, 30), InlineData(true, 60), InlineData(true, 144)]
    public void Cloth_stays_whole_and_calm(bool isFlat, int framesASecond)
    {
        frame = 1.0 / framesASecond;
        var template = isFlat ? Flat() : Verlet();
        foreach (var each in template.GetAll<UpdateOnVisible>()) each.BeforeStoring();
        var cape = EngineObject.Copy(template, wearer);
        Watch(cape, 2, _ => { });

        // 30 units a second are half a unit in each frame at 60 frames, a whole segment of the
        // cloth, and twice that at 30.
        Watch(cape, 2, seconds => wearer.Position = new(30 * seconds, 0, 0));          // at a run
        Watch(cape, 1, _ => { });
        // A jump within a single frame: the cloth has to come along instead of being stretched
        // across the way.
        wearer.Position = new(-400, 90, 0);
        Watch(cape, 0.5f, _ => { });
        for (int i = 0; i < 4; i++)
        {
            // Turning round mirrors the wearer. Four turns end with the scale he began with.
            wearer.LocalScale *= new Vector3(-1, 1, 1);
            Watch(cape, 0.3f, _ => { });
        }
        cape.Active = false;
        // The wearer moves while the cape is off, so on waking its old points lie over a thousand
        // units away.
        wearer.Position = new(700, 0, 0);
        Watch(cape, 1, _ => { });
        cape.Active = true;
        Watch(cape, 0.5f, _ => { });
        Clock.Scale = 0;
        // Game time stands still although each frame lasts a minute, so the cloth must not take up
        // the real time that passed.
        for (int i = 0; i < 60; i++) GameLoop.RunFrame(60);                             // an hour
        Clock.Scale = 1;
        Watch(cape, 4, _ => { });
        // Four quiet seconds have passed. Twenty more frames may move no point by more than 0.02,
        // which a cloth that trembles would fail.
        var before = Shape(cape);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(20, frame)));
        Assert.All(Shape(cape).Zip(before), pair => Assert.InRange(Vector3.Distance(pair.First, pair.Second), 0, 0.02f));
    }

    static Vector3[] Shape(SceneObject cape) => cape.Get<MeshRenderer>().SharedMesh.Vertices.ToArray();

    void Watch(SceneObject cape, float seconds, Action<float> move)
    {
        // The time handed to move starts at 0 in every call, so positions derived from it do too.
        for (float time = 0; time < seconds; time += (float)frame)
        {
            move(time);
            // The camera follows before the frame runs, so the cape stays in view even after a
            // jump.
            eye.Position = wearer.Position with { Z = -60 };
            GameLoop.RunFrame(frame);
            if (cape.Active) CheckThreads(cape);
        }
    }

    static void CheckThreads(SceneObject cape)
    {
        var points = cape.Get<MeshRenderer>().SharedMesh.Vertices;
        bool isFlat = cape.Get<ClothVerlet>() == null;
        // The meshes store their points differently: the flat cape row by row across the strands,
        // the other strand by strand. Point 2 of strand 1 is 1 + 2 * 4 = 9 in the first and 1 * 8
        // + 2 = 10 in the second.
        int along = isFlat ? Strands : 1, strand = isFlat ? 1 : Points;
        // A segment is 0.5 long, so 0.75 allows half as much again. Folding is allowed, which is
        // why the lower limit is 0.
        for (int i = 0; i < Strands; i++)
            for (int j = 1; j < Points; j++) Assert.InRange(Vector3.Distance(points[i * strand + j * along], points[i * strand + (j - 1) * along]), 0, 0.75f);
    }
}
