using Tavik.Visual;

/// Makes things tremble for a while: a body that is hit, a gauge that is empty, a single bone.
public class ObjectCurveMover : SingletonTavik<ObjectCurveMover>
{
    /// Where to leave the object after the shake, if not where it was before.
    public struct ForceInitialPos
    {
        public bool force;
        public Vector3 pos;
    }

    const float MaxTimeOffset = 100;            // seconds: each shake begins at a random time in the curves, but no later than this
    const float NominalFrameTime = 1 / 60f;     // seconds that count as a frame, whatever the screen's refresh rate

    // Overridden in content/kit/Managers.cs.
    public Curve xChange, yChange, zChange;     // units from the usual place, for a shake of speed 1: a faster shake also moves things farther. After their last key, the curves start again
    public Curve envelope;                      // strength over the shake's time, 0 to 1
    public float zRatioIntensity;               // share of the shake that goes into the depth; x and y get the rest

    /// A shake in progress.
    struct Tremor(float duration, float speed, bool moveZ)
    {
        readonly Vector3 start = new(Dice.Shared.Float(0, MaxTimeOffset), Dice.Shared.Float(0, MaxTimeOffset), Dice.Shared.Float(0, MaxTimeOffset));
        float time;

        public readonly float Progress => time / duration;
        public readonly bool IsOver => time >= duration;

        /// Returns the shake for this frame: an object's distance from its usual place, or the push for a character or a bone.
        public Vector3 Next(ObjectCurveMover by)
        {
            time += Clock.Delta;
            var at = start + new Vector3(time * speed);
            float strength = speed * (by.envelope is null ? 1 : by.envelope.At(Progress)), depth = by.zRatioIntensity;
            var way = new Vector3(by.xChange.LoopedAt(at.X) * (1 - depth), by.yChange.LoopedAt(at.Y) * (1 - depth), moveZ ? by.zChange.LoopedAt(at.Z) * depth : 0) * strength;
            return way.IsValid() ? way : Vector3.Zero;
        }
    }

    /// `reach` makes the shake larger, but not faster.
    public static Routine MoveObject(Transform toMove, float duration, float speed, bool moveZ, Action toPlayAtEnd = null, ForceInitialPos forceInitialPos = default, float reach = 1) =>
        singleton != null && duration > 0 ? singleton.Run(singleton.MoveObjectCoroutine(toMove, duration, speed, moveZ, toPlayAtEnd, forceInitialPos, reach)) : default;

    /// Shakes a character by pushing it, instead of setting its place.
    public static Routine MoveObject(Custom2DController toMove, float duration, float speed, bool moveZ) =>
        singleton != null && duration > 0 ? singleton.Run(singleton.MoveObjectCoroutine(toMove, duration, speed, moveZ)) : default;

    /// Shakes a bone by shaking the object tied to it. The bone follows that object less and less, until the shake is over.
    public static Routine MoveBone(Transform graphics, BoneObject overrideToMove, LiveBone boneToMove, float duration, float speed, bool moveZ) =>
        singleton != null && duration > 0 ? singleton.Run(singleton.MoveBoneCoroutine(overrideToMove, boneToMove, duration, speed, moveZ)) : default;

    public IEnumerator<Wait> MoveObjectCoroutine(Transform toMove, float duration, float speed, bool moveZ, Action toPlayAtEnd, ForceInitialPos forceInitialPos, float reach = 1)
    {
        if (toMove == null) yield break;
        var home = toMove.LocalPosition;
        for (var tremor = new Tremor(duration, speed, moveZ); !tremor.IsOver && toMove != null;)
        {
            toMove.LocalPosition = home + tremor.Next(this) * reach;
            yield return Wait.NextFrame;
        }
        if (toMove != null) toMove.LocalPosition = forceInitialPos.force ? forceInitialPos.pos : home;
        toPlayAtEnd?.Invoke();
    }

    public IEnumerator<Wait> MoveObjectCoroutine(Custom2DController toMove, float duration, float speed, bool moveZ)
    {
        for (var tremor = new Tremor(duration, speed, moveZ); !tremor.IsOver && toMove != null;)
        {
            toMove.AddForceToRigidBody(tremor.Next(this).Flat() * (Clock.Delta / NominalFrameTime), false);
            yield return Wait.NextFrame;
        }
    }

    public IEnumerator<Wait> MoveBoneCoroutine(BoneObject overrideToMove, LiveBone boneToMove, float duration, float speed, bool moveZ)
    {
        if (overrideToMove == null || overrideToMove.Bone is null) yield break;
        var (home, offset, place, angle) = (boneToMove.PlaceInSkeleton.WithZ(0), Vector3.Zero, boneToMove.Place, boneToMove.Angle);
        var (leads, turns) = (overrideToMove.leadsBone, overrideToMove.turns);
        (overrideToMove.leadsBone, overrideToMove.turns) = (true, false);
        for (var tremor = new Tremor(duration, speed, moveZ); !tremor.IsOver && overrideToMove != null;)
        {
            if (TimeManager.CurrentTimeScale > 0)
            {
                offset += tremor.Next(this) * (Clock.Delta / NominalFrameTime);
                overrideToMove.Transform.Position = overrideToMove.skeleton.Transform.PointToWorld(home + offset);
                overrideToMove.weight = 1 - tremor.Progress;
                (boneToMove.Place, boneToMove.Angle) = (place, angle);      // or a bone that the clip doesn't move would keep the shake of the last frame
            }
            yield return Wait.NextFrame;
        }
        if (overrideToMove != null) (overrideToMove.weight, overrideToMove.leadsBone, overrideToMove.turns) = (0, leads, turns);
        (boneToMove.Place, boneToMove.Angle) = (place, angle);
    }
}
