/// Moves an object to a place, at once or at an even speed, and back when it is deactivated.
/// At a constant speed, only the last of several objects moves: give each one its own `MovingObjectActivable`.
public class MovingObjectActivable : ReferenceActivable, IChecked
{
    [Needed] public Transform destination;
    public Transform start;                         // if not set, the original place of each object
    public bool instantMove = true;
    public float activationMoveSpeed = 10, deactivationMoveSpeed = 10;  // units a second
    public bool shouldMoveFromCurrentPos;                               // each move begins where the object is; if off, moves to `destination` begin at `start`, and moves back begin at `destination`
    public bool DeactivateReturnToStart = true;                         // if off, deactivating it stops the object where it is

    readonly Dictionary<Transform, Vector3> startingPositions = new();

    public override Type[] CompatibleTypes => ObjectOrComponent<Transform>();

    public IEnumerable<Mistake> SetupMistakes()
    {
        const string Standstill = "isn't above 0, so the object would never arrive: give a speed, or set instantMove";
        if (!instantMove && references.Length > 1) yield return new(nameof(references), $"are {references.Length}, but only the last of them would move: give each its own {nameof(MovingObjectActivable)}");
        if (!instantMove && activationMoveSpeed <= 0) yield return new(nameof(activationMoveSpeed), Standstill);
        if (!instantMove && DeactivateReturnToStart && deactivationMoveSpeed <= 0) yield return new(nameof(deactivationMoveSpeed), Standstill);
    }

    public override void OnEnabled()
    {
        PreparesComponent<Transform>(InitializeTransform);
        ActsOnComponent<Transform>(ActivateTransform);
        base.OnEnabled();
    }

    public override void OnDisabled() => StopRoutines();

    public void InitializeTransform(Transform toMove) => startingPositions[toMove] = (start != null ? start : toMove).Position;

    public void ActivateTransform(bool activated, Transform toMove)
    {
        if (destination == null) return;
        StopRoutines();
        if (activated) Run(MoveTo(toMove, destination.Position, activationMoveSpeed));
        else if (DeactivateReturnToStart && startingPositions.TryGetValue(toMove, out var home)) Run(MoveTo(toMove, home, deactivationMoveSpeed));
    }

    IEnumerator<Wait> MoveTo(Transform toMove, Vector3 to, float speed)
    {
        if (!instantMove)
        {
            if (FirstPoint(toMove, to) is not { } from) yield break;
            float duration = Vector3.Distance(from, to) / speed;
            for (float elapsed = 0; elapsed < duration;)
            {
                yield return Wait.NextStep;
                if (toMove == null) yield break;
                elapsed += Clock.Step;
                toMove.Position = Blend(from, to, elapsed / duration);
            }
        }
        toMove.Position = to;
    }

    Vector3? FirstPoint(Transform toMove, Vector3 to)
    {
        if (shouldMoveFromCurrentPos) return toMove.Position;
        if (!Same(to, destination.Position)) return destination.Position;
        return startingPositions.TryGetValue(toMove, out var home) ? home : null;
    }

    /// Puts the objects at the destination at once. From now on, all their moves are instant.
    public override void Load()
    {
        instantMove = true;
        Activate();
    }
}
