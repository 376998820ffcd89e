/// Covers the bones of its targets with clinging embers, both when activated and when deactivated.
public class SpawnLavaMonsterOnTargetActivable : ReferenceActivable
{
    [Needed] public SceneObject toSpawn;
    public int perBoneCount;
    public string[] exeptions = [BoneFollowersRoot.RootName];   // names of bones that get no embers

    public override Type[] CompatibleTypes => [typeof(SceneObject), typeof(Reference), typeof(Custom2DController), typeof(BoneFollowersRoot)];

    public override void OnEnabled()
    {
        ActsOn<Custom2DController>((activated, character) => SpawnAndSetTarget(activated, character.Object));
        ActsOn<SceneObject>(SpawnAndSetTarget);
        ActsOn<BoneFollowersRoot>((activated, skeleton) => SpawnAndSetTarget(activated, skeleton.Object));
        base.OnEnabled();
    }

    public void SpawnAndSetTarget(bool activated, SceneObject target)
    {
        if (target != null && target.GetBelow<BoneFollowersRoot>().Is(out var skeleton)) LavaMonsterBehavior.CoverSkeleton(skeleton, toSpawn, perBoneCount, exeptions);
    }
}
