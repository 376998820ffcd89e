namespace ScriptActions;

/// Changes how a character fights. When the character comes back from the pool, it fights as before.
public abstract class EditFightProperties<T> : ListProperties<T> where T : FightComponent
{
    protected override void ProcessProperties(T target)
    {
        foreach (var each in properties)
            if (!target.Controller2D.ChangeFightSettingUntilReset(each.name, each.Value)) Complain(target, each);
    }
}
