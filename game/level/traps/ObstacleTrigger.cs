/// A zone in front of a low obstacle: heroes who run at it vault it, enemies jump.
public class ObstacleTrigger : Behaviour
{
    public ObstacleSize_AnimType obstacleType;
    public bool needToBeGrounded = true;

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.GetAbove<Custom2DController>().Is(out var character) && IsApproachedBy(character)) character.StartAvoidObstacle(Object);
    }

    public override void OnTriggerStay(Contact contact)
    {
        if (!contact.Other.GetAbove<Custom2DController>().Is(out var character)) return;
        if (IsApproachedBy(character)) character.SetIsInAvoidObstacle();
        else character.StopAvoidObstacle();
    }

    public override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.GetAbove<Custom2DController>().Is(out var character)) character.StopAvoidObstacle();
    }

    bool IsApproachedBy(Custom2DController character) =>
        Sign(Transform.Position.X - character.GetPosition().X) == character.GetDirection() && (character.IsGrounded || !needToBeGrounded);
}

/// The animator uses the numbers.
public enum ObstacleSize_AnimType { Little = 0, Medium = 1, Big = 2, Gap = 3 }
