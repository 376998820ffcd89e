namespace Brondelix.Engine;

/// Tells whether spheres are in view of one camera, on request and on every change.
public sealed class SphereWatch : IDisposable
{
    static readonly List<SphereWatch> all = new();

    readonly Camera camera;
    readonly (Vector3 center, float radius)[] spheres;
    readonly bool[] visible;
    bool isDisposed;

    /// Told the sphere's index and whether it is in view now.
    public Action<int, bool>? Changed;

    public SphereWatch(Camera camera, params ReadOnlySpan<(Vector3 center, float radius)> spheres)
    {
        this.camera = camera;
        this.spheres = spheres.ToArray();
        visible = new bool[spheres.Length];
        all.Add(this);
    }

    /// As of the last frame that was drawn.
    public bool IsVisible(int index = 0) => visible[index];

    public void Move(int index, Vector3 center, float radius) => spheres[index] = (center, radius);

    /// No reports any more. Disposing twice does nothing.
    public void Dispose()
    {
        isDisposed = true;
        Changed = null;
    }

    internal static void UpdateAll()
    {
        all.RemoveAll(static watch => watch.isDisposed);
        for (int i = 0; i < all.Count; i++) all[i].Update();
    }

    void Update()
    {
        bool looks = camera != null && camera.IsOnAndActive;
        var space = looks ? new ViewSpace(camera!) : default;
        for (int i = 0; i < spheres.Length && !isDisposed; i++)
        {
            bool now = looks && space.Overlaps(spheres[i].center, spheres[i].radius);
            if (now == visible[i]) continue;
            visible[i] = now;
            try { Changed?.Invoke(i, now); }
            catch (Exception error) { Log.Exception(error, camera); }
        }
    }
}
