namespace Brondelix.Content.Puppets;

public sealed partial class MoonCat
{
    public override Feel Feel => new(Height: 7.2f, Speed: 42, Drag: 9, Jump: 980, Gravity: 6, Glide: 1, Bounce: 910);
    public override float Width => 3;

    public override void Shape(SceneObject body, SceneObject looks) => body.With<PlayerStateMachine_Tiger>();
}
