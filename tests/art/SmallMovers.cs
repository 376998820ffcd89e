using Tavik.Visual;
using static Brondelix.Content.SceneBuilding;

/// Small components that move, colour or bend the objects they belong to.
public class SmallMovers : GameTest
{
    public SmallMovers() => Place("Camera", 0, 0, -60).Tagged("MainCamera").With<Camera>();

    static SceneObject Made(SceneObject template)
    {
        foreach (var each in template.GetAllBelow<UpdateOnVisible>(true)) each.BeforeStoring();
        return EngineObject.Copy(template);
    }

    [Fact]
    public void A_tint_reaches_the_component_that_sets_a_things_colour()
    {
        var cloth = Place("Cloth").Drawn("finds/oil").With<ClothVerlet>(c => c.myColor = new(1, 1, 1, 0.5f));
        cloth.Child("Below", o => o.Drawn("finds/oil"));
        IColorHelper.ApplyColorToGameObject(Color.Red, cloth, applyOnChildren: true, changeAplha: false, applyToControllerOtherObjects: false);
        Assert.Equal((Color.Red.WithAlpha(0.5f), Color.White, Color.Red), (cloth.Get<ClothVerlet>().myColor, cloth.Get<SpriteRenderer>().color, cloth.Transform.Find("Below").Get<SpriteRenderer>().color));
    }

    [Theory, InlineData("#FF000080", "FF0000", 128), InlineData("0x00FF00", "00FF00", 255), InlineData("102030", "102030", 255)]
    public void Colours_are_written_as_text(string text, string rgb, int alpha)
    {
        var color = IColorHelper.hexToColor(text);
        Assert.Equal((rgb, alpha / 255f), (IColorHelper.ColorToHex(color), color.A));
    }

    [Theory, InlineData(30), InlineData(60), InlineData(144)]
    public void A_lagging_line_and_a_tilt_look_the_same_at_any_frame_rate(int framesASecond)
    {
        var target = Place("Target", 10, 0).Transform;
        var line = Made(Template("Line").With<LineRenderer>().With<LineLatency>(l => l.pointResolution = 1));
        line.Get<LineLatency>().target = target;
        var beam = Place("Beam").With<LookAtVelocity>(l => (l.velocityReference, l.rotator, l.rotatePower) = (target, l.Transform, 10));
        GameLoop.RunFrames(3, 1.0 / framesASecond);
        for (int i = 0; i < framesASecond / 3; i++)
        {
            target.Position += new Vector3(0, 12f / framesASecond, 0);
            GameLoop.RunFrames(1, 1.0 / framesASecond);
        }
        Assert.Equal(2, beam.Transform.Angle, 0.01f);                                       // the target moves 0.2 units in a sixtieth of a second, and `rotatePower` is 10 degrees for each unit
        Assert.Equal(2, line.Get<LineRenderer>().Count);
        Assert.InRange(line.Get<LineRenderer>().Points[1].Y, 2.9f, 3.5f);                   // the line lags behind the target, which is 4 units up by now
    }

    [Fact]
    public void Pages_turn_by_the_clock_and_a_slow_frame_skips_some()
    {
        Sprite[] frames = [.. Enumerable.Range(1, 5).Select(i => Brondelix.Content.Drawings.Art("orchard/ground/serial-" + i))];
        var book = Made(Template("Book").Drawn("finds/oil").With<AnimateSprite>(a => (a.frames, a.targetFps, a.isRandomFrameStart, a.isLoop) = (frames, 20, false, false)));
        GameLoop.RunFrames(2, 0.001);
        GameLoop.RunFrame(0.099);
        Assert.InRange(Array.IndexOf(frames, book.Get<SpriteRenderer>().sprite), 2, 4);
        GameLoop.RunFor(2);
        Assert.Same(frames[4], book.Get<SpriteRenderer>().sprite);                          // the last page stays
    }

    [Fact]
    public void A_breeze_pushes_away_from_its_middle_and_dies_down()
    {
        var zone = Place("Breeze").Add<WindZone2D>();
        GameLoop.RunFrames(1);
        Assert.Equal(new Vector2(20, 0), zone.GetForce(new(10, 0)));
        Assert.Equal(new Vector2(0, 10), zone.GetForce(new(0, 85)));
        Assert.Equal(Vector2.Zero, zone.GetForce(new(100, 0)));
    }

    [Fact]
    public void A_thread_dissolves_and_goes_when_its_end_is_switched_off()
    {
        var end = Place("End", 5, 0);
        var thread = Place("Thread").With<LineRenderer>(l => l.SharedMaterial = new("Dissolve")).With<AdaptLineRenderer>(a => (a.end, a.fadeOnEnableDisableEnd) = (end.Transform, true));
        GameLoop.RunFor(1.2);
        Assert.Equal(AdaptLineRenderer.AdaptLineState.visible, thread.Get<AdaptLineRenderer>().currentState);
        end.Active = false;
        GameLoop.RunFor(2);
        Assert.InRange(thread.Get<LineRenderer>().Material.GetFloat("_Dissolver"), 0.5f, 0.9f);
        GameLoop.RunFor(1.5);
        Assert.True(thread == null);
    }

    [Fact]
    public void A_shake_ends_in_its_place_and_moves_in_depth_only_if_asked()
    {
        Place("Mover").With<ObjectCurveMover>(m => (m.xChange, m.yChange, m.zChange, m.zRatioIntensity) = (Curve.Line(0, 0, 100, 10), Curve.Constant(1), Curve.Constant(1), 0.5f));
        var thing = Place("Thing", 1, 2, 3).Transform;
        GameLoop.RunFrames(1);
        Assert.False(ObjectCurveMover.MoveObject(thing, 0, 1, true).IsRunning);
        ObjectCurveMover.MoveObject(thing, 0.2f, 1, false, null, new() { force = true, pos = new(7, 7, 7) });
        GameLoop.RunFrames(3);
        Assert.True(thing.Position.Y > 2);
        Assert.Equal(3, thing.Position.Z);
        GameLoop.RunFor(0.3);
        Assert.Equal(new(7, 7, 7), thing.Position);
    }

    [Theory]
    [InlineData(2, 0, false, 0.5f), InlineData(2, 15, false, 1), InlineData(2, 0, true, 0.5f), InlineData(2, 15, true, 0)]
    public void A_curve_pushes_a_mesh_back_along_its_line(float x, float y, bool invert, float z)
    {
        var bent = new MeshBuilderV3.MyMesh { vertices = [new(x, y, 0)] };
        Place("Grid").With<CurveDeformer>(d => (d.curve, d.invert) = (Curve.Line(0, 0, 1, 1), invert)).Get<CurveDeformer>().ApplyModification(ref bent);
        Assert.Equal(z, bent.vertices[0].Z, 0.001f);
    }

    [Fact]
    public void A_wobble_is_tuned_by_name_too()
    {
        var thing = Place("Thing").With<BrownianMotion>().With<BrownianMotionPhysic>();
        Assert.All<Component>([thing.Get<BrownianMotion>(), thing.Get<BrownianMotionPhysic>()], wobble => Assert.True(Members.TrySet(wobble, "positionAmplitude", 7f)));
        Assert.Equal((7, 7), (thing.Get<BrownianMotion>().move._positionAmplitude, thing.Get<BrownianMotionPhysic>().move._positionAmplitude));
    }

    [Fact]
    public void A_sign_keeps_its_size_only_along_the_locked_axis()
    {
        var above = Place("Above").Scaled(2, -4);
        above.Child("Sign", o => o.With<LockGamePosition>(l => (l.lockXScale, l.isIgnoringParentLocalScale) = (true, true)));
        GameLoop.RunFrames(5);
        Assert.Equal(new(0.5f, 1, 1), above.Transform.Find("Sign").LocalScale);
    }
}
