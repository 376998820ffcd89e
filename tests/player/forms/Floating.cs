/// Borrak as a balloon, Yestin as a paper bird: forms that a level gives.
public class Floating : YardTest
{
    static TransformationManager Forms => Live.TransformationManager;

    /// Steps up to the place that changes the hero, and uses it.
    static void Begin()
    {
        Live.SetPosition(Live.GetPosition() + new Vector3(7, 0, 0));
        GameLoop.RunFor(0.3);
        Tap(KeyCode.L);
        Until(() => Forms.IsInTransitionTransform_In);
    }

    static (PlayerControllerCustom hero, object whole) Change(int who, string station)
    {
        Enter(who, station);
        var (hero, whole) = (Live, Condition(Live));
        Begin();
        Until(() => Forms.IsTransformed);
        Until(() => !Forms.IsInTransitionTransform_In && Live.EnableInputs, 1);
        return (hero, whole);
    }

    static void Ends(PlayerControllerCustom hero, object whole)
    {
        Until(() => Live == hero, 2);
        Until(() => hero.IsGrounded);
        GameLoop.RunFor(0.6);
        Assert.Equal(whole, Condition(hero));
        Assert.Equal((0, 1), (Forms.TransformationIndex, PlayerNetSpawner.SpawnedPlayers.Count(each => each != null && !each.Invisible)));
    }

    [Fact]
    public void TheBalloonRisesByItselfAndEachKickLiftsAndShrinksIt()
    {
        var (hero, whole) = Change(Borrak, "Fizz");
        float low = At.Y;
        GameLoop.RunFor(1);
        float risen = At.Y - low;
        Assert.InRange(risen, 3, 9);
        Tap(KeyCode.Space);
        GameLoop.RunFor(0.95);
        Assert.True(At.Y - low - risen > risen + 3 && Live.ScaleRatio.value < 0.96f);
        Tap(KeyCode.J);
        Ends(hero, whole);
    }

    [Theory]
    [InlineData(Borrak, "Fizz"), InlineData(Yestin, "Folded")]
    public void OnlyOneBodyIsShownInEachFrame(int who, string station)
    {
        Enter(who, station);
        var forms = Forms;
        Begin();
        for (int frame = 0; frame < 5 * 60; frame++)
        {
            if (frame == 3 * 60) Live.GoOutOfTransformation();
            GameLoop.RunFrame(1 / 60.0);
            Assert.Single(forms.Controllers, body => body.customAnimator.MeshRenderer is var mesh && mesh.IsOnAndActive && mesh.SharedMesh is { Vertices.Length: > 0 });
        }
        Assert.False(forms.IsTransformed);
    }

    [Fact]
    public void AHitBurstsTheBalloon()
    {
        var (hero, whole) = Change(Borrak, "Fizz");
        Live.SendMessageToStateMachine(PlayerStateMachineMessage.ReceivedHit, null);
        Ends(hero, whole);
    }

    [Fact]
    public void TheBirdSinksUnlessSheFlapsAndLandsAsHerself()
    {
        var (hero, whole) = Change(Yestin, "Folded");
        Tap(KeyCode.Space);
        GameLoop.RunFor(0.3);
        Tap(KeyCode.Space);
        GameLoop.RunFor(0.3);
        float high = At.Y;
        Assert.True(high > hero.GetPosition().Y + 6);
        GameLoop.RunFor(0.6);
        Assert.True(At.Y < high);
        Press(KeyCode.A);
        GameLoop.RunFrames(3, 1 / 60.0);
        Assert.True(Live.GetSpriteDirection() < 0 && Live.RigidB2D.Velocity.X < 0);
        Release(KeyCode.A);
        Ends(hero, whole);
        Assert.False(Forms.inputTransformationControl);
    }

    [Theory]
    [InlineData(Borrak, "Fizz", 0.1), InlineData(Borrak, "Fizz", 0.7), InlineData(Borrak, "Fizz", 2), InlineData(Yestin, "Folded", 0.1), InlineData(Yestin, "Folded", 0.5), InlineData(Yestin, "Folded", 2)]
    public void ATransformationCutShortLeavesAWholeHero(int who, string station, double after)
    {
        Enter(who, station);
        var (hero, whole) = (Live, Condition(Live));
        Begin();
        GameLoop.RunFor(after);
        hero.GoOutOfTransformationInstant();
        Ends(hero, whole);
    }
}
