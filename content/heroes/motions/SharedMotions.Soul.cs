/*
 * Makes four swaying loops for a hero on his thread, two poses with two loops apiece. They differ
 * in pose, pace and width of swing, and Sway does the moving.
 */
namespace Brondelix.Content.Puppets;

// Motions of a hero in the Underworld, who is tied to his light by a thread.
static partial class SharedMotions
{
    static IEnumerable<Motion> Dangle(Pose stance)
    {
        // Hanging, with both feet off the ground and the gaze up; AirShoot changes just the near
        // arm and the face.
        var hanging =
            stance with { Lean = 0, Bend = -4, Stretch = 0.08f, Nod = -12, LookUp = 1, NearArm = (-150, -10), FarArm = (160, 6), NearFoot = (-30, 10, -60), FarFoot = (30, 30, -50), Mouth = "mouth-3" };
        // Sets no feet, so he stands on those of his stance while he pulls.
        var tugging =
            stance with { Y = stance.Y - 22, Lean = -8, Nod = -18, LookUp = 1, NearArm = (-50, 70), FarArm = (140, 30), Eyes = "eye-angry", Mouth = "mouth-4" };
        yield return Sway("Suspended", 1.3f, hanging, 7);
        // Pulled together and swinging by 2 degrees instead of 7, he looks tense beside the slack
        // Suspended.
        yield return Sway("Slinging", 0.5f,
            hanging with { Stretch = -0.1f, Nod = 14, LookUp = 0, NearFoot = (20, 80, -30), FarFoot = (60, 90, -20), Eyes = "eye-angry", Mouth = "mouth-4" }, 2);
        yield return Sway("Shoot", 0.6f, tugging, 4);
        yield return Sway("AirShoot", 0.6f, hanging with { NearArm = (-60, 70), Eyes = "eye-angry", Mouth = "mouth-4" }, 5);
    }
}
