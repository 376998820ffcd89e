using System.Runtime.CompilerServices;

/// Types whose hooks run before those of all other types (numbers below 0) or after them (numbers above 0).
static class HookOrder
{
    [ModuleInitializer]
    internal static void Apply()
    {
        PhaseOrder.Set<ScenesLoader>(Hooks.Start, -100);                // other components read the parameters that it loads
        PhaseOrder.Set<InputHandler>(Hooks.PhysicsStep, -100);          // so that characters move by this step's sticks
        PhaseOrder.Set<StateMachine>(Hooks.PhysicsStep, -50);           // so that a character moves in the same step in which its state asks for it
        PhaseOrder.Set<AnimationEventsHandler>(Hooks.PhysicsStep, -40); // so that the movement in a character's clips is applied in the same step
        PhaseOrder.Set<SaveAngleOnCollision>(Hooks.PhysicsStep, 50);    // or the ground probe would overwrite the distances that this component sets
        PhaseOrder.Set<CustomAnimator>(Hooks.Animated, -100);           // other components ask it where a bone is now
        PhaseOrder.Set<DelayableManager>(Hooks.LateFrame, -100);
        PhaseOrder.Set<CameraSwitching>(Hooks.LateFrame, -60);
        PhaseOrder.Set<PlayerCamera>(Hooks.LateFrame, -50);          // other components ask it what is in view now
        PhaseOrder.Set<FightZoom>(Hooks.LateFrame, -40);
        PhaseOrder.Set<Tavik.Visual.ArtSettingManager>(Hooks.LateFrame, -30);
        PhaseOrder.Set<CameraTremble>(Hooks.PhysicsStep, -200);         // puts the camera back before other components ask where it is
        PhaseOrder.Set<CameraTremble>(Hooks.Frame, -200);
        PhaseOrder.Set<CameraTremble>(Hooks.LateFrame, 100);            // moves the camera after all other components have asked where it is
    }
}
