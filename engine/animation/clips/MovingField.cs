using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;

namespace Brondelix.Engine;

/// A public number, bool or colour of a component, moved by clips.
internal sealed class MovingField : Moving
{
    record Accessor(BackgroundCompiled<Func<object, Vector4>> Read, BackgroundCompiled<Action<object, Vector4>> Write, bool CannotBlend);

    [KeepOnReset] static readonly ConcurrentDictionary<(Type, string), Accessor?> accessors = new();

    readonly Component target;
    readonly Accessor access;

    MovingField(Component target, Accessor access) => (this.target, this.access) = (target, access);

    protected override bool CannotBlend => access.CannotBlend;
    protected override Vector4 Read() => access.Read.Run(target);

    protected override void Write(Vector4 value)
    {
        if (target != null) access.Write.Run(target, value);
    }

    /// Finds a member by "Type.member". Returns null if the object has no such component, or the component no such member.
    public static MovingField? Find(SceneObject owner, string member)
    {
        int dot = member.LastIndexOf('.');
        foreach (var component in owner.components)
            for (var type = component.GetType(); type != typeof(Component) && type is not null; type = type.BaseType)
                if (member.AsSpan(0, Math.Max(dot, 0)).SequenceEqual(type.Name) && AccessorOf(component, member[(dot + 1)..]) is { } access)
                    return new(component, access);
        return null;
    }

    /// Finds the colour of the object's first component that has one.
    public static MovingField? FindColor(SceneObject owner)
    {
        foreach (var component in owner.components)
            if (AccessorOf(component, "color") is { } access || (access = AccessorOf(component, "Color")) is not null) return new(component, access);
        return null;
    }

    static Accessor? AccessorOf(Component component, string name) =>
        accessors.GetOrAdd((component.GetType(), name), static key => Compile(key.Item1, key.Item2));

    static Accessor? Compile(Type type, string name)
    {
        const BindingFlags reachable = BindingFlags.Instance | BindingFlags.Public;
        MemberInfo? member = type.GetProperty(name, reachable) is { CanRead: true, CanWrite: true } property ? property : type.GetField(name, reachable);
        if (member is null) return null;
        var owner = Expression.Parameter(typeof(object));
        var value = Expression.Parameter(typeof(Vector4));
        var place = Expression.MakeMemberAccess(Expression.Convert(owner, type), member);
        var number = Expression.Field(value, nameof(Vector4.X));
        Expression read, written;
        if (place.Type == typeof(Color)) (read, written) = (Expression.Convert(place, typeof(Vector4)), Expression.Convert(value, typeof(Color)));
        else if (place.Type == typeof(bool))
        {
            read = AsVector(Expression.Condition(place, Expression.Constant(1f), Expression.Constant(0f)));
            written = Expression.GreaterThan(number, Expression.Constant(0.5f));
        }
        else if (place.Type == typeof(float)) (read, written) = (AsVector(place), number);
        else if (place.Type == typeof(int)) (read, written) = (AsVector(Expression.Convert(place, typeof(float))), Expression.Convert(number, typeof(int)));
        else return null;
        return new(
            new(Expression.Lambda<Func<object, Vector4>>(read, owner)),
            new(Expression.Lambda<Action<object, Vector4>>(Expression.Assign(place, written), owner, value)),
            place.Type == typeof(bool) || place.Type == typeof(int));
    }

    static Expression AsVector(Expression number) =>
        Expression.New(typeof(Vector4).GetConstructor([typeof(float), typeof(float), typeof(float), typeof(float)])!,
            number, Expression.Constant(0f), Expression.Constant(0f), Expression.Constant(0f));
}
