/// Frees an object whose scripts need no physics steps of what passes them on.
public class RemoveUselessScriptAdditionnal : Behaviour
{
    public override void OnStart() => DestroyAll();

    public void DestroyAll()
    {
        foreach (var relay in Object.GetAllBelow<ScriptStepRelay>(inactiveToo: true)) Destroy(relay);
    }
}
