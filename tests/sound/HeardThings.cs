/// Things make sounds as they move, lean, come and go.
public class HeardThings() : StoryTest("Cinema")
{
    static readonly List<string> heard = new();

    static string HeardUntil(int count)
    {
        Until(() => heard.Count >= count);
        string all = string.Join(' ', heard);
        heard.Clear();
        return all;
    }

    static AnimateFogMaskDuringTime Fog(float alpha) => Array.Find(Scenes.FindAll<AnimateFogMaskDuringTime>(true), fog => fog.fogAlphaGlobal == alpha);

    static void Thin(float alpha)
    {
        var fog = Fog(alpha).Object;
        fog.Active = false;
        fog.Active = true;
        Wait(2.2f);
    }

    static void Visit(string station)
    {
        var guide = Scenes.FindFirst<YardGuide>();
        guide.GoTo(Array.IndexOf(guide.names, station));
        Wait(0.5f);
    }

    static float Loudness(string group) =>
        Voices.All.Where(voice => !voice.IsFree && !voice.IsFading && voice.Group?.name == group).Select(voice => voice.Volume).FirstOrDefault();

    [Fact]
    public void ARollingBallSoundsByItsSpeed()
    {
        Resources.Load<SoundLibrary>("Sounds");
        var ball = Scenes.FindObject("Ball").Get<RigidBody>();
        var bumps = new List<string>();
        Audio.EventFired += (name, on, _) => { if (on == ball.Object) bumps.Add(name); };
        ball.Get<MovingObjectActivable>().Activate();
        Wait(0.6f);
        var (slow, rubs) = (Loudness("BallRoll"), Loudness("BallRub"));
        Wait(0.8f);
        Assert.True(slow > 0 && Loudness("BallRoll") > 1.5f * slow && Loudness("BallRub") > 1.2f * rubs);
        Until(() => Loudness("BallFall") > 0);
        Assert.Equal(0, Loudness("BallRub"));
        Until(() => bumps.Contains("Crate_Land"));
        Until(() => Loudness("BallRoll") + Loudness("BallRub") + Loudness("BallFall") == 0, 9);
        Assert.InRange(ball.Velocity.Length(), 0, 3);
    }

    [Fact]
    public void PlacesAndThingsSoundWhenAHeroComes()
    {
        string[] known = ["Bluebell_Ring", "Rope_Creak", "Coin_Pick", "Key_Pick", "Scroll_Pick", "Fan_Wave"];
        heard.Clear();
        Audio.EventFired += (name, _, _) => { if (known.Contains(name)) heard.Add(name); };
        Visit("Greeting");
        Hero.SetPosition(Scenes.FindObject("Bluebell").Transform.Position);
        Assert.Equal("Bluebell_Ring", HeardUntil(1));
        Visit("Chimes");
        Assert.Equal("Rope_Creak", HeardUntil(1));
        Input.Keyboard.Press((int)KeyCode.D);
        Assert.Equal("Coin_Pick Key_Pick Scroll_Pick Coin_Pick", HeardUntil(4));
        Input.Keyboard.Release((int)KeyCode.D);
        Visit("Tumbler");
        var tumbler = Scenes.FindObject("Tumbler").Get<RigidBody>();
        tumbler.AddImpulse(new(26, 0));
        Assert.Equal("Rope_Creak Rope_Creak", HeardUntil(2));
        Visit("Haze");
        Thin(0);
        heard.Clear();
        Thin(1);
        Thin(0);
        Assert.Equal("Fan_Wave Bluebell_Ring", string.Join(" ", heard.Where(static sound => sound != "Rope_Creak")));          // without the creaks of the tumbler, which still rocks
    }

    [Fact]
    public void EachSingerHasOneVoice()
    {
        Resources.Load<SoundLibrary>("Sounds");
        var singers = Scenes.FindAll<AnimationSounds>();
        Assert.Equal(4, singers.Length);
        foreach (var singer in singers)
        {
            singer.Sound("Sing");
            Assert.Single(Voices.All, voice => !voice.IsFree && voice.Emitter.GetAbove<AnimationSounds>() == singer);
        }
    }
}
