/// A small ember that clings to things, or flies at heroes.
// later: its movements, its looks and its life.
public abstract class LavaMonsterBehavior : CustomBehavior
{
    public Transform target;                        // what it clings to
    public bool targetPlayer;                       // it flies at the closest hero instead

    // later: an ally hears whom the heroes hit.
    public void SetPlayerAlly(bool ally) { }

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
                if (spawned.Get<LavaMonsterBehavior>().Is(out var ember)) ember.ClingTo(bone);
                else EngineObject.Destroy(spawned);
            }
        }
    }

    void ClingTo(Transform bone)
    {
        SetPlayerAlly(false);
        (targetPlayer, target) = (false, bone);
    }
}
