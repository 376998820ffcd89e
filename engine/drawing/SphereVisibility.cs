namespace Brondelix.Engine;

/// Tells whether spheres are in view of one camera, or of any camera. Ask with `IsVisible`, or set `Changed` to be called on every change.
public sealed class SphereVisibility : IDisposable
{
    static readonly List<SphereVisibility> all = new();

    readonly Camera? camera;
    readonly bool usesAllCameras;           // whether every camera counts
    readonly (Vector3 center, float radius)[] spheres;
    readonly bool[] visible;
    bool isDisposed;

    /// Called with a sphere's index and whether it is in view now.
    public Action<int, bool>? Changed;

    /// If the camera is null, every camera counts.
    public SphereVisibility(Camera? camera, params ReadOnlySpan<(Vector3 center, float radius)> spheres)
    {
        (this.camera, usesAllCameras) = (camera, camera == null);
        this.spheres = spheres.ToArray();
        visible = new bool[spheres.Length];
        all.Add(this);
    }

    /// Whether the sphere with this index was in view in the last frame.
    public bool IsVisible(int index = 0) => visible[index];

    public void Move(int index, Vector3 center, float radius) => spheres[index] = (center, radius);

    /// Ends the calls of `Changed`. Disposing twice does nothing.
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
        var spaces = ViewVolumes;
        for (int i = 0; i < spheres.Length && !isDisposed; i++)
        {
            bool now = IsIn(spaces, spheres[i].center, spheres[i].radius);
            if (now == visible[i]) continue;
            visible[i] = now;
            try { Changed?.Invoke(i, now); }
            catch (Exception error) { Log.Exception(error, camera); }
        }
    }

    ReadOnlySpan<ViewVolume> ViewVolumes =>
        usesAllCameras ? Visibility.ViewVolumes : camera != null && camera.IsOnAndActive && camera.Slot >= 0 ? Visibility.ViewVolumes.Slice(camera.Slot, 1) : default;

    static bool IsIn(ReadOnlySpan<ViewVolume> spaces, Vector3 center, float radius)
    {
        foreach (ref readonly var space in spaces)
            if (space.Overlaps(center, radius)) return true;
        return false;
    }
}
