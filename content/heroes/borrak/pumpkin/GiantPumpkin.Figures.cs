namespace Brondelix.Content.Puppets;

public sealed partial class GiantPumpkin
{
    public override Feel Feel => new(Height: 7.4f, Speed: 34, Drag: 2.4f, Jump: 500, Gravity: 5, Glide: 1, Bounce: 500);
    public override float Width => 7.4f;

    public override void Shape(SceneObject body, SceneObject looks)
    {
        var controller = body.Get<PlayerControllerCustom>();
        (controller.maxPossibleJumps, controller.classicStickToGround) = (1, false);
        body.With<PlayerStateMachine_BigPig>();
    }
}
