/*
 * Builds five stations around clips. In all but LastDance, a clip calls methods by name, at set
 * times, on components that the moving thing itself carries. WithClip wraps a clip in a graph and
 * PlayState makes the deed that starts it; Jets and Conductor join the two with a bell. CutRope
 * and LastDance build graphs of their own, and SnappingThorns needs no bell, since its clip loops
 * in a ClipPlayer.
 */
namespace Brondelix.Content;

// What clips can call while they play.
public sealed partial class Toolshed
{
    Action[] ClipStations => [Jets, Conductor, CutRope, LastDance, SnappingThorns];

    /// A thing that plays the clip whenever it is told to, and rests otherwise.
    static SceneObject WithClip(SceneObject thing, ObjectClip clip)
    {
        var graph = new AnimatorGraph { Name = thing.Name };
        var layer = graph.Layer("Base");
        layer.State("Rest");
        // The state takes the clip's name, so PlayState must be given exactly that name. At its
        // end it goes back to Rest.
        layer.State(clip.Name, clip).To("Rest").AtEnd();
        return thing.With<Animator>(a => a.graph = graph);
    }

    static Activable PlayState(SceneObject thing, string state) => Place("Play " + state)
        .Add<AnimateActivable>(a => (a.references, a.stateToPlay) = ([thing], state));

    /// One jet after the other, and a wheel that turns as long as they run.
    void Jets()
    {
        float x = Station(66, "Jets", "ring the pump on") + 18;
        // ToArray makes the three fountains once, at x + 10, x + 18 and x + 26; a bare Select
        // would make new ones whenever it was read again.
        var jets = Enumerable.Range(0, 3).Select(i => Fountain(x + 10 + 8 * i).Tuned<ParticleSystem>(p => p.emits = false).Get<ParticleSystem>()).ToArray();
        var turning = At("Wheel", x, 9, 0.5f).Child("Art", o => o.Drawn("orchard/things/star-slice"))
            .Add<ClipPlayer>(p => (p.clip, p.Enabled) = (new ObjectClip("Turn", 1, true).Turn("Art", (0, 0), (1, 360)), false));
        // The wheel is enabled at 0.3 and disabled at 3.7, the moments at which the jets are told
        // to start and stop. Move these calls in pairs, or wheel and jets part company.
        var pump = WithClip(At("Pump", x, 3, 0.4f).Child("Art", o => o.Drawn("grabs/pot")), new ObjectClip("Pump", 4)
            .Scale("Art", (0, 1, 1), (0.3f, 1.3f, 0.7f), (0.6f, 1, 1), (3.4f, 1, 1), (3.7f, 0.8f, 1.2f), (4, 1, 1))
            .Call(0.3f, nameof(ParticuleSystemEvents.StartParticuleEmitters)).Call(0.3f, nameof(EnableOnAnimatorEvent.EnableComponents))
            .Call(3.7f, nameof(ParticuleSystemEvents.StopParticleEmitter)).Call(3.7f, nameof(EnableOnAnimatorEvent.DisableComponents)));
        pump.With<ParticuleSystemEvents>(p => (p.particuleEmitters, p.delayBetweenPlay) = (jets, 0.5f))
            .With<EnableOnAnimatorEvent>(e => e.componentToEnable = [turning]);
        When(Bell(x - 8)).Then(PlayState(pump, "Pump"));
    }

    /// The conductor's clip plays the clips of other things.
    void Conductor()
    {
        float x = Station(60, "A conductor", "ring: they bow") + 20;
        // Bow starts at 0.2 and lasts 0.5, so Hop, queued at 0.3, waits until 0.7 and ends at 1.3,
        // just before the conductor's own clip does at 1.4.
        var conductor = WithClip(At("Conductor", x, 6, 0.5f).Child("Art", o => o.Drawn("orchard/things/lantern")),
            new ObjectClip("Conduct", 1.4f).Turn("Art", (0, 0), (0.2f, 40), (0.6f, -40), (1, 40), (1.4f, 0))
                .Call(0.2f, nameof(AnimationPlayer.PlayAnimation), "Bow").Call(0.3f, nameof(AnimationPlayer.PlayAnimationQueued), "Hop"));
        for (int i = 0; i < 3; i++)
        {
            var singer = At("Singer", x + 10 + 6 * i, 2.4f, 0.5f).Child("Art", o => o.Drawn("grabs/pot"))
                .Add<ClipPlayer>(p => (p.autoplay, p.clips) = (false,
            [
                new ObjectClip("Bow", 0.5f).Turn("Art", (0, 0), (0.25f, 45), (0.5f, 0)),
                new ObjectClip("Hop", 0.6f).Place("Art", (0, 0, 0), (0.3f, 0, 6), (0.6f, 0, 0)),
            ]));
            // An AnimationPlayer holds one singer, so the conductor gets one for each.
            conductor.With<AnimationPlayer>(a => a.animationComp = singer);
        }
        When(Bell(x - 10)).Then(PlayState(conductor, "Conduct"));
    }

    /// The crates rock until the bell is rung. Then a clip cuts the rope and lets them fall.
    void CutRope()
    {
        float x = Station(56, "Let go", "ring: the rope is cut") + 24;
        var rack = At("Rack", x, 18, Plane.PlayDepth).Child("Rope", o => o.Rope(30));
        List<RigidBody> crates = new();
        for (int i = 0; i < 2; i++)
        {
            // The clip finds the crates by these names. They are kinematic so that gravity leaves
            // them alone until EnablePhysic is called.
            var crate = new SceneObject("Crate " + i, rack.Transform).At(6 * i - 3, 0).OnLayer(Layers.Projectile).Drawn("grabs/crate").Scaled(0.72f, 0.72f)
                .With<BoxCollider>(c => c.size = new(4)).With<RigidBody>(b => (b.Kind, b.GravityScale, b.Interpolated) = (BodyKind.Kinematic, 9, true));
            crates.Add(crate.Get<RigidBody>());
        }
        var graph = new AnimatorGraph { Name = "Rack" };
        var layer = graph.Layer("Base");
        layer.State("Rock", new ObjectClip("Rock", 2, true).Turn("Crate 0", (0, -12), (1, 12), (2, -12)).Turn("Crate 1", (0, 12), (1, -12), (2, 12)));
        // Drop has no way back, for the rope is gone by then. It doesn't turn the crates, so
        // nothing in it works against their fall.
        layer.State("Drop", new ObjectClip("Drop", 0.5f).Call(0.2f, nameof(DestroyGoEvent.DestroyGo)).Call(0.2f, nameof(ToggleIsKinematic.EnablePhysic)));
        rack.With<Animator>(a => a.graph = graph).With<DestroyGoEvent>(d => d.toDestroy = rack.Transform.Find("Rope").Object)
            .With<ToggleIsKinematic>(t => (t.rigidBodies, t.addForce) = (crates, new(200, 0)));
        When(Bell(x - 14)).Then(PlayState(rack, "Drop"));
    }

    /// The dancer hops, begins to spin, and vanishes once it has come down.
    void LastDance()
    {
        float x = Station(48, "A last dance", "ring for a dancer") + 24;
        var graph = new AnimatorGraph { Name = "Dancer" };
        // Layer 1 is Reel, as Base is added first; its weight goes from 0 to 1 when Dance starts.
        // Both layers move Art, but one sets its place and the other its turn, so they don't
        // clash.
        graph.Layer("Base")
            .State("Dance", new ObjectClip("Dance", 3)
                .Place("Art", (0, 0, 0), (0.5f, 0, 7), (1, 0, 0), (1.5f, 0, 9), (2, 0, 0), (2.5f, 0, 11), (3, 0, 0)))
            .With<ChangeLayerWeight>(c => (c.layer, c.value, c.applyOnStart, c.applyOnExit) = (1, 1, true, false));
        graph.Layer("Reel", weight: 0).State("Reel", new ObjectClip("Reel", 1, true).Turn("Art", (0, 0), (1, 360)));
        // The state to wait for is given by name, so it must match "Dance" above. Destroying the
        // dancer also disables it, which brings on the effect.
        var dancer = Template("Dancer").Child("Art", o => o.Drawn("orchard/things/star-slice")).With<Animator>(a => a.graph = graph)
            .With<AnimationEventsHandler>()
            .With<DestroyAtEndOfAnimatorState>(d => d.animState = "Dance")
            .With<SpawnFxOnDisable>(s => (s.fxToSpawn, s.positionToSpawn) = (FightEffects.FoeGone, s.Transform));
        When(Bell(x - 14)).Then(DropAt(dancer, x, 3));
    }

    /// The thorns hurt only while they are out.
    void SnappingThorns()
    {
        float x = Station(52, "Thorns", "pass while they're in") + 22;
        var thorn = Zone("Thorn", x, 1.5f, 8, 3).OnLayer(Layers.DamageToPlayer).Child("Art", o => o.At(0, -1.5f, 0.3f).Drawn("orchard/things/thorns"))
            .With<DamageTrigger>(t =>
                (t.layers, t.damage, t.forceApplied, t.forceDependsOnDir) = (LayerMask.Of(Layers.PlayerDamageReceiver), 4, new(260, 0), true));
        // The collider is off for the first 2 of every 4 seconds, then on. Only Art is scaled, so
        // the zone stays 8 by 3 while the thorns rise and sink.
        thorn.With<AnimationFxHandler>(a => a.colliderFx = thorn.Get<Collider>()).With<ClipPlayer>(p => p.clip = new ObjectClip("Snap", 4, true)
            .Scale("Art", (0, 0.5f, 0.1f), (2, 0.5f, 0.1f), (2.1f, 0.5f, 0.7f), (2.2f, 0.5f, 0.5f), (3.9f, 0.5f, 0.5f), (4, 0.5f, 0.1f))
            .Call(0, nameof(AnimationFxHandler.FX_Col_OFF)).Call(2, nameof(AnimationFxHandler.FX_Col_ON)));
    }
}
