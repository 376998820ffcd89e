using Brondelix.Content;

/// The glasshouse's drawers and stampers, with one hero and with four, at any frame rate.
public class Furniture : RideTest
{
    [Theory, MemberData(nameof(RatesAndParties))]
    public void ADrawerCarriesHeroesAndSetsThemDownAsItSlidesIn(int rate, int heroes)
    {
        Begin(rate, heroes);
        Put(Drawers.Cabinet(), 60);
        var lower = Put(Drawers.Side(), 60, 9).Get<PlatformMoverActivable>();
        var upper = Put(Drawers.Side(), 60, 18).Get<PlatformMoverActivable>();
        for (int round = 0; round < 2; round++)
        {
            Activable.Set(lower, true);
            PassTime(1);
            Drop(55, 9.3f);
            PassTime(0.4f);
            Assert.All(party, each => Assert.True(each.IsGrounded && MathF.Abs(each.GetRigidPosition().Y - 9) < 0.3f, $"{each.GetRigidPosition()}"));
            Activable.Set(upper, true);                         // the upper drawer slides out over their heads
            PassTime(1);
            Activable.Set(upper, false);
            Activable.Set(lower, false);
            PassTime(2.5f);
            Assert.All(party, each => Assert.True(!each.IsDead && each.IsGrounded && each.GetRigidPosition().X < 60 && MathF.Abs(each.GetRigidPosition().Y) < 0.3f, $"{each.GetRigidPosition()}"));
        }
    }

    [Theory, InlineData(1), InlineData(-1)]
    public void ALongDrawerHasRoomForFourHeroes(int way)
    {
        Begin(60, 4);
        Put(Drawers.Cabinet(), way > 0 ? 60 : 60 - Drawers.CabinetWidth);
        var drawer = Put(Drawers.Long().Scaled(way, 1), 60, 10).Get<PlatformMoverActivable>();
        Activable.Set(drawer, true);
        PassTime(1);
        Drop(60 - 10 * way, 10.3f, apart: 5);
        PassTime(1);
        Assert.All(party, each => Assert.True(each.IsGrounded && MathF.Abs(each.GetRigidPosition().Y - 10) < 0.3f, $"{each.GetRigidPosition()}"));
        Activable.Set(drawer, false);
        PassTime(2.5f);
        Assert.All(party, each => Assert.True(!each.IsDead && each.IsGrounded && MathF.Abs(each.GetRigidPosition().Y) < 0.3f, $"{each.GetRigidPosition()}"));
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void AStamperHurtsEachHeroOnceABeatWithoutBuryingHim(int rate, int heroes)
    {
        Begin(rate, heroes);
        Put(Stampers.Stamper(), 50);
        Drop(50, 0.1f, apart: 0.5f);
        PassTime(1.2f);
        Assert.Contains(party, each => each.HealthManager.CurrentLife == 88);
        Assert.All(party, each => Assert.True(each.HealthManager.CurrentLife >= 88 && each.GetRigidPosition().Y > -0.1f));
    }
}
