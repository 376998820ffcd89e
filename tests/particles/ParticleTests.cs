public class ParticleTests : GameTest
{
    static ParticleSystem Make(Transform above = null)
    {
        var system = new SceneObject("Effect", above).Add<ParticleSystem>();
        (system.rate, system.lifetime, system.loops, system.duration) = (50, 0.5f, false, 1);
        return system;
    }

    [Fact]
    public void AnEffectPlaysOnceAndEnds()
    {
        var system = Make();
        GameLoop.RunFor(0.4);
        Assert.InRange(system.Count, 18, 21);
        GameLoop.RunFor(0.5);
        Assert.InRange(system.Count, 23, 26);
        GameLoop.RunFor(0.3);
        Assert.True(system.IsPlaying && system.IsAlive());
        GameLoop.RunFor(0.5);
        Assert.True(system.IsStopped && !system.IsAlive() && system.Count == 0);
        system.Play();
        GameLoop.RunFor(0.2);
        Assert.InRange(system.Count, 8, 11);
    }

    [Fact]
    public void BurstsComeAtTheirTimesInEveryRound()
    {
        var system = Make();
        (system.rate, system.loops, system.lifetime) = (0, true, 100);
        system.bursts = [new(0, 3), new(0.5f, 2, 2, 0.2f)];
        GameLoop.RunFor(0.1);
        Assert.Equal(3, system.Count);
        GameLoop.RunFor(0.8);
        Assert.Equal(7, system.Count);
        GameLoop.RunFor(0.3);
        Assert.Equal(10, system.Count);
        system.emits = false;
        GameLoop.RunFor(1);
        Assert.Equal(10, system.Count);
    }

    [Fact]
    public void SteadyEffectsPauseOffScreenAndAreThereAtOnce()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(1000, 0, -10);
        var system = Make();
        (system.loops, system.startSpeed) = (true, 1);
        GameLoop.RunFor(3);
        var (count, time) = (system.Count, system.Time);
        GameLoop.RunFor(0.3);
        Assert.Equal((count, time), (system.Count, system.Time));
        Assert.InRange(count, 23, 26);

        camera.Transform.Position = new(0, 0, -10);
        GameLoop.RunFrames(1);
        Assert.True(system.IsInView);
        GameLoop.RunFor(0.1);
        Assert.NotEqual(time, system.Time);
        camera.Transform.Position = new(1000, 0, -10);
        GameLoop.RunFor(3);
        system.Stop();
        GameLoop.RunFor(1);
        Assert.False(system.IsAlive());                                 // so code that waits for its end can go on
    }

    [Fact]
    public void RareDropsGoOnFalling()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new(0, 0, -10);
        var system = Make();
        (system.loops, system.rate, system.lifetime) = (true, 0.5f, 0.2f);
        GameLoop.RunFor(7);
        Assert.True(GameLoop.RunUntil(() => system.Count > 0, 3));
    }

    [Fact]
    public void PausingAndStoppingReachTheSystemsBelow()
    {
        var system = Make();
        var below = Make(new SceneObject("Between", system.Transform).Transform);
        GameLoop.RunFor(0.2);
        system.Pause();
        int count = below.Count;
        GameLoop.RunFor(2);
        Assert.Equal((count, true), (below.Count, below.IsPaused));
        system.Play();
        system.Stop(clear: true);
        Assert.True(below.IsStopped && below.Count == 0 && !system.IsAlive());
    }

    [Fact]
    public void AnEffectCanBeAdvancedByHandWhileTimeStandsStill()
    {
        var system = Make();
        GameLoop.RunFor(0.1);
        Clock.Scale = 0;
        int count = system.Count;
        GameLoop.RunFor(0.2);
        Assert.Equal(count, system.Count);
        for (int i = 0; i < 10; i++) system.Advance(0.02f);
        Assert.InRange(system.Count, count + 9, count + 11);
        for (int i = 0; i < 100; i++) system.Advance(0.02f);
        Assert.False(system.IsAlive());                                 // it doesn't begin again by itself
    }

    [Fact]
    public void ParticlesInTheWorldStayBehind()
    {
        var system = Make();
        (system.inWorldSpace, system.startSpeed, system.radius, system.startSize) = (true, 0, 0, 0);
        GameLoop.RunFor(0.1);
        system.Transform.Position = new(100, 0, 0);
        GameLoop.RunFor(0.1);
        Assert.InRange(system.Bounds.Size.X, 90, 101);
        system.inWorldSpace = false;
        Assert.InRange(system.Bounds.Min.X, 90, 110);
    }

    [Fact]
    public void PlayingEffectsAllocateNothing()
    {
        new SceneObject("Camera").Add<Camera>().Transform.Position = new(0, 0, -50);
        var system = Make();
        (system.loops, system.wander, system.gravity) = (true, Vector3.One, new(0, -1, 0));
        (system.sizeOverLife, system.colorOverLife) = (Curve.Line(0, 1, 1, 0), Gradient.Between(Color.White, Color.Clear));
        var trail = system.Object.Add<TrailRenderer>();
        Move(200);
        Assert.Equal(0, Allocated.By(() => Move(100)));
        Assert.True(trail.Bounds.Size.X > 1);

        void Move(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                system.Transform.Position = new(MathF.Sin(i * 0.1f) * 5, 0, 0);
                GameLoop.RunFrame(0.02);
            }
        }
    }
}
