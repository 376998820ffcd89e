/// Lets a boss throw and vanish.
public class ShootThenTeleportStateHolder : StateHolder, IFxReferences
{
    public ShootThenTeleportState state = new();

    public List<string> FxReferences => state.FxReferences;

    public override State GetState() => state;
}
