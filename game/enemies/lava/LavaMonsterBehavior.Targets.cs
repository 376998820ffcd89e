using RaskoToTavikLib;

// Chooses whom an ember goes after. An ember on the heroes' side stays by the nearest hero, and attacks foes that this hero strikes.
public partial class LavaMonsterBehavior
{
    static readonly Predicate<Custom2DController> isLost = static hero => hero == null || hero.Invisible;

    const float FriendDepthOffset = 0.4f;                       // units farther back, so that friends hide nobody

    public bool targetPlayer;                                   // it follows the nearest hero; if off, it goes to the target that the level gives it
    public Transform target;
    public float changeEnemyTargetCD = 1;                       // seconds before an ember on the heroes' side may attack another foe

    Transform overrideTarget;
    CustomBehavior overrideVictim;
    float effectiveChangeEnemyTargetCD;                         // seconds
    bool isSentToPlace;                                         // the level sent it to a thing, and it has no weight, so that it gets there at any height

    public bool allyOfPlayer { get; private set; }

    // Sets `target`. Returns the point at which the ember aims, measured from the target's position.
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

    // A victim that went back to its pool is gone.
    bool IsStillThere(Transform victim) => victim != null && victim.Object.ActiveInHierarchy && (overrideVictim == null || !overrideVictim.IsDead);

    /// Changes sides: from now on, its touch hurts foes, or heroes again.
    public void SetPlayerAlly(bool ally)
    {
        if (ally == allyOfPlayer) return;
        allyOfPlayer = ally;
        if (ally) EventManager.AddListener(CustomMessage.PlayerHitEnemy, OnPlayerHitEnemy);
        else EventManager.RemoveListener(CustomMessage.PlayerHitEnemy, OnPlayerHitEnemy);
        if (Fight is LavaMonsterFight fight) fight.SetHurtsFoes(ally);
        if (graphics != null) graphics.Transform.LocalPosition += new Vector3(0, 0, ally ? FriendDepthOffset : -FriendDepthOffset);
    }

    public void OnPlayerHitEnemy(object sender)
    {
        if (effectiveChangeEnemyTargetCD > 0 || sender is not FightComponent.HitInfo hit || hit.attacker == null || hit.victim == null) return;
        if (target != hit.attacker.Transform || hit.victim == Object) return;
        (overrideTarget, overrideVictim, effectiveChangeEnemyTargetCD) = (hit.victim.Transform, hit.victim.Get<CustomBehavior>(), changeEnemyTargetCD);
    }

    /// Puts this many embers on each bone of a skeleton, except for the named bones.
    public static void CoverSkeleton(BoneFollowersRoot skeleton, SceneObject template, int perBone, string[] bareBones)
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

    float CurrentGravityScale => isSentToPlace ? 0 : templateSettings.GravityScale;

    /// Makes it nobody's friend, and sends it to that place only, however high that is.
    public void GoFor(Transform place)
    {
        SetPlayerAlly(false);
        (targetPlayer, target, isSentToPlace) = (false, place, place != null);
        if (RigidB2D != null) RigidB2D.GravityScale = CurrentGravityScale;
    }

    /// Sends the ember after the nearest hero: as a friend, or to hurt him.
    public void GoForHeroes(bool asFriend)
    {
        SetPlayerAlly(asFriend);
        (targetPlayer, isSentToPlace) = (true, false);
        if (RigidB2D != null) RigidB2D.GravityScale = CurrentGravityScale;
    }
}
