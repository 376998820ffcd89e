using Brondelix.Content.Puppets;
using static Brondelix.Content.Wiring;

namespace Brondelix.Content;

/// A roof of the kilns, with a shelf on either side. The Centipede sits behind it, and has no boots on.
public sealed class KilnArena() : BossArena("Barefoot")
{
    public override string Tune => "Hedge";
    protected override GroundKit Kit => GroundKit.Embers;

    protected override void Furnish()
    {
        foreach (int side in new[] { -1, 1 }) Bough(GroundKit.Embers, 33 * side, 12, 14);
        var he = Put(Creatures.Of("BarefootCentipede"), 0).Tuned<EnemyGroundStateMachine_Boss_Centipede_TailV2>(m =>
        {
            m.fightTail.attackZones = [.. Enumerable.Range(0, 3).Select(third => new TailAttackStateV2.AttackTypeAndZone { type = (TailAttackStateV2.AttackType)third, zone = Zone("Third", 32 * (third - 1), 24, 32, 60).Get<Collider>() })];
            (m.spawnLavaMonstersTail.leftSpawningTarget, m.spawnLavaMonstersTail.rightSpawningTarget) = (At("Left end", -40, 1).Transform, At("Right end", 40, 1).Transform);
            m.waitingForDeath.toActivateOnDeath = Fight.Object.Put<BossWonActivable>(w => w.fight = Fight);
        });
        Place("Steps").Put<BarefootSteps>(s => (s.fight, s.machine) = (Fight, he.Get<EnemyGroundStateMachine_Boss_Centipede_TailV2>()));
        Step(he);
        Step(layers: 1, kept: true);
        Step(layers: 2, kept: true);
        Fight.endsWithLife = false;
    }

    protected override void Distance()
    {
        foreach (var (name, z, art, y) in new[] { ("Night", 3500f, "sky/1-night", 0f), ("Stars", 3400f, "sky/stars", 0f), ("Great kiln", 900f, "sky/2-great-kiln", 560f), ("Heaps", 300f, "sky/3-heaps", 760f) })
        {
            var plane = new Plane(name, z, world: "embers");
            for (int side = -1; side < 2; side++)
                if (side == 0 || name != "Great kiln") plane.Put(art, 1920 * side + (name == "Great kiln" ? 960 : 0), y, 1);
        }
    }
}
