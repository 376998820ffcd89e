namespace Brondelix.Content;

// Things that are heard when something comes, goes, leans or moves.
public sealed partial class Cinema
{
    // The bluebell rings as it comes on screen, and creaks as it goes off.
    void Greeting()
    {
        float x = Station(90, "Greeting", "come and go") + 45;
        At("Bluebell", x, 0, 0.3f).Drawn("switches/bell");
        Zone("Greeting", x, 10, 60, 60).With<PlaySoundCameraTrigger>(s =>
            (s.toPlayOnEnter, s.toPlayOnExit, s.checkEvery) = (["Bluebell_Ring"], ["Rope_Creak"], 0.3f));
    }

    // Each string chimes for heroes who walk through it, not for things they throw.
    void Chimes()
    {
        const float high = 14;
        Color[] glass = [Color.Hex("#8fe8d8"), Color.Hex("#ffd98a"), Color.Hex("#f59ab8")];
        float x = Station(70, "Chimes", "walk through") + 22;
        foreach (var (i, sound) in new[] { "Coin_Pick", "Key_Pick", "Scroll_Pick", "Coin_Pick" }.Index())
        {
            float at = x + 8 * i;
            var chimes = At("String", at, high, 0.8f).With<Sway>(s => (s.degrees, s.seconds) = (2, 2.6f));
            back.Band("things/rope", $"M{X(at)} {Y(70)}V{Y(high)}", 0.25f);
            for (int bead = 0; bead < 5; bead++)
                chimes.Child("Bead", o => o.At(0, -1.9f * bead - 1).Scaled(0.5f, 0.5f).Drawn("powers/blob", glass[bead % glass.Length]));
            Zone("Chimes", at, 6, 1.5f, 12)
                .With<CustomEventOnTrigger>(c => (c.eventName, c.eventTarget, c.needTag, c.neededTag) = (sound, chimes, true, SpearBush.HeroBodyTag));
        }
    }

    // A tumbler with a low centre of mass: struck, it rolls, leans and comes back, and its wood creaks at each lean.
    void Tumbler()
    {
        const float radius = 3;
        float x = Station(90, "Tumbler", "strike it") + 45;
        foreach (float side in new[] { -30, 30 }) Solid("Stop", x + side, 1.5f, 3, 3).Child("Skin", o => o.Scaled(0.7f, 0.7f).Drawn("grabs/crate"));
        var tumbler = At("Tumbler", x, radius).OnLayer(Layers.Projectile).With<SoundEventTarget>()
            .With<CircleCollider>(c => (c.radius, c.Material) = (radius, new() { Name = "Tumbler", friction = 2 }))
            .With<RigidBody>(b => (b.GravityScale, b.AngularDrag, b.CenterOfMass, b.Interpolated) = (9, 0.6f, new(0, -0.6f * radius), true))
            .Child("Skin", o => o.Scaled(1.9f, 1.9f).Drawn("grabs/apple"))
            .Child("Blows", o => o.OnLayer(Layers.Projectile).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (radius, true))
                .With<PhysicHittableObject>(h =>
                (h.hitForceType, h.mask, h.forceOnHit, h.fxToSpawn) =
                    (PhysicHittableObject.HitForceType.PlayerCenter, LayerMask.Of(Layers.PlayerFightCollider), 26, FightEffects.Knock)));
        tumbler.With<CustomSoundEventDependingOnRigidbody>(s =>
        {
            (s.checkVelocity, s.checkRotationOnThis, s.soundEventReceiver) = (tumbler.Get<RigidBody>(), tumbler.Transform, tumbler);
            s.allEvents = [new() { toPlay = "Rope_Creak", angle = 8 }, new() { toPlay = "Twig_Creak", angle = 45 }];
        });
    }

    // All singers hop alike. The first always has the same voice; the others get theirs at random when they wake.
    void Singers()
    {
        float x = Station(90, "Singers", "ring, and listen") + 45;
        static SceneObject Voice(string group) => Template("Voice" + group)
            .With<SoundEventTarget>(r => r.events = [new() { name = "Sing", groupsToPlay = [group] }, new() { name = "Sing_Exit", groupsToPlay = ["TwigCreak"] }]);
        SceneObject[] hat = [.. new[] { "Coin", "Bluebell", "Spring", "ToolTake" }.Select(Voice)];
        var bell = When(Bell(x - 25));
        for (int i = 0; i < 4; i++)
        {
            var singer = Singer(x - 10 + 10 * i);
            if (i == 0) singer.With<SoundEventReceiver>(s => s.soundEventReceiverPrefab = hat[0]);
            else singer.With<SoundEventReceiverV2>(s => s.additionnalRandomAudioGo = hat);
            bell.Then(Place("Cue").Add<AnimateActivable>(a => (a.references, a.stateToPlay) = ([singer], "Hop")), after: i == 0 ? 0 : 0.8f);
        }
    }

    // The bluebell rings when the last of the haze has gone, and wind is heard when the haze comes back.
    void Haze()
    {
        const float Wide = 150;
        float x = Station(Wide, "Haze", "ring: it lifts");
        Ambience.Zone(Ambience.Rain, x + Wide / 2, 12, Wide * 0.6f);
        SceneObject Thins(string name, float to) => Place(name).With<AnimateFogMaskDuringTime>(fog => (fog.duration, fog.fogAlphaGlobal) = (2, to));
        When(Bell(x + 40)).Tuned(s => s.toggle = true).Then(Thins("Clear", 0).SwitchedOn()).ThenOff(Thins("Hazy", 1).SwitchedOn(), after: 0);
        Lantern(x + 62, 15);
        var listener = At("Weather lantern", x + 62, 15);
        listener.Add<CustomEventWhenShaderGlobalValueChange>(s =>
            (s.type, s.eventToLaunch) = (CustomEventWhenShaderGlobalValueChange.Type.ChangeToZero, "Bluebell_Ring"));
        listener.Add<CustomEventWhenShaderGlobalValueChange>(s => s.eventToLaunch = "Fan_Wave");
    }

    static SceneObject Singer(float x)
    {
        var graph = new AnimatorGraph { Name = "Singer" };
        var layer = graph.Layer("Base");
        layer.State("Rest", new ObjectClip("Rest", 1).Place("Art", (0, 0, 0)));
        layer.State("Hop", new ObjectClip("Hop", 0.7f).Place("Art", (0, 0, 0), (0.35f, 0, 6), (0.7f, 0, 0)).Call(0, "Sound", "Sing")).To("Rest").AtEnd();
        return At("Singer", x, 2.4f, 0.5f).Child("Art", o => o.Drawn("orchard/things/star-slice")).With<Animator>(a => a.graph = graph);
    }
}
