/// Lets its hero vault obstacles.
public class VaultStateHolder : StateHolder
{
    public override State GetState() => Get<PlayerStateMachine_Generic>().ld_Spec;
}
