using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class HedgeCentipede
{
    public override SceneObject Make()
    {
        var head = Foe.Body<EnemyGroundStateMachine_Boss_Centipede>(Name, big, life: 90, width: 5, height: 15, speed: 16).Dressed(walk: 10)
            .Strikes(new(11, 9), new(8, 4.5f)).Attacks(Normal, Blow("Bite", damage: 12, push: 500, every: 2.4f, further: 2)).Attacks(Special, Stamp()).Rests(0.6f, 1.4f).HoldsItsWindUps()
            .Introduced("centipede", "Bosses/Centipede");
        ComesOutOfTheGround(head);
        return head.Can<SimpleGoToPlayerStateHolder>(StateNames.FightGoNearPlayer, h => (h.additionnalTags, h.state.xOffset) = ([StateNames.AfterAttack], 8), under: StateNames.FightGeneral);
    }

    static EnemyAttack Stamp()
    {
        var stamp = Blow("Stamp", damage: 10, push: 300, every: 6, further: 20);
        (stamp.projectile, stamp.projectilesInfos) = (Shots.Of(Shots.TurfWave), [new(), new() { angleOffset = 180 }]);
        return stamp;
    }

    /// How he looks on while his tail fights.
    public static AnimatorGraph Watching()
    {
        var graph = new AnimatorGraph { Name = "Watching" };
        var layer = graph.Layer("Base");
        foreach (var (state, motion) in new[] { ("Idle", "Idle"), ("Attack", "Taunt"), ("Spawn Enemies", "Spawn"), ("Player Hit", "Joke"), ("Hit", "Hit"), ("BigHit", "BreakDefend") })
        {
            var shown = layer.State(state, Characters.SkeletonOf(nameof(HedgeCentipede)).FindClip(motion).Bare());
            if (state != "Idle") shown.To("Idle").AtEnd();
        }
        layer.State("Tired", Characters.SkeletonOf(nameof(HedgeCentipede)).FindClip("Stunned").Bare());
        return graph;
    }
}
