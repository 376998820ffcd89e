using Brondelix.Content;

/// Real cutscenes, watched and skipped.
public class RealCutscenes() : StoryTest("Cinema")
{
    [Fact]
    public void SkippingAtAnyMomentLeavesTheStageAsIfWatched()
    {
        Scenes.Load("Opening");
        var scene = Scenes.FindFirst<Cutscene>();
        GameLoop.RunFor(scene.length + 0.1);
        Assert.False(scene.IsPlaying);
        var watched = scene.tracks.ConvertAll(Now);
        for (float at = 0; at < scene.length; at += 0.1f)
        {
            scene.Play();
            GameLoop.RunFor(at, 1 / 30.0);
            scene.Skip();
            GameLoop.RunFrames(1);                  // distant scenery needs a frame to follow the camera
            Assert.Equal(watched, scene.tracks.ConvertAll(Now));
        }
    }

    static (Vector3, Vector3, bool, Color) Now(CutsceneTrack track) =>
        (track.target.Transform.Position, track.target.Transform.LocalScale, track.target.Active, track.target.Get<SpriteRenderer>() is { } drawn ? drawn.color : default);

    [Theory]
    [InlineData(null), InlineData(0.1f), InlineData(2.5f), InlineData(5f)]
    public void TheHeroWaitsForTheDialogAndThenTheGateIsOpen(float? skipAfter)
    {
        var scene = Scenes.FindFirst<Cutscene>();
        var gate = scene.tracks.Find(track => track.target.Name == "Gate").target.Transform;
        float closed = gate.Position.Y;
        GoTo(26);
        Until(() => scene.IsPlaying);
        Assert.True(CinematicManager.isInCinematic && Hero.WillNeverMove);
        if (skipAfter is { } seconds)
        {
            Wait(seconds);
            scene.Skip();
        }
        else
        {
            Until(() => Hud.DialogActive);
            Until(() => !Hud.DialogActive, 20);
            Assert.InRange(scene.ElapsedTime, 1.4f, 2.1f);
        }
        Until(() => !CinematicManager.isInCinematic, 9);
        Assert.Equal((closed + 38, false), (gate.Position.Y, Hero.WillNeverMove));
        Assert.False(Hud.DialogActive);
    }

    [Theory]
    [InlineData(true, false, 0), InlineData(false, false, 0), InlineData(false, true, 2)]
    public void TheCameraJumpsOnlyAtCuts(bool usesGameCamera, bool isCut, int jumps)
    {
        var trigger = Scenes.FindFirst<CinematicZoneTrigger>();
        (trigger.useMainCamera, trigger.cutTransitionsIn, trigger.cutTransitionsOut) = (usesGameCamera, isCut, isCut);
        EngineObject.DestroyNow(Scenes.FindFirst<CineEvent_Dialog_Actor>());
        var film = new List<Vector3>();
        for (int i = 0; i < 15 * 60; i++)
        {
            if (i == 3) Hero.SetPosition(LevelPart.World(26, 0.2f).WithZ(0));
            GameLoop.RunFrame(1 / 60.0);
            film.Add(Camera.Main.Transform.Position);
        }
        Assert.False(CinematicManager.isInCinematic);
        var steps = film.Zip(film.Skip(1), Vector3.Distance).ToList();
        Assert.Equal(jumps, Enumerable.Range(1, steps.Count - 2).Count(i => steps[i] > 1 + steps[i - 1] + steps[i + 1]));
    }

    [Fact]
    public void AChangeOfSceneEndsACutsceneCompletely()
    {
        int ends = 0;
        EventManager.AddListener(CustomMessage.CinematicEnd, _ => ends++);
        GoTo(26);
        Until(() => Hud.DialogActive);
        CinematicManager.StopCurrentCine();
        Assert.Equal((1, false, false), (ends, CinematicManager.isInCinematic, Hero.WillNeverMove));
        Wait(5);
        Assert.Equal((1, false), (ends, Scenes.FindFirst<Cutscene>().IsPlaying));
        Assert.Same(PlayerCamera.singleton.cameraComp, Camera.Main);
    }
}
