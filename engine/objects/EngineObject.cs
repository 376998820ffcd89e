namespace Brondelix.Engine;

/// Anything the engine owns: scene objects, components and assets. Once destroyed it reads as missing for good.
public abstract partial class EngineObject
{
    static int lastId;

    string name = "";

    /// Unique among all objects of this run, never 0.
    public int Id { get; } = Interlocked.Increment(ref lastId);

    public virtual string Name { get => name; set => name = value; }

    /// Set from the call of `Destroy` until the end of the frame; the object is still there in every respect.
    internal bool IsMarked { get; set; }

    /// Set once its end has begun: it can't be switched on again.
    internal bool IsDying { get; set; }

    /// Set once the object has gone; from then on it equals null.
    internal bool IsGone { get; set; }

    /// Its copy, while that is being made.
    internal EngineObject? Twin;

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (ReferenceEquals(a, null) || a.IsGone) && (ReferenceEquals(b, null) || b.IsGone);

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    public static implicit operator bool(EngineObject? candidate) => candidate != null;

    /// True for null and for destroyed objects: the test to use where the type may be anything.
    public static bool IsMissing(object? candidate) => candidate is null || candidate is EngineObject { IsGone: true };

    /// Identity outlives destruction, so that lists and maps can drop their dead members.
    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => Id;

    public override string ToString() => IsGone ? $"(destroyed {GetType().Name})" : $"{Name} ({GetType().Name})";

    /// Marks an object to go at the end of the frame, or of the frame in which the delay (seconds) has passed.
    public static void Destroy(EngineObject? target, float delay = 0) => Destruction.Mark(target, delay);

    /// Lets an object go at once, with the same hooks as at the end of a frame.
    public static void DestroyNow(EngineObject? target) => Destruction.Run(target);
}
