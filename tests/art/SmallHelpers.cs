using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Small components, each for one job, that designers add to a thing.
public class SmallHelpers : GameTest
{
    [Fact]
    public void Parts_are_off_while_the_camera_is_far_and_only_then()
    {
        Place("Delays").With<DelayableManager>();
        var rig = Place("Rig", 0, 0, -60).With<PlayerCamera>().Get<PlayerCamera>();
        var part = Place("Part").With<Flutter>().Get<Flutter>();
        var watcher = Place("Thing").With<DisableWhenFarFromCamera>(d => (d.toDisable, d.maxixmumDistance) = ([part], 100)).Get<DisableWhenFarFromCamera>();
        (watcher.Enabled, watcher.Enabled) = (false, true);
        foreach (float away in new[] { 0, 500f, 0 })
        {
            watcher.Transform.Position = rig.GetCameraCompPosition() + new Vector3(away, 0, 0);
            GameLoop.RunFor(4.5);
            Assert.Equal(away == 0, part.Enabled);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Parts_go_off_when_their_thing_leaves_the_view(bool onlyOnStart)
    {
        var eye = Place("Camera", 0, 0, -30).Tagged("MainCamera").With<Camera>().Transform;
        SceneObject part = Place("Part"), thing = Place("Thing").Drawn("finds/oil").With<Flutter>();
        thing.With<DisableWhenOffCamera>(d => (d.compToDisable, d.goToDisable, d.onlyOnStart) = ([thing.Get<Flutter>()], [part], onlyOnStart));
        for (int visit = 0; visit < 2; visit++)
            foreach (bool isSeen in new[] { true, false, true })
            {
                eye.Position = new(isSeen ? 0 : 1000, 0, -30);
                GameLoop.RunFrames(2);
                bool isOn = isSeen || onlyOnStart && visit > 0;
                Assert.Equal((isOn, isOn), (thing.Get<Flutter>().Enabled, part.Active));
            }
    }

    [Fact]
    public void A_menu_part_fades_in_every_time_even_while_time_is_stopped()
    {
        Clock.Scale = 0;
        var group = Place("Group").With<CanvasGroup>().Get<CanvasGroup>();
        var fade = Place("Fade").With<FadeAlphaOnEnable>(f => (f.duration, f.waitBefore, f.Enabled) = (1, 0.5f, false)).Get<FadeAlphaOnEnable>();
        fade.canvasGroup = group;
        for (int i = 0; i < 2; i++)
        {
            (fade.Enabled, fade.Enabled) = (false, true);
            Assert.Equal(0, group.alpha);
            GameLoop.RunFor(1);
            Assert.InRange(group.alpha, 0.4f, 0.6f);
        }
        GameLoop.RunFor(1);
        Assert.Equal(1, group.alpha);
    }

    [Fact]
    public void Things_are_hidden_turned_and_set_up_before_they_are_seen()
    {
        var hidden = Place("For makers").Drawn("finds/oil").With<HideRenderer>();
        var surface = Place("Water", 3, 4).With<MeshRenderer>(r => r.SharedMaterial = new("Mirror")).With<MirrorSurfaceSetup>();
        var leaning = Place("Post").Turned(60).With<BlendOrientationFromParent>(b => b.blend = 0.5f);
        var turned = Place("Stone").With<RandomTransform>(r => r.isRotate = true);
        float angle = turned.Transform.Angle;
        turned.Active = false;
        turned.Active = true;
        GameLoop.RunFrames(1);
        Assert.False(hidden.Get<SpriteRenderer>().Enabled);
        Assert.Equal(new Vector4(3, 4, 0, 0), surface.Get<MeshRenderer>().Material.GetVector(Shader.PropertyId("_objectPosition")));
        Assert.Equal(30, leaning.Transform.Angle, 0.5f);
        Assert.NotEqual(angle, turned.Transform.Angle);
    }

    [Fact]
    public void Clips_and_slow_machines_switch_the_listed_things()
    {
        SceneObject part = Place("Part").With<Flutter>(), luxury = Place("Flowers");
        var switches = Place("Thing").With<EnableOnAnimatorEvent>(e => e.componentToEnable = [part.Get<Flutter>(), null]).With<ClipPlayer>();
        var clip = new ObjectClip("Off", 0.2f).Call(0.1f, nameof(EnableOnAnimatorEvent.DisableComponents));
        switches.Get<ClipPlayer>().clip = clip;
        switches.Get<ClipPlayer>().Play();
        GameLoop.RunFor(0.3);
        Assert.False(part.Get<Flutter>().Enabled);
        Place("Optional").With<OptionalArtList>(o => o.optionalGO = [luxury]);
        OptionalArtList.singleton.ShowOptionalArt(false);
        Assert.False(luxury.Active);
    }
}
