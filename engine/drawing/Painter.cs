namespace Brondelix.Engine;

/// What turns drawing into pixels. The window brings its own; this one draws nothing.
internal class Painter
{
    /// The one in use.
    public static Painter Current { get; set; } = new();

    /// Triangles for the camera that is being drawn, in front of those before. The texture, if any, comes before the material's own.
    public virtual void Draw(Mesh mesh, Material material, Texture? texture, in Matrix4x4 place, Color color) { }

    /// What follows is cut off outside of a rectangle in pixels of the target from the lower left, until it is set to null.
    public virtual void Clip(Rect? area) { }

    public virtual void Begin(Camera camera) { }
    public virtual void End(Camera camera) { }
    public virtual void Pass(Texture? source, Picture? target, Material? material) { }
    public virtual void Free(Asset asset) { }
}
