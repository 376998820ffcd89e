public class Smoke : GameTest
{
    class Probe : Behaviour
    {
        public List<string> heard = new();
        public override void OnWake() => heard.Add("wake");
        public override void OnEnabled() => heard.Add("on");
        public override void OnStart() => heard.Add("start");
        public override void OnPhysicsStep() => heard.Add("step");
        public override void OnFrame() => heard.Add("frame");
        public override void OnLateFrame() => heard.Add("late");
        public override void OnDisabled() => heard.Add("off");
        public override void OnDestroyed() => heard.Add("gone");
    }
    [Fact]
    public void Life()
    {
        var o = new SceneObject("a");
        var p = o.Add<Probe>();
        GameLoop.Frames(1);
        EngineObject.Destroy(o);
        Assert.True(p != null);
        GameLoop.Frames(1);
        Assert.True(p == null);
        Assert.Equal("wake on start step frame late step frame late off gone", string.Join(' ', p.heard));
    }
    [Fact]
    public void Again() => Life();
}
