/// Zones that know who is in them, and reactions to a first contact.
public class TouchZones : BodyTest
{
    readonly List<string> news = new();

    CollidingEnumerator Zone(Action<CollidingEnumerator> set)
    {
        var zone = new SceneObject("Zone") { Layer = Layers.LevelDesign };
        var box = zone.Add<BoxCollider>();
        (box.size, box.IsTrigger) = (new(10, 10), true);
        var list = zone.Add<CollidingEnumerator>();
        list.mask = LayerMask.Of(Layers.Player);
        set?.Invoke(list);
        list.StartCollidingEvent += who => news.Add("+" + who.Name);
        list.ExitCollidingEvent += who => news.Add("-" + who.Name);
        return list;
    }

    [Theory]
    [InlineData("as it is", true)]
    [InlineData("switched off", true)]
    [InlineData("other layer", false)]
    [InlineData("other tag", false)]
    [InlineData("no hero", false)]
    [InlineData("collisions only", false)]
    public void AZoneListsOnlyTheCharactersItIsFor(string how, bool lists)
    {
        var zone = Zone(z =>
        {
            switch (how)
            {
                case "switched off": z.Enabled = false; break;
                case "other layer": z.mask = LayerMask.Of(Layers.Enemy); break;
                case "other tag": (z.tagMask, z.onlyTag) = (true, ["Enemy"]); break;
                case "no hero": hero.isPlayer = false; break;
                case "collisions only": (z.onTrigger, z.onCollision) = (false, true); break;
            }
        });
        Wait(0.1f);
        Assert.Equal(lists ? [hero.Object] : [], zone.ObjectsColliding);
        Assert.Equal(lists ? 1 : 0, news.Count);                    // the hero counts once, however many of his colliders touch the zone
    }

    [Fact]
    public void AZoneForgetsCharactersThatLeaveVanishOrChangeTheirTag()
    {
        var zone = Zone(z => (z.tagMask, z.onlyTag) = (true, ["Player"]));
        var body = hero.GetPhysCol();
        body.Tag = "Player";
        Wait(0.1f);
        Assert.Equal(1, zone.GetCollidingObjectCount());
        hero.Tag = "Ghost";
        Wait(0.1f);
        Assert.Equal(0, zone.GetCollidingObjectCount());
        hero.Tag = "Player";
        hero.SetPosition(new(50, 0, 0));
        Wait(0.1f);
        hero.SetPosition(Vector3.Zero);
        Wait(0.1f);
        Assert.Equal(1, zone.GetCollidingObjectCount());
        hero.Object.Active = false;
        Assert.Empty(zone.ObjectsColliding);
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 3)]
    public void ACollisionActionWaitsBeforeItRuns(bool once, int runs)
    {
        Floor(-30, 30);
        int count = 0;
        var action = hero.GetPhysCol().Object.Add<CollisionAction>();
        action.onlyOneTime = once;
        action.Init(_ => count++, null, 0.5f, false, LayerMask.Of(Layers.Ground));
        Wait(0.45f);
        Assert.Equal(0, count);
        while (count == 0) Frame();
        for (int i = 0; i < 2; i++) GameLoop.RunFrame(Clock.Step);
        Assert.Equal(runs, count);
    }
}
