public class MessageTests : GameTest
{
    readonly List<string> heard = new();

    Action<object> Hear(string name) => sender => heard.Add(name + sender);

    [Fact]
    public void Listeners_hear_in_order_as_often_as_they_were_added()
    {
        Action<object> a = Hear("a"), b = Hear("b");
        EventManager.AddListener(CustomMessage.PlayerDead, a);
        EventManager.AddListener(CustomMessage.PlayerDead, b);
        EventManager.AddListener(CustomMessage.PlayerDead, a);
        EventManager.SendMessage(1, CustomMessage.PlayerDead);
        EventManager.RemoveListener(CustomMessage.PlayerDead, a);
        EventManager.SendMessage(CustomMessage.PlayerDead);
        EventManager.SendMessage(CustomMessage.EndOfLoading);
        Assert.Equal(["a1", "b1", "a1", "a", "b"], heard);
    }

    [Fact]
    public void A_listener_that_throws_silences_those_after_it()
    {
        EventManager.AddListener(CustomMessage.PlayerDead, Hear("a"));
        EventManager.AddListener(CustomMessage.PlayerDead, _ => throw new Exception("oops"));
        EventManager.AddListener(CustomMessage.PlayerDead, Hear("b"));
        EventManager.SendMessage(CustomMessage.PlayerDead);
        Assert.Equal(["a"], heard);
        Assert.StartsWith("Send message (PlayerDead) error :System.Exception: oops", Assert.Single(Errors));
        Errors.Clear();
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.02f, 1)]
    [InlineData(0.1f, 5)]
    public void A_delay_counts_frames_whatever_their_length(float delay, int frames)
    {
        new SceneObject().Add<EventManager>();
        foreach (double fps in new[] { 30.0, 120.0 })
        {
            heard.Clear();
            EventManager.AddListener(CustomMessage.CameraInit, Hear("now"));
            EventManager.SendDelayedMessage(CustomMessage.CameraInit, delay);
            GameLoop.RunFrames(frames - 1, 1 / fps);
            Assert.Empty(heard);
            GameLoop.RunFrames(1, 1 / fps);
            Assert.NotEmpty(heard);
        }
    }

    [Fact]
    public void Messages_arrive_in_the_order_in_which_they_were_sent()
    {
        new SceneObject().Add<EventManager>();
        EventManager.AddListener(CustomMessage.CameraInit, Hear("camera"));
        EventManager.AddListener(CustomMessage.UnPauseUI, sender =>
        {
            heard.Add("ui" + sender);
            EventManager.SendDelayedMessage(3, CustomMessage.CameraInit, 0);
        });
        EventManager.SendDelayedMessage(1, CustomMessage.UnPauseUI, 0.02f);
        EventManager.SendDelayedMessage(2, CustomMessage.CameraInit, 0.02f);
        GameLoop.RunFrames(3);
        Assert.Equal(["ui1", "camera2", "camera3"], heard);
    }
}
