namespace ScriptActions;

/// Sets which moves a character can make. When the character comes back from the pool, it can make all moves again.
public class ApplyAbilitySetToController : OneShotAction
{
    public ScriptVariable<SceneObject> targetObject = new();
    public AbilitySetEdition abilitySet = new();

    protected override void Act()
    {
        if (ObjectOf(targetObject).Is(out var target) && target.Get<Custom2DController>().Is(out var character)) character.LocalAbilitySets?.ApplyAbilitySet(abilitySet);
    }
}
