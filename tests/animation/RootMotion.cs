/// Clips carry their character along.
public class RootMotion : ActorTest
{
    Vector2 Place => actor.GetRigidPosition();

    /// <summary>
    /// The clip carries the body only between the two calls on events, so the returned way belongs
    /// to this clip alone. A body that rests moves by nothing else meanwhile, apart from gravity.
    /// </summary>
    Vector2 Moved(string state, float seconds = 0.7f)
    {
        var from = Place;
        events.SetCanMoveTavikBox();
        Play(state, seconds);
        events.SetCannotMoveTavikBox();
        return Place - from;
    }

    [Theory]
    [InlineData("Step", 1, 3)]
    [InlineData("Step", -1, -3)]                       // looking left
    [InlineData("Birth", 1, 6)]
    [InlineData("Vault", 1, 5)]                        // the bone jumps 30 units at once, and the body moves by 5 at most
    public void TheBodyGoesAsFarAsTheBone(string state, float side, float way)
    {
        // The clip is the same for both sides. Turning the character mirrors its way, so 3 becomes
        // -3.
        if (side < 0) actor.FlipCharacter(true);
        float moved = Moved(state).X;
        Assert.Equal(way, moved, 0.02f);
    }

    [Fact]
    public void AClipCanLiftABodyButNotPushItIntoTheGround()
    {
        // The ground holds the body although the bone goes down, so its height hardly changes.
        Assert.InRange(Moved("Sink").Y, -0.05f, 0.05f);
        float top = Moved("Rise", 0.43f).Y;
        Assert.InRange(top, 0.3f, 3);                  // less than the 3 units of the clip, because gravity pulls the body down meanwhile
    }

    [Fact]
    public void ANewClipIsMeasuredFromWhereTheBoneWasLastSeen()
    {
        // The bone is already aside when carrying begins. The first frame moves nothing, and the 3
        // units of the clip follow within the next three frames.
        Play("Aside", 0.2f);
        events.SetCanMoveTavikBox();
        float from = Place.X;
        Frame();
        Assert.Equal(from, Place.X, 0.01f);
        Frame(3);
        Assert.Equal(from + 3, Place.X, 0.01f);
        // Rest puts the bone back, and the body returns by the same 3 units.
        Play("Rest", 0.2f);
        Assert.Equal(from, Place.X, 0.01f);
        events.SetCannotMoveTavikBox();
        // With carrying switched off the bone moves aside again, but the body stays.
        Play("Aside", 0.2f);
        Assert.Equal(from, Place.X, 0.01f);
    }

    [Fact]
    public void AFrozenCharacterCatchesUpLater()
    {
        float from = Place.X;
        actor.Frozen = true;
        events.SetCanMoveTavikBox();
        // The clip goes on while the body is held. Its way is kept and made up within 0.1 seconds
        // after the release, so none of the 3 units is lost.
        Play("Step", 0.6f);
        Assert.Equal(from, Place.X, 0.01f);
        actor.Frozen = false;
        Wait(0.1f);
        Assert.Equal(from + 3, Place.X, 0.02f);
    }

    [Fact]
    public void AWallStopsAQuickMoveTowardIt()
    {
        var wall = new SceneObject("Wall") { Layer = Layers.Ground };
        // The wall is 2 wide around a point 3 away, so its near face is 2 units off. The character
        // walks there and comes to rest before the way is measured.
        wall.Transform.Position = new(Place.X + 3, 0, 0);
        wall.Add<BoxCollider>().size = new(2, 40);
        actor.inputHandler.SetInputValue(InputType.horizontal, 1);
        Wait(0.5f);
        actor.inputHandler.SetInputValue(InputType.horizontal, 0);
        Wait(0.3f);
        Assert.True(actor.GetWallAtRight());
        float from = Place.X;
        // Without the wall this clip would carry the body 5 units.
        Assert.InRange(Moved("Vault").X, -0.1f, 0.1f);
        Play("Rest", 0.1f);
        events.SetCanMoveTavikBox();
        // The offset leads away from the wall, so it must work although the way forward is
        // blocked.
        events.AddOffsetToNextTavikBoxPos(-2, 0);
        Wait(0.1f);
        Assert.Equal(from - 2, Place.X, 0.1f);
    }

    [Fact]
    public void PushesBecomeOffsetsWhileAClipCarriesTheBody()
    {
        events.SetCanMoveTavikBox();
        Assert.True(events.OverrideForces());
        // Carrying is on, but the playing clip doesn't move the bone yet. Step does so along X
        // only, which is why the last two checks differ.
        Assert.False(events.OverrideForcesWithMovement());
        float from = Place.X;
        actor.ReceiveForceFromWind(new(5000, 0), true);
        Wait(0.1f);
        // The push counts as a speed change of one step of 0.01 seconds, divided by the drag. With
        // a drag of 10, for example, 5000 would give 50 / 10 = 5 units.
        Assert.Equal(from + 5000 * 0.01f / actor.RigidB2D.Drag, Place.X, 0.1f);
        Play("Step", 0.2f);
        Assert.True(events.OverrideForcesWithMovement());
        Assert.False(events.OverrideForcesWithYMovement());
    }

    [Fact]
    public void AClipCanMoveTheBodyByForcesInstead()
    {
        // Forces depend on drag and friction, so the test asks only for a range and not for the
        // exact 3 units of the clip.
        events.tavikBoxMovementType = TavikBoxMovementType.Forces;
        (actor.animationForceXValue, actor.animationForceYValue) = (500, 1000);
        Assert.InRange(Moved("Step").X, 1, 6);
        Assert.False(events.OverrideForces());
    }

    [Fact]
    public void BeingCarriedMakesNoGarbage()
    {
        events.SetCanMoveTavikBox();
        // The first second runs the same path once, so that work done on first use stays out of
        // the measurement.
        Play("Step", 1);
        Assert.Equal(0, Allocated.By(() => Play("Step", 0.4f)));
    }
}
