namespace Brondelix.Engine;

/// Turns what cameras see into pixels. This base class draws nothing, for games without a window; the window uses a painter of its own.
internal class Painter
{
    /// The painter in use.
    public static Painter Current { get; set; } = new();

    /// Called when a texture has been read and will soon be drawn.
    public virtual void Prepare(Texture texture) { }

    public virtual bool IsPrepared => true;

    /// Called when a material has been read and may soon be drawn.
    public virtual void Prepare(Material material) { }

    public virtual void BeginFrame() { }

    /// Starts drawing the camera's view into one area of the picture. The area is given in shares of the picture's size.
    public virtual void Begin(Camera camera, Picture into, Rect area) { }

    /// Draws triangles in front of the earlier ones. The texture, if any, replaces the material's own.
    public virtual void Draw(Mesh mesh, Material material, Texture? texture, in Matrix4x4 place, Color color) { }

    /// Opacity of everything drawn from now on, 0 to 1.
    public float Opacity { get; set; } = 1;

    /// Added to all positions drawn from now on, relative to the camera. It makes up for rounding errors far from the world's origin.
    public Vector3 RoundingCorrection { get; set; }

    /// Cuts off everything drawn from now on outside this rectangle, in pixels from the picture's lower left. Null stops that.
    public virtual void Clip(Rect? area) { }

    public virtual void End() { }

    /// Runs a full-screen pass, see `Picture.RunPass`.
    public virtual void RunPass(Texture? source, Picture target, Material material, Rect? area = null) { }

    /// Called after all cameras. Everything drawn from now on lies over what they drew, in pixels from the screen's lower left.
    public virtual void BeginOverlay() { }

    public virtual void EndFrame() { }

    /// Copies one frame of a film onto a picture. Returns false if the frame isn't unpacked yet.
    public virtual bool Show(Film film, int number, Picture on) => true;

    /// Called when an asset is destroyed: frees what the painter kept for it.
    public virtual void Free(Asset asset) { }
}
