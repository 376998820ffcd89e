namespace Brondelix.Content.Puppets;

public sealed partial class PaperBird
{
    static readonly Blow peck = new("Peck", PlayerAttackSetType.Stand, new(0.06f, 0.3f, 0.44f), Damage: 3, Push: 260, Lift: 200);

    public override MovementValues Movement => new(Height: 5.6f, Speed: 27, Drag: 6, Jump: 460, Gravity: 0.6f, Glide: 1, Bounce: 500);
    public override float Width => 4.4f;

    public override void SetUpBody(SceneObject body, SceneObject looks)
    {
        var controller = body.Get<PlayerControllerCustom>();
        (controller.goOutOfTransformWhenNoRessource, controller.alignToGround, controller.maxSpeedY) = (false, true, 34);
        controller.maxSpeedRatio_GravityInertia = Movement.Gravity / controller.maxSpeedY;   // she doesn't sink faster and faster
        var flap = Jumps.Rising("Flap", Movement.Jump, glides: false);
        flap.jumpMinimumDuration = flap.jumpMaximumDuration = 0.12f;
        controller.jumpValues = [flap];
        body.With<PlayerStateMachine_Eagle>().AddAttacks(looks, new(4.4f, 3.4f), new(6, 4), peck);
    }
}
