using static Brondelix.Content.CameraMarks;

namespace Brondelix.Content;

// A camera tour at an even speed instead of in a given time. It moves in physics steps.
public sealed partial class CameraTrail
{
    const float Pace = 0.3f;                        // units a step

    void Steps()
    {
        float x = Station(60, "Steps", "there and back") + 18;
        Place("Mover").With<PlayerCameraMover>();
        var walk = Place("Steps")
            .Add<LockCameraActivable>(l =>
                (l.physicMvmt, l.constantMvmt, l.useMultiTargets, l.unlockWhenTransitionFinished) = (true, true, true, true));
        walk.allTargets =
            [.. new[] { x + 24, x - 6 }.Select(stop => new LockCameraTarget { target = Viewpoint(stop, EyeHeight), speed = Pace, timeToStayIn = 0.5f })];
        walk.target = walk.allTargets[0].target;
        Lanterns(x - 6, x + 24);
        When(HighPlate(x, "Step plate")).Then(walk);
    }
}
