using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Transform = Brondelix.Engine.Transform;
using Vector2 = System.Numerics.Vector2;
using Vector3 = System.Numerics.Vector3;

/// A crowded level: hills of 3,000 or 30,000 segments, 300 boxes, 40 characters with bones and 640 queries, 200 zones.
/// For comparison, the bare library gets the same load, but no queries and no moving bones.
public static class CrowdedPhysics
{
    const int BoxCount = 300, CharacterCount = 40, ZoneCount = 200, ColumnCount = 1000, SegmentsPerChain = 10;
    const int StepCount = 1000;
    static readonly LayerMask Solid = ~LayerMask.Of(8);

    public static void AwakeBodies() => CompareWithLibrary(true);
    public static void AsleepBodies() => CompareWithLibrary(false);

    static void CompareWithLibrary(bool isAwake)
    {
        double small = 0;
        nkast.Aether.Physics2D.Settings.AllowSleep = !isAwake;
        foreach (int segments in new[] { 3000, 30000 })
        {
            var (step, library, queries) = MeasureEngine(segments);
            var bare = MeasureBareLibrary(segments);
            Measure.Print($"{segments} segments: a step", step);
            Measure.Print($"{segments} segments: 640 queries", queries);
            Console.WriteLine($"  the step is {step.Median / library.Median:0.00} times the library's part in it and {step.Median / bare.Median:0.00} times the bare library's world");
            if (small > 0) Console.WriteLine($"  ten times the ground: {step.Median / small:0.00} times the step");
            small = step.Median;
        }
    }

    static float Height(float x) => MathF.Sin(x / 4 * 0.2f) * 2;

    static IEnumerable<Vector2[]> Hills(int segments)
    {
        for (int i = 0; i < segments; i += SegmentsPerChain)
        {
            float left = i % ColumnCount * 4, below = i / ColumnCount * 48;
            yield return Enumerable.Range(0, SegmentsPerChain + 1).Select(k => left + (SegmentsPerChain - k) * 4).Select(x => new Vector2(x, Height(x) - below)).ToArray();
        }
    }

    static Vector2 BoxPlace(int i) => new(80 + i * 12.4f, 8 + i % 3 * 4.4f);
    static Vector2 ZonePlace(int i) => new(i * 18.8f, 4);
    static Vector2 CharacterPlace(int i) => new(120 + i * 80, 12);

    static (Timing Step, Timing Library, Timing Queries) MeasureEngine(int segments)
    {
        App.Reset();
        Physics.Gravity = new(0, -40);
        foreach (var hill in Hills(segments)) new SceneObject().Add<EdgeCollider>().points = hill;
        for (int i = 0; i < BoxCount; i++) MakeBody(BoxPlace(i)).Object.Add<BoxCollider>().size = new(4, 4);
        var characters = new RigidBody[CharacterCount];
        var bones = new Transform[CharacterCount];
        for (int i = 0; i < CharacterCount; i++)
        {
            var character = characters[i] = MakeBody(CharacterPlace(i));
            character.Frozen = Freeze.Rotation;
            character.Layer = 8;
            character.Object.Add<CapsuleCollider>().size = new(3.2f, 7.2f);
            bones[i] = new SceneObject("bone", character.Transform).Transform;
            var fist = bones[i].Object.Add<BoxCollider>();
            fist.Layer = 8;
            fist.size = new(1, 1);
        }
        for (int i = 0; i < ZoneCount; i++)
        {
            var zone = i % 2 == 0 ? new SceneObject() : MakeBody(default, BodyKind.Kinematic).Object;
            zone.Layer = 3;
            zone.Transform.Position = new(ZonePlace(i), 0);
            var area = zone.Add<BoxCollider>();
            (area.IsTrigger, area.size) = (true, new(12, 12));
        }

        var world = Physics.World;
        List<long> libraryTicks = new(Measure.WarmUpRounds + StepCount);
        int step = 0;
        var steps = Measure.TimeRounds(() =>
        {
            step++;
            for (int i = 0; i < CharacterCount; i++)
            {
                characters[i].Velocity = new(Speed(step, i), characters[i].Velocity.Y);
                bones[i].SetLocal(new(2, MathF.Sin(step * 0.1f + i), 0), Angles.PlaneRotation(step * 3), Vector3.One);
            }
            world.Step();
            libraryTicks.Add(world.SolverTicks);
        }, StepCount);
        var queries = Measure.TimeRounds(() =>
        {
            foreach (var character in characters) Probe(character.Position);
        });
        return (steps, Timing.Of(libraryTicks[Measure.WarmUpRounds..]), queries);
    }

    static RigidBody MakeBody(Vector2 at, BodyKind kind = BodyKind.Dynamic)
    {
        var made = new SceneObject();
        made.Transform.Position = new(at, 0);
        var body = made.Add<RigidBody>();
        body.Kind = kind;
        return body;
    }

    static float Speed(int step, int character) => MathF.Sin(step * 0.02f + character) * 20;

    static void Probe(Vector2 at)
    {
        for (int i = 0; i < 12; i++) Physics.RayCast(at, Angles.ToDirection(i * 30 + 0.5f), 16, Solid, out _, false);
        foreach (var direction in new ReadOnlySpan<Vector2>([new(0, -1), new(1, 0), new(-1, 0), new(1, -1)]))
            Physics.BoxCast(at, new(2.8f, 6.4f), 0, direction, 8, Solid, out _, false);
    }

    static Timing MeasureBareLibrary(int segments)
    {
        nkast.Aether.Physics2D.Settings.ContinuousPhysics = false;
        var world = new World(SolverUnits.In(new(0, -40)));
        foreach (var hill in Hills(segments).Chunk(6))
        {
            var ground = new Body();
            foreach (var points in hill) ground.Add(new Fixture(new ChainShape(new(points.Select(SolverUnits.In)))) { Friction = PhysicsMaterial.UsualFriction });
            world.Add(ground);
        }
        for (int i = 0; i < BoxCount; i++) Add(BoxPlace(i), false, Box(0.5f, 0.5f));
        var characters = Enumerable.Range(0, CharacterCount)
            .Select(i => Add(CharacterPlace(i), true, new CircleShape(0.4f, 1) { Position = new(0, 0.5f) }, new CircleShape(0.4f, 1) { Position = new(0, -0.5f) }, Box(0.4f, 0.5f), Box(0.125f, 0.125f))).ToArray();
        for (int i = 0; i < ZoneCount; i++)
        {
            var zone = new Body { BodyType = i % 2 == 0 ? BodyType.Static : BodyType.Kinematic, Position = SolverUnits.In(ZonePlace(i)) };
            world.Add(zone);
            zone.Add(new Fixture(Box(1.5f, 1.5f)) { IsSensor = true });
        }
        int step = 0;
        return Measure.TimeRounds(() =>
        {
            step++;
            for (int i = 0; i < CharacterCount; i++) characters[i].LinearVelocity = new(Speed(step, i) / 4, characters[i].LinearVelocity.Y);
            world.Step(Clock.Step);
        }, StepCount);

        Body Add(Vector2 at, bool isUpright, params Shape[] shapes)
        {
            var body = new Body { BodyType = BodyType.Dynamic, Position = SolverUnits.In(at), FixedRotation = isUpright };
            world.Add(body);
            foreach (var shape in shapes) body.Add(new Fixture(shape) { Friction = PhysicsMaterial.UsualFriction });
            return body;
        }
    }

    static PolygonShape Box(float x, float y) => new(new Vertices { new(-x, -y), new(x, -y), new(x, y), new(-x, y) }, 1);
}
