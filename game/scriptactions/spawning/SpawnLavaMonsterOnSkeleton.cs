namespace ScriptActions;

/// Covers the bones of a skeleton with embers that cling to them.
public class SpawnLavaMonsterOnSkeleton : OneShotAction
{
    public ScriptVariable<SceneObject> targetObject = new();
    [Needed] public ScriptVariable<SceneObject> toSpawn = new();
    public int perBoneCount;
    public string[] exeptions = [BoneFollowersRoot.RootName];   // names of bones that get no embers

    protected override void Act() => SpawnAndSetTarget();

    public void SpawnAndSetTarget()
    {
        if (ObjectOf(targetObject).Is(out var target) && target.Get<BoneFollowersRoot>().Is(out var skeleton))
            LavaMonsterBehavior.CoverSkeleton(skeleton, toSpawn.value, perBoneCount, exeptions);
    }
}
