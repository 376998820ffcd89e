using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// Lets a hero lift foes, be thrown, and hold on to the level.
public static class HeroGrabs
{
    const float ChargeSpeed = 34;                   // units a second
    const float CornerProbeWidth = 4.6f;            // units: width of the box that finds corners. It reaches behind the hero too: when he clings to a wall, the corner may be behind him

    /// Call it after the hero's body is built, because it reads the body's height, speed and drag.
    public static SceneObject WithGrabs(this SceneObject hero, HeroPuppet puppet)
    {
        var (controller, machine) = (hero.Get<PlayerControllerCustom>(), hero.Get<PlayerStateMachine>());
        controller.grabXMaxDistance = 6;
        machine.grab.moveEnemyToGrabBoneSpeed = 28;
        machine.thrown.impulseForceRatio = 0.8f;
        (machine.grabedInputNeeded.UIprefab, machine.grabedInputNeeded.UI_offset) = (Prompts.ShakePrompt, new(0, 2 * controller.visualCenterOffset.Y + 3.5f, -1));
        machine.grabedInputNeeded.hintID = Hints.ShakeFree;
        (machine.grabCorner.offsetFromCorner, machine.grabCorner.offsetFromHandle) = (puppet.LedgeOffset, puppet.HandleOffset);
        (machine.grabCorner.xDisplacementFactor, machine.grabCorner.maxGoToTargetDuration) = (1, 0.12f);
        AddGrabAttacks(hero, controller.maxRunSpeedX);
        return hero.Child("CornerCheck", probe => controller.cornerTriggerCheck = probe
            .At(0, -puppet.LedgeOffset.Y).OnLayer(Layers.IgnoreRaycast).Tagged(CornerTrigger.ProbeTag)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(CornerProbeWidth, 1.2f), true)));
    }

    // Two attacks with a foe in his hands: he charges and throws it, or he finishes it off. He only has them where a level asks for them.
    static void AddGrabAttacks(SceneObject hero, float runSpeed)
    {
        hero.With<PlayerGrabRunStateHolder>(h =>
        {
            (h.parentTag, h.myTag) = (StateNames.Grab, StateNames.GrabRun);
            h.state.grabRunForceXDuringTime = Curve.Constant(ChargeSpeed * hero.Get<RigidBody>().Drag / runSpeed);
            (h.state.attackValue, h.state.attackForceValue) = (6, new(420, 300));
        }).With<PlayerGrabKillStateHolder>(h => (h.parentTag, h.myTag) = (StateNames.Grab, StateNames.GrabKill));
        hero.Get<AdditionalStates>().allNewStates = [.. hero.GetAll<StateHolder>()];
    }
}
