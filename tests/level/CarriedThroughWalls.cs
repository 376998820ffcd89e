using Brondelix.Content;

/// Zones and tubes that carry characters through walls, and sparks that drift after them.
public class CarriedThroughWalls : RideTest
{
    static MoveControllerIgnoringCollisions Zone(float from, float to) => SceneBuilding.Place("Zone", (from + to) / 2, 4).OnLayer(Layers.LevelDesign)
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(to - from, 10), true)).Add<MoveControllerIgnoringCollisions>(m => (m.direction, m.speed) = (Vector2.UnitX, 30));

    static SceneObject Wall(float x) => SceneBuilding.Place("Wall", x, 10).OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = new(4, 20));

    static Dictionary<Collider, bool> Solid(PlayerControllerCustom each) => each.Object.GetAllBelow<Collider>(true).ToDictionary(c => c, c => c.IsTrigger);

    [Theory, MemberData(nameof(RatesAndParties))]
    public void HeroesPassAWallSmoothlyAndAreSolidAgain(int rate, int heroes)
    {
        Begin(rate, heroes);
        Wall(30);
        var zone = Zone(10, 50);
        var before = party.ToDictionary(each => each, Solid);
        Drop(12, 0.2f, apart: 0.8f);
        Press(KeyCode.A);                                       // the first hero tries to run back out of the zone
        var last = party.ToDictionary(each => each, each => each.Transform.Position.X);
        int back = 0, carried = 0, changes = 0;
        bool[] was = new bool[party.Count];
        float time = 0;
        PassTime(2, () =>
        {
            if ((time += 1f / framesASecond) > 0.9f) Release(KeyCode.A);
            for (int i = 0; i < party.Count; i++)
            {
                bool isIn = zone.Carries(party[i]);
                float x = party[i].Transform.Position.X;
                if (isIn && was[i] && x < last[party[i]] - 0.01f) back++;
                if (isIn != was[i]) changes++;
                was[i] = isIn;
                if (isIn) carried++;
                last[party[i]] = x;
            }
        });
        Assert.True(carried > 0 && back == 0 && zone.CarriedCount == 0, $"{carried} carried, {back} back, {zone.CarriedCount} left");
        Assert.InRange(changes, 2 * party.Count, 3 * party.Count - 1);      // each hero goes into the zone and out again: two changes. There are a few more if friends push a hero back in
        PassTime(0.5f);
        Assert.All(party, each =>
        {
            Assert.True(each.GetRigidPosition().X > 40 && each.IsGrounded && each.EnableInputs && !each.DisabledGravity && !each.HollywoodMode);
            Assert.Equal(before[each], Solid(each));
        });
    }

    [Theory, InlineData("off"), InlineData("gone"), InlineData("dead"), InlineData("away")]
    public void HeroesAreSolidAgainHoweverTheRideEnds(string what)
    {
        var zone = Zone(10, 90);
        var before = Solid(hero);
        Drop(20, 0.2f);
        Wait(0.5f);
        Assert.True(zone.Carries(hero) && hero.GetPhysCol().IsTrigger);
        if (what == "off") zone.Enabled = false;
        if (what == "gone") EngineObject.Destroy(zone.Object);
        if (what == "dead") hero.Death(null);
        if (what == "away") hero.SetPosition(new(-20, 0, 0));
        Wait(0.2f);
        if (what == "dead") return;
        Assert.Equal(before, Solid(hero));
        float x = At.X;
        Wait(1);
        Assert.True(Math.Abs(At.X - x) < 1 && hero.IsGrounded && hero.stateMachine.IsStateActive(StateNames.NormalMovement));
        if (what != "off") return;
        zone.Enabled = true;
        Wait(0.3f);
        Assert.True(At.X > x + 5);
    }

    [Theory, MemberData(nameof(RatesAndParties))]
    public void ATubeSpitsHeroesOutOnTheShelfAbove(int rate, int heroes)
    {
        Begin(rate, heroes);
        Floor(60, 100, top: 30);
        Put(PostTubes.Tube(new(24, 34)), 42, 4);
        var tube = Scenes.FindFirst<PostTube>();
        Drop(42, 0.2f, apart: 1);
        PassTime(3.5f);
        Assert.Equal(0, tube.CarriedCount);
        Assert.All(party, each => Assert.True(each.IsGrounded && Math.Abs(each.GetRigidPosition().Y - 30) < 0.3f, $"{each.Name} at {each.GetRigidPosition()}"));
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void ASparkDriftsEquallyFastAtAnyFrameRate(int rate)
    {
        Begin(rate, 1);
        var spark = Put(SceneBuilding.Template("Spark").With<RigidBody>(b => (b.Mass, b.Drag, b.GravityScale) = (0.5f, 2, 0))
            .With<GoTowardsNearestPlayer>(g => (g.constantMove, g.updateTargetEachFrame, g.maxAliveTime) = (true, true, 5)), 60, 0);
        PassTime(1.4f);
        Assert.Equal(60, spark.Transform.Position.X, 0.01f);
        PassTime(3.2f);
        Assert.Equal(60 - 5 * 2.6f, spark.Transform.Position.X, 0.6f);
        PassTime(0.5f);
        Assert.True(spark == null);
    }
}
