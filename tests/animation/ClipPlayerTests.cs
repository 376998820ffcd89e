/// <summary>
/// Runs clips on a ClipPlayer with fixed frames of 0.1 seconds and reads the result from the
/// object's transform and from a small component that counts calls. The constructor gives one lid
/// two clips: one that ends and one that loops. The first frame after Play shows time 0, so n
/// frames bring a clip to (n - 1) * 0.1 seconds, and the expected numbers follow from that.
/// </summary>
public class ClipPlayerTests : GameTest
{
    class Lamp : Component
    {
        public float light = 1;
        public int calls;
        public void Ring() => calls++;
        /// <summary>
        /// Reading works and writing throws, so a clip that drives this property fails whenever it
        /// is applied.
        /// </summary>
        public float Broken { get => 0; set => throw new InvalidOperationException("broken"); }
    }

    readonly SceneObject lid = new("Lid");
    readonly ClipPlayer player;

    public ClipPlayerTests()
    {
        lid.Add<Lamp>();
        player = lid.Add<ClipPlayer>();
        // Angle and light run evenly over half a second, and Ring is called at both the first and
        // the last moment, which checks that neither end is skipped.
        player.clips.Add(new ObjectClip("Open", 0.5f).Turn("", (0, 0, Ease.Linear), (0.5f, 90)).Field<Lamp>("", "light", (0, 0, Ease.Linear), (0.5f, 10)).Call(0, "Ring").Call(0.5f, "Ring"));
        player.clips.Add(new ObjectClip("Shake", 0.2f, loops: true).Place("", (0, 4, 0, Ease.Hold)));
    }

    [Fact]
    public void AClipMovesItsObjectAndLeavesItThere()
    {
        Assert.False(player.Play("Nothing"));
        Assert.True(player.Play("Open"));
        GameLoop.RunFrames(3, 0.1);
        Assert.True(player.IsPlayingClip("Open"));
        // Three frames reach 0.2 of 0.5 seconds: 90 * 0.4 = 36 degrees, and a light of 10 * 0.4 =
        // 4.
        Assert.Equal(36, lid.Transform.LocalAngle, 2);
        Assert.Equal(4, lid.Get<Lamp>().light, 3);
        // Playing a running clip again must not restart it. Eight frames in all reach 0.7 seconds,
        // past the end; after a restart the clip would only be at 0.4 and still playing.
        player.Play("Open");
        GameLoop.RunFrames(5, 0.1);
        Assert.False(player.IsPlaying);
        Assert.Equal(90, lid.Transform.LocalAngle, 2);
        Assert.Equal(2, lid.Get<Lamp>().calls);
    }

    /// The clip is so short at first that it loops as often as in weeks.
    [Fact]
    public void ALoopingClipNeverComesToAStandstill()
    {
        var lift = new ObjectClip("Lift", 1, loops: true).Place("", (0, 0, 0, Ease.Linear), (1, 8, 0));
        player.clips.Add(lift);
        var animated = new SceneObject("Lift");
        var graph = new AnimatorGraph();
        graph.Layer("Base").State("Lift", lift);
        animated.Add<Animator>().graph = graph;
        player.Play("Lift");
        // Both players share this clip object, so one change reaches both. A frame of 0.1 seconds
        // now spans about 100,000 loops.
        lift.length = 1e-6f;
        GameLoop.RunFrames(300, 0.1);
        lift.length = 1;
        var (before, animatedBefore) = (lid.Transform.LocalPosition.X, animated.Transform.LocalPosition.X);
        GameLoop.RunFrames(3, 0.1);
        Assert.NotEqual(before, lid.Transform.LocalPosition.X);
        Assert.NotEqual(animatedBefore, animated.Transform.LocalPosition.X);
    }

    [Fact]
    public void QueuedClipsFollowAndFadesBlend()
    {
        player.Play("Open");
        player.PlayQueued("Shake");
        // Four frames reach only 0.3 of Open's 0.5 seconds, so the queued clip has to wait. Four
        // more carry it past the end.
        GameLoop.RunFrames(4, 0.1);
        Assert.False(player.IsPlayingClip("Shake"));
        GameLoop.RunFrames(4, 0.1);
        Assert.True(player.IsPlayingClip("Shake"));
        Assert.Equal(4, lid.Transform.LocalPosition.X);

        player.CrossFade("Open", 0.4f);
        GameLoop.RunFrames(2, 0.1);
        Assert.True(player.IsPlayingClip("Shake") && player.IsPlayingClip("Open"));
        // The fade of 0.4 seconds is unfinished after two frames. Open doesn't move the lid, so X
        // must have left 4 without having reached 0.
        Assert.InRange(lid.Transform.LocalPosition.X, 0.1f, 3.9f);
    }

    [Fact]
    public void APlayersOwnClipStartsWhenItIsSwitchedOn()
    {
        // The object is off before it gets its player, so the clip can't start until Active is
        // set.
        var sign = new SceneObject("Sign") { Active = false };
        var own = sign.Add<ClipPlayer>();
        own.clip = player.Find("Shake");
        GameLoop.RunFrames(1);
        Assert.False(own.IsPlaying);
        sign.Active = true;
        GameLoop.RunFrames(1);
        Assert.Equal(4, sign.Transform.LocalPosition.X);
    }

    [Fact]
    public void ABrokenPartDoesntStopTheOthers()
    {
        player.clips.Add(new ObjectClip("Break", 1, loops: true).Field<Lamp>("", "Broken", (0, 0), (1, 1)));
        var sign = new SceneObject("Sign").Add<ClipPlayer>();
        sign.clip = new ObjectClip("Slide", 1).Place("", (0, 0, 0, Ease.Linear), (1, 10, 0));
        player.Play("Break");
        sign.Play();
        GameLoop.RunFrames(6, 0.1);
        // Six frames reach 0.5 seconds, half of the 10 units. If the exception ended the update of
        // other players, the sign would lag behind.
        Assert.Equal(5, sign.Transform.LocalPosition.X, 0.01f);
        Assert.All(Errors, line => Assert.Contains("broken", line));
        Errors.Clear();
    }
}
