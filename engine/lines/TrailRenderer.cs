namespace Brondelix.Engine;

/// Leaves a fading band behind its object.
public sealed class TrailRenderer : Renderer
{
    public float time = 0.5f;                   // seconds that each point stays
    public float width = 1;
    public Curve? widthAlong;                   // multiplies the width; its time runs from 0 at the object to 1 at the end of the trail
    public Gradient color = new();              // from the object to the end
    public float spacing = 0.1f;                // units between points
    public float textureLength;                 // units after which the texture repeats; 0 stretches it over the whole trail
    public bool emitting = true;                // if off, the old trail fades, and the object draws no new one

    record struct Point(Vector3 Place, float Left);     // a place on the trail, and the seconds until it vanishes

    Point[] points = new Point[32];           // oldest first
    int count;
    readonly LineMesh lineMesh = new();
    Vector3 tip;                              // where the trail begins now, at the object
    bool startsNewTrail;                      // whether the next point starts a new trail

    /// Removes the whole trail at once.
    public void Clear() => count = 0;

    internal override void JoinPlay()
    {
        base.JoinPlay();
        Trails.Add(this);
    }

    internal override void LeavePlay()
    {
        base.LeavePlay();
        Trails.Remove(this);
        Clear();
    }

    /// Called once a frame.
    internal void Advance(float seconds)
    {
        int gone = 0;
        for (int i = 0; i < count; i++) points[i].Left -= seconds;
        while (gone < count && points[gone].Left <= 0) gone++;
        if (gone > 0) Array.Copy(points, gone, points, 0, count -= gone);

        if (!emitting)
        {
            startsNewTrail = true;
            return;
        }
        if (startsNewTrail) Clear();
        startsNewTrail = false;
        tip = Transform.Position;
        if (count == 0 || (tip - points[count - 1].Place).Length() >= spacing) AddPoint(tip);
    }

    void AddPoint(Vector3 place)
    {
        if (count == points.Length) Array.Resize(ref points, count * 2);
        points[count++] = new(place, time);
    }

    internal override bool HasContent => count > 0;

    private protected override Bounds ShownBounds
    {
        get
        {
            Vector3 min = Transform.Position, max = min;
            for (int i = 0; i < count; i++) (min, max) = (Vector3.Min(min, points[i].Place), Vector3.Max(max, points[i].Place));
            return Bounds.Between(min, max).Grown(width / 2);
        }
    }

    internal override void Draw(Painter painter)
    {
        if (count == 0) return;
        lineMesh.Begin(count + 1);
        if (emitting) lineMesh.Add(default);
        for (int i = count - 1; i >= 0; i--) lineMesh.Add(points[i].Place - tip);
        lineMesh.Finish(width, widthAlong, color, textureLength);
        lineMesh.Draw(painter, ShownMaterial, Matrix4x4.CreateTranslation(tip));
    }
}
