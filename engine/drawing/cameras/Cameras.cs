namespace Brondelix.Engine;

/// The cameras in play, in drawing order.
internal static class Cameras
{
    static readonly List<Camera> all = new();

    public static List<Camera> All => all;

    public static void Add(Camera camera) => all.Add(camera);
    public static void Remove(Camera camera) => all.Remove(camera);

    /// Sorts by depth. Of two cameras at the same depth, the older one draws first.
    public static void Sort()
    {
        for (int i = 1; i < all.Count; i++)
        {
            var camera = all[i];
            int to = i;
            for (; to > 0 && IsBefore(camera, all[to - 1]); to--) all[to] = all[to - 1];
            all[to] = camera;
        }
    }

    static bool IsBefore(Camera a, Camera b) => a.depth < b.depth || a.depth == b.depth && a.CreationOrder < b.CreationOrder;
}
