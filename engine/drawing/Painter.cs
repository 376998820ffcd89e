namespace Brondelix.Engine;

/// What turns drawing into pixels. The window brings its own; this one draws nothing.
internal class Painter
{
    /// The one in use.
    public static Painter Current { get; set; } = new();

    /// The texture was read and will be drawn soon.
    public virtual void Prepare(Texture texture) { }

    public virtual bool IsPrepared => true;

    public virtual void BeginFrame() { }

    /// What follows is seen by the camera and goes into an area of the picture, in shares of it.
    public virtual void Begin(Camera camera, Picture into, Rect area) { }

    /// Triangles, in front of those before. The texture, if any, takes the place of the material's own.
    public virtual void Draw(Mesh mesh, Material material, Texture? texture, in Matrix4x4 place, Color color) { }

    /// How strongly what follows is drawn: 1 in full, 0 not at all.
    public float Strength { get; set; } = 1;

    /// Added to the places that follow once they are relative to the camera: what rounding took from them far out in the world.
    public Vector3 Nudge { get; set; }

    /// What follows is cut off outside of a rectangle in pixels of the picture from its lower left, until that is set to null.
    public virtual void Clip(Rect? area) { }

    public virtual void End() { }

    /// A full-screen pass, see `Picture.Pass`.
    public virtual void Pass(Texture? source, Picture target, Material material, Rect? area = null) { }

    /// The cameras are done: what follows lies over their picture, in pixels of the screen from its lower left.
    public virtual void BeginOverScreen() { }

    public virtual void EndFrame() { }

    /// Brings a film's picture onto another one. False while it isn't unpacked yet.
    public virtual bool Show(Film film, int number, Picture on) => true;

    /// The asset is gone, and what the painter kept for it can go too.
    public virtual void Free(Asset asset) { }
}
