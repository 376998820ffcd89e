/// The character isn't there: nobody can see, hit or touch it until it leaves this state.
public class State_Hide : State
{
    Custom2DController Controller => StateMachine.controller;

    public override void Enter()
    {
        var controller = Controller;
        controller.SetPushed(false, null, false);
        controller.BlockInputs(this);
        controller.HideAll(false);
        FxSpawner.ClearFxfromController(controller);
        controller.DisabledGravity = true;
        if (controller.GroundCheckComp != null) controller.GroundCheckComp.Clear();
        controller.DisableAllPhysCol(false);
        controller.DesactivateDamageReceiver(true);
        controller.DisableShadowInstant();
        controller.EnableCharacterCollider(false);
        base.Enter();
    }

    public override void Exit()
    {
        var controller = Controller;
        controller.UnblockInputs(this);
        controller.DisabledGravity = false;
        controller.ShowAll();
        controller.EnableAllPhysCol(true);
        controller.ActivateDamageReceiver();
        controller.EnableShadow();
        controller.EnableCharacterColliderWhenPossible();
        base.Exit();
    }
}
