/*
 * Builds the barrel as a template: `Serves` adds Borrak's trigger and the glyph,
 * `WithAvailabilityClips` hands the trigger its two clips, and the last step gives it the numbers
 * for his flight. Both clips find their targets by path, so the children `Barrel`, `Still` and
 * `Fizzing` must keep these names.
 */
using Brondelix.Content.Puppets;

namespace Brondelix.Content;

/// A barrel from which Borrak drinks, to rise like a balloon. It stands on the ground.
public static class FizzyBarrel
{
    /// <summary>
    /// `Make` multiplies the speeds by the drag, because a steady acceleration against linear drag
    /// levels out at acceleration divided by drag. The kick is passed on unmultiplied.
    /// </summary>
    static readonly MovementValues balloonFeel = new Balloon().Movement;

    /// At `ceiling` units above the barrel, Borrak turns back into himself.
    public static SceneObject Make(float ceiling = 52)
    {
        // Tilt and scale end with the values they start from, so a repeat doesn't jump.
        var fizzing = new ObjectClip("Fizzing", 0.9f, true).Switch("Barrel/Still", (0, false)).Switch("Barrel/Fizzing", (0, true))
            .Turn("Barrel", (0, 0), (0.08f, 2.2f), (0.2f, -2.2f), (0.3f, 1.4f), (0.42f, 0), (0.9f, 0))
            .Scale("Barrel", (0, 1, 1), (0.14f, 1.03f, 0.97f), (0.34f, 0.98f, 1.03f), (0.5f, 1, 1), (0.9f, 1, 1));
        // Resets all that `fizzing` changes, or a barrel stopped in mid-shake would stay tilted
        // and stretched.
        var flat = new ObjectClip("Flat", 0.1f).Switch("Barrel/Still", (0, true)).Switch("Barrel/Fizzing", (0, false)).Turn("Barrel", (0, 0))
            .Scale("Barrel", (0, 1, 1));
        return Template("FizzyBarrel").Serves<BorrakSpecificTrigger>(CharacterSpecificTrigger.TriggerType.Borrak, aside: 5.4f, glyphAt: 12)
            .Child("Barrel", barrel => barrel.At(0, 0, 0.4f).Child("Still", o => o.Drawn("statues/barrel"))
                .Child("Fizzing", o => o.Drawn("statues/barrel-fizzing").Off())
                .Child("Face", o => o.At(0, 2.9f, -0.01f).Scaled(0.85f, 0.85f).WithFaceOf(CharacterSpecificTrigger.TriggerType.Borrak)))
            .WithAvailabilityClips<BorrakSpecificTrigger>(fizzing, flat)
            .Tuned<BorrakSpecificTrigger>(b =>
            {
                (b.transformOutAnim, b.maxFlightHeight, b.timeBetweenDeflate) = ("TransformOutSpecial", ceiling, 3.5f);
                (b.linearDrag, b.horizontalSpeed) = (balloonFeel.Drag, balloonFeel.Speed * balloonFeel.Drag);
                (b.verticalSpeed, b.boostSpeed) = (Balloon.RiseSpeed * balloonFeel.Drag, Balloon.KickSpeed);
            });
    }
}
