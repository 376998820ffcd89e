using Brondelix.Content.Puppets;
using static AssetBundleCustomManager;

namespace Brondelix.Content;

/// Creatures with one extra trick, for the pens in which it is tried out.
public sealed class TrialCreatures : ContentPart
{
    public const string Touchy = "TouchyBeetle", Counting = "CountingBeetle", Leaping = "LeapingBeetle";

    public override Batch Batch => Batch.Creatures;

    public override void Add(Pack pack)
    {
        foreach (var each in new[] { TouchyBeetle(), CountingBeetle(), LeapingBeetle() })
            pack.Bundle(EnsureBundlePath(AssetBundleType.Enemy, each.Name.ToLowerInvariant()), each);
    }

    static SceneObject CopyOf(string creature, string name)
    {
        var kind = Creatures.Make(creature);
        kind.Name = name;
        return kind;
    }

    // It stands still, and harms nobody who keeps away from its horn.
    static SceneObject TouchyBeetle()
    {
        var beetle = CopyOf("Beetle", Touchy).AttacksAfter(-1, -1).Tuned<AI2DController>(c => c.maxDistanceVisibility = 0);
        return beetle.With<AttackWhenPlayerNear>(r =>
        {
            (r.controller, r.onlyTriggerInThisStates) = (beetle.Get<AI2DController>(), [StateNames.NormalMovement]);
            (r.forwardRange, r.backwardRange, r.upRange) = (9, 0, 6);
            r.cooldown = 2.5f;
        });
    }

    static SceneObject CountingBeetle()
    {
        var beetle = CopyOf("Beetle", Counting).AttacksAfter(-1, -1).Tuned<AI2DController>(c => c.maxDistanceVisibility = 0);
        var eyes = new SceneObject("Eyes", beetle.Transform).OnLayer(Layers.Default).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (16, true))
            .With<EnemyVisibility>(v => v.attachedEnemy = beetle).Get<EnemyVisibility>();
        return beetle.Child("Count", o => o.At(0, 9).With<Text>(t => t.size = 1.6f).With<HeadCount>(h => h.eyes = eyes));
    }

    // This beetle ignores heroes on the ground. When a hero jumps over it, the beetle flies up at him.
    static SceneObject LeapingBeetle()
    {
        const string leap = StateNames.EnemyGroundGoToTargetAttackState;
        var beetle = CopyOf("Beetle", Leaping).AttacksAfter(-1, -1).Tuned<AI2DController>(c => c.maxDistanceVisibility = 0)
            .WithState<EnemyGroundGoToTargetAttackState_Holder>(leap, h =>
            {
                (h.state.movementType, h.state.speedRatio) = (EnemyGroundGoToTargetAttackState.MovementType.OnlyY, 2);
                (h.state.maxRangeX, h.state.offsetTargetPosition, h.state.waitGroundedBeforeLeavingState) = (8, new(0, -3), true);
            }, under: StateNames.Base);
        return beetle.With<AttackWhenPlayerNear>(r =>
        {
            (r.controller, r.onlyTriggerInThisStates, r.onlyPlayerNotGrounded) = (beetle.Get<AI2DController>(), [StateNames.NormalMovement], true);
            (r.forwardRange, r.backwardRange, r.upRange, r.downRange) = (5, 5, 20, -5);
            (r.atkTypeToTrigger, r.stateToGo, r.cooldown) = (AttackWhenPlayerNear.AtkTypeToTrigger.GoToState, leap, 2);
        });
    }
}
