/// The tail has come out at one side, and aims at a hero: a sign for him to get out of the way. Its shells are closed, and blows glance off.
public class BeforeAttackTailState : TailState
{
    public Transform upPosition, leftPosition, rightPosition, downPosition;
    public Collider hole;                                       // a hero who stands in it is struck from above
    public Collider lure;                                       // around the Centipede's face: a hero who stands in it lures the tail to the face, even if he then steps aside
    public float distanceRatio = 1.25f;                         // distance from the tail's root to the hero, as a multiple of the tail's length
    public float minimumTImeToAttack = 1, maxTImeToAttack = 3;  // seconds

    AttackStateParam parameters;
    Custom2DController playerTarget;
    float attackWaitTime, inStateSince;
    bool playerInHole;
    Vector2? luredTo;                                           // where the tail will strike, wherever the hero is by then; null until he has lured it

    public override void GetTransitionParam(object param)
    {
        if (param is AttackStateParam given) parameters = given;
    }

    public override void Enter()
    {
        (attackWaitTime, inStateSince, playerInHole, luredTo) = (Dice.Shared.Float(minimumTImeToAttack, maxTImeToAttack) / GeneralSpeed, 0, false, null);
        playerTarget = controller.Heroes.Count > 0 ? controller.Heroes[Dice.Shared.Int(0, controller.Heroes.Count)] : null;
        if (playerTarget == null)
        {
            GoTo(StateNames.AfterAttack);
            return;
        }
        Fight.ChooseAttack(parameters.attackIndex, parameters.attackSetIndex, true);
        SetMovementRatios(1);
        controller.AnimatorCrossFade("BeforeAttack", 1);
        Fight.shrugsOffBlows = true;
        Appear((TailAttackState.AttackFrom)parameters.attackSetIndex, playerTarget.GetRigidPosition());
        Switch(tailStatemachine.strikeSign, true);
        base.Enter();
    }

    void Appear(TailAttackState.AttackFrom side, Vector2 hero)
    {
        switch (side)
        {
            case TailAttackState.AttackFrom.Left: PlaceAt(leftPosition.Position.Flat(), 0); break;
            case TailAttackState.AttackFrom.Up: PlaceAt(hero + new Vector2(0, tailSize), -90); break;
            case TailAttackState.AttackFrom.Down: PlaceAt(hero - new Vector2(0, tailSize), 90); break;
            case TailAttackState.AttackFrom.Right: PlaceAt(rightPosition.Position.Flat(), 180); break;
        }
    }

    public override void LateUpdateState()
    {
        if (playerTarget != null && hole != null) playerInHole = luredTo is null && hole.Contains(playerTarget.GetRigidPosition());
        base.LateUpdateState();
    }

    public override void FixedUpdateState()
    {
        if (playerTarget == null || inStateSince > attackWaitTime && IsPlayingTag("BeforeAttack"))
        {
            GoTo(StateNames.Attack);
            return;
        }
        bool hasLeft = !playerTarget.Object.ActiveInHierarchy;          // for example, because his player has changed heroes
        if (hasLeft || !playerTarget.IsSheltered) inStateSince += Clock.Step;   // waits while nothing can hurt the hero, or the tail would strike in vain and get stuck
        if (luredTo is null && lure != null && playerTarget.IsGrounded && lure.Contains(playerTarget.GetRigidPosition())) luredTo = PlaceNearFace(playerTarget.GetRigidPosition());
        Aim(luredTo ?? playerTarget.GetRigidPosition());
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        Fight.shrugsOffBlows = false;
        Switch(tailStatemachine.strikeSign, false);
        base.Exit();
    }

    // Returns where a lured tail strikes. From the left, that is the face, and heroes in front of the face are hit on the way.
    // From the right, the tail shoots past the face to reach a hero in front of it.
    Vector2 PlaceNearFace(Vector2 hero)
    {
        float face = lure.GetCenter().X;
        return hero with { X = Position.X < face ? face : MathF.Min(hero.X, face) };
    }

    void Aim(Vector2 hero)
    {
        float speed = (luredTo is null ? 2 : 4) * GeneralSpeed;         // a tail that is slow to arrive would strike short of the face
        Tail.Angle = BlendAngle(Tail.Angle, playerInHole ? -90 : Angles.OfDirection(hero - Position), speed * Clock.Step);
        if ((TailAttackState.AttackFrom)parameters.attackSetIndex is not (TailAttackState.AttackFrom.Left or TailAttackState.AttackFrom.Right)) return;
        float away = tailSize * distanceRatio;
        MoveToward(playerInHole ? hole.Transform.Position.Flat() + new Vector2(0, away) : hero + away * Unit(Position - hero), speed);
    }
}
