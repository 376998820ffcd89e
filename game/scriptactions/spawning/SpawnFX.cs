namespace ScriptActions;

/// Shows an effect on somebody or something, or on one of a character's bones.
public class SpawnFX : OneShotAction, IFxReferences
{
    public enum SpawnType { OnTarget = 0, OnBone = 1 }

    public ScriptVariable<SceneObject> storeFX = new();
    public ScriptVariable<SpawnType> spawnType = SpawnType.OnTarget;
    public string boneName = "root";
    public ScriptVariable<SceneObject> attachFxObjectTo = new();
    [Needed, FxName] public string fxName = "None";
    public ScriptVariable<SceneObject> target = new();
    public bool followRotation;                                 // the effect starts with the target's rotation, unless the target is a character
    public bool followBonePosition, followBoneRotation;
    public bool onlyIfInsideCamera;

    public SpawnType type => spawnType.value;
    public List<string> FxReferences => [fxName];

    protected override void Act()
    {
        TavikDebug.LogFX("Enter spawn fx " + Object.Name);
        if (type == SpawnType.OnBone) SpawnOnBone();
        else SpawnAtPosition();
    }

    bool MayShowAt(Vector3 place) => !onlyIfInsideCamera || PlayerCamera.IsInCamera(place);

    public void SpawnAtPosition()
    {
        if (!ObjectOf(target).Is(out var thing) || !MayShowAt(thing.Transform.Position)) return;
        if (thing.Get<CustomBehavior>().Is(out var character)) FxSpawner.SpawnFx(fxName, character, Attach);
        else FxSpawner.SpawnFx(fxName, thing.Transform.Position, followRotation ? thing.Transform.Rotation : Quaternion.Identity, Attach);
    }

    void Attach(SceneObject effect)
    {
        storeFX.Store(effect);
        if (attachFxObjectTo.value.Is(out var carrier)) FxAttachment.Attach(effect, carrier.Transform);
    }

    public void SpawnOnBone() => TrySpawningOnBone(ObjectOf(target));

    public void TrySpawningOnBone(SceneObject toSpawnOn)
    {
        if (toSpawnOn == null || !toSpawnOn.Get<CustomBehavior>().Is(out var character)) return;
        var bone = character.GetBone(boneName);
        var place = character.GetBonePosition(bone, 1);
        if (!MayShowAt(place)) return;
        FxSpawner.SpawnFx(fxName, place, followBoneRotation ? Angles.PlaneRotation(bone.rotation) : Quaternion.Identity, effect =>
        {
            storeFX.Store(effect);
            if (followBonePosition) FxAttachment.AttachToBone(effect, character.customAnimator, boneName, followBoneRotation);
        });
    }
}
