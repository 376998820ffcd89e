using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;

namespace Brondelix.Engine;

/// A solid collider as the solver sees it: one or more fixtures. They are changed in place when the shape follows a bone
/// or turns round, and kept while the collider is off, so that no new memory is needed.
internal sealed class SolverShape(Collider collider)
{
    const float CapsuleSideInset = 0.04f;

    readonly List<Fixture> fixtures = new(1);
    FigureForm form;
    int points;
    bool isDecomposed;          // an outline on a dynamic body must be solid, so it is split into convex pieces

    public Body? HostBody { get; private set; }

    /// The solver's body that carries this collider if it has no body of its own.
    public Body? Ground;
    public bool HasMoved;       // it has moved before, so it needs a solver body to itself

    /// Returns the index of the figure's piece that a contact touches. `child` is the solver's own number for that piece.
    public int PieceOf(int child) => form is FigureForm.Line or FigureForm.Outline && !isDecomposed ? child : 0;

    public void AddTo(Body host, bool mustBeSolid)
    {
        var figure = collider.figure;
        if (form != figure.Form || points != figure.BodyPoints.Length || isDecomposed || fixtures.Count == 0 || figure.Form == FigureForm.Outline && mustBeSolid)
            MakeFixtures(figure, mustBeSolid);
        else Follow();
        foreach (var fixture in fixtures) host.Add(fixture);
        HostBody = host;
    }

    public void RemoveFromBody()
    {
        if (HostBody is null) return;
        if (HostBody.World is null) fixtures.Clear();        // they were removed with their body
        foreach (var fixture in fixtures) HostBody.Remove(fixture);
        HostBody = null;
    }

    /// Whether the fixtures can take the figure's current points. If not, they must be made again.
    public bool CanUpdateFixtures => form == collider.figure.Form && points == collider.figure.BodyPoints.Length && !isDecomposed;

    /// Makes the solver check again which colliders this one may touch.
    public void RecheckContacts()
    {
        foreach (var fixture in fixtures) fixture.CollisionCategories ^= Category.Cat31;
    }

    void MakeFixtures(ColliderFigure figure, bool mustBeSolid)
    {
        fixtures.Clear();
        (form, points) = (figure.Form, figure.BodyPoints.Length);
        isDecomposed = form == FigureForm.Outline && mustBeSolid;
        switch (form)
        {
            case FigureForm.Circle:
                Add(new CircleShape(1, 1));
                break;
            case FigureForm.Capsule:
                Add(new CircleShape(1, 1));
                Add(new CircleShape(1, 1));
                Add(new PolygonShape(PlaceholderPolygon(4), 1));
                break;
            case FigureForm.Convex:
                Add(new PolygonShape(PlaceholderPolygon(points), 1));
                break;
            case FigureForm.Outline when isDecomposed:
                var outline = new Vertices(points - 1);
                for (int i = 1; i < points; i++) outline.Add(SolverUnits.In(figure.BodyPoints[i]));
                foreach (var piece in Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit)) Add(new PolygonShape(piece, 1));
                return;
            default:
                Add(new ChainShape(PlaceholderPolygon(points)));
                break;
        }
        Follow();
    }

    void Add(Shape shape)
    {
        if (shape is not CircleShape) shape.Radius = SolverUnits.PolygonSkin;
        fixtures.Add(new Fixture(shape) { Tag = collider });
    }

    // Any valid polygon will do: the real points are set later.
    static Vertices PlaceholderPolygon(int count)
    {
        var vertices = new Vertices(count);
        for (int i = 0; i < count; i++) vertices.Add(SolverUnits.In(Angles.ToDirection(360f * i / count)));
        return vertices;
    }

    /// Updates the fixtures to the figure's current points.
    public void Follow()
    {
        var at = collider.figure.BodyPoints;
        float radius = collider.figure.Radius / SolverUnits.Scale;
        switch (form)
        {
            case FigureForm.Circle:
                SetCircle(0, at[0], radius);
                break;
            case FigureForm.Capsule:
                SetCircle(0, at[0], radius);
                SetCircle(1, at[1], radius);
                // The middle part is a little narrower than the round ends, or its corners would get caught on ledges.
                var side = Numbers.Unit(at[1] - at[0]) * (collider.figure.Radius - Math.Min(CapsuleSideInset, collider.figure.Radius / 10));
                side = new(-side.Y, side.X);
                SetPolygon(fixtures[2], [at[0] + side, at[0] - side, at[1] - side, at[1] + side]);
                break;
            case FigureForm.Convex:
                SetPolygon(fixtures[0], at);
                break;
            default:
                var chain = (ChainShape)fixtures[0].Shape;
                for (int i = 0; i < at.Length; i++) chain.Vertices[i] = SolverUnits.In(at[i]);
                if (form != FigureForm.Outline) break;
                chain.PrevVertex = chain.Vertices[at.Length - 2];
                chain.NextVertex = chain.Vertices[1];
                break;
        }
    }

    void SetCircle(int fixture, System.Numerics.Vector2 center, float radius)
    {
        var circle = (CircleShape)fixtures[fixture].Shape;
        circle.Radius = radius;
        circle.Position = SolverUnits.In(center);
    }

    static void SetPolygon(Fixture fixture, ReadOnlySpan<System.Numerics.Vector2> points)
    {
        var polygon = (PolygonShape)fixture.Shape;
        for (int i = 0; i < points.Length; i++)
        {
            var side = Numbers.Unit(points[(i + 1) % points.Length] - points[i]);
            polygon.Vertices[i] = SolverUnits.In(points[i]);
            polygon.Normals[i] = new(side.Y, -side.X);
        }
        polygon.Density = 1;              // also works out the centre, from which the solver looks for contacts
    }
}
