/// Tests which clips players hear. No sound card is needed, because clips play at their normal speed even without one.
public class Sounds : GameTest
{
    const int Rate = 48000;

    internal static AudioClip Clip(string name, float seconds) => new() { Name = name, sampleCount = (int)(seconds * Rate), samples = new short[(int)(seconds * Rate)] };

    static SoundGroup Group(string name, float seconds, bool loops = false, int most = 4) =>
        new() { name = name, clips = [Clip(name, seconds)], loops = loops, pitchSpread = 0, limit = most };

    public Sounds() => Audio.Add(new SoundLibrary
    {
        groups = [Group("Knock", 0.5f), Group("Roll", 0.3f, loops: true), Group("Tick", 1, most: 2), Group("Own", 1)],
        events =
        [
            new() { name = "Knock", groupsToPlay = ["Knock"] }, new() { name = "Tick", groupsToPlay = ["Tick"] },
            new() { name = "Roll_Start", groupsToPlay = ["Roll"] }, new() { name = "Roll_Stop", groupsToStop = ["Roll"], fade = 0.1f },
        ],
    });

    /// The names of the clips that sound now, loud enough to be heard.
    internal static string Heard() =>
        string.Join(' ', Voices.All.Where(voice => voice.Clip != null && voice.Left + voice.Right > 0.001f).Select(voice => voice.Clip!.Name).Order());

    [Fact]
    public void EventSoundsAsLongAsItsClip()
    {
        Audio.Fire("Knock", new SceneObject("door"));
        Audio.Fire("", new SceneObject("door"));
        Audio.Fire("NobodyKnowsThis");
        GameLoop.RunFor(0.48);
        Assert.Equal("Knock", Heard());
        GameLoop.RunFor(0.06);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void LoopRunsOnItsObjectUntilItsStop()
    {
        SceneObject left = new("left"), right = new("right");
        Audio.Fire("Roll_Start", left);
        Audio.Fire("Roll_Start", left);
        Audio.Fire("Roll_Start", right);
        GameLoop.RunFor(2);
        Assert.Equal("Roll Roll", Heard());
        Audio.Fire("Roll_Stop", left);
        GameLoop.RunFor(0.14);
        Assert.Equal("Roll", Heard());
        right.Active = false;            // as if it went back to its pool
        GameLoop.RunFor(0.2);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void FollowedLoopTakesItsVolumeEachFrame()
    {
        var ball = new SceneObject("ball");
        var roll = Audio.Play("Roll", ball, 0.5f);
        roll.Volume = 0.25f;
        GameLoop.RunFrames(1);
        Assert.Equal(0.25f, Voices.All[0].Left, 1e-4);
        Audio.Stop("Roll", ball);
        Assert.False(roll.IsPlaying);
        roll.Volume = 1;
        GameLoop.RunFrames(1);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void TooManyOfOneKindReplaceTheOldest()
    {
        for (int i = 0; i < 6; i++)
        {
            Audio.Fire("Tick");
            GameLoop.RunFor(0.06);
        }
        Assert.Equal("Tick Tick", Heard());
    }

    [Fact]
    public void ReceiversPlaySoundsOfTheirOwn()
    {
        var root = new SceneObject("hero");
        var child = new SceneObject("feet", root.Transform);
        child.Add<SoundEventTarget>().events = [new() { name = "Knock", groupsToPlay = ["Own"] }];
        Audio.Fire("Knock", root);
        Assert.Equal("Knock", Heard());
        Audio.FireBelow("Knock", root);
        Assert.Equal("Knock Own", Heard());
        child.Active = false;
        Audio.FireBelow("Tick", root);
        Assert.Equal("Knock Own", Heard());
        Assert.True(Audio.Exists("Tick") && !Audio.Exists("Tock"));
    }

    [Theory]
    [InlineData("SFX", -6.0206f, 0.5f)]
    [InlineData("SFX", -120, 0)]
    [InlineData("Music", -120, 1)]
    public void DeskSetsTheVolumeInDecibels(string parameter, float decibels, float heard)
    {
        new AudioMixer().Set(parameter, decibels);
        Assert.Equal(decibels, Audio.Mixer.Get(parameter));
        Audio.Fire("Knock");
        GameLoop.RunFrames(1);
        Assert.Equal(heard, Voices.All[0].Left, 1e-4);
    }

    [Fact]
    public void ListenerHearsWhereItIs()
    {
        var rig = new SceneObject("rig").Add<AudioListener>();
        var bird = new SceneObject("bird");
        bird.Transform.Position = new(25, 0, 0);
        Audio.Fire("Tick", bird);
        GameLoop.RunFrames(1);
        var voice = Voices.All[0];
        Assert.True(voice.Right > voice.Left * 1.5f && voice.Left > 0);
        rig.Transform.Position = new(500, 0, -40);
        GameLoop.RunFrames(1);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void ASwitchedOffObjectCanStillMakeASound()
    {
        new SceneObject("rig").Add<AudioListener>();
        var bird = new SceneObject("bird") { Active = false };
        Audio.Fire("Tick", bird);
        GameLoop.RunFrames(1);
        Assert.Equal("Tick", Heard());
    }

    [Fact]
    public void ABlowThatHitsFourFoesIsHardlyLouderThanOne()
    {
        new SceneObject("rig").Add<AudioListener>();
        foreach (int far in new[] { 110, 20, 20, 20 })
        {
            var foe = new SceneObject("foe");
            foe.Transform.Position = new(0, far, 0);
            Audio.Fire("Knock", foe);
        }
        GameLoop.RunFrames(1);
        Assert.InRange(Voices.All.Sum(voice => voice.Clip == null ? 0 : voice.Left), 0.9f, 1.5f);
    }

    [Fact]
    public void PauseStopsEverySoundWhereItIs()
    {
        Audio.Fire("Knock");
        GameLoop.RunFor(0.3);
        Audio.IsPaused = true;
        GameLoop.RunFor(5);
        Audio.IsPaused = false;
        GameLoop.RunFor(0.1);
        Assert.Equal("Knock", Heard());
        GameLoop.RunFor(0.2);
        Assert.Equal("", Heard());
    }

    /// Players who pause on a ferry don't hear it roll on. But a page may still make a lasting sound, and a film on a screen in the level goes on.
    [Fact]
    public void LoopsOfThingsWaitWhileTheGameStandsStill()
    {
        SceneObject ferry = new("ferry"), barrel = new("barrel");
        foreach (var on in new[] { ferry, barrel, null }) Audio.Fire("Roll_Start", on);
        var film = new SceneObject("film").Add<AudioSource>();
        (film.clip, film.loops, film.isHeardEverywhere, film.ignoresPause) = (Voices.All[0].Clip, true, false, true);
        film.Play();
        Clock.Scale = 0;
        GameLoop.RunFrames(1);
        Assert.Equal([true, true, false, false], Voices.All[..4].Select(voice => voice.IsPaused));
        barrel.Active = false;
        GameLoop.RunFrames(1);
        Clock.Scale = 1;
        GameLoop.RunFrames(1);
        Assert.Equal("Roll Roll Roll", Heard());
    }

    [Fact]
    public void PlayingSoundsAllocatesNothing()
    {
        var door = new SceneObject("door");
        door.Add<SoundEventTarget>();
        Play();
        Assert.Equal(0, Allocated.By(Play));

        void Play()
        {
            for (int i = 0; i < 100; i++)
            {
                Audio.Fire("Knock", door);
                Audio.Fire(i % 2 == 0 ? "Roll_Start" : "Roll_Stop", door);
                GameLoop.RunFrame(0.02);
            }
        }
    }
}
