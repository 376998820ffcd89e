namespace Brondelix.Content;

/// Earth to stand on, in the pixels of a `Plane`: land with cliffs at both ends, or an island with air all around.
/// Its outline is a line of faces: floors, walls and undersides, each drawn in its own way. Along this line, the earth is always on the right.
public sealed partial class Ground
{
    const float BottomY = 2600, PointSpacing = 24;
    const float LeastDrop = 40;                 // pixels; lower walls are no ledges

    static readonly Material bare = new("Sprite") { Name = "Bare ground" };

    enum Facing { Up, Sideways, Down, Unseen }  // the side where a face meets the air

    sealed record Face(Facing Facing, params (float x, float y)[] Points)
    {
        public (float x, float y) First => Points[0];
        public (float x, float y) Last => Points[^1];
    }

    readonly List<Face> faces = new();          // clockwise along the outline; the first face is a floor, or a wall that leads up to the first floor
    readonly List<(float x, float y)> keptClear = new();

    /// Gentle ground made of stretches side by side, with walls where their heights differ.
    /// Between its points, the ground rises and falls in smooth curves; at each point, it is level. If it is `IsStraight`, it has no curves.
    public Ground(params (float x, float y)[][] stretches)
    {
        var (left, right) = (stretches[0][0], stretches[^1][^1]);
        faces.Add(new(Facing.Sideways, (left.x, BottomY), left));
        for (int i = 0; i < stretches.Length; i++)
        {
            if (i > 0 && stretches[i - 1][^1] != stretches[i][0]) faces.Add(new(Facing.Sideways, stretches[i - 1][^1], stretches[i][0]));
            faces.Add(new(Facing.Up, stretches[i]));
        }
        faces.Add(new(Facing.Sideways, right, (right.x, BottomY)));
        faces.Add(new(Facing.Unseen, (right.x, BottomY), (left.x, BottomY)));
    }

    public bool IsStraight { get; init; }

    float CornerSize => IsStraight ? 220 : 130; // pixels from a corner to where the line of soil begins to curve round that corner

    /// Undersides can be walked on like floors, for places where up and down swap.
    public bool HasWalkableUndersides { get; init; }

    IEnumerable<Face> Floors => faces.Where(face => face.Facing == Facing.Up);

    bool IsWalkable(Face face) => face.Facing == Facing.Up || HasWalkableUndersides && face.Facing == Facing.Down;

    /// The ground's height at this x. If floors lie above each other there, the floor that comes first in the ground's outline counts.
    public float HeightAt(float x) => HeightIn((Floors.FirstOrDefault(floor => x <= floor.Last.x) ?? Floors.Last()).Points, x);

    float HeightIn((float x, float y)[] points, float x)
    {
        int way = MathF.Sign(points[^1].x - points[0].x), i = 0;
        while (i + 2 < points.Length && (x - points[i + 1].x) * way > 0) i++;
        float share = Math.Clamp((x - points[i].x) / (points[i + 1].x - points[i].x), 0, 1);
        return Blend(points[i].y, points[i + 1].y, IsStraight ? share : share * share * (3 - 2 * share));
    }

    // A floor or ceiling from one end to the other; the insets leave room for round corners.
    IEnumerable<(float x, float y)> Along(Face face, float firstInset = 0, float lastInset = 0)
    {
        int way = MathF.Sign(face.Last.x - face.First.x);
        float from = face.First.x + way * firstInset, to = face.Last.x - way * lastInset;
        int steps = IsStraight ? 1 : Math.Max(1, (int)((to - from) / PointSpacing));
        for (int i = 0; i <= steps; i++)
        {
            if (IsStraight && i == 1)
                foreach (var corner in face.Points)
                    if ((corner.x - from) * way > 0 && (to - corner.x) * way > 0) yield return corner;
            float x = from + (to - from) * i / steps;
            yield return (x, HeightIn(face.Points, x));
        }
    }

    // Each face begins where the one before it ended, so its first point is left out.
    IEnumerable<(float x, float y)> Outline => faces.SelectMany(face => (face.Facing == Facing.Up ? Along(face) : face.Points).Skip(1));

    /// The collider that characters stand on, with its ledges marked.
    public SceneObject AddColliders(int layer = Layers.Ground)
    {
        var plane = new Plane("Ground", 0);
        foreach (var (edge, drop) in FloorEnds()) Ledges.Mark(LevelPart.SceneryMiddle + plane.ToWorld(edge.x, edge.y), drop).Transform.SetParent(plane.Root.Transform);
        return plane.Root.OnLayer(layer).With<PolygonCollider>(c => c.points = [.. Outline.Select(corner => plane.ToWorld(corner.x, corner.y))])
            .With<MeshRenderer>(m => (m.SharedMaterial, m.color, m.Enabled) = (bare, Color.Hex("#ff2d9b").WithAlpha(0.5f), false)).With<ColliderToMesh>();
    }

    // Where floors end in the air, and on which side the drop is: -1 left, 1 right.
    IEnumerable<((float x, float y) edge, int drop)> FloorEnds()
    {
        foreach (var (before, after) in Corners())
            if (IsOuterCorner(before, after))
            {
                if (before.Facing == Facing.Up && Drops(after)) yield return (before.Last, 1);
                if (after.Facing == Facing.Up && Drops(before)) yield return (after.First, -1);
            }

        static bool Drops(Face face) => face.Facing != Facing.Sideways || MathF.Abs(face.Last.y - face.First.y) >= LeastDrop;
    }

    // Where one face ends and the next begins.
    IEnumerable<(Face before, Face after)> Corners() => faces.Select((face, i) => (faces[(i + faces.Count - 1) % faces.Count], face));

    // Whether the earth sticks out at this corner, as at the edge of a cliff.
    static bool IsOuterCorner(Face before, Face after)
    {
        var (a, corner, b) = (before.Points[^2], after.First, after.Points[1]);
        return (corner.x - a.x) * (b.y - corner.y) > (corner.y - a.y) * (b.x - corner.x);
    }
}
