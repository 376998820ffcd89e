/// The Potman as a mount: shrunk in the heat, with a hero on his rim.
public class ThePotmanAsAFriend : TakeOverTest
{
    [Fact]
    public void HeStrikesHardCantJumpAndCarriesHeroesOnHisShoulders()
    {
        var potman = Mount(0, Beaten(-60, Kind("potmanfriend")));
        if (potman.GetSpriteDirection() < 0) potman.FlipCharacter(true);
        Wait(1);
        float ground = potman.GetPosition().Y;
        Tap(0, PadElement.South);
        Wait(0.3f);
        Assert.Equal(ground, potman.GetPosition().Y, 0.2f);

        float Loses(PadElement button, float away)
        {
            var porter = Spawn(potman.GetPosition().X + away, Kind("porter"));
            Wait(0.2f);
            float life = porter.HealthManager.CurrentLife;
            Tap(0, button);
            Wait(2.4f);
            float lost = life - porter.HealthManager.CurrentLife;
            porter.EffectiveDestroySelf();
            return lost;
        }
        Assert.Equal((8, 16, 16), (Loses(PadElement.West, 9), Loses(PadElement.North, 9), Loses(PadElement.North, 0)));
    }

    [Fact]
    public void HisHeavyBlowMakesDistantFoesHop()
    {
        var potman = Mount(0, Beaten(-60, Kind("potmanfriend")));
        if (potman.GetSpriteDirection() < 0) potman.FlipCharacter(true);
        Wait(1);
        (AI2DController near, AI2DController far) = (Spawn(potman.GetPosition().X - 5, Kind("beetle")), Spawn(potman.GetPosition().X + 44, Kind("beetle")));
        Wait(0.2f);
        float life = near.HealthManager.CurrentLife, nearTop = 0, farTop = 0;
        Tap(0, PadElement.North);
        for (int i = 0; i < 40; i++)
        {
            Wait(0.05f);
            (nearTop, farTop) = (MathF.Max(nearTop, near.GetPosition().Y - Floor), MathF.Max(farTop, far.GetPosition().Y - Floor));
        }
        Assert.Equal(life, near.HealthManager.CurrentLife);
        Assert.True(nearTop > 2, $"{nearTop}");
        Assert.InRange(farTop, -1, 0.6f);
    }

    [Fact]
    public void FriendsRideOnHisShoulders()
    {
        var potman = Mount(0, Beaten(-60, Kind("potmanfriend")));
        Join(1);
        Until(() => HeroOf(1) != null && HeroOf(1).EnableInputs, 2);
        Put(1, potman.GetPosition().X, 22);
        Wait(1);
        var rider = HeroOf(1);
        Assert.InRange(rider.GetPosition().Y - Floor, 13, 18);
        float way = rider.GetPosition().X - potman.GetPosition().X, from = potman.GetPosition().X;
        pads[0].Set(PadElement.LeftStickX, 1);
        Wait(8);
        pads[0].Set(PadElement.LeftStickX, 0);
        Wait(0.5f);
        Assert.True(potman.GetPosition().X > from + 25);
        Assert.InRange(rider.GetPosition().Y - Floor, 13, 18);
        Assert.Equal(way, rider.GetPosition().X - potman.GetPosition().X, 1f);
    }
}
