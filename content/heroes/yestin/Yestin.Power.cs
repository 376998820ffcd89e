using static PlayerState_PowerUp;

namespace Brondelix.Content.Puppets;

// She whirls in a storm of petals.
public partial class Yestin
{
    const float WhirlStart = 0.36f, WhirlDuration = 0.96f;      // seconds, as in her clip

    public override float PowerCost => HeroPowers.Small;

    public override void Empower(SceneObject hero, PlayerFight fight, PlayerState_PowerUp power)
    {
        (power.powerUp_Type, power.damages) = (PowerUp_Type.Classic, 8);
        fight.powerUps = [Storm(hero, reach: 11), Storm(hero, reach: 16, push: 40), Storm(hero, reach: 19, push: -260)];
    }

    // The first storm is only for show, because her own blow reaches just as far. The wider storms hurt foes.
    static SceneObject Storm(SceneObject hero, float reach, float push = 0)
    {
        var storm = new SceneObject($"Storm of {reach}", hero.Transform).Off().At(0, 4.7f, -0.3f);
        for (int i = 0; i < 3; i++)
        {
            float radius = reach * (0.45f + 0.22f * i);
            storm.Child("Tilt " + i, tilt => tilt.At(0, 2.2f * (i - 1)).Turned(9 * (1 - i)).Scaled(1, 0.5f)
                .Child("Petals", o => o.With<ParticleSystem>(p => Petals(p, radius))));
        }
        var clip = new ObjectClip("Whirl", WhirlStart + WhirlDuration + 0.5f);
        for (int i = 0; i < 3; i++) clip.Turn($"Tilt {i}/Petals", (0, 0, Ease.Linear), (clip.length, 1300 - 220 * i, Ease.Linear));
        if (push != 0)
        {
            storm.Child("Edge", edge => edge.Off().OnLayer(Layers.PlayerFightCollider)
                .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2 * reach, reach), true))
                .With<FightCollider>(f =>
                {
                    (f.attachedGameObject, f.onlyHitOneTimePerTarget) = (hero, false);
                    (f.stayCooldown, f.powerUpDamage, f.overrideForceValue) = (0.1f, true, new(push, 120));
                }));
            clip.Switch("Edge", (0, false), (WhirlStart, true), (WhirlStart + WhirlDuration - 0.1f, false));
        }
        return storm.With<ClipPlayer>(p => p.clip = clip);
    }

    static void Petals(ParticleSystem p, float radius)
    {
        (p.loops, p.startDelay) = (false, WhirlStart - 0.1f);
        (p.duration, p.rate, p.order) = (WhirlDuration - 0.15f, 9 * radius, 3);
        (p.shape, p.radius, p.startSpeed, p.sprites) = (ParticleShape.Circle, radius, new(2, 7), [Drawings.Art("effects/bit-yestin")]);
        p.lifetime = new(0.35f, 0.5f);
        (p.startSize, p.startAngle, p.angularVelocity) = (new(1.2f, 2.2f), new(0, 360), new(-300, 300));
        p.sizeOverLife = PowerEffects.ComesAndGoes;
    }
}
