namespace Brondelix.Engine;

/// Anything that the engine owns: scene objects, components and assets. Once destroyed, it equals null for good.
public abstract partial class EngineObject
{
    static int lastId;

    string name = "";

    /// Unique among all objects of this run, never 0.
    public int Id { get; } = Interlocked.Increment(ref lastId);

    public virtual string Name { get => name; set => name = value; }

    /// Set from the call of `Destroy` until the end of the frame. Until then, the object carries on as usual.
    internal bool IsDestructionPending { get; set; }

    /// Set once its destruction has begun: it can't be switched on again.
    internal bool IsDying { get; set; }

    /// Set once the object is destroyed. From then on, it equals null.
    internal bool IsGone { get; set; }

    /// The copy of this object, while it is being made.
    internal EngineObject? NewCopy;

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (ReferenceEquals(a, null) || a.IsGone) && (ReferenceEquals(b, null) || b.IsGone);

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public static implicit operator bool(EngineObject? candidate) => candidate != null;

    /// True for null and for destroyed objects. Use it where the type may be anything.
    public static bool IsMissing(object? candidate) => candidate is null || candidate is EngineObject { IsGone: true };

    /// Unlike with `==`, a destroyed object equals only itself, not null. So lists and maps can still find it and drop it.
    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => Id;

    public override string ToString() => IsGone ? $"(destroyed {GetType().Name})" : $"{Name} ({GetType().Name})";

    /// Destroys an object at the end of this frame, or once the delay has passed, in scaled seconds.
    public static void Destroy(EngineObject? target, float delay = 0) => Destruction.Mark(target, delay);

    /// Destroys an object at once, with the same hooks as at the end of a frame.
    public static void DestroyNow(EngineObject? target) => Destruction.Run(target);
}
