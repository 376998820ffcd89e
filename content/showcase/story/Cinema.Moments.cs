namespace Brondelix.Content;

// Things that happen at an exact moment: on a beat of the music, or in the middle of a scene.
public sealed partial class Cinema
{
    readonly List<ScriptMachine> dancers = new();

    protected override void Make()
    {
        base.Make();
        Dance(Scenes.FindFirst<PlaylistController>().Object, new Sounding.Orchard());
    }

    // The apple slices hop one after the other, a beat apart, for as long as the tune plays.
    void Dance(SceneObject music, Sounding.Tune tune) => music.With<ActionsDependingOnAudioSourceTime>(t =>
    {
        (t.playlistControllerName, t.onlyTriggerIfSongName) = (music.Name, [tune.Name]);
        t.allCycles = [.. dancers.Select((dancer, i) => new ActionsDependingOnAudioSourceTime.MusicCycle
        {
            Name = $"Beat {i + 1}",
            startAtSecond = i * tune.BeatLength,
            duration = dancers.Count * tune.BeatLength,
            toDo = [dancer],
        })];
    });

    void InTime()
    {
        float x = Station(60, "In time", "they know the tune") + 14;
        for (int i = 0; i < 4; i++)
        {
            var slice = AnimatedAppleSlice(x + 9 * i);
            dancers.Add(Scripting.AddScript(slice).State("It hops", new PlayAnimatorState { gameObject = slice, stateToPlay = "Hop" }));
            dancers[^1].Enabled = false;
        }
    }

    // The camera flies along with the lantern, until the story tells it to let the lantern go.
    void LeftBehind()
    {
        float x = Station(130, "Left behind", "step on the plate") + 25;
        var light = At("Runaway", x + 10, 15, 0.4f).Child("Art", o => o.Scaled(0.5f, 0.5f).Drawn("orchard/things/lantern"));
        var story = new Storyboard("Runaway", 4);
        story.At(0).MoveCamera(World(x + 10, 11), 70);
        story.At(0, 4).MoveCamera(World(x + 90, 11), 70, Ease.Linear).Move(light, World(x + 90, 22), Ease.Linear);
        story.At(2).Activate(Place("Let go").Add<CinematicAction>());
        story.Trigger(zone: PlateZone("Runaway plate", x)).useMainCamera = true;
    }
}
