namespace Brondelix.Content.Puppets;

public sealed partial class Balloon
{
    public const float RiseSpeed = 6, KickSpeed = 22; // units a second: how fast he rises by himself; the extra speed of each kick

    public override MovementValues Movement => new(Height: 7.6f, Speed: 17, Drag: 3.4f, Jump: 500, Gravity: 0, Glide: 1, Bounce: 500);
    public override float Width => 6;

    public override void SetUpBody(SceneObject body, SceneObject looks)
    {
        looks.At(0, -0.8f);                         // his drawing reaches below his body, because the lantern hangs there
        body.Tuned<PlayerControllerCustom>(c => (c.goOutOfTransformWhenNoRessource, c.classicStickToGround, c.maxSpeedY) = (false, false, 30))
            .With<PlayerStateMachine_InflatablePig>(m =>
        {
            (m.run.YSpeed, m.run.linearDrag, m.run.MoveFasterVerticalPushForce) = (RiseSpeed * Movement.Drag, Movement.Drag, KickSpeed);
            (m.run.deflateVerticalPushForce, m.run.deflateScaleCurve, m.run.intermediateDeflateScale, m.run.minDeflateScale) =
                (26, Curve.Line(0, 0, 1, 1), 0.06f, 0.7f);
        });
    }
}
