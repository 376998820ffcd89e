/// The hero runs by himself to the place where he was sent.
public abstract class PlayerState_ScriptedRun : PlayerState
{
    protected FastRunTransitionParam fastRunTransitionParam;
    protected float initialX, initialDir = 1;

    /// Without a new order, the hero follows the last one.
    public override void GetTransitionParam(object param)
    {
        base.GetTransitionParam(param);
        if (param is FastRunTransitionParam order) fastRunTransitionParam = order;
    }

    public override void Enter()
    {
        fastRunTransitionParam ??= new() { target = controller.GetRigidPosition() };        // there has never been an order, so the hero stays where he is
        controller.BlockInputs(this);
        controller.AlwaysUpdateDesiredSpeedX = true;
        controller.IsJumping = false;
        initialX = controller.GetPosition().X;
        initialDir = SideOf(fastRunTransitionParam.target.X);
        RunTowards(fastRunTransitionParam.target.X);
        base.Enter();
    }

    protected void RunTowards(float x) => controller.NormalMovement(controller.FlipIfUpsideDown(SideOf(x)) * fastRunTransitionParam.speedRatio, LayerGround, false);

    /// Running past the target counts as reaching it.
    protected bool HasArrived
    {
        get
        {
            float x = controller.GetPosition().X, target = fastRunTransitionParam.target.X;
            return MathF.Abs(target - x) < 0.1f || MathF.Abs(initialX - target) < MathF.Abs(initialX - x);
        }
    }

    public override void Exit()
    {
        float direction = fastRunTransitionParam.directionAtEnd;
        if (direction != 0 && controller.Facing != Sign(direction)) controller.MeshDirectionChoose(controller.FlipIfUpsideDown(Sign(direction)), true, false, 1, true);
        controller.AlwaysUpdateDesiredSpeedX = false;
        controller.UnblockInputs(this);
        base.Exit();
    }
}
