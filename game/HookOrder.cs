using System.Runtime.CompilerServices;

/// The types whose hooks have a fixed place in a phase. Below 0: before all others, above 0: after them.
static class HookOrder
{
    [ModuleInitializer]
    internal static void Apply()
    {
        HookPlaces.Set<ScenesLoader>(Hooks.Start, -100);             // others read the parameters that it loads
        HookPlaces.Set<InputHandler>(Hooks.PhysicsStep, -100);       // whoever steps after it moves by this step's sticks
        HookPlaces.Set<StateMachine>(Hooks.PhysicsStep, -50);        // what its states ask for moves a character in the same step
        HookPlaces.Set<AnimationEventsHandler>(Hooks.PhysicsStep, -40);      // what a clip moves, its character's own step applies
        HookPlaces.Set<SaveAngleOnCollision>(Hooks.PhysicsStep, 50);         // the ground probe measures first
        HookPlaces.Set<CustomAnimator>(Hooks.Animated, -100);        // others ask it where a bone is now
        HookPlaces.Set<DelayableManager>(Hooks.LateFrame, -100);
        HookPlaces.Set<CameraSwitching>(Hooks.LateFrame, -60);
        HookPlaces.Set<PlayerCamera>(Hooks.LateFrame, -50);          // others ask it what is in view now
        HookPlaces.Set<FightZoom>(Hooks.LateFrame, -40);
        HookPlaces.Set<Tavik.Visual.ArtSettingManager>(Hooks.LateFrame, -30);
    }
}
