/// One blow or shot of an enemy.
public class EnemyAttack : Attack
{
    public bool removeCharacterCollider;                        // it passes through the heroes meanwhile
    public bool stoppedByGroundOrWall = true;
    public float goToFallingAnimIfNotGroundedAtRatio = 0.8f;
    public string overrideStateToGo;
    public float rangeBonus, rangeYBonus;
    public float chanceToHappenRatio = 1;
    public float attackCoolDown;                                // seconds
    public int usesInALife;                                     // 0 for no end
    public bool onlyWhenLeftAlone;                              // while no other foe that is awake is in the picture

    public BundleReference projectile;
    public bool projectileAlwaysSameDirectionAsOwner;
    public bool waitEventForSpawnProjectile = true;             // else it flies as soon as the attack starts
    public bool addRandomAtLaunch = true;
    public bool overrideTargetTrajectory;
    public Vector2 overrideTrajectory;
    public ProjectilesInfos[] projectilesInfos;                 // several at once

    float usableAt;                                             // on the game's clock: the rest goes on while its enemy is switched off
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
