namespace ScriptActions;

/// Moves a marker to another enemy. Heroes can take over the enemy that has the marker.
public class AttachControlledObjectTo : OneShotAction
{
    public ScriptVariable<SceneObject> controlledObject = new(), targetObject = new();

    protected override void Act()
    {
        if (ObjectOf(controlledObject).Is(out var marker) && marker.Get<ControlledObject>().Is(out var follower) && ObjectOf(targetObject).Is(out var target))
            follower.AttachToController(target.Get<Custom2DController>());
    }
}
