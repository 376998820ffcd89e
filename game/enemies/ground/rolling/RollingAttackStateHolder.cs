/// Lets an enemy roll. What comes after the roll is a `RollingStunStateHolder`; both belong below "Base", or walking brakes it.
public class RollingAttackStateHolder : StateHolder, IFxReferences
{
    public RollingAttackState state = new();

    public List<string> FxReferences => state.FxReferences;

    public override State GetState() => state;
}
