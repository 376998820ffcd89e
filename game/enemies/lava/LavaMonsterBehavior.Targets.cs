using RaskoToTavikLib;

// Whom it is after. A friend of the heroes keeps by the nearest one, and goes for whom that hero strikes.
public partial class LavaMonsterBehavior
{
    static readonly Predicate<Custom2DController> isLost = static hero => hero == null || hero.Invisible;

    const float BehindFighters = 0.4f;                          // units: friends hide nobody

    public bool targetPlayer;                                   // the nearest hero, else what the level gives it
    public Transform target;
    public float changeEnemyTargetCD = 1;                       // seconds before a friend may go for somebody else

    Transform overrideTarget;
    CustomBehavior overrideVictim;
    float effectiveChangeEnemyTargetCD;                         // seconds
    bool isSent;                                                // to a thing, however high that is

    public bool allyOfPlayer { get; private set; }

    // Answers how far from the target's place it aims.
    Vector2 ChooseTarget()
    {
        if (allyOfPlayer && IsStillThere(overrideTarget))
        {
            target = overrideTarget;
            return Vector2.Zero;
        }
        overrideTarget = null;
        target = null;
        if (!EnemiesManager.singleton.Is(out var manager)) return Vector2.Zero;
        var heroes = manager.playersList;
        heroes.RemoveAll(isLost);
        if (!RaskoToTavikGeometry.GetClosestController(heroes, GetPosition()).Is(out var hero)) return Vector2.Zero;
        target = hero.Transform;
        return 2 * hero.VisualCenterOffset;
    }

    // Who went back to its pool is gone.
    bool IsStillThere(Transform victim) => victim != null && victim.Object.ActiveInHierarchy && (overrideVictim == null || !overrideVictim.IsDead);

    /// Its touch is for the other side from now on.
    public void SetPlayerAlly(bool ally)
    {
        if (ally == allyOfPlayer) return;
        allyOfPlayer = ally;
        if (ally) EventManager.AddListener(CustomMessage.PlayerHitEnemy, OnPlayerHitEnemy);
        else EventManager.RemoveListener(CustomMessage.PlayerHitEnemy, OnPlayerHitEnemy);
        if (Fight is LavaMonsterFight fight) fight.HurtsFoes(ally);
        if (graphics != null) graphics.Transform.LocalPosition += new Vector3(0, 0, ally ? BehindFighters : -BehindFighters);
    }

    public void OnPlayerHitEnemy(object sender)
    {
        if (effectiveChangeEnemyTargetCD > 0 || sender is not FightComponent.HitInfo hit || hit.attacker == null || hit.victim == null) return;
        if (target != hit.attacker.Transform || hit.victim == Object) return;
        (overrideTarget, overrideVictim, effectiveChangeEnemyTargetCD) = (hit.victim.Transform, hit.victim.Get<CustomBehavior>(), changeEnemyTargetCD);
    }

    /// So many on each bone of a skeleton, but for those that are named.
    public static void Cover(SkeletonUtility skeleton, SceneObject template, int perBone, string[] bareBones)
    {
        if (template == null) return;
        foreach (var bone in skeleton.Object.GetAllBelow<Transform>())
        {
            if (Array.IndexOf(bareBones, bone.Name) >= 0) continue;
            for (int i = 0; i < perBone; i++)
            {
                var spawned = EnemiesManager.SpawnEnemy(template, bone.Position, spawnWithoutColliders: true);
                if (spawned == null) continue;
                if (spawned.Get<LavaMonsterBehavior>().Is(out var ember)) ember.GoFor(bone);
                else EngineObject.Destroy(spawned);
            }
        }
    }

    float Weight => isSent ? 0 : asMade.Weight;

    /// It is nobody's friend from now on, and wants only that, however high it is.
    public void GoFor(Transform place)
    {
        SetPlayerAlly(false);
        (targetPlayer, target, isSent) = (false, place, place != null);
        if (RigidB2D != null) RigidB2D.GravityScale = Weight;
    }

    /// It is after the nearest hero: to keep him company, or not.
    public void GoForHeroes(bool asFriend)
    {
        SetPlayerAlly(asFriend);
        (targetPlayer, isSent) = (true, false);
        if (RigidB2D != null) RigidB2D.GravityScale = Weight;
    }
}
