namespace ScriptActions;

/// Settings of a character's controller, or of any other component on it.
public abstract class ControllerProperties : ListProperties<Custom2DController>
{
    protected override Type OwnerOf(PropertyInfo setting) => Members.FindType(setting.type);
}
