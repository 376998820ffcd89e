using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Lets heroes ride a creature. Once beaten, it offers itself. When a hero mounts it, its twin takes its place: tame, with a saddle
/// and a lantern.
public static class Mount
{
    const float PromptHeight = 2.6f;                // units over its back

    // ---- the wild creature, which fights

    /// Once the foe is beaten, heroes who stand near can mount it.
    public static SceneObject Tameable(this SceneObject foe, ControllableType type)
    {
        var body = foe.Get<AI2DController>();
        (body.isControllable, body.controllableType) = (true, type);
        var (offers, prompt) = (MakeControllable(foe), PromptOver(foe));
        (offers.UIButtonHolder, offers.playPreNearlyDeadAnim) = (prompt, true);
        return foe.With<ControllableEnemy>(e => e.normalGameObject = foe)
            .Tuned<OnSpawnEnemy>(s => s.controlledGameObjectAssetBundle = Mounts.NameOf(foe.Name).ToLowerInvariant());
    }

    static EnemyGroundNearlyDead MakeControllable(SceneObject foe)
    {
        if (foe.Get<EnemyBigBugStateMachine>().Is(out var big))
        {
            big.controllable = true;
            return big.deadN;
        }
        var machine = foe.Get<EnemyGenericStateMachine>();
        machine.controllable = true;
        return machine.deadN;
    }

    // The prompt is read from left to right, whichever way its bearer faces.
    static Transform PromptOver(SceneObject body) => new SceneObject("Prompt", body.Transform)
        .At(0, body.Get<AI2DController>().visualCenterOffset.Y * 2 + PromptHeight, -0.5f).Scaled(2.4f, 2.4f)
        .With<LockGamePosition>(l => (l.lockZRotation, l.isWorldRotation, l.lockDirection) = (true, true, true)).Transform;

    // ---- the creature's tame twin, which heroes ride

    /// A twin with nothing on its back yet. It bumps into things, strikes and is hit as heroes are. Its rider is only drawn, so he fits under every roof.
    public static SceneObject RiddenTwin<TMachine>(Creature creature, ControllableType type, float life, float width, float height, float speed, float drag,
        float seconds = 20) where TMachine
        : ControlledStateMachine,
        new()
    {
        var twin = Foe.Body<TMachine>(creature.Name, EnemySizeType.average, life, width, height, speed)
            .WithLooks(speed / 2, FoeAnimator.For(creature.Name, isRidden: true));
        twin.Name = Mounts.NameOf(creature.Name);
        twin.Tagged("Player").OnLayer(Layers.Player).With<PlayerIA>(Hero.TuneFriend).Get<RigidBody>().Drag = drag;
        twin.Get<AI2DController>().damageReceiverCollider.Object.Layer = Layers.PlayerDamageReceiver;
        if (twin.Get<EnemyGroundControlledStateMachine>().Is(out var machine)) machine.baseStateC.controlDuration = seconds;
        twin.Get<ControlledStateMachine>().waitControl.UIButtonHolder = PromptOver(twin);
        return twin.Tuned<AI2DController>(c =>
        {
            (c.isControlled, c.isControllable, c.controllableType, c.allSkinData) = (true, false, type, Mounts.CoatsOf(creature));
            c.UIspritePortrait = Drawings.Art(creature.Coats is null ? "hud/faces/beetle" : "hud/faces/" + creature.Kind);
            (c.runSpeed, c.walkSpeed, c.maxPossibleJumps) = (speed * drag, speed * drag, 1);
            (c.spawnWithYZOffset, c.randomSpeedMaxChangeRatio, c.xDirectionChangeMalusRatioJumps, c.alignToGround) = (false, 0, 0.8f, true);
            c.physicCol.Object.Layer = Layers.Player;
        });
    }

    /// Like `WithAttackBox`, but on the heroes' side.
    public static SceneObject WithAttackBoxAgainstFoes(this SceneObject twin, Vector2 size, Vector2 middle)
    {
        twin.WithAttackBox(size, middle).Get<EnemyFight>().attackColliders.attackCol.Object.OnLayer(Layers.PlayerFightCollider)
            .Tuned<FightCollider>(f => (f.attackOnlyPlayers, f.attackOnlyEnemies) = (false, true));
        return twin;
    }

    /// Adds a saddle for the rider and a lantern, at two places of the body. A giant needs a large lantern.
    public static SceneObject Saddled(this SceneObject twin, Creature creature, string seat, string collar, float lantern = 1)
    {
        var (body, size) = (twin.Get<AI2DController>(), creature.DrawingScale * Drawing.UnitsPerWorldUnit);
        body.graphics.Child("Saddle", o => o.FollowsBone(body, seat)
            .Child("Cloth", cloth => cloth.At(0, 0, -0.004f).Scaled(size, size).Drawn(creature.Folder + "/saddle")));
        return twin.WithRider(seat).WithLantern(creature, collar, lantern);
    }

    /// A lantern that burns down while a hero rides. Before the end, it warns him that his mount is getting tired.
    public static SceneObject WithLantern(this SceneObject twin, Creature creature, string collar, float scale = 1)
    {
        var (body, size) = (twin.Get<AI2DController>(), creature.DrawingScale * Drawing.UnitsPerWorldUnit);
        body.graphics.Child("Lantern", o => o.FollowsBone(body, collar).With<SaddleLantern>(l =>
        {
            var hook = new SceneObject("Hook", o.Transform).Scaled(scale, scale).Transform;
            var glow = new SceneObject("Glow", hook).At(0, -0.8f, -0.02f).Scaled(0.6f, 0.6f)
                .With<SpriteRenderer>(s => (s.sprite, s.SharedMaterial) = (Drawings.Art("orchard/things/glow"), FarScenery.Shine(1)));
            var glass = new SceneObject("Glass", hook).At(0, 0, -0.006f).Scaled(2.6f * size, 2.6f * size).Drawn(creature.Folder + "/lantern");
            (l.body, l.glow, l.flame, l.glass, l.tickSound, l.litSound) =
                (body, glow.Get<SpriteRenderer>(), glow.Transform, glass.Transform, "Saddle_Tick", "Saddle_Lit");
            (l.hint, l.warningTime) = (Hints.Saddle, 5);
        }));
        return twin;
    }

    /// Shows the hero who rides the creature.
    public static SceneObject WithRider(this SceneObject twin, string seat)
    {
        var body = twin.Get<AI2DController>();
        body.graphics.Child("Rider", o => o.FollowsBone(body, seat).With<Saddle>(s => (s.body, s.hipHeights) = (body, [.. Cast.Heroes.Select(HipHeightOf)])));
        return twin;
    }

    static SceneObject FollowsBone(this SceneObject o, AI2DController body, string bone) =>
        o.With<BoneFollower>(f => (f.customAnimator, f.boneName) = (body.graphics.Get<CustomAnimator>(), bone));

    static float HipHeightOf(string hero)
    {
        var puppet = Cast.Make(hero);
        return puppet.Find("hips").PlaceAtRest.Y * puppet.DrawingScale;
    }
}
