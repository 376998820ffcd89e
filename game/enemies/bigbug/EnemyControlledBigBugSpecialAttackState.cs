/// With a hero on its back, a big bug winds up for as long as he holds the button, so he decides how far it throws.
public class EnemyControlledBigBugSpecialAttackState : BigBugThrowState
{
    protected override bool KeepsWindingUp() => controller.isControlled && Fight.IsHeld(Fight.specialAttackActions);
}
