/// One blow or shot of an enemy.
public class EnemyAttack : Attack
{
    public bool removeCharacterCollider;                        // the enemy passes through heroes during the attack
    public bool stoppedByGroundOrWall = true;
    public float goToFallingAnimIfNotGroundedAtRatio = 0.8f;
    public string overrideStateToGo;
    public float rangeBonus, rangeYBonus;
    public float chanceToHappenRatio = 1;
    public float attackCoolDown;                                // seconds
    public int usesInALife;                                     // 0 means no limit
    public bool onlyWithoutAllies;                              // only while no other foe that is awake is on screen

    public BundleReference projectile;
    public bool projectileAlwaysSameDirectionAsOwner;
    public bool waitEventForSpawnProjectile = true;             // if off, the projectile flies as soon as the attack starts
    public bool addRandomAtLaunch = true;
    public bool overrideTargetTrajectory;
    public Vector2 overrideTrajectory;
    public ProjectilesInfos[] projectilesInfos;                 // one for each projectile; the clip's event `SpawnProjectiles` launches them all at once

    float usableAt;                                             // by the game's clock, so that the cooldown runs on while the enemy is switched off
    int uses;

    public float canBeUsedIn => float.Max(usableAt - Clock.Now, 0);
    public SceneObject ProjectileToSpawn => projectile?.Prefab;
    public bool HasProjectile => projectile is { IsValid: true };

    public bool CanBeUsed() => canBeUsedIn <= 0 && (usesInALife == 0 || uses < usesInALife);
    public void ResetCooldown() => (usableAt, uses) = (0, 0);

    public void AttackUsed()
    {
        uses++;
        if (attackCoolDown > 0) usableAt = Clock.Now + attackCoolDown;
    }
}

/// One of the projectiles of a volley.
public class ProjectilesInfos
{
    public int angleOffset;                                     // degrees
    public float forceFactor = 1;
}
