/// Leaves an effect behind when it is switched off.
public class SpawnFxOnDisable : Behaviour, IFxReferences
{
    [FxName] public string fxToSpawn;
    public Transform positionToSpawn;

    public List<string> FxReferences => [fxToSpawn];

    public override void OnDisabled()
    {
        if (positionToSpawn != null) FxSpawner.SpawnFx(fxToSpawn, positionToSpawn.Position, null);
    }
}
