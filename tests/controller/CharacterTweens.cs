/*
 * Tests routines that change a character over several frames, and helpers that pick characters by
 * their place. Pushes and blinking run on the hero through Run; the turn goes to
 * FixedUpdateRoutine, which the test first adds to the scene. Where speed or angle is measured,
 * the state machine is off, so that the hero's own movement doesn't mix with the result.
 */
using RaskoToTavikLib;

/// A character is pushed, turned or recoloured for a while, and finds other characters nearby.
public class CharacterTweens : BodyTest
{
    [Theory]
    [InlineData(0, false, 1)]
    [InlineData(0.11f, false, 7)]
    [InlineData(0.11f, true, 7)]
    public void APushLastsItsTimeWithoutPressingIntoTheGround(float duration, bool onGround, int pushes)
    {
        hero.stateMachine.Enabled = false;
        (hero.RigidB2D.Drag, hero.RigidB2D.Mass) = (0, 1);
        hero.IsGrounded = onGround;
        // The probe would find no floor here and undo the value set above.
        hero.GroundCheckComp.Enabled = false;
        hero.Run(RaskoToTavikAnimation.ApplyForce(hero, new(50, -50), duration, null, true));
        for (int i = 0; i < 20; i++) GameLoop.RunFrame(Clock.Step);
        // Without drag and at mass 1, one push of 50 adds 50 * Clock.Step = 1 to the speed, so the
        // speed counts the pushes. Even a duration of 0 gives one. On the ground the downward part
        // is dropped.
        Assert.Equal(new Vector2(pushes, onGround ? 0 : -pushes), hero.RigidB2D.Velocity, (a, b) => Vector2.Distance(a, b) < 0.01f);
    }

    [Theory]
    [InlineData(0.25f, 90)]
    [InlineData(2, 45)]
    public void ATurnByPhysicsStepsIsHeldForASecond(float seconds, float angle)
    {
        hero.stateMachine.Enabled = false;
        new SceneObject("Steps").Add<FixedUpdateRoutine>();
        var turn = new RaskoToTavikAnimation.ChangeRotationRoutineParameters { toRot = hero, endRot = Angles.PlaneRotation(90), timeToRot = seconds };
        FixedUpdateRoutine.AddRoutine(new(RaskoToTavikAnimation.ChangeRotationRoutine, turn));
        // Longer than both turns. The one of 0.25 s is complete at 90 degrees; the one of 2 s has
        // done half its way after the first second and stays at 45.
        Wait(3);
        Assert.Equal(angle, hero.GetRigidBody2DRotation(), 1.5f);
    }

    [Fact]
    public void ALookBlinksAndThenEnds()
    {
        GlobalParam.ShaderPresetList = new() { presets = [new() { Name = "Hit" }] };
        var looks = hero.Object.Add<PixelShaderPresets>();
        hero.Run(RaskoToTavikAnimation.IntermitentColors(looks, "Hit", 0.05f, 0.05f, 0.3f));
        var seen = "";
        for (int i = 0; i < 40; i++)
        {
            // Three frames are 0.05 s, as long as one phase of the blinking. The 14 samples span
            // about 0.65 s, so the last four fall well after its end at 0.3 s.
            if (i % 3 == 0) seen += looks.IsApplied("Hit") ? "x" : ".";
            Frame();
        }
        Assert.StartsWith("xx", seen);
        Assert.Contains("x.", seen);
        Assert.Contains(".x", seen);
        Assert.EndsWith("....", seen);
        bool ended = false;
        // Without a skeleton there is nothing to fade, yet the callback must come at once and not
        // after 5 s, or whoever waits for it would hang.
        hero.Run(RaskoToTavikAnimation.FadeAlphaSkeleton((SkeletonRenderer)null, 0, 1, 5, () => ended = true));
        Assert.True(ended);
    }

    [Fact]
    public void AHeroGrabsEnemiesFirstAndReachesLessFarBehind()
    {
        var me = hero.Object.Add<PlayerControllerCustom>();
        (me.grabXMaxDistance, me.grabYMaxDistance) = (10, 10);
        me.OnWake();
        Custom2DController rival = Make(new(3, 0, 0)), near = Make(new(6, 0, 0)), behind = Make(new(-6, 0, 0)), far = Make(new(30, 0, 0));
        near.isPlayer = behind.isPlayer = far.isPlayer = false;
        // The rival at 3 is closer than the enemy at 6, but he is a player, and enemies go first.
        Assert.Equal(near, RaskoToTavikGeometry.GetClosestControllerPrioEnemy([far, rival, behind, near], me));
        // The enemy at -6 is within 10 units but behind the hero, where the reach is shorter, so
        // the rival is left.
        Assert.Equal(rival, RaskoToTavikGeometry.GetClosestControllerPrioEnemy([far, behind, rival], me));
        near.Invisible = true;
        Assert.Null(RaskoToTavikGeometry.GetClosestControllerPrioEnemy([far, behind, near], me));

        List<Custom2DController> all = [far, behind, rival];
        RaskoToTavikGeometry.SortControllersClosest(all, Vector3.Zero);
        Assert.Equal([rival, behind, far], all);
        Assert.Equal(rival, RaskoToTavikPath.WhoIsFarthestAndClosest([new(-10, 0), new(10, 0)], [behind, rival]));
        int left = 5, right = 5;
        // The list is now sorted as 3, -6, 30, so the leftmost has index 1 and the rightmost index
        // 2. The starting values of 5 must be overwritten.
        RaskoToTavikGeometry.GetMinAndMaxXindex(all, ref left, ref right);
        Assert.Equal((1, 2), (left, right));
    }
}
