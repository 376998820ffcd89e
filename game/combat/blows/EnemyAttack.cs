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

    public BundleReference projectile;
    public bool projectileAlwaysSameDirectionAsOwner;
    public bool waitEventForSpawnProjectile = true;             // else it flies as soon as the attack starts
    public bool addRandomAtLaunch = true;
    public bool overrideTargetTrajectory;
    public Vector2 overrideTrajectory;
    public ProjectilesInfos[] projectilesInfos;                 // several at once

    [Runtime] public float canBeUsedIn;                         // seconds

    public SceneObject ProjectileToSpawn => projectile?.Prefab;

    public bool CanBeUsed() => canBeUsedIn <= 0;
    public void ResetCooldown() => canBeUsedIn = 0;

    /// The rest goes on while its enemy is switched off.
    public void AttackUsed()
    {
        if (attackCoolDown > 0 && GlobalGameplayManager.singleton.Is(out var manager)) manager.Run(CoolDown(++uses));
    }

    int uses;

    // Only the last use counts down, or two of them would halve the rest.
    IEnumerator<Wait> CoolDown(int use)
    {
        for (canBeUsedIn = attackCoolDown; canBeUsedIn > 0;)
        {
            canBeUsedIn -= Clock.Delta;
            yield return Wait.NextFrame;
            if (use != uses) yield break;
        }
        canBeUsedIn = 0;
    }
}

/// One of the projectiles of a volley.
public class ProjectilesInfos
{
    public int angleOffset;                                     // degrees
    public float forceFactor = 1;
}
