/// A ball that rolls down, falls and comes to rest is heard to do so.
public class RollingBall() : StoryTest("Cinema")
{
    static float Loudness(string group) =>
        Voices.All.Where(voice => !voice.IsFree && !voice.IsFading && voice.Group?.name == group).Select(voice => voice.Volume).FirstOrDefault();

    [Fact]
    public void ItIsHeardByItsSpeed()
    {
        Resources.Load<SoundLibrary>("Sounds");
        var ball = Scenes.FindObject("Ball").Get<RigidBody>();
        var bumps = new List<string>();
        Audio.Fired += (name, on, _) => { if (on == ball.Object) bumps.Add(name); };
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
}
