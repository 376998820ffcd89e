using Tavik.Visual;

/// Makes things tremble for a while: a body that is hit, a gauge that is empty, a single bone.
public class ObjectCurveMover : SingletonTavik<ObjectCurveMover>
{
    /// Where a shake ends, wherever it began.
    public struct ForceInitialPos
    {
        public bool force;
        public Vector3 pos;
    }

    const float LatestStart = 100;              // how far along its curves a shake may begin

    // The figures in force stand in content/kit/Managers.cs.
    public Curve xChange, yChange, zChange;     // units for a speed of 1; they begin anew after their last key
    public Curve envelope;                      // strength over the shake's time, 0 to 1
    public float zRatioIntensity;               // the depth's share; x and y get the rest

    /// One shake as it goes on.
    struct Tremor(float duration, float speed, bool moveZ)
    {
        readonly Vector3 start = new(Dice.Shared.Float(0, LatestStart), Dice.Shared.Float(0, LatestStart), Dice.Shared.Float(0, LatestStart));
        float time;

        public readonly float Progress => time / duration;
        public readonly bool IsOver => time >= duration;

        /// How far things are moved in this frame.
        public Vector3 Next(ObjectCurveMover by)
        {
            time += Clock.Delta;
            var at = start + new Vector3(time * speed);
            float strength = speed * (by.envelope is null ? 1 : by.envelope.At(Progress)), depth = by.zRatioIntensity;
            var way = new Vector3(by.xChange.Looped(at.X) * (1 - depth), by.yChange.Looped(at.Y) * (1 - depth), moveZ ? by.zChange.Looped(at.Z) * depth : 0) * strength;
            return way.IsValid() ? way : Vector3.Zero;
        }
    }

    /// `reach` makes it larger without making it faster.
    public static Routine MoveObject(Transform toMove, float duration, float speed, bool moveZ, Action toPlayAtEnd = null, ForceInitialPos forceInitialPos = default, float reach = 1) =>
        singleton != null && duration > 0 ? singleton.Run(singleton.MoveObjectCoroutine(toMove, duration, speed, moveZ, toPlayAtEnd, forceInitialPos, reach)) : default;

    /// Pushes a character about instead of placing it.
    public static Routine MoveObject(Custom2DController toMove, float duration, float speed, bool moveZ) =>
        singleton != null && duration > 0 ? singleton.Run(singleton.MoveObjectCoroutine(toMove, duration, speed, moveZ)) : default;

    /// The bone follows the object, ever less.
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
            toMove.AddForceToRigidBody(tremor.Next(this).Flat(), false);
            yield return Wait.NextFrame;
        }
    }

    public IEnumerator<Wait> MoveBoneCoroutine(BoneObject overrideToMove, LiveBone boneToMove, float duration, float speed, bool moveZ)
    {
        var (home, offset, place, angle) = (boneToMove.WorldPlace.At(0), Vector3.Zero, boneToMove.Place, boneToMove.Angle);
        for (var tremor = new Tremor(duration, speed, moveZ); !tremor.IsOver && overrideToMove != null;)
        {
            if (TimeManager.CurrentTimeScale > 0)
            {
                offset += tremor.Next(this);
                (overrideToMove.Transform.LocalPosition, overrideToMove.Transform.LocalAngle) = (home + offset, boneToMove.WorldAngle);
                overrideToMove.weight = 1 - tremor.Progress;
            }
            yield return Wait.NextFrame;
        }
        if (overrideToMove != null) overrideToMove.weight = 0;
        (boneToMove.Place, boneToMove.Angle) = (place, angle);       // where no clip moves it
    }
}
