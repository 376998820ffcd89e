/// Snaps shut on a hero who steps into it and squeezes him until he has shaken himself free. Then it needs a rest.
public class Flytrap : Behaviour
{
    const float Open = 52, LimpAngle = 68, ShutAngle = 5, Snap = 900, OpeningSpeed = 120; // degrees of a leaf; the last two in degrees a second

    public Transform[] leaves = [];                             // the leaves; a mirrored leaf opens to the other side
    public GrabbedNeedInputParam grip = new() { neededInputsCount = 8, damagePerSecond = 4 };
    public float restTime = 2.5f;                               // seconds

    PlayerControllerCustom prey;
    float hungryAt, angle = Open;

    public override void OnTriggerStay(Contact contact)
    {
        if (prey != null || Clock.Now < hungryAt || !contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero)) return;
        if (!hero.IsGrounded || !hero.stateMachine.IsStateActive(StateNames.NormalMovement)) return;
        prey = hero;
        hero.RigidB2D.Velocity = new((Transform.Position.X - hero.GetPosition().X) * hero.RigidB2D.Drag, 0);      // the hero skids to the middle of the trap
        hero.stateMachine.TransitionTo(StateNames.GrabbedInputNeeded, grip);
        Audio.Fire("Flytrap_Snap", Object);
    }

    public override void OnFrame()
    {
        if (prey != null && !prey.stateMachine.IsStateActive(StateNames.GrabbedInputNeeded)) (prey, hungryAt) = (null, Clock.Now + restTime);
        bool holds = prey != null && !prey.IsAnimatorStateWithTagActive("GrabbedInputNeeded_Liberation");
        float wanted = holds ? ShutAngle + 5 * MathF.Sin(Clock.Now * 20) : prey != null || Clock.Now < hungryAt ? LimpAngle : Open;
        float most = (prey != null ? Snap : OpeningSpeed) * Clock.Delta;
        angle += Math.Clamp(wanted - angle, -most, most);
        foreach (var leaf in leaves) leaf.LocalAngle = -angle * Sign(leaf.LocalScale.X);
    }
}
