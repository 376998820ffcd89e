/// Hides the cursor of a mouse that lies still.
public class MouseHidder : Behaviour
{
    const float MoveToleranceSquared = 0.1f;                    // square of the distance in pixels up to which the mouse counts as still

    public float timeToHideMouseAfterNoMoves = 1;

    Vector2 lastMouseCoordinate;
    float currentMoveCD;

    public override void OnStart()
    {
        Input.Mouse.IsCursorVisible = false;
        currentMoveCD = timeToHideMouseAfterNoMoves;
    }

    public override void OnFrame()
    {
        var at = Input.Mouse.Position;
        if (Vector2.DistanceSquared(at, lastMouseCoordinate) > MoveToleranceSquared) (Input.Mouse.IsCursorVisible, currentMoveCD) = (true, timeToHideMouseAfterNoMoves);
        else if (currentMoveCD <= 0) Input.Mouse.IsCursorVisible = false;
        else currentMoveCD -= Clock.UnscaledDelta;
        lastMouseCoordinate = at;
    }
}
