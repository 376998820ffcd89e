namespace ScriptActions;

/// Changes settings of a character and of what belongs to it. Its own come back when it is reset.
public class EditControllerProperties : ListProperties<Custom2DController>
{
    protected override void ProcessProperties(Custom2DController target)
    {
        foreach (var each in properties)
        {
            if (ComponentOf(target, Members.FindType(each.type)).Is(out var owner) && Members.TrySet(owner, each.name, each.Value, out var before))
            {
                if (owner is Custom2DController character) character.AddControllerInitialModifiedPropertyValue(each.name, each.ValueType, before);
            }
            else TavikDebug.DebugLogError($"{target.Name} has no {each.type}.{each.name} that could be {each.Value}");
        }
        if (target.GetIsPlayerOrControlled()) EventManager.SendMessage(target, CustomMessage.RefreshPlayerList);
    }

    // On the character, or on the nearest object above it that has one.
    static Component ComponentOf(Component target, Type type)
    {
        if (type is null) return null;
        for (var at = target.Transform; at != null; at = at.Parent)
            foreach (var component in at.Object.GetAll<Component>())
                if (type.IsInstanceOfType(component)) return component;
        return null;
    }
}
