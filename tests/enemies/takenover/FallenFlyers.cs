/// Flying beasts that are beaten in the air.
public class FallenFlyers : TakeOverTest
{
    [Theory, InlineData(StateNames.GroundAir_AirToTarget), InlineData(StateNames.GroundAir_FlyAttack)]
    public void AFlyerBeatenInTheAirFallsAndCanThenBeRidden(string flight)
    {
        Put(0, 0);
        var beetle = Spawn(-6, Kind("wingedbeetle"));
        Until(() => beetle.IsIn(flight) && beetle.GetPosition().Y > Floor + 6, 30);
        beetle.HealthManager.SetLifeTo(0);
        Wait(0.1f);
        Assert.True(beetle.IsAnimatorStateWithNameActive("FallingPreNearlyDead"));
        Assert.DoesNotContain(beetle, HeroOf(0).LastNearlyDeadEnemy);
        Until(() => beetle.IsAnimatorStateWithNameActive("NearlyDead"), 4);
        Assert.InRange(beetle.GetPosition().Y, Floor - 0.5f, Floor + 0.5f);
        Mount(0, beetle);
    }
}
