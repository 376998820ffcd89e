/// A box of text during play: a dialog, a hint, a banner. Build it at the lower edge of the screen:
/// the `NoticeBoard` that it belongs to then decides how high it hangs.
public class Notice : Behaviour
{
    public SeeThrough paper;                    // the visible part, below this object; its area gives the left and the right edge
    public float height;                        // units
    public float topMargin = 142;               // units kept free at the upper edge
    public bool hasPriority;                    // the other notices make room for this one
    public bool hangsAtTop;                     // hangs at the upper edge if it can, because it isn't about the play
    public bool staysPut;                       // keeps the place where it appeared, because it is soon read; may cover a boss's name
    public float patience = 0.3f;               // seconds for which the notice must be in the way before it moves, so that a quick jump past doesn't move it

    [NotStored] public Transform subject;       // something in the level that players should look at while reading
    [NotStored] public Rect place;              // the area that it takes on the board
    [NotStored] public bool isPlaced, isHigh, wasShown;
    [NotStored] public float inTheWayFor;       // seconds for which the notice has covered something that players should see
    [NotStored] public bool isUnread;           // nobody has begun to read it, so it may move at once
    [NotStored] public float lastShown;         // time at which it was last shown

    NoticeBoard board;
    CanvasRect box;
    Vector2 builtAt, shift;

    public bool IsShown => paper.Object.ActiveInHierarchy && CanvasGroup.AlphaOf(Object) > 0;

    public override void OnWake()
    {
        (board, box) = (GetAbove<NoticeBoard>(), Get<CanvasRect>());
        builtAt = box.AnchoredPosition;
    }

    public override void OnEnabled() => board.Pin(this);
    public override void OnDisabled() => board.Unpin(this);

    /// The area that its paper would cover if it hadn't been moved sideways.
    public Rect UnmovedArea(Transform board) => paper.area.AreaIn(board) with { Height = height } + new Vector2(-shift.X, 0);

    /// Moves it this many units away from where it was built.
    public void Move(Vector2 by) => box.AnchoredPosition = builtAt + (shift = by);
}
