/// Lets a simple creature be beaten.
public class LightDeadStateHolder : StateHolder, IFxReferences
{
    public LightDeadState state = new();

    public List<string> FxReferences => [state.overrideDeathFx];

    public override State GetState() => state;

    public override void OnDisabled() => state.SwitchColliders(true);
}
