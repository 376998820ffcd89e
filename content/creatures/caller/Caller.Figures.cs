using static EnemyAttackSetType;
using static EnemySizeType;

namespace Brondelix.Content.Puppets;

public partial class Caller
{
    // While no other foe on screen is awake, he blows his horn, even from a bough, and each blast brings one. After three calls he is out of breath.
    public override SceneObject Make() => Foe.Body<EnemyGroundStateMachine>(Name, distance, life: 4, width: 2.8f, height: 7.2f, speed: 17).WithLooks(walk: 9)
        .Attacks(Distance,
            new EnemyAttack { Name = "Horn", duration = 2.4f, overrideStateToGo = StateNames.Spawn, attackCoolDown = 5, usesInALife = 3, rangeYBonus = 30, onlyWithoutAllies = true })
        .AttacksAfter(0.5f, 1).NeverCalm()
        .Tuned<EnemyGroundStateMachine>(m =>
        {
            SetDrops(m.dead);
            m.goNearPlayer.keepFarFromPlayer = true;
            m.spawnEnemies.spawningTarget = new SceneObject("Burrow", m.Transform).At(7, 0).Transform;
            m.spawnEnemies.enemiesToSpawn = [FoeToSpawn("Fry", after: 1.2f), FoeToSpawn("FryStriped", after: 1.5f), FoeToSpawn("Beetle", after: 2)];
        });

    static EnemyToSpawnPublic FoeToSpawn(string name, float after) =>
        new() { gameObject = Creatures.Reference(name), minimumEnemiesSpawned = 1, maximumEnemiesSpawned = 1, timeBetweenEachEnemiesSpawn = after };
}
