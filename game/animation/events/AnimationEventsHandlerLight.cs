/// Does what the clips of a simple character ask for.
public class AnimationEventsHandlerLight : Behaviour
{
    public CustomBehavior controller;                             // if left empty, the one on this object or its nearest parent

    public override void OnWake()
    {
        if (controller == null) controller = GetAbove<CustomBehavior>();
    }

    public void FlipCharacter()
    {
        if (controller != null) controller.FlipCharacter(false);
    }

    public void SpawnFX(string name) => FxSpawner.SpawnFx(name, controller, null);
}
