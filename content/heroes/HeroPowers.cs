using Brondelix.Content.Puppets;
using static PlayerState_PowerUp;

namespace Brondelix.Content;

/// Sets up the power gauge that each hero has, and humming: the power of the heroes as children.
public static class HeroPowers
{
    public const float FullGauge = 100, Small = 50; // points of the gauge: all of it; half of it
    const float RingRadius = 10;                    // units

    public static void SetUpPower(SceneObject hero, HeroPuppet puppet)
    {
        var (fight, power) = (hero.Get<PlayerFight>(), hero.Get<PlayerStateMachine>().powerUp);
        (fight.powerupPointPerDamageDone, fight.powerupPointPerDamageReceived) = (1, 1);
        fight.powerUpUseRessource = puppet.PowerCost;
        puppet.Empower(hero, fight, power);
    }

    /// For a hero whose power is to turn into something else.
    public static void SetUpTransformingPower(SceneObject hero) => hero.Get<PlayerControllerCustom>().normalPowerUps = false;

    /// Whether the hero with that number needs only half a gauge.
    public static bool NeedsHalfGauge(int hero) => ((HeroPuppet)Cast.Make(Cast.Heroes[hero])).PowerCost <= Small;

    /// A ring of warmth that grows around a humming hero.
    public static void AddHumming(SceneObject hero, PlayerState_PowerUp power)
    {
        (power.powerUp_Type, power.holdButton, power.damages) = (PowerUp_Type.HealZone, true, 0);
        (power.powerUpRessourceConsumption, power.ySpeedFactorDuringHealZonePowerUp) = (10, 0.55f);
        power.healZone = new SceneObject("HealZone", hero.Transform).Off().At(0, hero.Get<Custom2DController>().visualCenterOffset.Y).OnLayer(Layers.Aura)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (RingRadius, true))
            .Child("Light", light => light.At(0, 0, -0.25f).Scaled(0, 0)
                .Child("Ring", o => o.Drawn("powers/warm-ring").With<Sway>(s => (s.degrees, s.seconds) = (25, 5))))
            .With<Animator>(a => a.graph = RingGraph()).With<SoundOnEnable>(s => s.sound = "Power_Hum")
            .With<HealZonePowerUp>(zone =>
            {
                (zone.touchWho, zone.applyDamage) = (LayerMask.Of(Layers.Player, Layers.Enemy, Layers.Projectile), false);
                (zone.fxToSpawnFreeze, zone.fxToSpawnOutOfFreeze, zone.shaderPreset) = (PowerEffects.Frost, PowerEffects.Thaw, CharacterLooks.Ice);
            }).Get<HealZonePowerUp>();
    }

    static AnimatorGraph RingGraph()
    {
        var graph = new AnimatorGraph { Name = "HealZone" };
        var layer = graph.Layer("Base");
        layer.State("HealZoneOn", new ObjectClip("HealZoneOn", 0.35f).Scale("Light", (0, 0.1f, 0.1f), (0.2f, 1.1f, 1.1f), (0.35f, 1, 1))
            .Tint("Light/Ring", (0, Color.White)));
        layer.State("HealZoneFadeOut", new ObjectClip("HealZoneFadeOut", 0.35f).Scale("Light", (0, 1, 1), (0.35f, 1.2f, 1.2f))
            .Tint("Light/Ring", (0, Color.White), (0.32f, Color.White.WithAlpha(0))));
        return graph;
    }
}
