namespace Brondelix.Content;

/// Loose things to lift, throw and strike. They rest on the ground and pass through heroes. The origin of each is its middle.
public static class Props
{
    public const float Radius = 1.5f;

    static readonly LayerMask BlowLayers = LayerMask.Of(Layers.PlayerFightCollider);

    /// Thrown at 45 degrees, it comes to rest some 28 units away. It breaks on an enemy, or under a few blows.
    public static SceneObject Crate() => Loose("Crate", "grabs/crate", size: 0.72f, thrown: 0.38f, "Crate_Land")
        .With<BoxCollider>(c => (c.size, c.Material) = (new(2 * Radius), new() { Name = "Crate", friction = 1.2f, bounce = 0.15f }))
        .FliesWhenStruck<PhysicHittableObject>(speed: 22).Hurts(damage: 8)
        .With<Destructible>(d => (d.maxHealth, d.toSpawnOnDestruct, d.enableCollectible) = (8, FightEffects.CrateBreak, true))
        // without this `cooldown`, each hit would switch the crate's collider off for a moment, and a pressure plate under the crate would react
        .With<DestroyOnCollision>(d =>
            (d.collisionType, d.collisionLayer, d.cooldown) = (DestroyOnCollision.CollisionType.Trigger, BlowLayers, float.MaxValue));

    /// It can be thrown farther than a crate. A blow sends it 20 units, then it rolls on a little.
    /// Five seconds after it was moved, it withers, and a new one grows where it first lay.
    public static SceneObject Apple() => Loose("Windfall", "grabs/apple", size: 0.95f, thrown: 0.41f, "Apple_Land")
        .With<CircleCollider>(c => (c.radius, c.Material) = (Radius, new() { Name = "Apple", friction = 2, bounce = 0.35f }))
        .Child("Skin", skin => skin.OnLayer(Layers.Projectile).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (Radius, true))
            .FliesWhenStruck<Windfall>(speed: 43).Hurts(damage: 4))
        .With<ClipPlayer>(p =>
            (p.clip, p.autoplay) =
                (new ObjectClip("Grow", 0.45f).Scale("Art", (0, 0, 0), (0.25f, 1.1f, 1.15f), (0.45f, 0.95f, 0.95f))
                    .Turn("Art", (0, -20), (0.25f, 8), (0.45f, 0)), false))
        .With<GrowsWhereItLay>(g => (g.witherFx, g.sound) = (FightEffects.Wither, "Grow_Again")).With<RestsUnseenAtHome>()
        .Tuned<Transform>(t => t.Find("Art").Object.With<Tumbles>());

    public const float RockRadius = 2;

    /// Heroes can't throw a rock as far as the other props.
    public static SceneObject Rock(string art, float size) => Loose("Rock", art, size, thrown: 0.36f, "Rock_Land")
        .With<CircleCollider>(c => (c.radius, c.Material) = (RockRadius, new() { Name = "Rock", friction = 2, bounce = 0.1f }))
        .Child("Skin", skin => skin.OnLayer(Layers.Projectile).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (RockRadius, true)).Hurts(damage: 12));

    /// A thing that lies about and can be lifted and thrown.
    public static SceneObject Loose(string name, string art, float size, float thrown, string sound) => Template(name).OnLayer(Layers.Projectile)
        .With<RigidBody>(b =>
        {
            b.GravityScale = 9;
            (b.Drag, b.AngularDrag, b.Interpolated) = (0.1f, 16, true);
        })
        .With<Grabbable>(g => (g.myRigid, g.impulseForceRatio) = (g.Get<RigidBody>(), thrown))
        .With<PlaySoundOnCollision>(p => (p.isCollision, p.collisionEnter, p.cooldown) = (true, [new() { soundName = sound, speed = 10 }], 0.12f))
        .Child("Art", o => o.Scaled(size, size).With<SpriteRenderer>(s => s.sprite = Drawings.Art(art)));

    /// Lets a blow send the thing off.
    public static SceneObject FliesWhenStruck<T>(this SceneObject thing, float speed) where T : PhysicHittableObject, new() => thing.With<T>(h =>
    {
        (h.hitForceType, h.normalizedOffset, h.underfootRange) = (PhysicHittableObject.HitForceType.PlayerCenter, new(0, 1.2f), 2 * Radius);
        (h.mask, h.forceOnHit, h.resetVelocityOnHit, h.fxToSpawn) = (BlowLayers, speed, true, FightEffects.Knock);
    });

    static SceneObject Hurts(this SceneObject thing, float damage) => thing.With<HurtsInFlight>(t =>
    {
        (t.layers, t.targetType) = (LayerMask.Of(Layers.EnemyDamageReceiver), DamageTrigger.TargetType.Enemies);
        (t.damage, t.forceApplied, t.forceDependsOnDir) = (damage, new(220, 0), true);
    });

    /// A pot that hangs in the air. Heroes who strike it choose its direction, and it hurts the enemies in its way.
    public static SceneObject AimedPot()
    {
        var pot = Template("AimedPot").OnLayer(Layers.LevelDesign).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (5, true));
        var body = new SceneObject("Pot", pot.Transform).OnLayer(Layers.PlayerFightCollider)
            .With<RigidBody>(b => (b.GravityScale, b.Interpolated) = (0, true)).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (Radius, true))
            .With<DamageTrigger>(t =>
            {
                (t.layers, t.damage) = (LayerMask.Of(Layers.EnemyDamageReceiver), 12);
                (t.forceApplied, t.forceDependsOnDir) = (new(260, 0), true);
            })
            .Child("Art", o => o.Scaled(0.75f, 0.75f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("grabs/pot")))
            .Child("Halo", o => o.At(0, 0, 0.02f).Drawn("finds/lantern-halo").With<ClipPlayer>(p => p.clip = DarkLantern.Breathing));
        return pot.Child(Prompts.AimingArrow(), arrow => arrow.At(0, 0, -1).Off()).With<SlowMotionHittableObject>(s =>
        {
            (s.rigid, s.damage, s.arrow) = (body.Get<RigidBody>(), body.Get<DamageTrigger>(), pot.Transform.Find("AimingArrow"));
            (s.mask, s.forceOnHit) = (LayerMask.Of(Layers.Player), 80);
        });
    }

    /// A leaf to carry along, whose origin is its grip. Waved, it blows loose things away.
    public static SceneObject Fan()
    {
        var fan = Template("Fan").With<BoneFollower>(f =>
        {
            f.boneName = "Bone_Projectile";
            (f.followBoneRotation, f.followBoneScaleXY, f.offsetDependOnFlip) = (false, false, true);
        })
            .With<Animator>(a => a.graph = MakeFanGraph())
            .Child("Leaf", o => o.At(0, 0, -0.05f).Scaled(0.8f, 0.8f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("grabs/fan")))
            .Child(Gust(), gust => gust.Off()).Child(Prompts.Zone(ActionId.Grab, width: 6, glyphAt: 7));
        return fan.With<Holdable>(h =>
        {
            (h.inputNeeded, h.boneF, h.toHide) = (fan.GetBelow<InputNeeded>(true), fan.Get<BoneFollower>(), fan.Transform.Find("Leaf").Object);
            (h.inputToMakeAction, h.toEnableOnUse, h.inputSprite) =
                (ActionId.Controlled_Action, [fan.Transform.Find("Gust").Object], Drawings.Art("grabs/fan"));
            (h.waitToBeGrabbedAnim, h.toPlayIdle, h.toPlayOnUse) = ("Waiting", "Held", "Waved");
            (h.baseOffset, h.offsetOnUse, h.fxOnTeleport) = (new(-0.8f, -0.3f), new(-0.8f, -0.2f), FightEffects.HandOver);
        });
    }

    static AnimatorGraph MakeFanGraph()
    {
        var graph = new AnimatorGraph { Name = "Fan" };
        var layer = graph.Layer("Base");
        layer.State("Waiting", new ObjectClip("Waiting", 2.4f, true).Turn("Leaf", (0, -8), (1.2f, 8), (2.4f, -8)));
        layer.State("Held", new ObjectClip("Held", 1.6f, true).Turn("Leaf", (0, -44), (0.8f, -36), (1.6f, -44)));
        layer.State("Waved", new ObjectClip("Waved", 0.7f).Turn("Leaf", (0, -40), (0.08f, 10), (0.18f, -105), (0.32f, -10), (0.44f, -100), (0.7f, -40))
            .Place("Gust/Air", (0, 0, -1), (0.1f, 0, -1), (0.45f, 16, -1))).To("Held").AtEnd();
        return graph;
    }

    static SceneObject Gust() => Template("Gust").With<SoundOnEnable>(s => s.sound = "Fan_Wave")
        .Child("Air", o => o.OnLayer(Layers.PlayerFightCollider).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(4, 6), true)))
        .Child("Leaves", o => o.At(3, 0.5f).Turned(-90).With<ParticleSystem>(p =>
        {
            (p.shape, p.angle, p.rate) = (ParticleShape.Cone, 14, 60);
            (p.lifetime, p.startSpeed, p.drag) = (new(0.3f, 0.5f), new(36, 60), 2);
            (p.startSize, p.startAngle) = (new(0.8f, 1.4f), new(0, 360));
            (p.angularVelocity, p.sizeOverLife) = (new(-600, 600), Curve.Line(0, 1, 1, 0.2f));
            p.sprites = [Drawings.Art("effects/leaf-1"), Drawings.Art("effects/leaf-2"), Drawings.Art("effects/dust-1")];
        }));
}
