namespace ScriptActions;

/// Hangs a marker on another enemy that heroes can take over. The marker stays there while a hero rides the enemy.
public class AttachControlledObjectTo : OneShotAction
{
    public ScriptVariable<SceneObject> controlledObject = new(), targetObject = new();

    protected override void Act()
    {
        if (ObjectOf(controlledObject).Is(out var marker) && marker.Get<ControlledObject>().Is(out var follower) && ObjectOf(targetObject).Is(out var target))
            follower.AttachToController(target.Get<Custom2DController>());
    }
}
