using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;
using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content;

/// The creatures of the first world, ready to be spawned. How long each attack is seen coming lies in its clip.
public sealed class Creatures : ContentPart
{
    const float Eager = 0.15f;                      // seconds; a rest begins anew whenever he is out of reach, so a longer one never ends against a hero who fights

    [Lasting] static readonly Dictionary<string, SceneObject> templates = new();

    public override void Add(Pack pack)
    {
        foreach (string name in Cast.Creatures) pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, name.ToLowerInvariant()), Of(name));
    }

    public static BundleReference Reference(string name) => new() { bundleType = AssetBundleType.Enemy, bundleName = name.ToLowerInvariant() };

    /// The shared template.
    public static SceneObject Of(string name)
    {
        if (!templates.TryGetValue(name, out var template)) templates[name] = template = Make(name);
        return template;
    }

    /// A template of its own, to be changed.
    public static SceneObject Make(string name) => name switch
    {
        "Beetle" => Beetle(),
        "Fry" or "FryStriped" or "FryDotted" => Fry(name),
        "Wasp" => Wasp(),
        "Snail" => Snail(),
        "Guard" => Guard(),
        "Thistle" => Thistle(),
        "Caller" => Caller(),
        _ => throw new ArgumentException($"There is no creature \"{name}\""),
    };

    static SceneObject Fry(string name) => Foe.Body<EnemyGroundStateMachine>(name, little, life: 2, width: 2.4f, height: 2.6f, speed: 14).Dressed(walk: 8)
        .Strikes(new(2.6f, 3), new(0.4f, 2)).Attacks(Normal, Blow("Bump", damage: 3, push: 120, every: 1.6f, further: 1.5f)).Rests(0, Eager)
        .Tuned<AI2DController>(c => c.receiveForceFromHitsRatio = 1.25f).Tuned<EnemyGroundStateMachine>(m => Drops(m.dead, 0));

    static SceneObject Beetle() => Foe.Body<EnemyGroundStateMachine>("Beetle", average, life: 9, width: 3.6f, height: 5.4f, speed: 15).Dressed(walk: 8)
        .Strikes(new(5, 3.4f), new(2.5f, 1.9f)).Attacks(Normal, Blow("Ram", damage: 8, push: 300, further: 3)).Rests(0, Eager)
        .Tuned<EnemyFight>(f => f.roomToAttack = 5.5f).Tuned<EnemyGroundStateMachine>(m => Drops(m.dead));

    // Her sting carries her nine units: she waits with it until he is that near.
    static SceneObject Wasp()
    {
        var sting = Blow("Sting", damage: 6, push: 240);
        (sting.movementRatioX, sting.rangeBonus, sting.attackCoolDown) = (1.25f, 3, 2.2f);
        return Foe.Body<EnemyFlyingStateMachine>("Wasp", flying, life: 6, width: 2.6f, height: 5.4f, speed: 14).Dressed(walk: 7)
            .Strikes(new(4.4f, 1.8f), new(2.6f, 2.1f)).Attacks(Specific, sting).Rests(0.2f, 0.5f)
            .Tuned<AI2DController>(c => (c.customGravity, c.inversedGravity, c.maxSpeedY, c.overrideDistanceEnemiesStartAttack) = (0.5f, -0.5f, 14, 18))
            .Tuned<EnemyFight>(f => (f.canAttackInTheAir, f.maxYRange, f.roomToAttack) = (true, 12, 5))
            .Tuned<EnemyFlyingStateMachine>(m =>
            {
                Drops(m.dead);
                (m.goNearPlayer.xPlayerMinOffset, m.goNearPlayer.xPlayerMaxOffset, m.goNearPlayer.yPlayerMinOffset, m.goNearPlayer.yPlayerMaxOffset) = (6, 9, 7, 10);
                (m.goNearPlayer.maxTimeGoToTarget, m.specialAttack.rotationSpeed, m.specialAttack.yPlayerOffset) = (1.5f, 4, 1);
            });
    }

    static SceneObject Snail() => Foe.Body<EnemyFSMStateMachine>("Snail", average, life: 9, width: 4.4f, height: 4.6f, speed: 5).Dressed(walk: 3)
        .Strikes(new(3.6f, 3.6f), new(3.4f, 1.9f)).Attacks(Normal, Blow("Shove", damage: 5, push: 380)).Rests(1, 2)
        .Tuned<EnemyFight>(f => f.overrideRange = 6).Tuned<EnemyFSMStateMachine>(m => Drops(m.dead)).With<SnailScript>()
        .With<HintWhenBlocked>(h => h.hintID = Hints.Shell);

    static SceneObject Guard()
    {
        var guard = Foe.Body<EnemyGroundStateMachine>("Guard", average, life: 9, width: 3.8f, height: 6, speed: 12).Dressed(walk: 7)
            .Strikes(new(4.4f, 4.8f), new(4.2f, 2.5f)).Attacks(Normal, Blow("Cap", damage: 8, push: 420)).Rests(0.6f, 1.2f)
            .Tuned<EnemyFight>(f => (f.randomlyDefend, f.roomToAttack) = (1, 4.5f))
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                Drops(m.dead);
                (m.defend.initialDefendTime, m.defend.defendTimeAddPerParredHit, m.defend.sometimeAttackAfterHit) = (1.2f, 0.8f, 0.3f);
                (m.defend.openFromAbove, m.defend.defendBreakIsPermanent, m.defend.permanentBreakAfter) = (true, true, 2);
            });
        var cap = guard.Get<AI2DController>().graphics.GetBelow<SpriteRenderer>(inactiveToo: true);
        return guard.With<ShieldWear>(s => (s.shield, s.whole, s.dented) = (cap, cap.sprite, Drawings.Art("creatures/guard/cap-dented")));
    }

    static SceneObject Thistle()
    {
        EnemyAttack elbows = Blow("Elbows", damage: 3, push: 200, every: 1.2f), thorns = Blow("Thorns", damage: 5, push: 160, every: 2.6f);
        elbows.rangeBonus = -20;
        (thorns.projectile, thorns.projectilesInfos, thorns.overrideTargetTrajectory, thorns.overrideTrajectory) = (Shots.Of(Shots.Thorn), [new(), new(), new()], true, new(38, 0));
        thorns.projectileAlwaysSameDirectionAsOwner = true;
        var thistle = Foe.Body<EnemyGroundStateMachine>("Thistle", distance, life: 7, width: 2.8f, height: 6.6f, speed: 20).Dressed(walk: 6)
            .Strikes(new(3, 3), new(2, 3)).Attacks(Normal, elbows).Attacks(Distance, thorns).Rests(0.4f, 1)
            .Tuned<EnemyGroundStateMachine>(m =>
            {
                Drops(m.dead);
                m.dash.dashForceXDuringTime = new(new CurveKey(0, 20), new(0.5f, 12), new(1, 0));
            });

        // She gets away once; who follows at once finds her out of breath.
        return thistle.With<AttackWhenPlayerNear>(r =>
        {
            (r.controller, r.forwardRange, r.backwardRange, r.upRange, r.cooldown) = (thistle.Get<AI2DController>(), 11, 11, 8, 6);
            (r.atkTypeToTrigger, r.stateToGo) = (AttackWhenPlayerNear.AtkTypeToTrigger.GoToState, StateNames.Dash);
            r.onlyTriggerInThisStates = [StateNames.FightGoNearPlayer, StateNames.FightKeepDistanceFromOthers];
        });
    }

    // One comes with each blast of his horn. After three calls he is out of breath.
    static SceneObject Caller() => Foe.Body<EnemyGroundStateMachine>("Caller", distance, life: 4, width: 2.8f, height: 7.2f, speed: 17).Dressed(walk: 9)
        .Attacks(Distance, new EnemyAttack { Name = "Horn", duration = 2.4f, overrideStateToGo = StateNames.Spawn, attackCoolDown = 9, usesInALife = 3 }).Rests(0.5f, 1)
        .Tuned<EnemyGroundStateMachine>(m =>
        {
            Drops(m.dead);
            m.goNearPlayer.keepFarFromPlayer = true;
            m.spawnEnemies.spawningTarget = new SceneObject("Burrow", m.Transform).At(7, 0).Transform;
            m.spawnEnemies.enemiesToSpawn = [Called("Fry", after: 1.2f), Called("FryStriped", after: 1.5f), Called("Beetle", after: 2)];
        });

    static EnemyToSpawnPublic Called(string name, float after) =>
        new() { gameObject = Reference(name), minimumEnemiesSpawned = 1, maximumEnemiesSpawned = 1, timeBetweenEachEnemiesSpawn = after };

    // After turning round a foe attacks without waiting, but never sooner than so many seconds after it last began.
    // It begins so many units `further` off than others of its size.
    static EnemyAttack Blow(string name, float damage, float push, float every = 2.2f, float further = 0) =>
        new() { Name = name, duration = 1, rangeBonus = further, attackCoolDown = every, damageValue = damage, ForceApplied = new(push, 0), movementRatioX = 1, movementRatioY = 1 };

    static void Drops(EnemyGroundDead dead, float chance = 0.15f) => (dead.lumeType, dead.dropRatio) = (EnemyGroundDead.LumeSpawnType.LifeAndMana, chance);
}
