using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Beetles to practise on: they stay where they are put, and come back when they are beaten.
public static class Dummy
{
    const string ShownCreature = "Beetle";
    const float Drag = 6;

    record Build(float Scale, float Life, float Pushed);

    static Build BuildOf(EnemySizeType size) => size switch
    {
        EnemySizeType.little => new(Scale: 0.62f, Life: 5, Pushed: 1.25f),
        EnemySizeType.big => new(Scale: 1.6f, Life: 56, Pushed: 0.45f),
        _ => new(Scale: 1, Life: 16, Pushed: 1),
    };

    /// A dummy without a drawing.
    public static SceneObject Body(EnemySizeType size = EnemySizeType.average)
    {
        var build = BuildOf(size);
        float width = 3.4f * build.Scale, height = 6 * build.Scale;
        var dummy = Template("Dummy").With<AI2DController>(c =>
            {
                (c.playerIdInputs, c.uniquePlayerPrefabID, c.receiveForceFromHitsRatio) = (-1, -1, build.Pushed);
                (c.customGravity, c.maxSpeedY, c.maxSpeedRatio_GravityInertia) = (4.5f, 60, 0.2f);
            })
            .WithBody(width, height, Layers.Enemy).With<DummyMachine>().With<StaysAtStation>().With<FXEmitter>()
            .With<EnemyFight>(f => (f.enemySizeType, f.hasLightHitAnim) = (size, true))
            .Vulnerable(build.Life, width, height).WithAttackBox(new(width, 0.6f * height), new(0.7f * width, 0.45f * height));
        dummy.Get<RigidBody>().Drag = Drag;
        return dummy;
    }

    public static SceneObject Make(EnemySizeType size = EnemySizeType.average)
    {
        var dummy = Body(size);
        float scale = BuildOf(size).Scale;
        var looks = new SceneObject("Graphics", dummy.Transform).Scaled(scale, scale).Shows(ShownCreature);
        looks.Get<Animator>().graph = Graph();
        dummy.Get<AI2DController>().graphics = looks;
        return dummy;
    }

    /// A few light blows in a row knock its helmet off.
    public static SceneObject Armoured(this SceneObject dummy)
    {
        dummy.Get<EnemyFight>().stunLimit = 3;
        dummy.Get<HealthManager>().maxLife += 12;
        dummy.Get<DummyMachine>().helmet = dummy.AddGear("fight/helmet", "head", new(0, 1.5f), 0.42f, 8);
        return dummy;
    }

    /// It blocks all but heavy blows.
    public static SceneObject Defending(this SceneObject dummy)
    {
        dummy.Get<DummyMachine>().defends = true;
        dummy.Get<DummyMachine>().shield = dummy.AddGear("fight/bottle-cap", "Bone_Projectile", new(0.2f, 1.2f), 0.55f, 0, turns: false);
        return dummy;
    }

    /// It rams heroes who come near.
    public static SceneObject Ramming(this SceneObject dummy, float damage = 8, float lift = 0) =>
        dummy.Attacking(new() { damageValue = damage, ForceApplied = new(40 * damage, lift) }, 11);

    /// Makes the dummy throw things at heroes who come near. If `straight` is above 0, the shot flies level, at that speed.
    public static SceneObject Throwing(this SceneObject dummy, Func<SceneObject> shot, float straight = 0)
    {
        var fight = dummy.Get<EnemyFight>();
        (fight.projectileSpawnOffset, fight.upOffsetForProjectileTarget) = (new(0, 4, 0), 3.5f);      // higher than its hand, which is low because it bows deeply as it throws
        return dummy.Attacking(new() { damageValue = 5, ForceApplied = new(200, 0), projectile = Shots.Of(shot), overrideTargetTrajectory = straight > 0, overrideTrajectory = new(straight, 0) },
            26);
    }

    static SceneObject Attacking(this SceneObject dummy, EnemyAttack attack, float reach)
    {
        var machine = dummy.Get<DummyMachine>();
        (machine.attack, machine.reach) = (attack, reach);
        return dummy;
    }

    static SpriteRenderer AddGear(this SceneObject dummy, string art, string bone, Vector2 at, float size, float angle, bool turns = true)
    {
        var looks = dummy.Get<AI2DController>().graphics;
        var mount = new SceneObject(bone, looks.Transform)
            .With<BoneFollower>(f =>
                (f.customAnimator, f.boneName, f.followBoneRotation, f.followBoneScaleXY) = (looks.Get<CustomAnimator>(), bone, turns, false));
        return new SceneObject("Worn", mount.Transform).At(at.X, at.Y, -0.02f).Scaled(size, size).Turned(angle)
            .With<SpriteRenderer>(s => s.sprite = Drawings.Art(art)).Get<SpriteRenderer>();
    }

    public static AnimatorGraph Graph()
    {
        var graph = FoeAnimator.For(ShownCreature).Bool("Spent");
        var layer = graph.layers[0];
        AnimatorState idle = layer.states[0], defend = layer.states.Find(state => state.name == "Defend");
        (idle.transitions, defend.transitions) = ([], []);         // only `DummyMachine` may end these states
        idle.To("Spent").When("Spent");
        // if a trap hits the dummy during its attack, `Attack_AnimState` ends the attack as soon as the clip of the hit is over
        foreach (string reeling in new[] { "Hit", "AirHit", "JumpHit" }) layer.states.Find(state => state.name == reeling).With<Attack_AnimState>();
        layer.State("Spent", Repertoire.Of(ShownCreature).Clip("Spent")).To("Idle").When("Spent", false);
        return graph;
    }
}
