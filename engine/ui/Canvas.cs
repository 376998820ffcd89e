namespace Brondelix.Engine;

public enum CanvasKind
{
    OverScreen,         // drawn after all cameras
    BeforeCamera,       // fills the view of `camera`, `distance` units in front of it
    InWorld,            // stands where its object is, as large as its rectangle
}

/// Shows the images and texts among its children, at all levels, in the order of the hierarchy: later ones lie in front.
/// A canvas inside another one is placed by it, but has a sorting order of its own.
public sealed partial class Canvas : Renderer
{
    [Stored] CanvasKind kind;
    (Vector3 place, Quaternion turn, Vector3 scale, Vector2 size)? placeBeforeFit; // place and size before it was fitted to the screen or a camera

    public Camera? camera;              // for `BeforeCamera`; without one the canvas lies over the screen
    public float distance = 100;        // from that camera

    /// A canvas that changes to `InWorld` goes back to where its object was put.
    public CanvasKind Kind
    {
        get => kind;
        set
        {
            kind = value;
            if (IsOn) FitToView();
        }
    }

    /// The canvas farthest up in the hierarchy. All canvases below it are placed by it.
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var at = Transform.Parent; at != null; at = at.Parent)
                if (at.Get<Canvas>() is { } found) root = found;
            return root;
        }
    }

    /// Screen pixels per canvas unit; 1 for a canvas in the world.
    public float Scale { get; private set; } = 1;

    CanvasRect? box;

    /// Its size and place.
    public CanvasRect Box => box != null ? box : box = Object.GetOrAdd<CanvasRect>();

    /// The camera whose view this canvas fills; null for a canvas over the screen or in the world.
    public Camera? FittedCamera => Root is { HasCamera: true } root ? root.camera : null;

    bool HasCamera => kind == CanvasKind.BeforeCamera && camera != null;

    internal override bool LiesOverScreen => Root is { kind: not CanvasKind.InWorld, HasCamera: false };

    /// Where on this canvas a point of the world appears, seen through a camera.
    public Vector2 FromWorld(Vector3 point, Camera seenBy)
    {
        var onScreen = seenBy.WorldToScreen(point).Flat();
        Box.TryPointFromScreen(onScreen, FittedCamera, out var place);
        return place;
    }

    internal override void JoinPlay()
    {
        base.JoinPlay();
        Canvases.Add(this);
        FitToView();
    }

    internal override void LeavePlay()
    {
        base.LeavePlay();
        Canvases.Remove(this);
    }

    /// Takes its size and place from the screen or its camera. Runs every frame; call it to have the new size at once.
    public void FitToView()
    {
        if (Root != this) return;
        if (kind == CanvasKind.InWorld)
        {
            RestorePlace();
            return;
        }
        placeBeforeFit ??= (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale, Box.Size);
        var pixels = HasCamera ? camera!.SizeInPixels : Screen.Size;
        Scale = Get<CanvasScaler>() is { Enabled: true } scaler ? scaler.ScaleFor(pixels) : 1;
        if (HasCamera)
        {
            var eye = camera!.Transform;
            Transform.SetWorld(eye.Position + eye.Forward * distance, eye.Rotation);
            Transform.LocalScale = new(2 * camera.HalfSizeAt(distance).Y / pixels.Y * Scale);
        }
        else
        {
            Transform.SetWorld((pixels / 2).WithZ(0), Quaternion.Identity);
            Transform.LocalScale = new(Scale);
        }
        Box.Size = pixels / Scale;
    }

    void RestorePlace()
    {
        if (placeBeforeFit is not var (place, turn, scale, size)) return;
        Transform.SetLocal(place, turn, scale);
        Box.Size = size;
        (placeBeforeFit, Scale) = (null, 1);
    }

    private protected override Bounds ShownBounds => Box.WorldBounds;
}
