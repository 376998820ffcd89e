using Brondelix.Content;
using static Sounds;

/// Songs, their layers and their ambient sounds, and scripts that keep time with them.
public class Playlists : ContentTest
{
    const int Rate = 48000;

    readonly PlaylistController music;

    public Playlists()
    {
        Build(pack =>
        {
            pack.AddResource("Music/Two", new Playlist { songs = [Clip("First", 3), Clip("Second", 2)], fade = 0.5f });
            pack.AddResource("Music/Level", new Playlist { songs = [Clip("Tune", 11)], layers = [Clip("Drums", 11)], ambience = Clip("Crickets", 3) });
        });
        Audio.Add(new SoundLibrary
        {
            events = [.. Brondelix.Content.Sounding.Music.Events, new() { name = "Two", playlist = "Two" }, new() { name = "Level", playlist = "Level" }],
        });
        music = new SceneObject("Music").Add<PlaylistController>();
    }

    static float Drums => Voices.All.Single(voice => voice.Layers.Length > 0).LevelOf(0);

    [Fact]
    public void MusicReportsItsSongAndSample()
    {
        Audio.Fire("Two");
        Clock.Scale = 0;                 // music goes on in a halted game
        GameLoop.RunFor(1);
        Assert.Equal(("First", Rate), (music.CurrentSong!.Name, music.ActiveSource!.SamplePosition));
        Audio.Mixer.Set("MusicPitch", 2);
        GameLoop.RunFor(0.5);
        Assert.Equal(2 * Rate, music.ActiveSource.SamplePosition);
        Audio.Mixer.Set("MusicPitch", 1);
        GameLoop.RunFor(0.7);
        Assert.Equal("Second", music.CurrentSong.Name);
        Audio.Fire("Two");
        GameLoop.RunFor(1.7);
        Assert.Equal("First", music.CurrentSong.Name);
        Audio.Fire("Menu_Main_Music_Stop");
        GameLoop.RunFor(1.1);
        Assert.Null(music.CurrentSong);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void AFightTurnsItsLayerUpQuicklyAndDownSlowly()
    {
        Audio.Fire("Level");
        foreach (var (fired, seconds, heard) in new[] { ("", 2, 0), ("StartWave1", 0.26, 0.52), ("", 12, 1), ("EndWaves", 2, 0.5), ("", 2.1, 0), ("StartWave1", 1, 1) })
        {
            Audio.Fire(fired, music.Object);
            GameLoop.RunFor(seconds);
            Assert.Equal(heard, Drums, 0.03);
        }
        Audio.Fire("Game_Map_Loading");
        GameLoop.RunFor(1.1);
        Audio.Fire("Level");
        GameLoop.RunFor(1);
        Assert.Equal(0, Drums);
    }

    [Fact]
    public void TheAmbienceStaysWhileTheMusicIsDownAndGoesWithItsPlaylist()
    {
        Audio.Fire("Level");
        GameLoop.RunFor(4);
        Assert.Equal("Crickets Tune", Heard());
        Audio.Fire("Menu_Main_Music_Mix_Off");
        GameLoop.RunFor(0.6);
        Assert.Equal("Crickets", Heard());
        Audio.Fire("Two");
        GameLoop.RunFor(0.5);
        Assert.Equal("Crickets First", Heard());
        GameLoop.RunFor(0.6);
        Assert.Equal("First", Heard());
    }

    /// Records the song's position, in seconds, whenever the script begins.
    class Script : ScriptMachine
    {
        public readonly List<float> begun = new();

        protected override void Begin() => begun.Add(MathF.Floor((float)PlaylistController.Find("Music").ActiveSource.SamplePosition / Rate * 10) / 10);
    }

    Script Timed(Action<ActionsDependingOnAudioSourceTime, ScriptMachine[]> plan)
    {
        music.Object.Active = false;
        var script = music.Object.Add<Script>();
        var timed = music.Object.Add<ActionsDependingOnAudioSourceTime>(t => (t.playlistControllerName, t.onlyTriggerIfSongName) = ("Music", ["Tune"]));
        plan(timed, [null, script]);
        timed.PreProcessFSM();
        music.Object.Active = true;
        Audio.Fire("Level");
        return script;
    }

    [Theory]
    [InlineData(4, 2, 1, new float[] { 0, 2, 4, 6, 0 })]
    [InlineData(0.5f, 3, -1, new[] { 0.5f, 3.5f, 6.5f, 9.5f, 0.5f })]
    public void ACycleKeepsItsBeatWhenTheSongRepeats(float start, float apart, int most, float[] beats)
    {
        var script = Timed((timed, toDo) => timed.allCycles = [new() { startAtSecond = start, duration = apart, maxIteration = most, toDo = toDo }]);
        GameLoop.RunFor(12);
        Assert.Equal(beats, script.begun);
        Assert.True(script.IsRunning);
    }

    [Fact]
    public void AOneShotComesOnceInEachRoundOfItsSongUnlessItIsMissed()
    {
        var script = Timed((timed, toDo) => timed.allOneShotEvents = [new() { startAtSecond = 1, toDo = toDo }]);
        GameLoop.RunFor(13);
        Assert.Equal([1, 1], script.begun);
        Audio.Fire("Two");
        GameLoop.RunFor(2);
        Audio.Fire("Level");
        GameLoop.RunFor(2);
        Assert.Equal([1, 1, 1], script.begun);

        GameLoop.RunFor(9.5);
        PauseManager.IsPaused = true;
        GameLoop.RunFor(1);
        PauseManager.IsPaused = false;
        GameLoop.RunFor(1);
        Assert.Equal(3, script.begun.Count);
    }
}
