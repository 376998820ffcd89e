namespace Brondelix.Engine;

/// Something that cameras can see.
public abstract class Renderer : Component
{
    [Stored] bool enabled = true;
    [Stored] Material? material;
    [NotStored] Material? ownMaterial;
    [NotStored] Bounds? ownBounds;
    [NotStored] bool isChanged = true;

    public int sortingLayer;                // higher ones lie in front
    public int order;                       // order within the sorting layer; if equal, depth along z decides
    public float sortingOffset;             // units by which it counts as nearer when sorted by depth

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Life.SwitchOnOrOff(this);
        }
    }

    internal override bool SwitchedOn => enabled;

    /// The material that other renderers may use too. Setting it drops this renderer's own copy.
    public Material? SharedMaterial
    {
        get => material;
        set
        {
            (material, ownMaterial) = (value, null);
            MarkChanged();
        }
    }

    /// This renderer's own copy, made at the first request. In templates and scenes that are still being built, the copy also replaces the shared material.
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
            if (!Object.Scene.RunsHooks) material = value;
            MarkChanged();
        }
    }

    public bool HasOwnMaterial => ownMaterial != null;

    /// The material to draw with: this renderer's own copy if there is one.
    internal Material? ShownMaterial => ownMaterial != null ? ownMaterial : material;

    /// Whether any camera saw this renderer in the last frame.
    public bool IsInView { get; internal set; }

    internal bool IsVisibilityTested { get; set; }

    /// The renderer's place in a `RestingRenderers` while it stands still off screen. At all other times, the visibility test checks the renderer in every frame.
    internal readonly LinkedListNode<Renderer> RestingNode;

    protected Renderer() => RestingNode = new(this);

    internal override void JoinPlay() => Visibility.Add(this);
    internal override void LeavePlay() => Visibility.Left(this);

    internal override void OnLayerChanged() => MarkChanged();

    /// Call it when something changes that affects the bounds or the draw order.
    private protected void MarkChanged()
    {
        isChanged = true;
        Visibility.Wake(this);
    }

    /// Whether anything except its position may have changed since the last call. Renderers that can't know return true.
    internal virtual bool HasChangedSinceLastCall() => true;

    private protected bool ConsumeChange()
    {
        bool isNew = isChanged;
        isChanged = false;
        return isNew;
    }

    /// Whether there is anything to show. If not, no camera sees the renderer.
    internal virtual bool HasContent => true;

    /// Equal for renderers that can be drawn together.
    internal virtual int MaterialGroup => GroupOf(ShownMaterial, null);

    // The number must be the same in every run of the game. Otherwise, two things at the same depth might swap places from run to run.
    private protected static int GroupOf(Material? material, Texture? texture) =>
        ((material != null ? material.Id : 0) * 4099 + (texture != null ? texture.Id : 0)) & 0xffffff;

    /// The box around what is shown, in the world. Code may set another one, for visibility and draw order.
    public Bounds Bounds
    {
        get => ownBounds ?? ShownBounds;
        set
        {
            ownBounds = value;
            MarkChanged();
        }
    }

    /// The box around what is shown, in the world.
    private protected abstract Bounds ShownBounds { get; }

    Canvas? canvas;
    int canvasPass;                         // `Canvases.LayoutPass` when a canvas last claimed this renderer

    /// The canvas that draws this renderer; null if the renderer is drawn on its own.
    internal Canvas? ShownOn => canvasPass == Canvases.LayoutPass ? canvas : null;

    internal void ShowOn(Canvas shownOn)
    {
        (canvas, canvasPass) = (shownOn, Canvases.LayoutPass);
        if (RestingNode.List is not null && LiesOverScreen) Visibility.Wake(this); // this renderer stood still off screen and wasn't checked, but now the canvas shows it
    }

    internal void DrawUnlessOnCanvas(Painter painter)
    {
        if (canvasPass == Canvases.LayoutPass) return;
        try { Draw(painter); }
        catch (Exception error) { Log.Exception(error, this); }
    }

    /// Whether the renderer is drawn after all cameras, in pixels from the screen's lower left corner.
    internal virtual bool LiesOverScreen => ShownOn is { } on && on.LiesOverScreen;

    /// Passes everything that it shows to the painter.
    internal abstract void Draw(Painter painter);
}
