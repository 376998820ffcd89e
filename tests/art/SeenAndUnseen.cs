using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

public class SeenAndUnseen : GameTest
{
    readonly Transform eye;

    public SeenAndUnseen() => eye = Place("Camera", 0, 0, -30).Tagged("MainCamera").With<Camera>().Transform;

    // Makes a thing with a component of the type `T`, as in a built level. With `hasUpdater`, an updater runs the component; without it, a routine does.
    static T Prepared<T>(bool hasUpdater, Action<T> set) where T : UpdateOnVisible, new()
    {
        var template = Template("Thing").Child("Left", o => o.At(-1, 0).Drawn("finds/oil")).Child("Right", o => o.At(1, 0).Drawn("finds/oil")).With(set);
        template.Get<T>().AddDependencies(true);
        if (hasUpdater) template.Get<T>().InitUpdater();
        return EngineObject.Copy(template).Get<T>();
    }

    void Look(bool at)
    {
        eye.Position = new(at ? 0 : 1000, 0, -30);
        GameLoop.RunFrames(2);
    }

    [Theory, InlineData(true, true), InlineData(false, true), InlineData(true, false)]
    public void AWobbleStopsOffScreenAndCarriesOnFromThere(bool hasUpdater, bool byRenderers)
    {
        var wobble = Prepared<BrownianMotion>(hasUpdater, w => (w.positionFrequency, w.getAllRenderer) = (1, byRenderers));
        string told = "";
        (wobble._OnBecameVisible, wobble._OnBecameInvisible) = (() => told += "+", () => told += "-");
        Look(at: true);
        GameLoop.RunFor(0.4);
        Look(at: false);
        var left = wobble.Transform.Position;
        GameLoop.RunFor(0.5);
        Assert.Equal(left, wobble.Transform.Position);
        Look(at: true);
        Assert.InRange(Vector3.Distance(left, wobble.Transform.Position), 1e-5f, 0.4f);
        Assert.Equal("+-+", told);
    }

    [Fact]
    public void HangingThingsRestOffScreenWithoutFallingBehind()
    {
        Transform Leaf(float y) => Place("Leaf", 0, y).Drawn("finds/oil").With<Sway>(s => (s.seconds, s.phase) = (1, 0)).Transform;
        Transform unseen = Leaf(0), watched = Leaf(1000);
        Place("Second camera", 0, 1000, -30).With<Camera>();
        Look(at: false);
        GameLoop.RunFor(1.5);
        float left = unseen.Angle;
        GameLoop.RunFor(0.3);
        Assert.Equal(left, unseen.Angle);
        for (int i = 0; i < 2; i++)
        {
            eye.Position = new(0, 0, -30);
            GameLoop.RunFrames(1);
            Assert.Equal(watched.Angle, unseen.Angle);
        }
        Look(at: false);
        unseen.Get<Sway>().Enabled = false;
        Look(at: true);
        Assert.False(unseen.Get<Sway>().Enabled);                       // a component that was switched off before stays off
    }

    [Fact]
    public void AWobbleThatNeverRestsCarriesOnAfterItsParentWasOff()
    {
        var wobble = Prepared<BrownianMotion>(false, w => w.always = true);
        var parent = Place("Parent");
        wobble.Transform.SetParent(parent.Transform);
        Look(at: false);
        (parent.Active, parent.Active) = (false, true);
        var before = wobble.Transform.Position;
        GameLoop.RunFor(0.3);
        Assert.NotEqual(before, wobble.Transform.Position);
    }

    [Fact]
    public void AHitJoltsARockingThingForOneFrame()
    {
        var rocker = Prepared<AnimateRotate>(true, r => (r.customPivotEnable, r.pivot) = (true, new(0, -2, 0)));
        Look(at: true);
        rocker.AddForce(new(-1000, 0));
        GameLoop.RunFrames(1);
        Assert.Equal(-1, rocker.Transform.Position.X, 0.01f);       // the hit turns the thing by 30 degrees around a point 2 units below it, which moves it 1 unit to the left
        GameLoop.RunFrames(1);
        Assert.Equal(0, rocker.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void AFollowerLiesOnTheSlopeAndHidesWithoutGround()
    {
        Place("Slope").Turned(30).OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(20, 2), new(0, -1)));
        var above = Place("Above", 3, 8).Transform;
        var shadow = Place("Shadow").Drawn("finds/oil").With<FollowGround>(f => (f.raycastOrigin, f.toDesactivateIfNoHit) = (above, [f.Get<SpriteRenderer>()]));
        GameLoop.RunFor(0.5);
        Assert.Equal(30, shadow.Transform.Angle, 0.1f);
        Assert.Equal(MathF.Sqrt(3), shadow.Transform.Position.Y, 0.1f);
        above.Position = new(50, 8, 0);
        GameLoop.RunFrames(1);
        Assert.False(shadow.Get<SpriteRenderer>().Enabled);
    }
}
