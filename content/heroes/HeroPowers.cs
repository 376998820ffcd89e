using static PlayerState_PowerUp;

namespace Brondelix.Content;

/// What each hero spends his power on.
public static class HeroPowers
{
    const float SmallPower = 50;                    // of the gauge's 100
    const float WhirlBegins = 0.36f, WhirlLasts = 0.96f;        // seconds, as in her clip
    const float RingRadius = 10;                    // units

    public static void Give(SceneObject hero, string name)
    {
        var (fight, power) = (hero.Get<PlayerFight>(), hero.Get<PlayerStateMachine>().powerUp);
        (fight.powerupPointPerDamageDone, fight.powerupPointPerDamageReceived) = (1, 1);
        switch (name)
        {
            case "Rasko":
                (power.powerUp_Type, power.damages, fight.powerUpUseRessource) = (PowerUp_Type.SpawnAvatars, 3, SmallPower);
                (power.avatarFxName, power.spawningDuration) = (PowerEffects.Avatar, 0.55f);
                break;
            case "Yestin":
                (power.powerUp_Type, power.damages, fight.powerUpUseRessource) = (PowerUp_Type.Classic, 8, SmallPower);
                fight.powerUps = [Storm(hero, reach: 11), Storm(hero, reach: 16, push: 40), Storm(hero, reach: 19, push: -260)];
                break;
            default:
                Hum(hero, power);                   // later: only seedlings hum; these two take their forms.
                break;
        }
    }

    // Her own blow reaches as far as the first storm. A wider one strikes by itself.
    static SceneObject Storm(SceneObject hero, float reach, float push = 0)
    {
        var storm = new SceneObject($"Storm of {reach}", hero.Transform).Off().At(0, 4.7f, -0.3f);
        for (int i = 0; i < 3; i++)
        {
            float radius = reach * (0.45f + 0.22f * i);
            storm.Child("Tilt " + i, tilt => tilt.At(0, 2.2f * (i - 1)).Turned(9 * (1 - i)).Scaled(1, 0.5f).Child("Petals", o => o.With<ParticleSystem>(p => Petals(p, radius))));
        }
        var clip = new ObjectClip("Whirl", WhirlBegins + WhirlLasts + 0.5f);
        for (int i = 0; i < 3; i++) clip.Turn($"Tilt {i}/Petals", (0, 0, Ease.Linear), (clip.length, 1300 - 220 * i, Ease.Linear));
        if (push != 0)
        {
            storm.Child("Edge", edge => edge.Off().OnLayer(Layers.PlayerFightCollider).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2 * reach, reach), true))
                .With<FightCollider>(f => (f.attachedGameObject, f.onlyHitOneTimePerTarget, f.stayCooldown, f.powerUpDamage, f.overrideForceValue) = (hero, false, 0.1f, true, new(push, 120))));
            clip.Switch("Edge", (0, false), (WhirlBegins, true), (WhirlBegins + WhirlLasts - 0.1f, false));
        }
        return storm.With<ClipPlayer>(p => p.clip = clip);
    }

    static void Petals(ParticleSystem p, float radius)
    {
        (p.loops, p.startDelay, p.duration, p.rate, p.order) = (false, WhirlBegins - 0.1f, WhirlLasts - 0.15f, 9 * radius, 3);
        (p.shape, p.radius, p.startSpeed, p.sprites) = (ParticleShape.Circle, radius, new(2, 7), [Drawings.Art("effects/bit-yestin")]);
        (p.lifetime, p.startSize, p.startAngle, p.spin) = (new(0.35f, 0.5f), new(1.2f, 2.2f), new(0, 360), new(-300, 300));
        p.sizeOver = PowerEffects.ComesAndGoes;
    }

    static void Hum(SceneObject hero, PlayerState_PowerUp power)
    {
        (power.powerUp_Type, power.holdButton, power.damages) = (PowerUp_Type.HealZone, true, 0);
        (power.powerUpRessourceConsumption, power.ySpeedFactorDuringHealZonePowerUp) = (10, 0.55f);
        power.healZone = new SceneObject("HealZone", hero.Transform).Off().At(0, hero.Get<Custom2DController>().visualCenterOffset.Y).OnLayer(Layers.Aura)
            .With<CircleCollider>(c => (c.radius, c.IsTrigger) = (RingRadius, true))
            .Child("Light", light => light.At(0, 0, -0.25f).Scaled(0, 0).Child("Ring", o => o.Drawn("powers/warm-ring").With<Sway>(s => (s.degrees, s.seconds) = (25, 5))))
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
        layer.State("HealZoneOn", new ObjectClip("HealZoneOn", 0.35f).Scale("Light", (0, 0.1f, 0.1f), (0.2f, 1.1f, 1.1f), (0.35f, 1, 1)).Tint("Light/Ring", (0, Color.White)));
        layer.State("HealZoneFadeOut", new ObjectClip("HealZoneFadeOut", 0.35f).Scale("Light", (0, 1, 1), (0.35f, 1.2f, 1.2f))
            .Tint("Light/Ring", (0, Color.White), (0.32f, Color.White.WithAlpha(0))));
        return graph;
    }
}
