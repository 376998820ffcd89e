/*
 * Checks what is shown on or around a character: CharacterFX effects with their options,
 * after-images, and a line that ends at a bone. Show takes an effect from the PrefabPool and
 * activates it on the actor; a second Show ties a separate option to such an effect and starts it
 * by hand. Bone names and scales are looked up by the type of character, so the constructor sets
 * that type on the actor's FXEmitter before any effect is activated.
 */
using Brondelix.Content;

/// Effects that belong to a character find their place on him, and are reset when they end.
public class CharacterEffectTests : ActorTest
{
    const string Kind = "Actor";

    public CharacterEffectTests() => actor.Object.GetOrAdd<FXEmitter>().characterType = Kind;

    CharacterFX Show(Action<CharacterFX> set)
    {
        // Particles start for 0.5 seconds and live for 2, so an effect left to itself is over
        // after 2.5.
        var template = SceneObject.Template("Glow").With<ParticleSystem>(p => (p.loops, p.duration, p.lifetime) = (false, 0.5f, 2)).With(set);
        var effect = PrefabPool.Instantiate(template, Vector3.Zero, Quaternion.Identity).Get<CharacterFX>();
        effect.Activate(actor);
        return effect;
    }

    [Theory]
    [InlineData(CharacterFX.StartPosition.OnTarget, 0, 0), InlineData(CharacterFX.StartPosition.OnGround, 0, 0)]
    [InlineData(CharacterFX.StartPosition.OnBone, 2, 4), InlineData(CharacterFX.StartPosition.OnWall, 0, 0)]
    public void AnEffectFollowsItsCharacter(CharacterFX.StartPosition place, float x, float y)
    {
        var effect = Show(fx => (fx.startPosition, fx.follow, fx.boneNames[Kind]) = (place, true, "FXbone"));
        // He moves only after the effect has been activated, so a place found once at the start
        // wouldn't do.
        actor.SetPosition(new(20, 0.1f, 0));
        Wait(0.3f);
        // There is no wall here, and OnWall then gives the actor's own place.
        Assert.Equal(0, Vector2.Distance(new(20 + x, y), effect.Transform.Position.Flat()), 0.2f);
    }

    [Fact]
    public void OnAWallAnEffectStaysAtTheCharactersHeight()
    {
        var wall = new SceneObject("Wall") { Layer = Layers.Ground };
        // The wall is 2 wide around x 2.4, so the face towards him is at 1.4.
        wall.Transform.Position = new(2.4f, 0, 0);
        wall.Add<BoxCollider>().size = new(2, 200);
        // The effect starts while he is high up and must come down along the wall with him as he
        // falls.
        actor.SetPosition(new(0, 30, 0));
        Wait(0.1f);
        var effect = Show(fx => (fx.startPosition, fx.follow) = (CharacterFX.StartPosition.OnWall, true));
        Wait(2);
        Assert.Equal(0, Vector2.Distance(new(1.4f, 0), effect.Transform.Position.Flat()), 0.2f);
    }

    [Fact]
    public void AnEffectHasItsCharactersSizeAndSideOnlyWhileItShows()
    {
        actor.FlipCharacter(true);
        var effect = Show(fx =>
        {
            (fx.scales[Kind], fx.offset.X) = (2, 3);
            (fx.Options.horizontalFlipper.enabled, fx.Options.horizontalFlipper.invertEmitters, fx.Options.scaleWithSpeed.enabled) = (true, false, true);
        });
        Wait(0.1f);
        // The flip turns both the scale and the offset round. The offset stays 3 and isn't
        // multiplied by the scale of 2.
        Assert.Equal((new(-2, 2, 2), -3), (effect.Transform.LocalScale, effect.Transform.Position.X));
        Wait(2.5f);
        // The object goes back to a pool, so its scale must be plain again for the next use.
        Assert.Equal((false, Vector3.One), (effect.Object.Active, effect.Transform.LocalScale));
    }

    [Fact]
    public void AGroundEffectEndsAfterAHop()
    {
        var effect = Show(fx => (fx.Options.onlyWhenGrounded.enabled, fx.Options.onlyWhenGrounded.releaseDelay) = (true, 1));
        actor.SetPosition(new(0, 4, 0));
        Wait(0.9f);
        // He has landed before the delay of 1 second is over. The effect still shows, but landing
        // doesn't call off its end.
        Assert.True(actor.IsGrounded && effect.Object.Active);
        Wait(0.3f);
        Assert.False(effect.Object.Active);
    }

    [Fact]
    public void AfterImagesStayBehindFadeOneByOneAndGoWithTheirCharacter()
    {
        var trail = events.skeletonGhost = actor.graphics.Add<CustomSkeletonGhost>();
        (trail.ghostingEnabled, trail.maximumGhosts) = (false, 3);
        // Slightly less than the 0.1 seconds spent at each stop, so every stop has time for a
        // ghost.
        events.skeletonGhostFromAnimPreset = [new() { spawnRate = 0.095f, fadeDuration = 0.5f }];
        var shown = actor.graphics.Get<MeshRenderer>();
        shown.SharedMaterial = Material.Default;
        Wait(1.1f);
        actor.FlipCharacter(true);
        events.EnableGhosting(0);
        for (int x = 1; x <= 5; x++)
        {
            actor.SetPosition(new(10 * x, 0.1f, 0));
            Wait(0.1f);
        }
        events.DisableGhosting();
        var ghosts = Scenes.FindAll<CustomSkeletonGhostRenderer>().OrderBy(ghost => ghost.Transform.Position.X).ToArray();
        // Five stops with room for three ghosts: the oldest, at 10 and 20, have made way.
        Assert.Equal([30, 40, 50], ghosts.Select(ghost => MathF.Round(ghost.Transform.Position.X)));
        Assert.All(ghosts, ghost => Assert.Equal(-1, ghost.Transform.LocalScale.X));
        // Different fades show that each ghost has a material of its own; a shared one would fade
        // them all together.
        Assert.Distinct(ghosts.Select(ghost => ghost.Get<MeshRenderer>().SharedMaterial.GetFloat("_Fade")));
        Wait(0.5f);
        Assert.Empty(Scenes.FindAll<CustomSkeletonGhostRenderer>());
        // The faded ghosts were no longer found in the scene, yet they still belong to him and
        // must be destroyed with him.
        EngineObject.Destroy(actor.Object);
        Wait(0.1f);
        Assert.All(ghosts, ghost => Assert.True(ghost == null));
    }

    [Fact]
    public void ALineEndsAtABone()
    {
        var leash = new SceneObject("Leash").With<LineRenderer>().With<AdaptLineRendererToBone>(l => (l.skeletonToFollow, l.boneName) = (actor.customAnimator, "FXbone"));
        actor.SetPosition(new(20, 0.1f, 0));
        Wait(0.3f);
        Assert.Equal(0, Vector2.Distance(new(22, 4), leash.Get<LineRenderer>().Points[1].Flat()), 0.2f);
    }

    // Shows an effect with an option that isn't among its own `Options`.
    CharacterFX Show(CharacterFXOption option)
    {
        // Turns off the usual ending, so that only the option decides when the effect goes.
        var effect = Show(fx => fx.releaseAtEndOfAnimationAndParticles = false);
        (option.FX, option.enabled) = (effect, true);
        // Activate has already run and doesn't know this option, so it has to be started here.
        option.OnActivation(actor);
        return effect;
    }

    [Theory]
    [InlineData(1, 2.5f), InlineData(4, 4)]
    public void ADelayedEffectEndsAfterItsDelayAndItsParticles(float delay, float goes)
    {
        // The later of two moments counts. A delay of 1 waits for the particles until 2.5; a delay
        // of 4 outlasts them.
        var effect = Show(new FXOptionReleaseAfterDelay { deactivationDelay = delay });
        Wait(goes - 0.1f);
        Assert.True(effect.Object.Active);
        Wait(0.2f);
        Assert.False(effect.Object.Active);
    }

    [Fact]
    public void AnEffectCanStayUntilItIsStopped()
    {
        var option = new FXOptionReleaseOnDeactivation();
        var effect = Show(option);
        // Longer than the 2.5 seconds the particles need, so only the option can be keeping the
        // effect.
        Wait(3);
        Assert.True(effect.Object.Active);
        option.OnDeactivation();
        Assert.False(effect.Object.Active);
    }

    [Theory]
    [InlineData(0, 0, false), InlineData(5, 0.4f, false), InlineData(30, 0.8f, true)]
    public void TheCharactersSpeedDecidesHowMuchOfAnEffectShows(float speed, float alpha, bool emits)
    {
        var glow = new SceneObject("Glow").Add<SpriteRenderer>();
        FXOptionDependOnSpeed[] options = [new FXOptionAlphaChangeFromSpeed { renderers = [glow], alphas = [0.8f] }, new FXOptionEmitAtSpeed()];
        actor.RigidB2D.Velocity = new(speed, 0);
        foreach (var option in options)
        {
            Show(option);
            // Alpha grows with speed up to the threshold: at 5 of 10 it is half of 0.8, and at 30
            // it stops at 0.8. Particles come at 30 but not at 5.
            option.speedThreshold = 10;
            // Called directly, with no frame run in between, so the speed set above is still
            // exact.
            option.Update();
        }
        Assert.Equal((alpha, emits), (glow.color.A, options[1].FX.ParticleSystems[0].IsPlaying));
    }
}
