/// Shows an effect at a place, or on a bone of characters.
public class SpawnFxActivable : Activable, IFxReferences, IChecked
{
    public enum SpawnFxType { atPosition = 0, toBone = 1 }

    [Needed, FxName] public string toSpawn = "";
    public SpawnFxType spawnType;
    public Transform positionToSpawn;               // if not set, this object's own
    public Transform attachFxObjectTo;
    public bool followRotation;
    public Reference targetReference;               // characters with the bone
    public string boneName = "root";
    public bool followBonePosition, followBoneRotation;
    public bool onlyOnFirstRef = true;
    public bool pooling = true;

    public List<string> FxReferences => [toSpawn];

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (spawnType == SpawnFxType.toBone && targetReference == null) yield return new(nameof(targetReference), "is empty: say on whose bone the effect shows");
    }

    public override void Activate()
    {
        if (spawnType == SpawnFxType.atPosition) SpawnAtPosition();
        else SpawnOnBone();
    }

    void SpawnAtPosition()
    {
        var place = positionToSpawn != null ? positionToSpawn : Transform;
        FxSpawner.SpawnFx(toSpawn, place.Position, followRotation ? place.Rotation : Quaternion.Identity, pooling, effect => FxAttachment.Attach(effect, attachFxObjectTo));
    }

    void SpawnOnBone()
    {
        if (targetReference == null) return;
        foreach (var member in targetReference.References)
        {
            if (member == null) continue;
            TrySpawningOnBone(member);
            if (onlyOnFirstRef) return;
        }
    }

    public void TrySpawningOnBone(EngineObject member)
    {
        if (member is not SceneObject thing || !thing.Get<Custom2DController>().Is(out var character)) return;
        if (!character.customAnimator.Is(out var skeleton) || !skeleton.TryGetBoneData(boneName, out var bone)) return;
        var rotation = followBoneRotation ? Angles.PlaneRotation(bone.rotation) : Quaternion.Identity;
        FxSpawner.SpawnFx(toSpawn, character.GetBonePosition(bone, 1), rotation, pooling, effect =>
        {
            if (followBonePosition) FxAttachment.AttachToBone(effect, skeleton, boneName, followBoneRotation);
        });
    }
}
