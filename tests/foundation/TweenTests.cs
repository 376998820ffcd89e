/// <summary>
/// Runs the routines of `TavikAnimation` on a host and checks values at chosen moments of their
/// course. A test starts a routine, advances `GameLoop` by frames of 0.02 s unless it says
/// otherwise, and compares the position, scale, colour or velocity reached. Some change
/// `Clock.Scale`, a condition or the target itself halfway, to show what a routine does when paused
/// or disturbed. The constructor runs anew for each test case, so no case sees objects left by
/// another.
/// </summary>
public class TweenTests : GameTest
{
    class Host : Behaviour;

    readonly Host host;
    readonly SceneObject thing;

    public TweenTests()
    {
        // The routines run on an object of their own, so they go on when `thing` is switched off
        // or destroyed.
        host = new SceneObject("host").Add<Host>();
        thing = new SceneObject("thing");
        thing.Transform.Position = new(10, 5, 1);
    }

    [Fact]
    public void Moves_to_the_exact_end_and_finishes_a_frame_later()
    {
        var move = host.Run(TavikAnimation.MoveToTarget(thing.Transform, new(19, 5, 1), 0.09f, destroyAtEnd: true));
        Assert.Equal(10, thing.Transform.Position.X);
        GameLoop.RunFrames(2);
        // Two frames are 0.04 s of 0.09 s, which is 4/9 of the way from 10 to 19.
        Assert.Equal(14, thing.Transform.Position.X, 3);
        // With the clock stopped, frames still run but the tween must not advance.
        Clock.Scale = 0;
        GameLoop.RunFrames(10);
        Assert.Equal(14, thing.Transform.Position.X, 3);
        Clock.Scale = 1;
        Assert.True(GameLoop.RunUntil(() => thing.Transform.Position.X == 19, 0.1));
        // The end value is set one frame before the routine finishes, and `thing` is destroyed
        // only in that last frame. Code that waits for the routine therefore sees the end position
        // for a frame.
        Assert.True(move.IsRunning);
        GameLoop.RunFrames(1);
        Assert.True(!move.IsRunning && thing == null);
    }

    [Fact]
    public void One_axis_leaves_the_others_free()
    {
        host.Run(TavikAnimation.ChangeCoordinateTo(thing.Transform, 9, 0.1f, TavikMath.Coordinate.z));
        GameLoop.RunFrames(2);
        // Moves X in the middle of the tween. It must stay at 33, so the routine may write nothing
        // but Z and can't restore a whole position remembered from the start.
        thing.Transform.Position = thing.Transform.Position with { X = 33 };
        GameLoop.RunFrames(6);
        Assert.Equal(new(33, 5, 9), thing.Transform.Position);
        // A coordinate that the enum doesn't define must neither throw nor move X.
        host.Run(TavikAnimation.ChangeCoordinateTo(thing.Transform, 0, 0, (TavikMath.Coordinate)5));
        Assert.Equal(33, thing.Transform.Position.X);
    }

    [Fact]
    public void A_curve_decides_the_last_value()
    {
        host.Run(TavikAnimation.ChangeScaleTo(thing.Transform, new(3), 0.1f, Curve.Line(0, 0, 1, 0.5f)));
        GameLoop.RunFrames(10);
        // The curve ends at 0.5, so the scale stops halfway between 1 and 3, and the target isn't
        // forced at the end.
        Assert.Equal(new(2), thing.Transform.LocalScale);

        var value = new TavikUtility.Handle<float>(1);
        host.Run(TavikAnimation.ChangeValueTo(value, 2, 0));            // with a duration of 0, the value is there at once
        Assert.Equal(2, value.value);
    }

    [Fact]
    public void A_condition_can_pause_a_tween()
    {
        bool goes = true;
        host.Run(TavikAnimation.ChangeScaleToWithCondition(thing.Transform, new(2), 0.1f, null, () => goes));
        GameLoop.RunFrames(2);
        goes = false;
        var held = thing.Transform.LocalScale;
        // These 0.4 s are far longer than the tween. If they counted towards its duration, it
        // would jump to the end when released; only about 0.06 s should be left.
        GameLoop.RunFrames(20);
        Assert.Equal(held, thing.Transform.LocalScale);
        goes = true;
        GameLoop.RunFrames(5);
        Assert.Equal(new(2), thing.Transform.LocalScale);
    }

    [Fact]
    public void Pushes_a_body_for_as_long_as_asked()
    {
        var body = thing.Add<RigidBody>();
        body.GravityScale = 0;
        host.Run(TavikAnimation.ApplyForce(body, new(10, 0), 0));
        GameLoop.RunFrames(2);
        // A duration of 0 gives no push at all, not even a single step.
        Assert.Equal(0, body.Velocity.X);
        // A curve without keys must not cancel the push. Each step of 0.02 s adds 10 * 0.02 = 0.2,
        // so 0.1 s gives at least 1.
        host.Run(TavikAnimation.ApplyForce(body, new(10, 0), 0.1f, new Curve()));
        GameLoop.RunFrames(20);
        Assert.InRange(body.Velocity.X, 1, 1.5f);
        // The body still exists when the next push starts, and disappears while that push is
        // running.
        EngineObject.Destroy(thing);
        host.Run(TavikAnimation.ApplyForce(body, new(10, 0), 1));
        GameLoop.RunFrames(3);                                          // the push ends without an error
    }

    [Theory]
    [InlineData(0.05f, 4)]
    [InlineData(0.1f, 7)]
    public void A_short_push_is_equally_strong_whenever_it_begins(float seconds, int steps)
    {
        var body = thing.Add<RigidBody>();
        body.GravityScale = 0;
        for (int attempt = 0; attempt < 6; attempt++)
        {
            body.Velocity = Vector2.Zero;
            host.Run(TavikAnimation.ApplyForce(body, new(50, 0), seconds));
            // Thirteen frames of 1/60 s are about 0.217 s, no multiple of the physics step of 0.02
            // s. Each attempt therefore starts at a different point between two steps.
            GameLoop.RunFrames(13, 1 / 60.0);
            // One step adds 50 * 0.02 = 1 to the speed, so the speed equals the number of steps
            // pushed.
            Assert.Equal(steps, body.Velocity.X, 0.01f);
        }
    }

    [Fact]
    public void Sprites_without_a_material_fade_by_their_colour()
    {
        SpriteRenderer[] sprites = [thing.Add<SpriteRenderer>()];
        // A mesh stands beside the sprite here and must not keep the sprite from fading.
        Renderer[] creature = [host.Object.Add<SpriteRenderer>(), host.Object.Add<MeshRenderer>()];
        host.Run(TavikAnimation.FadeAlpha(sprites, 1, 0, 0.1f));
        host.Run(TavikAnimation.FadeAlpha(creature, 1, 0, 0.1f));
        GameLoop.RunFor(0.2);
        Assert.Equal((0, 0), (sprites[0].color.A, host.Get<SpriteRenderer>().color.A));
    }

    [Fact]
    public void Animators_get_their_state_as_soon_as_they_run()
    {
        var graph = new AnimatorGraph().Trigger("Hit");
        var layer = graph.Layer("Base");
        layer.State("Idle");
        layer.State("Roar").To("Idle").AtEnd();
        var animator = thing.Add<Animator>();
        animator.graph = graph;
        // At speed 0 the animator doesn't run, so both routines have to wait; `Roar` is not to be
        // lost, nor `over` set, in the meantime.
        animator.speed = 0;
        bool over = false;
        host.Run(TavikAnimation.PlayAnimatorStateWhenPossible(animator, "Roar"));
        host.Run(TavikAnimation.LaunchAtEndOfAnim(animator, "Roar", () => over = true));
        GameLoop.RunFrames(5);
        Assert.True(animator.State().IsName("Idle"));
        animator.speed = 1;
        Assert.True(GameLoop.RunUntil(() => animator.State().IsName("Roar"), 1));
        Assert.False(over);
        Assert.True(GameLoop.RunUntil(() => over, 3));

        host.Run(TavikAnimation.SetTriggerAndReset(animator, "Hit", 0.1f));
        // The trigger is set as soon as the routine starts. Seven frames are 0.14 s, enough for
        // the reset after 0.1 s.
        Assert.True(animator.GetBool("Hit"));
        GameLoop.RunFrames(7);
        Assert.False(animator.GetBool("Hit"));
        // A missing parameter list counts as one without the name.
        Assert.True(TavikAnimation.HasParameter(animator, animator.Parameters, "Hit") && !TavikAnimation.HasParameter(animator, null, "Hit"));
    }

    [Fact]
    public void Images_fade_even_in_a_pause()
    {
        var image = thing.Add<Image>();
        image.color = new(0.1f, 0.2f, 0.3f);
        bool done = false;
        Clock.Scale = 0;
        // `done` becomes true only if `thing` is already inactive when the callback runs, which
        // fixes the order of the two.
        host.Run(TavikAnimation.FadeAlpha([image], 1, 0, 0.5f, thing, () => done = !thing.Active, realTime: true));
        GameLoop.RunFor(0.4);
        // After 0.4 s of 0.5 s the alpha should be near 0.2, although the game clock stands still.
        Assert.InRange(image.color.A, 0.1f, 0.3f);
        // Changes red during the fade; it must survive, so the routine may write only the alpha.
        image.color.R = 0.9f;
        GameLoop.RunFor(0.2);
        Assert.Equal(new(0.9f, 0.2f, 0.3f, 0), image.color);
        Assert.True(done);

        done = false;
        // With nothing to fade, the callback comes at once instead of after 5 seconds.
        host.Run(TavikAnimation.FadeAlpha(new List<Image>(), 1, 0, 5, null, () => done = true));
        Assert.True(done);
    }

    [Fact]
    public void A_cross_fade_waits_out_a_pause_and_survives_its_group()
    {
        var group = thing.Add<CanvasGroup>();
        Clock.Scale = 0;
        var fade = TavikAnimation.CrossFadeAlphaCanvasGroup(host, group, 0.25f, 0.1f, false, thing);
        GameLoop.RunFrames(10);
        // This fade follows the game clock, so ten frames of a pause leave the alpha at 1.
        Assert.Equal(1, group.alpha);
        Clock.Scale = 1;
        Assert.True(GameLoop.RunUntil(() => !fade.IsRunning, 1));
        Assert.Equal((0.25f, false), (group.alpha, thing.Active));

        fade = TavikAnimation.CrossFadeAlphaCanvasGroup(host, group, 1, 0.1f);
        // The routine has to end by itself when its group disappears, or whoever waits for it
        // would wait forever.
        EngineObject.Destroy(group);
        Assert.True(GameLoop.RunUntil(() => !fade.IsRunning, 1));
    }

    [Fact]
    public void Blinking_ends_in_the_first_colour()
    {
        var sprite = thing.Add<SpriteRenderer>();
        var seen = new List<Color>();
        host.Run(TavikAnimation.SwitchBetweenColors(sprite, Color.White, Color.Red, 0.03f, 0.05f, 0.15f, firstIsColor2: true));
        for (int i = 0; i < 14; i++)
        {
            // Adds a colour only when it differs from the last one, so `seen` holds the order of
            // the changes, whatever the number of frames between them.
            if (seen.Count == 0 || seen[^1] != sprite.color) seen.Add(sprite.color);
            GameLoop.RunFrames(1);
        }
        // Blinking starts with the second colour on request but still ends in the first, white.
        Assert.Equal([Color.Red, Color.White, Color.Red, Color.White], seen);

        var image = new SceneObject().Add<Image>();
        host.Run(TavikAnimation.SwitchSmoothBetweenColors(image, Color.White, Color.Black, 0.1f, 0.12f));
        GameLoop.RunFrames(2);
        // After 0.04 s the colour lies between white and black, which an abrupt switch would never
        // show.
        Assert.InRange(image.color.R, 0.2f, 0.8f);
        GameLoop.RunFrames(10);
        Assert.Equal(Color.White, image.color);
    }
}
