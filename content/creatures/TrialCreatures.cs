using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Creatures with one trick more, for the pens in which that is tried.
public sealed class TrialCreatures : ContentPart
{
    public const string Touchy = "TouchyBeetle", Counting = "CountingBeetle", Flyer = "TameWasp";

    public override void Add(Pack pack)
    {
        foreach (var each in new[] { TouchyBeetle(), CountingBeetle(), TameWasp(), RiddenWasp() }) pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, each.Name.ToLowerInvariant()), each);
    }

    static SceneObject Like(string creature, string name)
    {
        var kind = Creatures.Make(creature);
        kind.Name = name;
        return kind;
    }

    // It stands, and does nobody harm who keeps away from its horn.
    static SceneObject TouchyBeetle()
    {
        var beetle = Like("Beetle", Touchy).Rests(-1, -1).Tuned<AI2DController>(c => c.maxDistanceVisibility = 0);
        return beetle.With<AttackWhenPlayerNear>(r =>
        {
            (r.controller, r.onlyTriggerInThisStates) = (beetle.Get<AI2DController>(), [StateNames.NormalMovement]);
            (r.forwardRange, r.backwardRange, r.upRange) = (9, 0, 6);
            r.cooldown = 2.5f;
        });
    }

    static SceneObject CountingBeetle()
    {
        var beetle = Like("Beetle", Counting).Rests(-1, -1).Tuned<AI2DController>(c => c.maxDistanceVisibility = 0);
        var eyes = new SceneObject("Eyes", beetle.Transform).OnLayer(Layers.Default).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (16, true))
            .With<EnemyVisibility>(v => v.attachedEnemy = beetle).Get<EnemyVisibility>();
        return beetle.Child("Count", o => o.At(0, 9).With<Text>(t => t.size = 1.6f).With<HeadCount>(h => h.eyes = eyes));
    }

    // Too proud to fly for herself, she does for whoever has beaten her, until he has enough.
    static SceneObject TameWasp()
    {
        var wasp = Foe.Body<EnemyGroundStateMachine>("Wasp", EnemySizeType.average, life: 6, width: 2.6f, height: 5.4f, speed: 12).Dressed(walk: 7)
            .Strikes(new(4.4f, 1.8f), new(2.6f, 2.1f)).Attacks(EnemyAttackSetType.Normal, new EnemyAttack { Name = "Sting", duration = 1, damageValue = 6, attackCoolDown = 2, ForceApplied = new(240, 0) });
        wasp.Name = Flyer;
        return wasp.Tameable(ControllableType.None);
    }

    static SceneObject RiddenWasp()
    {
        var twin = Mount.Twin<EnemyFlyControlledStateMachine>((Creature)Cast.Make("Wasp"), ControllableType.None, life: 30, width: 3, height: 6.6f, speed: 24, drag: 5)
            .StrikesFoes(new(4.4f, 1.8f), new(2.6f, 2.1f)).Attacks(EnemyAttackSetType.Normal, new EnemyAttack { Name = "Sting", duration = 0.6f, damageValue = 6, ForceApplied = new(300, 0) }).Rider("head")
            .Tuned<AI2DController>(c => (c.maxSpeedY, c.alignToGround) = (24, false)).Tuned<EnemyFight>(f => f.canControlledAttackInAir = true)
            .Tuned<EnemyFlyControlledStateMachine>(m => m.specialJump.forceXDuringTime = Curve.Line(0, 2.4f, 1, 1));
        twin.Name = Mounts.NameOf(Flyer);
        return twin;
    }
}
