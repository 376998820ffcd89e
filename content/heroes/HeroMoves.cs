namespace Brondelix.Content;

/// What a hero can do beyond running and jumping: his dashes with their after-images, and his vaults.
public static class HeroMoves
{
    /// Call it after the hero's drag and speed have been set, because his dashes depend on them.
    public static SceneObject WithDashes(this SceneObject hero)
    {
        var (controller, machine) = (hero.Get<PlayerControllerCustom>(), hero.Get<PlayerStateMachine>());
        (controller.maxAirDashPerJump, controller.dashCooldown, controller.dodgeCooldown) = (1, 0.15f, 0.15f);
        Tune(machine.dash, hero.Get<RigidBody>().Drag, controller.maxRunSpeedX);
        machine.stun.inputsOutOfFreeze = [ActionId.Jump, ActionId.Attack, ActionId.Heavy_Attack, ActionId.Grab];
        hero.With<VaultStateHolder>(h => (h.parentTag, h.myTag) = (StateNames.NormalBehavior, StateNames.LD_Specific));
        var more = hero.Get<AdditionalStates>();
        more.allNewStates = [.. more.allNewStates, hero.Get<VaultStateHolder>()];
        return hero;
    }

    /// Dashes last as long as their clips, and take all heroes equally far.
    public static void Tune(PlayerState_Dash dash, float drag, float runSpeed)
    {
        (dash.dashDuration, dash.airDashDuration, dash.miniAirDashDuration) = (0.4f, 0.35f, 0.22f);
        (dash.dodgeInvincibilityDuration, dash.airDashInvincibilityDuration) = (0.35f, 0.3f);
        dash.dashForceXDuringTime = Burst(top: 48, end: 16);
        dash.airDashForceXDuringTime = Burst(top: 56, end: 22);
        dash.miniAirDashForceXDuringTime = Burst(top: 44, end: 22);
        dash.YForceRatio = 0.7f;

        // Returns the curve of the force during a dash. `top` and `end` are speeds in units a second.
        // The hero starts from a standstill, so a strong first push brings him up to speed within two steps of physics.
        Curve Burst(float top, float end)
        {
            float perSpeed = drag / runSpeed / PlayerState_Dash.StepForceFactor, kick = top / (2 * Clock.Step * drag);
            return Curve.Through(new(0, (top + kick) * perSpeed), new(0.2f, top * perSpeed), new(0.5f, 0.8f * top * perSpeed), new(1, end / 2 * perSpeed));
        }
    }

    /// Adds after-images to the object that shows the hero.
    public static void AddAfterImages(this SceneObject looks, Color color)
    {
        looks.With<CustomSkeletonGhost>(trail =>
        {
            (trail.ghostingEnabled, trail.maximumGhosts) = (false, 6);
            (trail.sortWithDistanceOnly, trail.zOffset) = (true, 0.05f);
        });
        var events = looks.Get<AnimationEventsHandler>();
        var pale = (color + Color.White) * 0.5f;
        events.skeletonGhost = looks.Get<CustomSkeletonGhost>();
        events.skeletonGhostFromAnimPreset =
            [new() { spawnRate = 0.065f, fadeDuration = 0.28f, maximumGhosts = 6, color = Gradient.Between(pale.WithAlpha(0.7f), color.WithAlpha(0.4f)) }];
    }
}
