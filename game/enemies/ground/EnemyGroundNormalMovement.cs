/// Walks an enemy toward the target that its child states choose.
public class EnemyGroundNormalMovement : EnemyState
{
    public bool IsFlying { get; set; }

    public override void FixedUpdateState()
    {
        if (controller.IsDead) return;
        if (!IsFlying && !IsIn(StateNames.Attack))
        {
            controller.ComputeNearCliff();
            controller.NormalMovement(LayerGround, 1, -1);
        }
        controller.BackwardWalk = controller.Direction != controller.GetSpriteDirection();
        base.FixedUpdateState();
    }
}
