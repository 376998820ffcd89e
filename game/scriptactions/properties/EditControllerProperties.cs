namespace ScriptActions;

/// Changes settings of a character, or of other components on its object.
/// When the character is reset, only its own settings get their old values back.
public class EditControllerProperties : ControllerProperties
{
    readonly List<Component> components = new();

    protected override void ProcessProperties(Custom2DController target)
    {
        foreach (var each in properties)
        {
            var owner = NearestOwner(target.Transform, OwnerOf(each));
            bool isChanged = owner is Custom2DController character ? character.ChangeSettingUntilReset(each.name, each.Value) : owner != null && Members.TrySet(owner, each.name, each.Value);
            if (!isChanged) Complain(target, each);
        }
        if (target.GetIsPlayerOrControlled()) EventManager.SendMessage(target, CustomMessage.RefreshPlayerList);
    }

    // Returns the component on the character, or else on the nearest of its parents that has one.
    Component NearestOwner(Transform at, Type type)
    {
        for (; type is not null && at != null; at = at.Parent)
        {
            components.Clear();
            at.Object.GetAll(components);
            foreach (var component in components)
                if (type.IsInstanceOfType(component)) return component;
        }
        return null;
    }
}
