/// The last level has two tunes: one behind the scenery, and one for the Moth himself.
public class LastLevelsTunes : FlowTest
{
    sealed class Unpacking : SoundOutput
    {
        public readonly List<string> Songs = new();

        public override void Prepare(AudioClip clip) => Songs.Add(clip.Name);
    }

    /// To unpack a tune takes a second, in which players would hear nothing.
    [Fact]
    public void TheMothsTuneIsReadyBeforeHisFightBegins()
    {
        Resources.LoadRequired<SoundLibrary>("Sounds");
        Boot();
        Visit("MFBoss");
        GameLoop.RunFor(2);
        Resources.FreeUnused();                     // as the loading screen does
        var output = new Unpacking();
        Audio.Output = output;
        Audio.Fire(Scenes.FindFirst<BossFight>().musicEvent);
        Assert.Equal("Moth1", PlaylistController.Main.CurrentSong.Name);
        Assert.Empty(output.Songs);
    }

    [Fact]
    public void ThePageOfTunesPlaysHisTune()
    {
        Boot();
        SaveManager.GetSavedData().infoPerScene.Add(new() { scene = "MFBoss", levelIsDone = true });
        Visit("Orchard");
        GameLoop.RunFor(1);
        Press(KeyCode.Escape);
        PlayerUI.Current.MusicModeListButtonDone();
        Assert.True(GameLoop.RunUntil(static () => Scenes.FindFirst<TunesUI>() != null, 5));
        GameLoop.RunFor(2);
        Press(KeyCode.Right);
        Press(KeyCode.Enter);
        GameLoop.RunFor(2);
        Assert.Equal("Moth1", Scenes.FindFirst<TunesUI>().player.CurrentSong.Name);
    }
}
