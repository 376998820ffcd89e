using Brondelix.Content;

/// A cutscene by itself: a hat falls, a lantern goes out, and an event is triggered.
public class CutsceneTests : GameTest
{
    class Heard : CutsceneEvent
    {
        public Action told = () => { };
        public override void Trigger() => told();
    }

    readonly Storyboard story;
    readonly SceneObject hat, lantern;
    readonly List<string> log = new();

    Cutscene Scene => story.Cutscene;

    public CutsceneTests()
    {
        (story, hat, lantern) = (new("Story", 4), SceneBuilding.Place("Hat", 0, 10), SceneBuilding.Place("Lantern"));
        story.At(1, 3).Move(hat, new(0, 2), Ease.Linear);
        story.At(3).Hide(lantern);
        story.At(2).AddEvent<Heard>(e => e.told = () => log.Add($"{hat.Transform.Position.Y} {lantern.Active}"));
        story.At(3.5f).AddEvent<Heard>(e => e.told = () => log.Add($"{hat.Transform.Position.Y} {lantern.Active}"));
        Scene.Finished += (sender, _) => log.Add(ReferenceEquals(sender, Scene) ? "end" : "?");
    }

    [Theory]
    [InlineData(60, 1), InlineData(12, 1), InlineData(60, 4), InlineData(60, 0.3f)]
    public void EverythingHappensOnTimeAtAnyFrameRate(int rate, float scale)
    {
        Clock.Scale = scale;
        Scene.Play();
        GameLoop.RunFor(3.9 / scale, 1.0 / rate);
        Assert.Equal(["6 True", "2 False"], log);
        GameLoop.RunFor(0.4 / scale, 1.0 / rate);
        Assert.Equal(("end", false, 0), (log[^1], Scene.IsPlaying, Scene.ElapsedTime));
    }

    [Fact]
    public void APausedSceneCarriesOnAndAStoppedOneReportsNothing()
    {
        story.At(2.5f).AddEvent<Heard>(e => e.told = Scene.Pause);
        Scene.Play();
        GameLoop.RunFor(5);
        Assert.Equal((2.5f, 4), (Scene.ElapsedTime, hat.Transform.Position.Y));
        Scene.Play();
        GameLoop.RunFor(0.25);
        Assert.Equal(3, hat.Transform.Position.Y, 0.1f);
        Scene.Stop();
        GameLoop.RunFor(3);
        Assert.Equal(["6 True"], log);
        Scene.Play();
        Assert.Equal(10, hat.Transform.Position.Y);
    }

    [Theory]
    [InlineData(0), InlineData(2.2f)]
    public void SkippingASceneOrSwitchingItOffFinishesIt(float after)
    {
        Scene.Play();
        GameLoop.RunFor(after);
        if (after > 0) Scene.Object.Active = false;
        else Scene.Skip();
        Assert.Equal(["6 True", "2 False", "end"], log);
        Assert.Equal((2, false), (hat.Transform.Position.Y, lantern.Active));
    }

    [Fact]
    public void ADestroyedSceneOnlyReportsItsEnd()
    {
        Scene.Play();
        GameLoop.RunFor(1);
        EngineObject.DestroyNow(Scene.Object);
        Assert.Equal(["end"], log);
    }

    [Fact]
    public void ACinematicWithoutHeroesEndsWithItsTimeLine()
    {
        new SceneObject("Managers").With<EventManager>().With<DelayableManager>().With<CinematicManager>();
        CinematicManager.StartCinematic(Scene, story.Camera, true, true, 0, 0, null, null, false, true, null, true);
        GameLoop.RunFor(3.9);
        Assert.True(CinematicManager.isInCinematic);
        GameLoop.RunFor(0.2);
        Assert.Equal((false, "end"), (CinematicManager.isInCinematic, log[^1]));
    }

    [Fact]
    public void ScriptsAndObjectsHearOfACutscene()
    {
        var heard = new List<string>();
        Audio.EventFired += (name, on, _) => heard.Add($"{name} {on!.Name}");
        var script = new SceneObject("Script").Add<ScriptMachine>();
        script.states = [new() { name = "Waits", transitions = { ["Now"] = "Goes" } }, new() { name = "Goes" }];
        script.Restart();
        hat.With<SoundEventTarget>().Child("Ribbon", ribbon => ribbon.With<SoundEventTarget>());
        story.At(1).AddEvent<CineEvent_FSM_Event>(e => (e.targets, e.eventName) = ([null, script], "Now"))
            .AddEvent<CineEvent_PlayCustomEvents>(e => (e.target, e.toPlay) = (hat.Transform, ["Rustle"]));
        Scene.Play();
        GameLoop.RunFor(1.1);
        Assert.Equal(("Goes", "Rustle Hat, Rustle Ribbon"), (script.StateName, string.Join(", ", heard)));
        Scene.Stop();
        Scene.Skip();
        Assert.Equal(2, heard.Count);
    }

    [Fact]
    public void ACutsceneMakesNoGarbage()
    {
        Scene.Play();
        GameLoop.RunFor(1.2);
        Assert.Equal(0, Allocated.By(() => GameLoop.RunFrames(10, 1 / 60.0)));
    }

    [Fact]
    public void AThingThatIsStillMovingCantBeSentElsewhere() =>
        Assert.Contains("until 3 s", Assert.Throws<ContentException>(() => story.At(2).Move(hat, default)).Message);
}
