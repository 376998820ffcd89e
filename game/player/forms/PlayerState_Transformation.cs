/// A hero changes into a form, or back. Nothing can hurt or stun him until the change is over.
public class PlayerState_Transformation : PlayerState
{
    public bool canUturn = true;

    public override void Enter()
    {
        controller.CanPerformUturn = false;
        var forms = controller.TransformationManager;
        if (!controller.isTransformation && forms != null && forms.skipTransitionAnimForPlayerWhenOut && forms.IsInTransitionTransform_Out)
        {
            forms.IsInTransitionTransform_Out = false;
            GoTo(StateNames.NormalMovement);
            return;
        }
        controller.DesactivateDamageReceiver(true);
        base.Enter();
    }

    public override void FixedUpdateState()
    {
        if (controller.TransformationManager.Is(out var forms) && forms.GetTransitions() is var all && (uint)forms.GetTransitionIndex() < all.Length && all[forms.GetTransitionIndex()].Is(out var transition))
            transition.ApplyTransitionMovement(controller, controller.RigidB2D);
        float horizontal = controller.FlipIfUpsideDown(Inputs.data.horizontal);
        if (canUturn && horizontal != 0 && Clock.Scale > 0 && controller.GetSpriteDirection() != Sign(horizontal)) controller.FlipCharacter(false);
        base.FixedUpdateState();
    }

    public override void Exit()
    {
        controller.CanPerformUturn = true;
        base.Exit();
    }

    public override bool TransitionOverride(string tag) => true;

    public override bool CanExitState(string nextStateTag) => nextStateTag != StateNames.Stun && base.CanExitState(nextStateTag);
}
