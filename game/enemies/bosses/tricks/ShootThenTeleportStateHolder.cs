/// Lets a boss throw something, vanish, and catch it behind a hero.
public class ShootThenTeleportStateHolder : StateHolder, IFxReferences
{
    public ShootThenTeleportState state = new();

    public List<string> FxReferences => state.FxReferences;

    public override State GetState() => state;
}
