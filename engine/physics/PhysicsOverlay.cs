/*
 * Turns the state of the physics world into coloured lines. `Show` runs once a frame: it works out
 * the area the main camera sees, has `Draw` collect the lines for it, and passes them on to
 * `DebugLines` at depth 0. `Draw` can also be called alone with the caller's own list. Probes come
 * in through `AddProbe` between frames and stay in a shared list until `ForgetProbes` empties it.
 */
namespace Brondelix.Engine;

/// Draws colliders, contacts and probes as coloured lines, for people who build levels and characters.
public static class PhysicsOverlay
{
    static readonly Color Static = Color.Hex("#6fcf6f"), Kinematic = Color.Hex("#5fa8ff"), Dynamic = Color.Hex("#ffa040"),
        Asleep = Color.Hex("#a08060"), Zone = Color.Hex("#ffe45c90"), Touched = Color.Hex("#ff4040"), ProbeColor = Color.Hex("#e070ff80"), FoundColor = Color.Hex("#e070ff");
    const int CornersOfRing = 16;
    const float NormalLength = 1;
    const int MostProbes = 10000;

    public record struct Line(Vector2 From, Vector2 To, Color Color);

    static readonly List<ColliderPiece> near = new();
    static readonly List<Line> lines = new(), probes = new();

    /// Whether colliders, contacts and probes are drawn over the main camera's view in every frame.
    public static bool IsShown { get; set; }

    internal static void Show()
    {
        if (!IsShown || Camera.Main is not { } camera) return;
        var eye = camera.Transform.Position;
        lines.Clear();
        // The area is what the camera covers at depth 0, which lies `-eye.Z` in front of it.
        Draw(Rect.Around(eye.Flat(), camera.HalfSizeAt(-eye.Z) * 2), lines);
        foreach (var line in lines) DebugLines.Add(line.From.WithZ(0), line.To.WithZ(0), line.Color);
    }

    /// Adds lines for everything that touches the area. The caller clears the list.
    public static void Draw(Rect area, List<Line> into)
    {
        var extent = new Extent { Min = area.Min, Max = area.Max };
        near.Clear();
        Physics.World.FindAll(extent, near);
        foreach (var part in near)
            if (!part.Owner.figure.IsInterior(part.Index)) Draw(part.Owner.figure, part.Index, ColorOf(part.Owner), into);
        foreach (var meeting in Physics.World.AllMeetings)
        {
            // The normal points away from the other collider, so taking the dynamic side as own
            // makes the line point towards the body that can be pushed. If both are dynamic, A is
            // taken.
            var contact = new Contact(meeting, meeting.A.Body is { Kind: BodyKind.Dynamic } ? meeting.A : meeting.B);
            for (int i = 0; i < contact.PointCount; i++)
                if (area.Contains(contact[i].Position)) into.Add(new(contact[i].Position, contact[i].Position + contact[i].Normal * NormalLength, Touched));
        }
        into.AddRange(probes);
    }

    static Color ColorOf(Collider collider)
    {
        if (collider.IsTrigger) return Zone;
        // Matches a missing body as well as a static one; past this line `body` is kinematic or
        // dynamic.
        if (collider.Body is not { Kind: not BodyKind.Static } body) return Static;
        return body.Kind == BodyKind.Kinematic ? Kinematic : body.IsAsleep ? Asleep : Dynamic;
    }

    static void Draw(ColliderFigure figure, int piece, Color color, List<Line> into)
    {
        var points = figure.Piece(piece);
        if (figure.Radius == 0)
        {
            // Two points are a single line, so starting at 1 draws it once, from 1 back to 0. With
            // four points, the last round closes the outline from 3 to 0.
            for (int i = points.Length == 2 ? 1 : 0; i < points.Length; i++) into.Add(new(points[i], points[(i + 1) % points.Length], color));
            return;
        }
        foreach (var point in points) DrawRing(point, figure.Radius, color, into);
        if (points.Length == 1) return;
        var side = Numbers.Unit(points[1] - points[0]) * figure.Radius;
        // A quarter turn makes the offset perpendicular to the line, so both sides touch the
        // rings.
        side = new(-side.Y, side.X);
        into.Add(new(points[0] + side, points[1] + side, color));
        into.Add(new(points[0] - side, points[1] - side, color));
    }

    static void DrawRing(Vector2 center, float radius, Color color, List<Line> into)
    {
        var before = center + new Vector2(radius, 0);
        for (int i = 1; i <= CornersOfRing; i++)
        {
            var at = center + Angles.ToDirection(360f * i / CornersOfRing) * radius;
            into.Add(new(before, at, color));
            before = at;
        }
    }

    internal static void ForgetProbes() => probes.Clear();

    internal static void AddProbe(Vector2 from, Vector2 way, ReadOnlySpan<Hit> hits)
    {
        // The limit is checked before adding, so the hits of the last probe may exceed it. Later
        // probes are dropped until the next `ForgetProbes`.
        if (!IsShown || probes.Count >= MostProbes) return;
        probes.Add(new(from, from + way, ProbeColor));
        foreach (var hit in hits) probes.Add(new(hit.Point, hit.Point + hit.Normal * NormalLength, FoundColor));
    }
}
