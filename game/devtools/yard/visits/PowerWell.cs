/// Fills the power gauge of a hero who stands by it, but only of one hero at a time.
public class PowerWell : Behaviour
{
    public float reach = 5;                             // units
    public float powerPerSecond = 120;

    public override void OnFrame()
    {
        if (YardGuide.HeroNear(Transform, reach).Is(out var hero) && hero.FightP.Is(out var fight) && !hero.stateMachine.IsStateActive(StateNames.PowerUp))
            fight.AddPowerUpPoint(powerPerSecond * Clock.Delta);
    }
}
