/// A box that tells something during play: a dialog, a hint, a banner. The `NoticeBoard` above it says how high it hangs.
public class Notice : Behaviour
{
    public SeeThrough paper;                    // below it; its area gives the left and the right edge
    public float height;                        // units; it is built to lie at the lower edge of the screen
    public float ceiling = 142;                 // units that it leaves free at the upper edge
    public bool comesFirst;                     // the others make room for it
    public bool hangs;                          // at the upper edge, if it can: what isn't about the play
    public bool staysPut;                       // soon read: it keeps the place where it appeared, and may take that of a boss's name
    public float patience = 0.3f;               // seconds in the way until it moves: a jump past it changes nothing

    [Runtime] public Transform about;           // something in the level that one shall look at while reading
    [Runtime] public Rect place;                // on the board
    [Runtime] public bool isPlaced, isHigh, wasShown;
    [Runtime] public float inTheWayFor;         // seconds
    [Runtime] public bool isNews;               // nobody reads it yet: it may move at once
    [Runtime] public float lastShown;           // the moment

    NoticeBoard board;
    CanvasRect box;
    Vector2 builtAt, shift;

    public bool IsShown => paper.Object.ActiveInHierarchy && CanvasGroup.AlphaOf(Object) > 0;

    public override void OnWake()
    {
        (board, box) = (GetAbove<NoticeBoard>(), Get<CanvasRect>());
        builtAt = box.AnchoredPlace;
    }

    public override void OnEnabled() => board.Pin(this);
    public override void OnDisabled() => board.Unpin(this);

    /// Where its paper lay if it hadn't been moved.
    public Rect BuiltArea(Transform board) => paper.area.AreaIn(board) with { Height = height } + new Vector2(-shift.X, 0);

    /// Units from where it was built.
    public void Move(Vector2 by) => box.AnchoredPlace = builtAt + (shift = by);
}
