/// Spreads the building of meshes over the frames of a load.
// later: the queue.
public static class MeshBuilderDelayer
{
    public static bool NothingToLoad() => true;
    public static void ReInit() { }
}
