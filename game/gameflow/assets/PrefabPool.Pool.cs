public static partial class PrefabPool
{
    /// For components that want to hear when their object is handed out and taken back.
    public interface IPooled
    {
        /// Called after the instance was placed and activated.
        void OnInstantiate();

        /// Called before the instance is deactivated.
        void OnRelease();
    }

    /// All instances of one template.
    public class Pool(bool isPersistent)
    {
        public readonly FreeInstances available = new();
        public readonly List<SceneObject> inUse = new();            // in the order in which they were handed out
        public bool isNetworked;
        public readonly bool isPersistent = isPersistent;
        public readonly Dictionary<int, SceneObject> onlineAvailable = new(), otherOnlineAvailable = new();

        /// Does nothing if the instance is already free.
        public void Release(PooledObject pooledObject, SceneObject instance)
        {
            if (!inUse.Remove(instance)) return;
            pooledObject.Notify(static each => each.OnRelease());
            instance.Active = false;
            available.Push(instance);               // last, so that anything spawned during the release gets a different instance
        }

        public void ReleaseAll()
        {
            inUse.RemoveAll(static instance => instance == null);       // destroyed by other code, not released
            foreach (var instance in inUse.ToArray())
                if (instance.Get<PooledObject>().Is(out var marker)) Release(marker, instance);
        }

        public void DeleteAll()
        {
            foreach (var instance in available) EngineObject.Destroy(instance);
            foreach (var instance in inUse) EngineObject.Destroy(instance);
        }
    }

    /// A stack out of which a preferred instance can be taken.
    public class FreeInstances : List<SceneObject>
    {
        public void Push(SceneObject instance) => Add(instance);

        public SceneObject Pop()
        {
            var last = this[^1];
            RemoveAt(Count - 1);
            return last;
        }
    }

    /// Marks an object that belongs to a pool. It tells the object's components when the object is handed out or taken back.
    public class PooledObject : Behaviour
    {
        [NotStored] public SceneObject model;
        [NotStored] public readonly List<IPooled> allIPooled = new();
        [NotStored] public readonly List<TrailRenderer> allTrail = new();

        readonly List<(RigidBody Body, Vector3 Place, Quaternion Turn)> looseParts = new();    // parts that move by themselves

        /// Rises with each use, so that other code can tell whether the instance was reused in the meantime.
        public int TimesHandedOut { get; set; }

        /// Whether the instance is only active for a moment because its pool is being filled in advance.
        public bool IsFillingPool { get; set; }

        /// Runs only once: components added later aren't notified, nor are those of child objects that are switched off now.
        internal void GatherComponents(Transform at)
        {
            at.GetAll(allIPooled);
            at.GetAll(allTrail);
            foreach (var child in at)
            {
                if (child.Get<RigidBody>().Is(out var body)) looseParts.Add((body, child.LocalPosition, child.LocalRotation));
                if (child.Object.Active) GatherComponents(child);
            }
        }

        /// Puts loose parts back where they were at first, and stops them.
        internal void ResetLooseParts()
        {
            foreach (var (body, place, turn) in looseParts)
            {
                if (body == null) continue;
                body.Transform.SetLocal(place, turn, body.Transform.LocalScale);
                (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
            }
        }

        /// If one component throws, the others are still notified.
        internal void Notify(Action<IPooled> what)
        {
            foreach (var each in allIPooled)
            {
                if (EngineObject.IsMissing(each)) continue;
                try { what(each); }
                catch (Exception error) { TavikDebug.DebugLogException(error, this); }
            }
        }

        readonly Action resumeTrails;

        public PooledObject() => resumeTrails = () =>
        {
            foreach (var trail in allTrail)
                if (trail != null && trail.Enabled) trail.emitting = true;
        };

        internal void ResumeTrailsSoon() => TavikUtility.RunAfter(resumeTrails, 0.05f);

        /// Lets the instance live for a moment, so that everything in it has started once.
        public IEnumerator<Wait> DisableOnStart()
        {
            yield return Wait.Seconds(0.1f);
            PrefabPool.Release(Object);
        }
    }
}
