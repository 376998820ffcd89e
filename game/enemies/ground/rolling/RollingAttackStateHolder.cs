/// Lets an enemy roll. Add a `RollingStunStateHolder` for what comes after the roll. Both must be child states of "Base", or walking slows the roll down.
public class RollingAttackStateHolder : StateHolder, IFxReferences
{
    public RollingAttackState state = new();

    public List<string> FxReferences => state.FxReferences;

    public override State GetState() => state;
}
