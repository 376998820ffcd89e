/*
 * Sets up the cat's body for play: its movement values, attack box, single stroke and air dash.
 * SetUpBody changes the controller and fight components already on the body, then adds the tiger
 * state machine.
 */
namespace Brondelix.Content.Puppets;

public sealed partial class MoonCat
{
    const float BlowDamage = 5;

    public override MovementValues Movement => new(Height: 7.2f, Speed: 42, Drag: 9, Jump: 980, Gravity: 6, Glide: 1, Bounce: 910);
    public override float Width => 3;

    public override void SetUpBody(SceneObject body, SceneObject looks)
    {
        var (controller, fight) = (body.Get<PlayerControllerCustom>(), body.Get<PlayerFight>());
        AddAttackBox(body, 8, 6, new(2.5f, 3), push: new(240, 300));
        fight.attackSets =
            [new() { Name = "Strokes", type = PlayerAttackSetType.Stand, attacks = [new() { Name = "Stroke", duration = 0.24f, damageValue = BlowDamage, ForceApplied = new(320, 420), stunValue = 3, movementRatioX = 1, movementRatioY = 1 }] }];
        (controller.canAirDash, controller.maxAirDashPerJump, controller.alignToGround) = (true, 1, true);
        body.With<PlayerStateMachine_Tiger>(m =>
        {
            // The same BlowDamage goes into the attack set above, so that both ways of striking
            // deal equal damage.
            m.tigerBase.attackValue = BlowDamage;
            HeroMoves.Tune(m.dash, Movement.Drag, Movement.Speed);
        });
    }
}
