/// Under a hero it winds up as long as he holds the button, and throws just as far as he wants.
public class EnemyControlledBigBugSpecialAttackState : BigBugThrowState
{
    protected override bool KeepsWindingUp() => controller.isControlled && Fight.IsHeld(Fight.specialAttackActions);
}
