using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// A beaten hero is a small light that grumbles. While a friend stays near, a ring of beads lights up around it, and then the hero is back.
public sealed class Soul : ContentPart
{
    const string Name = "DeadSoul";
    const int BeadCount = 12;
    const int FrontOrder = 6;                   // sorting order: in front of all characters and their sparks
    const float RingRadius = 3.9f;              // units

    static readonly DeadSoulParam tuning = new() { deadSoulAssetBundleName = Name, zPos = -1.5f };

    public override void Add(Pack pack)
    {
        pack.AddResource(GlobalParam.DEAD_SOUL_PARAM_NAME, tuning);
        pack.Bundle(EnsureBundlePath(AssetBundleType.Specific, Name), Make());
    }

    static SceneObject Make()
    {
        SceneObject light = null, face = null, ring = null, magnet = null;
        var soul = Template(Name).OnLayer(Layers.LevelDesign)
            .With<RigidBody>(b =>
            {
                (b.GravityScale, b.Drag) = (0, 3.4f);
                (b.Frozen, b.Interpolated) = (Freeze.Rotation, true);
            })
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (RingRadius, true))
            .Child("Body", body => body
                .Child("Light", o => light = o
                    .Child("Halo", halo => halo.At(0, 0.4f, 0.02f).Scaled(1.1f, 1.1f).Drawn("souls/halo"))
                    .Child("Flame", flame => flame.At(0, 0, 0.01f).Scaled(0.85f, 0.85f).Drawn("souls/flame"))
                    .Child("Sparks", sparks => sparks.At(0, 1, 0.03f).With<ParticleSystem>(p => HeroSpawnLights.MakeTrail(p, 3, 0.3f))))
                .Child("Face", o => face = o.Scaled(0.95f, 0.95f).With<SpriteRenderer>()))
            .Child("Core", o => o.OnLayer(Layers.SoulMagnet).With<CircleCollider>(c => c.IsTrigger = true))
            .Child("Ring", o => ring = Count(o).Off())
            .Child("Magnet", o => magnet = o.Off().With<ParticleSystem>(p => HeroSpawnLights.MakeTrail(p, 14, 0)))
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([Idle, Burst], false));
        SceneObject next = null, button = null;
        soul.Child("Next", o => next = o.Off()
            .Child("Spark", spark => spark.Child("Halo", halo => halo.At(0, 0.4f, 0.02f).Scaled(1.1f, 1.1f).Drawn("souls/halo"))
                .Child("Flame", flame => flame.Scaled(0.85f, 0.85f).Drawn("souls/flame")))
            .Child("Hero", hero => hero.At(0, 10.4f, -0.1f)
                .Child("Glass", glass => glass.Scaled(2, 2).With<SpriteRenderer>(s => (s.sprite, s.order) = (Drawings.Art("menu/medallion"), FrontOrder - 1)))
                .Child("Face", f => f.Scaled(2.2f, 2.2f).With<SpriteRenderer>(s => s.order = FrontOrder))
                .Child("Button", b => button = b.At(0, -5.2f, -0.1f).Scaled(2.6f, 2.6f)))
            .Plays(new ObjectClip("Beckon", 0.9f, true).Scale("Hero", (0, 1, 1), (0.2f, 1.12f, 1.12f), (0.45f, 1, 1), (0.9f, 1, 1))));
        soul.With<NextHeroSign>(s => (s.sign, s.spark, s.face, s.button, s.faces) =
            (next, next.Transform.Find("Spark"), next.Transform.Find("Hero/Face").Get<SpriteRenderer>(), button,
                [.. Cast.Heroes.Select(hero => HeroPanels.Face(hero))]));
        SceneObject left = null, right = null;
        soul.Child("Steer", o => o.Off().Child("Left", side => left = side.At(-6, 0.4f, -0.1f).Scaled(2.4f, 2.4f))
            .Child("Right", side => right = side.At(6, 0.4f, -0.1f).Scaled(2.4f, 2.4f)));
        soul.With<DeadSoul>(s =>
        {
            (s.rigid, s.myCol, s.animComp) = (soul.Get<RigidBody>(), soul.Get<CircleCollider>(), soul.Get<ClipPlayer>());
            (s.visual, s.spriteRend, s.toEnableWhenPlayersNear, s.passiveSkillVFX) = (light, face.Get<SpriteRenderer>(), ring, magnet);
            s.spritePerPlayer = [.. Cast.Heroes.Select(hero => HeroPanels.Face(hero, "-asleep"))];
            (s.reactToThis, s.neutralColor) = (LayerMask.Of(Layers.Player), Color.Hex("#fff3d6"));
            (s.fxOnSpawn, s.fxOnEnabled, s.fxOnAspired) = (HeroSpawnLights.Twinkle, HeroSpawnLights.Twinkle, HeroSpawnLights.Twinkle);
            (s.soundOnGrown, s.soundOnPlayerNear, s.soundOnLeftAlone, s.soundOnRevived) = ("Soul_Grumble", "Soul_Near", "Soul_Left", "Soul_Revived");
        });
        return soul.With<SteerSign>(s => (s.soul, s.sign, s.left, s.right) = (soul.Get<DeadSoul>(), soul.Transform.Find("Steer").Object, left, right))
            .Tuned<NextHeroSign>(s => s.soul = soul.Get<DeadSoul>());
    }

    /// Adds the area in which Yestin attracts souls, once she has learned to.
    public static void GiveMagnet(SceneObject hero) => hero.Child("Soul magnet", o => o.OnLayer(Layers.SoulMagnet).With<CircleCollider>(c => c.IsTrigger = true)
        .With<SoulMagnetTrigger>(m =>
        {
            (m.controller, m.layers) = (hero.Get<Custom2DController>(), LayerMask.Of(Layers.SoulMagnet));
            (m.colliderRadius, m.attractionForce) = (30, 2);
        }));

    /// Gives a hero the ghost that is shown in his place while he is in the state `GhostMode`.
    public static void GiveGhost(SceneObject hero, string name)
    {
        var (controller, haunting) = (hero.Get<PlayerControllerCustom>(), hero.Get<PlayerStateMachine>().ghostMode);
        haunting.speed = 15;
        controller.ghostGameObject = haunting.ghostObject =
            new SceneObject("Ghost", hero.Transform).Off().Tagged("GhostCollider").At(0, controller.visualCenterOffset.Y).Drawn("souls/flame")
                .Child("Face", o => o.At(0, 0, -0.01f).With<SpriteRenderer>(s => s.sprite = HeroPanels.Face(name)));
    }

    // The beads light up clockwise from the top, the last one as the hero wakes.
    static SceneObject Count(SceneObject ring)
    {
        var count = new ObjectClip("Count", tuning.timeBeforeRez);
        for (int i = 0; i < BeadCount; i++)
        {
            var (across, up) = MathF.SinCos(MathF.Tau * (i + 0.5f) / BeadCount);
            float lit = (tuning.timeBeforeRez - 0.2f) * (i + 1) / BeadCount;
            ring.Child("Bead " + i, bead => bead.At(across * RingRadius, up * RingRadius + 0.4f, -0.02f).Drawn("souls/bead")
                .Child("Lit", o => o.At(0, 0, -0.01f).Scaled(0, 0).Drawn("souls/bead-lit")));
            count.Scale($"Bead {i}/Lit", (0, 0, 0, Ease.Hold), (lit - 0.08f, 0, 0), (lit, 1.4f, 1.4f), (lit + 0.15f, 1, 1));
        }
        return ring.With<ClipPlayer>(p => p.clip = count);
    }

    static Clip Idle => new ObjectClip("DeadSoul_BubbleIdle", 2, loops: true)
        .Place("Body", (0, 0, -0.3f), (1, 0, 0.3f), (2, 0, -0.3f))
        .Scale("Body", (0, 1.05f, 0.95f), (0.6f, 0.96f, 1.06f), (1.4f, 1, 1), (2, 1.05f, 0.95f))
        .Turn("Body", (0, -4), (1, 4), (2, -4));

    static Clip Burst => new ObjectClip("DeadSoul_BubbleExplosion", 0.3f).Scale("Body", (0, 1, 1), (0.12f, 1.4f, 1.4f), (0.3f, 0, 0));
}
