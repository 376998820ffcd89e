/// Removes the relays for physics steps from this object and all below it, as its scripts don't need them.
public class RemoveUselessScriptAdditionnal : Behaviour
{
    public override void OnStart() => DestroyAll();

    public void DestroyAll()
    {
        foreach (var relay in Object.GetAllBelow<ScriptStepRelay>(inactiveToo: true)) Destroy(relay);
    }
}
