namespace Brondelix.Engine;

public enum SelectableState { Normal, Selected, Pressed, Disabled }

public enum NavigationKind
{
    ByPlace,        // where no neighbour is set, the nearest control in that direction
    Explicit,       // only the neighbours that are set
    None,           // never selected by a player: for the pointer alone, like all buttons that are shown during play
}

/// A control that players can select, such as a button or a slider. It has no look of its own: other components show its `State`.
public class Selectable : Widget
{
    const float FlashTime = 0.08f;          // real seconds that it looks pressed after a submit

    public bool interactable = true;
    public NavigationKind navigation;
    public Selectable? left, right, down, up;

    bool isHeld;
    float pressedUntil = -1;

    /// Called when a player or code uses the control, just before the control does its work.
    public event Action? Used;

    /// Called when a player tries to use the control while it isn't `interactable`.
    public event Action? Refused;

    public bool IsSelected => Selection.Current == Object;

    /// The mouse or a finger is over it.
    public bool IsHovered { get; private set; }

    /// Whether players can use it: it is switched on and interactable, and no group or window keeps them from it.
    public bool IsUsable => interactable && IsOnAndActive && IsWithinReach(Object);

    internal bool CanBeReached => navigation != NavigationKind.None && IsUsable;

    internal static bool IsWithinReach(SceneObject target) => CanvasGroup.TakesInput(target) && Modal.Allows(target);

    /// A control that has opened a window stays pressed until the window closes.
    public SelectableState State
    {
        get
        {
            if (!interactable) return SelectableState.Disabled;
            if (isHeld && IsHovered || Clock.UnscaledNow < pressedUntil || Modal.WasOpenedFrom(Object, pressedUntil)) return SelectableState.Pressed;
            bool isMeant = IsSelected || IsHovered && navigation == NavigationKind.None;
            return isMeant && IsUsable ? SelectableState.Selected : SelectableState.Normal;
        }
    }

    /// Selects the control. Does nothing when called from a hook of another selection.
    public void Select()
    {
        if (!Selection.IsSelecting) Selection.Select(Object);
    }

    /// Selects the control for a player who moved to it or pointed at it, unless that player can't use it now.
    /// Hooks can check `Selection.IsByPlayer`, for example to play a sound.
    public void SelectByPlayer()
    {
        if (!CanBeReached || Selection.IsSelecting || !Modal.CanSelect(MenuInput.Player, this)) return;
        Selection.IsByPlayer = true;
        Select();
        Selection.IsByPlayer = false;
    }

    /// Returns the neighbour that is set for this direction, whether or not it can be used, or else the nearest usable control.
    public Selectable? Neighbour(MoveDirection way)
    {
        var set = way switch { MoveDirection.Left => left, MoveDirection.Right => right, MoveDirection.Down => down, _ => up };
        return set != null ? set : navigation == NavigationKind.ByPlace ? Navigation.Nearest(this, way) : null;
    }

    /// Returns the control that a push in this direction selects. It skips all that are inactive or can't be used.
    public Selectable? Next(MoveDirection way)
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
        isHeld = IsUsable && Modal.AcceptsPressOf(MenuInput.Player);
        SelectByPlayer();
    }

    public override void OnPointerUp(Pointer pointer) => isHeld = false;

    /// Whether the control may do its work now. Calls `Used` or `Refused` to match.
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
