namespace Brondelix.Engine;

/// Tells whether spheres are in view of one camera, on request and on every change.
public sealed class SphereWatch : IDisposable
{
    /// Told the sphere's index and whether it is in view now.
    public Action<int, bool>? Changed;

    public SphereWatch(Camera camera, params ReadOnlySpan<(Vector3 center, float radius)> spheres) => throw new NotImplementedException();

    public bool IsVisible(int index = 0) => throw new NotImplementedException();

    /// No reports any more. Disposing twice does nothing.
    public void Dispose() => throw new NotImplementedException();
}
