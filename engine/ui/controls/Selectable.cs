namespace Brondelix.Engine;

public enum SelectableState { Normal, Selected, Pressed, Disabled }

public enum NavigationKind
{
    ByPlace,        // where no neighbour is set, whatever lies that way
    Explicit,       // only the neighbours that are set
    None,           // never selected by a player: for the pointer alone, like all buttons that are shown during play
}

/// A control that players can select and move on from. It has no look of its own: others read its `State`.
public class Selectable : Widget
{
    const float FlashTime = 0.08f;          // real seconds that it looks pressed after a submit

    public bool interactable = true;
    public NavigationKind navigation;
    public Selectable? left, right, down, up;

    bool isHeld;
    float pressedUntil = -1;

    /// A player or code has worked it.
    public event Action? Used;

    /// A player tried to while it isn't interactable.
    public event Action? Refused;

    public bool IsSelected => Selection.Current == Object;

    /// The mouse or a finger is over it.
    public bool IsHovered { get; private set; }

    /// On, interactable, and neither a group nor a window keeps players from it.
    public bool IsUsable => interactable && IsOnAndActive && IsWithinReach(Object);

    internal bool CanBeReached => navigation != NavigationKind.None && IsUsable;

    internal static bool IsWithinReach(SceneObject target) => CanvasGroup.TakesInput(target) && Modal.Allows(target);

    /// It stays pressed while a window is open that it led to.
    public SelectableState State
    {
        get
        {
            if (!interactable) return SelectableState.Disabled;
            if (isHeld && IsHovered || Clock.UnscaledNow < pressedUntil || Modal.WaitsFor(Object, pressedUntil)) return SelectableState.Pressed;
            bool isMeant = IsSelected || IsHovered && navigation == NavigationKind.None;
            return isMeant && IsUsable ? SelectableState.Selected : SelectableState.Normal;
        }
    }

    /// Nothing happens from inside the hooks of another selection.
    public void Select()
    {
        if (!Selection.IsSelecting) Selection.Select(Object);
    }

    /// The same for a push or a pointer: only when a player can reach it, and its hooks can tell.
    public void SelectByPlayer()
    {
        if (!CanBeReached || Selection.IsSelecting || !Modal.LetsSelect(MenuInput.Player, this)) return;
        Selection.IsByPlayer = true;
        Select();
        Selection.IsByPlayer = false;
    }

    /// The one that is set that way, whether or not it can be used; else the nearest usable one by place.
    public Selectable? Neighbour(MoveWay way)
    {
        var set = way switch { MoveWay.Left => left, MoveWay.Right => right, MoveWay.Down => down, _ => up };
        return set != null ? set : navigation == NavigationKind.ByPlace ? Navigation.Nearest(this, way) : null;
    }

    /// Where a push that way leads: past all that is inactive or can't be used.
    public Selectable? Next(MoveWay way)
    {
        const int MostPassed = 256;         // neighbours may form a ring
        var next = Neighbour(way);
        for (int passed = 0; next != null && next != this && passed < MostPassed; passed++, next = next.Neighbour(way))
            if (next.CanBeReached) return next;
        return null;
    }

    public override void OnPointerEnter() => IsHovered = true;
    public override void OnPointerLeave() => IsHovered = false;

    public override void OnPointerDown(Pointer pointer)
    {
        isHeld = IsUsable && Modal.Hears(MenuInput.Player);
        SelectByPlayer();
    }

    public override void OnPointerUp(Pointer pointer) => isHeld = false;

    /// Whether it may do its work now. It tells its listeners either way.
    private protected bool TryUse()
    {
        if (!IsUsable)
        {
            if (!interactable && IsWithinReach(Object)) Refused?.Invoke();
            return false;
        }
        pressedUntil = Clock.UnscaledNow + FlashTime;
        Used?.Invoke();
        return true;
    }

    internal override void JoinPlay() => Navigation.Add(this);

    internal override void LeavePlay()
    {
        Navigation.Remove(this);
        IsHovered = isHeld = false;
    }
}
