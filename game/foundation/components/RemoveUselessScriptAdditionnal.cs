/// Removes each `ScriptStepRelay` from this object and its children: their scripts don't need it.
public class RemoveUselessScriptAdditionnal : Behaviour
{
    public override void OnStart() => DestroyAll();

    public void DestroyAll()
    {
        foreach (var relay in Object.GetAllBelow<ScriptStepRelay>(inactiveToo: true)) Destroy(relay);
    }
}
