using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Lurker
{
    const float SightRange = 13;                   // units to either side

    public override SceneObject Make()
    {
        var lurker = Foe.Body<StaticEnemyStateMachine>(Name, immobile, life: 9, width: 3.4f, height: 5.6f, speed: 0)
            .WithLooks(walk: 0, MakeGraph(Repertoire.Of(Name)))
            .WithAttackBox(new(7.4f, 5.4f), new(6.4f, 2.7f)).Attacks(Normal, Blow("Snap", damage: 10, push: 400, every: 0), Spit())
            .Child("Zone", zone => zone.OnLayer(Layers.Default)
                .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(2 * SightRange + 1.6f * hearingDepth, 10 + hearingDepth), new(0, 5 - hearingDepth / 2), true)));
        lurker.GetBelow<FightCollider>().overrideDamageValue = 10;      // it also snaps as it comes out. No attack is chosen by then, so the damage must be set here
        return lurker.Tuned<StaticEnemyStateMachine>(m =>
        {
            SetDrops(m.dead);
            (m.detectionZone, m.playerMask) = (m.Transform.Find("Zone").Get<Collider>(), LayerMask.Of(Layers.Player));
            m.closeRange = 2.4f;
            (m.staticFight.minimumTimeToAttack, m.staticFight.maximumTimeToAttack) = (0.4f, 1.6f);
        });
    }

    static EnemyAttack Spit()
    {
        var spit = Blow("Spit", damage: 5, push: 120, every: 0);
        spit.projectile = Shots.Of(Shots.Berry);
        return spit;
    }

    // All that it can do is go up, go down, and attack in two ways.
    static AnimatorGraph MakeGraph(Repertoire motions)
    {
        var graph = new AnimatorGraph { Name = "Lurker" }.Floats("AttackIndex").Trigger("Rising").Trigger("Hide").Trigger("Hit").Trigger("PerformAttack");
        var layer = graph.Layer("Base");
        Clip Of(string motion) => motions.Clip(motion);
        AnimatorState hidden = layer.State("Hidden", Of("Hidden"), "Hide"), sinking = layer.State("Hide", Of("Sinking"), "Hide"),
            rising = layer.State("Rising", Of("Rising"), "Rising");
        AnimatorState idle = layer.State("Idle", Of("Idle")), joke = layer.State("Joke", Of("Joke")), hit = layer.State("Hit", Of("Hit"), "Hit");
        var attack = layer.State("Attack", tag: "Attack").Mix("AttackIndex", (0, Of("Attack")), (1, Of("Spit")))
            .With<EnterExitCall>(calls => calls.OnExitCalls = ["AttackColOff"]);
        rising.With<EnterExitCall>(calls => calls.OnExitCalls = ["AttackColOff"]);      // or a bite that its next attack interrupts would go on hurting
        layer.State("Death", Of("Death"), "Death");
        layer.FromAny("Hit").When("Hit");
        foreach (var down in new[] { hidden, sinking }) down.To("Rising").When("Rising");
        sinking.To("Hidden").AtEnd();
        hit.To("Hidden").AtEnd();
        foreach (var up in new[] { idle, joke, rising }) up.To("Attack").When("PerformAttack");
        idle.To("Joke").AtEnd(3);
        foreach (var brief in new[] { rising, joke, attack }) brief.To("Idle").AtEnd();
        return graph;
    }
}
