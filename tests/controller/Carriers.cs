/*
 * Tests how grounds move the characters on them, and how characters join and leave such grounds.
 * ApplySimilarForces is stepped by hand and its push read from a Rider, while the belt is judged
 * by the way a real hero covers. FollowAsSon is asked whom it contains after messages about taking
 * control. The last test is about a platform that a character ignores for a while.
 */
using Brondelix.Content;

/// Grounds that take their riders along.
public class Carriers : BodyTest
{
    RigidBody Platform()
    {
        var body = Floor(-20, 20).Add<RigidBody>();
        body.Kind = BodyKind.Kinematic;
        return body;
    }

    /// A rising platform lifts its riders by contact alone; a sinking one pulls them down with it.
    [Theory]
    [InlineData(0, 2, 0, 0, 20)]
    [InlineData(0, -2, 0, -30, -10)]
    [InlineData(3, 0, 30, 0, 0)]
    public void APlatformPushesRidersToItsOwnSpeed(float x, float y, float pushX, float pushY, float movementY)
    {
        var platform = Platform();
        platform.Object.Add<RegisterControllers>();
        var carrier = platform.Object.Add<ApplySimilarForces>();
        var rider = EngineObject.Copy(SceneObject.Template("Rider").With<Rider>().WithBody(2.4f, 6.4f)).Get<Rider>();
        (rider.RigidB2D.Mass, rider.RigidB2D.Drag) = (1, 10);
        Wait(0.5f);
        // Makes the probe report contact with the platform, wherever the wait has left the rider.
        rider.GroundCheckComp.GetCol(platform.Get<Collider>()).distanceToController = 0;
        platform.Velocity = new(x, y);
        carrier.AddController(rider);
        // Called directly and without a frame after the speed was set, so the values below stem
        // from this step. At mass 1 and drag 10, a sideways speed of 3 needs a push of 3 * 10 = 30
        // to hold.
        carrier.OnPhysicsStep();
        Assert.Equal(0, Vector2.Distance(new(pushX, pushY), rider.push), 0.01f);
        Assert.Equal(0, Vector2.Distance(new(pushX, movementY), rider.GroundMovement), 0.01f);
        carrier.RemoveController(rider);
        Assert.Equal(Vector2.Zero, rider.GroundVelocity);
    }

    class Rider : Custom2DController
    {
        public Vector2 push;
        /// <summary>
        /// Records the force instead of applying it; a later push overwrites an earlier one.
        /// </summary>
        public override void AddForceToRigidBody(Vector2 force, bool fromExternal) => push = force;
    }

    [Fact]
    public void ABeltCarriesIdleHeroesOff()
    {
        var belt = Floor(-200, 200);
        belt.Add<RegisterControllers>();
        (belt.Add<ConveyorBelt>().side, belt.Get<ConveyorBelt>().noMoveVel) = (-3, 20);
        Wait(0.5f);
        float from = At.X;
        Wait(1);
        // To the left, at most 20 units in the one second, plus half a unit of tolerance.
        Assert.InRange(At.X - from, -20.5f, -15);
        Assert.True(hero.IsGrounded);
    }

    [Fact]
    public void AFoeThatIsTakenOverStaysOnItsPlatform()
    {
        var platform = Platform();
        var register = platform.Object.Add<RegisterControllers>();
        var carrier = platform.Object.Add<FollowAsSon>();
        var steered = Make(new(50, 0, 0));
        hero.isControllable = true;
        hero.Object.Add<ControllableEnemy>().controlledGameObject = steered.Object;
        Frame();
        // The hero must be on the platform before control starts, because the message hands his
        // place there to the steered body, even though that one stands at 50, beyond the
        // platform's end at 20.
        register.AddControllerOnPlatform(hero);
        EventManager.SendMessage(hero.Object, CustomMessage.StartOfControlNPC);
        Assert.Equal((false, true), (carrier.Contains(hero), carrier.Contains(steered)));
        EventManager.SendMessage(steered, CustomMessage.RemoveFromAllRegisterController);
        Assert.False(carrier.Contains(steered));
    }

    [Fact]
    public void ACharacterFromThePoolMeetsAllPlatformsAgain()
    {
        var platform = Floor(-20, 20, 8);
        platform.Add<PlatformEffector>();
        var handler = hero.OneWayColliderHandler;
        handler.ForceIgnore(platform.Get<Collider>(), 5);
        Assert.True(handler.ContainsCol(platform.Get<Collider>()) && Physics.IsIgnored(hero.GetPhysCol(), platform.Get<Collider>()));
        // Switching the character off must end the ignoring at once. Otherwise it would still pass
        // through this platform when it is used again.
        hero.Object.Active = false;
        Assert.False(Physics.IsIgnored(hero.GetPhysCol(), platform.Get<Collider>()));
    }
}
