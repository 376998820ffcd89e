namespace Brondelix.Engine;

/// Something that cameras can see.
public abstract class Renderer : Component
{
    [Stored] bool enabled = true;
    [Stored] Material? material;
    [Runtime] Material? ownMaterial;
    [Runtime] Bounds? ownBounds;
    [Runtime] bool hasNewLook = true;

    public int sortingLayer;                // higher ones lie in front
    public int order;                       // within the layer; then depth along z counts
    public float nearer;                    // units: it takes its turn as if it lay so much nearer

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Life.Switched(this);
        }
    }

    internal override bool SwitchedOn => enabled;

    /// The material that others may show too. Setting it drops this renderer's own copy.
    public Material? SharedMaterial
    {
        get => material;
        set
        {
            (material, ownMaterial) = (value, null);
            ShowNewLook();
        }
    }

    /// This renderer's own copy, made when it is first asked for. In templates and scenes that are being built it is the shared one.
    public Material? Material
    {
        get
        {
            if (ownMaterial == null && material != null) Material = new Material(material);
            return ownMaterial;
        }
        set
        {
            ownMaterial = value;
            if (!Object.Scene.Plays) material = value;
            ShowNewLook();
        }
    }

    public bool HasOwnMaterial => ownMaterial != null;

    /// What is drawn with: the own copy while there is one.
    internal Material? ShownMaterial => ownMaterial != null ? ownMaterial : material;

    /// Whether any camera sees it, as of the last frame.
    public bool IsInView { get; internal set; }

    internal bool IsListed { get; set; }

    /// Its place in a `StillCell` while it rests. Else the visibility test looks at it in every frame.
    internal readonly LinkedListNode<Renderer> Rest;

    protected Renderer() => Rest = new(this);

    internal override void JoinPlay() => Visibility.Add(this);
    internal override void LeavePlay() => Visibility.Left(this);

    internal override void LayerChanged() => ShowNewLook();

    /// Something that its bounds or its place in the picture depend on was set.
    private protected void ShowNewLook()
    {
        hasNewLook = true;
        Visibility.Rouse(this);
    }

    /// Whether anything but its place may have changed since the last call. Kinds that can't tell say yes.
    internal virtual bool HasNewLook() => true;

    private protected bool TakeNews()
    {
        bool isNew = hasNewLook;
        hasNewLook = false;
        return isNew;
    }

    /// Without anything to show it is never in view.
    internal virtual bool IsShowing => true;

    /// Equal for what can be drawn together.
    internal virtual int MaterialGroup => GroupOf(ShownMaterial, null);

    // The same in every run of the game: of two that lie at one depth, the same one is always in front.
    private protected static int GroupOf(Material? material, Texture? texture) =>
        ((material != null ? material.Id : 0) * 4099 + (texture != null ? texture.Id : 0)) & 0xffffff;

    /// Around what is shown, in the world. Code may set it apart, for visibility and draw order.
    public Bounds Bounds
    {
        get => ownBounds ?? ShownBounds;
        set
        {
            ownBounds = value;
            ShowNewLook();
        }
    }

    /// Around what is shown, in the world.
    private protected abstract Bounds ShownBounds { get; }

    Canvas? canvas;
    int canvasRound;                        // the last one in which a canvas was found above it

    /// The canvas that draws it, in the order of the hierarchy. Without one it is drawn by itself.
    internal Canvas? ShownOn => canvasRound == Canvases.Round ? canvas : null;

    internal void ShowOn(Canvas shownOn)
    {
        (canvas, canvasRound) = (shownOn, Canvases.Round);
        if (Rest.List is not null && LiesOverScreen) Visibility.Rouse(this);        // it rested before the canvas was switched on
    }

    internal void DrawBySelf(Painter painter)
    {
        if (canvasRound == Canvases.Round) return;
        try { Draw(painter); }
        catch (Exception error) { Log.Exception(error, this); }
    }

    /// Drawn after all cameras, in pixels of the screen from its lower left corner.
    internal virtual bool LiesOverScreen => ShownOn is { } on && on.LiesOverScreen;

    /// Hands everything that it shows to the painter.
    internal abstract void Draw(Painter painter);
}
