using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// What a hero needs to lift, to be thrown, and to hold on to the level.
public static class HeroGrabs
{
    const float Reach = 4.6f;                       // units across: he feels a corner behind him too, when he clings to its wall

    /// His body and his other jumps are made by now.
    public static SceneObject Handy(this SceneObject hero, HeroPuppet puppet)
    {
        var (controller, machine) = (hero.Get<PlayerControllerCustom>(), hero.Get<PlayerStateMachine>());
        controller.grabXMaxDistance = 6;
        machine.grab.moveEnemyToGrabBoneSpeed = 28;
        machine.thrown.impulseForceRatio = 0.8f;
        (machine.grabedInputNeeded.UIprefab, machine.grabedInputNeeded.UI_offset) = (Prompts.Shake, new(0, 2 * controller.visualCenterOffset.Y + 3.5f, -1));
        (machine.grabCorner.offsetFromCorner, machine.grabCorner.offsetFromHandle) = (puppet.FromLedge, puppet.FromHandle);
        (machine.grabCorner.xDisplacementFactor, machine.grabCorner.maxGoToTargetDuration) = (1, 0.12f);
        return hero.Child("CornerCheck", probe => controller.cornerTriggerCheck = probe
            .At(0, -puppet.FromLedge.Y).OnLayer(Layers.IgnoreRaycast).Tagged(CornerTrigger.ProbeTag)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(Reach, 1.2f), true)));
    }
}
