/*
 * Defines the effects that motions call up by name, such as MoonUp in Pellwin's TransformIn and
 * PawStroke in the cat's Slash. The constants tie the two sides together. Changes of shape get
 * bursts around the character, while strokes come from Flying, which builds a moving crescent with
 * its own hit area.
 */
namespace Brondelix.Content.Puppets;

public sealed partial class MoonCat
{
    public const string MoonUp = "CatMoon", Burst = "CatBurst", ReturnFlash = "CatHome", PawStroke = "CatStroke", Crescent = "CatCrescent",
        LongCrescent = "CatLongCrescent";

    /// <summary>
    /// In the flying effects only the child "Crescent" moves, and its collider goes with it, so the
    /// hit area travels and grows with the drawing. PawStroke grows from 0.28 to 0.7 in the first
    /// 0.1 of its 0.16 seconds. The clip finds the child by that name, so both must be spelled
    /// alike.
    /// </summary>
    public override (SceneObject Effect, int Ready)[] Effects =>
    [
        (TransformationEffects.AroundCharacter(MoonUp, up: 8).Light("moon", 13, rises: 3, seconds: 0.5f, order: 0), 2),
        (TransformationEffects.AroundCharacter(Burst, up: 4).Flash("flash-moon", 18).Scraps("shred", 9, new(1.6f, 2.4f), new(20, 40), falls: 25).Ring(14), 2),
        (TransformationEffects.AroundCharacter(ReturnFlash, up: 4).Flash("flash-moon", 15).Scraps("shred", 6, new(1.6f, 2.2f), new(12, 24), falls: 10), 2),
        (Flying(PawStroke, size: 0.7f, far: 4, seconds: 0.16f), 3),
        (Flying(Crescent, size: 0.9f, far: 16, seconds: 0.3f), 3),
        (Flying(LongCrescent, size: 1.2f, far: 30, seconds: 0.42f), 3),
    ];

    // A crescent that grows as it leaves the claws, and cuts everyone in its way.
    static SceneObject Flying(string name, float size, float far, float seconds) => FightEffects.Effect(name)
        .With<CharacterFX>(fx => (fx.offset, fx.applyControllerRotation, fx.Options.horizontalFlipper.enabled) = (new(0, 3.4f, 0), false, true))
        .Burst("Glints", "effects/bit-pellwin", 4, p => (p.lifetime, p.startSize, p.startSpeed, p.radius) = (seconds, new(0.6f, 1), new(4, 10), 2))
        .Child("Crescent", edge => edge.OnLayer(Layers.PlayerFightCollider).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(3, 7), true))
            .With<FightCollider>(f => (f.powerUpDamage, f.generatePowerup, f.overrideForceValue) = (true, false, new(260, 260)))
            .Child("Art", art => art.At(0, 0, -0.2f).Scaled(0.6f, 0.6f).Drawn("forms/cat/crescent")))
        .With<ClipPlayer>(p => p.clip = new ObjectClip("Fly", seconds).Place("Crescent", (0, 3, 0, Ease.Linear), (seconds, 3 + far, 0, Ease.Linear))
            .Scale("Crescent", (0, 0.4f * size, 0.4f * size), (0.1f, size, size), (seconds, size, size)));
}
