using Brondelix.Content;

/// Sounds that things make as they move and touch.
public class SoundTriggers : PlayTest
{
    readonly List<string> heard = new();
    readonly SceneObject thing = new("Thing") { Layer = Layers.Projectile };
    readonly RigidBody body;

    public SoundTriggers()
    {
        new SceneObject("Managers").With<EventManager>().With<DelayableManager>();
        Audio.EventFired += (name, on, _) => heard.Add(on == null || on == thing ? name : $"{name} on {on.Name}");
        body = thing.Add<RigidBody>();
        (body.GravityScale, body.Drag) = (0, 0);
        thing.Add<CircleCollider>().radius = 1;
    }

    static SceneObject Zone(float x) => new SceneObject("Zone") { Layer = Layers.LevelDesign, Transform = { Position = new(x, 0, 0) } }
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(10, 10), true));

    PlaySoundAndChangeVolume Loop(string group) => thing.Add<PlaySoundAndChangeVolume>(s => (s.soundGroup, s.volumeDependingOnSpeed) = (group, Curve.Line(0, 0, 10, 1)));

    static string Looping => string.Join(' ', Voices.All.Where(voice => !voice.IsFree && !voice.IsFading).Select(voice => voice.Group!.name).Order());

    [Theory]
    [InlineData(4, "soft", ""), InlineData(7, "hard", "rub"), InlineData(-1, "", "")]
    public void AContactSoundsByItsSpeedAndOnlyOnceForSeveralZones(float speed, string entered, string during)
    {
        GiveGroups("rub");
        thing.With<PlaySoundOnCollision>(p =>
        {
            (p.collisionEnter, p.collisionExit) = ([new() { soundName = "soft" }, new() { soundName = "hard", speed = 5 }], [new() { soundName = "gone" }]);
            (p.cooldown, p.duringContact) = (3, [new() { soundLoop = Loop("rub"), stopWhenVelocityUnder = 5 }]);
        });
        Zone(7);
        Zone(8);
        body.Velocity = new(speed, 0);
        Wait(1.2f);
        Assert.Equal((entered, during), (string.Join(' ', heard), Looping));
        if (speed < 0) return;
        body.Velocity = new(5.2f, 0);                   // too fast to stop the rubbing, and too slow to start it
        Wait(0.1f);
        Assert.Equal(during, Looping);
        body.Velocity = new(30, 0);
        Wait(0.6f);
        body.Velocity = -body.Velocity;                 // turns back, and is soon inside the zones again
        Wait(0.5f);
        Assert.Equal(($"{entered} gone", "rub"), (string.Join(' ', heard), Looping));
    }

    static void GiveGroups(params string[] names)
    {
        var library = new SoundLibrary { groups = [.. names.Select(name => new SoundGroup { name = name, loops = true, clips = [new() { samples = new short[4800], sampleCount = 4800 }] })] };
        library.OnLoaded();
    }

    [Fact]
    public void LoopsFollowTheSpeedAndTheTurn()
    {
        GiveGroups("air", "roll");
        thing.With<PlaySoundOnMovement>(p => p.soundLoops = [new() { soundLoop = Loop("air"), stopWhenVelocityUnder = 3 }])
            .With<PlaySoundDependingAngularVelocity>(p => p.soundLoops = [new() { soundLoop = Loop("roll"), stopWhenAngularVelocityUnder = 20 }]);
        Wait(0.1f);
        Assert.Equal("", Looping);
        (body.Velocity, body.AngularVelocity) = (new(5, 0), -90);
        Wait(0.1f);
        Assert.Equal(("air", 0.5f), (Looping, Voices.All.Single(voice => !voice.IsFree).Volume));
        (body.Velocity, body.AngularVelocity) = (default, 90);
        Wait(0.1f);
        Assert.Equal("roll", Looping);
        thing.Active = false;
        Wait(0.1f);
        Assert.Equal("", Looping);
    }

    [Theory]
    [InlineData(-20, 5, "low"), InlineData(-40, 5, "high"), InlineData(-5, 5, ""), InlineData(20, 5, ""), InlineData(20, -5, "low")]
    public void AThingThatLeansAsItMovesCreaksOnceForEachDirection(float angle, float speed, string told)
    {
        var horn = new SceneObject("Horn").With<SoundEventTarget>();
        thing.With<CustomSoundEventDependingOnRigidbody>(p =>
        {
            (p.checkVelocity, p.checkRotationOnThis, p.soundEventReceiver) = (body, horn.Transform, horn);
            p.allEvents = [new() { toPlay = "low", angle = 10 }, new() { toPlay = "high", angle = 30 }];
        });
        horn.Transform.LocalAngle = angle;
        body.Velocity = new(speed, 0);
        Wait(0.3f);
        Assert.Equal(told == "" ? [] : [$"{told} on Horn"], heard);
    }

    [Theory]
    [InlineData(false, "in out in out"), InlineData(true, "in out")]
    public void AThingSoundsWhenTheCameraComesAndGoes(bool onlyOnce, string told)
    {
        var camera = LevelCamera.Place(0, 0, "", (0, 0), (1, 0)).Get<PlayerCamera>();
        camera.Enabled = false;
        Zone(200).With<PlaySoundCameraTrigger>(p =>
        {
            (p.eventTarget, p.onlyOnce) = (PlaySoundCameraTrigger.EventTarget.GlobalSound, onlyOnce);
            (p.toPlayOnEnter, p.toPlayOnExit) = (["in"], ["out"]);
        });
        foreach (float x in new[] { 0f, 200, 0, 200, 0 })
        {
            camera.SetPosition(new(x, 0, -60));
            Wait(1.1f);
        }
        Assert.Equal(told, string.Join(' ', heard));
    }

    [Fact]
    public void ATaggedVisitorAndASharedValueTriggerSounds()
    {
        var horn = new SceneObject("Horn");
        Zone(8).With<CustomEventOnTrigger>(p => (p.eventName, p.eventTarget, p.needTag, p.neededTag) = ("met", horn, true, "Player"));
        horn.With<CustomEventWhenShaderGlobalValueChange>(p => (p.eventToLaunch, p.type) = ("cleared", CustomEventWhenShaderGlobalValueChange.Type.ChangeToZero));
        body.Velocity = new(10, 0);
        ShaderGlobals.Set("FogAlphaGlobal", 0.5f);
        Wait(1);
        Assert.Empty(heard);
        ShaderGlobals.Set("FogAlphaGlobal", 0);
        (thing.Tag, body.Velocity) = ("Player", new(-10, 0));
        Wait(1.2f);
        body.Velocity = new(10, 0);
        Wait(1);
        Assert.Equal(["cleared on Horn", "met on Horn"], heard);
    }

    [Fact]
    public void AnAnimationSoundsWithOneOfSeveralVoices()
    {
        SceneObject Voice(string name) => SceneBuilding.Template(name).With<SoundEventTarget>();
        thing.Active = false;
        thing.With<SoundEventReceiverV2>(p => (p.soundEventReceiverPrefabs, p.additionnalRandomAudioGo) = ([Voice("Feet")], [Voice("A"), Voice("B"), Voice("C")]));
        thing.Active = true;
        thing.Get<SoundEventReceiverV2>().Sound("Step");
        Assert.Equal(2, heard.Count);
        Assert.Equal("Step on Feet(Clone)", heard[0]);
        new SceneObject("Bare").Add<SoundEventReceiver>().FireSoundCustomEvent("");
        Assert.Equal("Bare on Bare", heard[2]);
    }
}
