/// Near it, every power comes with a circle of frost.
public class ColdSpring : Behaviour
{
    public FreezePowerUp frost;
    public float reach = 20;                            // units

    public override void OnFrame()
    {
        frost.Object.Active = YardGuide.HeroNear(Transform, reach).Is(out var hero) && hero.stateMachine.IsStateActive(StateNames.PowerUp);
        if (!frost.Object.Active) return;
        (frost.controller, frost.Transform.Position) = (hero.PlayerController, hero.GetCenterPosition());
        frost.ApplyPowerUpEffect();
    }
}
